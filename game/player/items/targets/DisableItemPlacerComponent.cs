/// <summary>Removes the prank target from a thing for good when switched on.</summary>
public class DisableItemPlacerComponent : Component
{
    public Gloomhall_5.LevelBasedItemPlacer? ItemPlacerToDisable;

    protected override void OnEnabled()
    {
        if (ItemPlacerToDisable.Exists())
            ItemPlacerToDisable.Destroy();
    }
}
