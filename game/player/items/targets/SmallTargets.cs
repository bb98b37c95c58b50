namespace Gloomhall_5
{
    /// <summary>A book that hides something alive: it wobbles.</summary>
    public class LizardPlaceInBook : LevelBasedItemPlacer
    {
        public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
        {
            if (Get<AnimationOfObject>() is { } wobble) wobble.Enabled = true;
            base.ApplyItem(item, point, useOnInteraction);
        }
    }

    /// <summary>Where captured flags are brought. They stay with the player.</summary>
    public class FlagsPlacer : ItemPlacer
    {
        public Vector3 LockOpenAngle;

        public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction) =>
            GameManager.Instance?.flagManager?.ConfirmPickedFlags();
    }
}

/// <summary>Takes the prank out of a thing for good when switched on.</summary>
public class DisableItemPlacerComponent : Component
{
    public Gloomhall_5.LevelBasedItemPlacer? ItemPlacerToDisable;

    protected override void OnEnabled()
    {
        if (ItemPlacerToDisable.Exists()) ItemPlacerToDisable.Destroy();
    }
}
