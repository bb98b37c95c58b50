/// <summary>A button of its own for one kind of item, beside the tray.</summary>
[Spare("The tray holds every thing of the mini game")]
public class MiniGameItemPickupHandler : Component
{
    public PickableTypes itemsToGetInHand;
    public List<PickableItemNew> pickables = [];

    public void GetItemInHand() => pickables.Find(item => item.itemType == itemsToGetInHand)?.PickItemMiniGame();
}
