/// <summary>A separate button for one kind of item, beside the tray.</summary>
[Spare("The tray holds everything in the mini game")]
public class MiniGameItemPickupHandler : Component
{
    public PickableTypes itemsToGetInHand;
    public List<PickableItemNew> pickables = [];

    public void GetItemInHand() => pickables.Find(item => item.itemType == itemsToGetInHand)?.PickItemMiniGame();
}
