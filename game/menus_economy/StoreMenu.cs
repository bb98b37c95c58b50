using Gloomhall_5;

/// <summary>The store, which also buys items for other screens.</summary>
public class StoreMenu : Component
{
    public static StoreMenu? Instance { get => field.IfExists(); private set; }

    protected override void OnWake() => Instance = this;

    /// <summary>Pays an item with coins and puts it into the player's stock.</summary>
    public virtual void PurchaseItemForStock(ItemName item, out bool success)
    {
        success = false;
        if (InventoryList.instance is not { localInventory: { } wallet } catalog || catalog.GetItem(item) is not { } bought) return;
        if (wallet.currentCoins < bought.price) return;
        wallet.currentCoins -= bought.price;
        wallet.SaveItem(item, wallet.GetItemCount(item) + 1);
        success = true;
    }
}
