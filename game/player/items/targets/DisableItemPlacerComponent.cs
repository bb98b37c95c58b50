/// <summary>When switched on, permanently removes the prank target from an object.</summary>
public class DisableItemPlacerComponent : Component
{
    public Gloomhall_5.LevelBasedItemPlacer? ItemPlacerToDisable;

    protected override void OnEnabled()
    {
        if (ItemPlacerToDisable.Exists())
            ItemPlacerToDisable.Destroy();
    }
}
