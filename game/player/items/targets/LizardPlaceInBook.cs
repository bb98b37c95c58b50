namespace Gloomhall_5;

/// <summary>A book that hides something alive: it wobbles.</summary>
public class LizardPlaceInBook : LevelBasedItemPlacer
{
    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
    {
        if (Get<AnimationOfObject>() is { } wobble)
            wobble.Enabled = true;
        base.ApplyItem(item, point, useOnInteraction);
    }
}
