namespace Gloomhall_5;

/// <summary>A book that wobbles because something alive is hidden in it.</summary>
public class LizardPlaceInBook : LevelBasedItemPlacer
{
    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
    {
        if (Get<AnimationOfObject>() is { } wobble)
            wobble.Enabled = true;
        base.ApplyItem(item, point, useOnInteraction);
    }
}
