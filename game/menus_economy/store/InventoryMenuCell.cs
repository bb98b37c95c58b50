namespace Gloomhall_5;

/// <summary>One item on sale: its picture, name and price, and how many the player has. Its button buys one more.</summary>
public class InventoryMenuCell : Component
{
    public ItemName cellItem;
    public Button? cellBtn;
    public Image? cellItemImage;

    /// <summary>The badge behind the count, and its pictures for none and for some.</summary>
    public Image? itemAmountBG;

    public Picture? redImage,
        greenImage;
    public Label? itemPrice,
        previousItemQuantity,
        itemName;

    /// <summary>Takes the place of count and button while energy is unlimited.</summary>
    public SceneObject? infiniteSign;

    [Fresh]
    public InventoryItem? inventoryItem;

    public bool isItemInfinite;

    protected override void OnStart() => Init();

    public virtual void Init()
    {
        isItemInfinite = cellItem == ItemName.ENERGY_DRINK && PreferenceManager.IsUnlimitedEnergyFull;
        inventoryItem = InventoryList.instance?.GetItem(cellItem);
        if (inventoryItem is { } item)
        {
            cellItemImage?.Picture = item.itemTrayImage;
            itemName?.Text = item.inventoryName == "" ? item.itemName.ToString() : item.inventoryName;
            itemPrice?.Text = item.price.ToString();
        }
        // However often it is set up, one press buys one.
        cellBtn?.OnClick.RemoveListener(BtnEvent);
        cellBtn?.OnClick.AddListener(BtnEvent);
        UpdateCell();
        if (!isItemInfinite)
            return;
        itemAmountBG?.Object.Active = false;
        cellBtn?.Object.Active = false;
        infiniteSign.Switch(true);
    }

    public virtual void UpdateCell()
    {
        var owned = InventoryList.instance?.localInventory?.GetItemCount(cellItem) ?? 0;
        previousItemQuantity?.Text = owned.ToString();
        itemAmountBG?.Picture = owned > 0 ? greenImage : redImage;
    }

    public virtual void BtnEvent()
    {
        Economy.Click();
        Constant.LogDesignEvent("Inventory:Tap:" + cellItem);
        PurchaseItem();
        UpdateCell();
    }

    public virtual void PurchaseItem()
    {
        if (inventoryItem is not { price: var price })
            return;
        var wallet = Economy.Wallet;
        if (wallet.currentCoins < price)
        {
            Constant.LogDesignEvent("Inventory:NotEnoughCoins:" + cellItem);
            StoreMenu.Instance?.SpawnCoinsMenu();
            return;
        }
        Constant.LogDesignEvent("Inventory:PurchaseSuccess:" + cellItem);
        wallet.currentCoins -= price;
        Constant.LogResourceEvent(ResourceFlow.Sink, Constant.Currency, price, Constant.InventoryItem, cellItem.ToString());
        Economy.ReportSpent(Constant.Currency, price, cellItem.ToString(), SceneNames.MenuStore.IsActive() ? "MainMenu" : "GamePlay");
        wallet.AddItem(cellItem);
    }
}
