/// <summary>When switched on, removes the prank target from an object for good.</summary>
public class DisableItemPlacerComponent : Component
{
    public Gloomhall_5.LevelBasedItemPlacer? ItemPlacerToDisable;

    protected override void OnEnabled()
    {
        if (ItemPlacerToDisable.Exists())
            ItemPlacerToDisable.Destroy();
    }
}
