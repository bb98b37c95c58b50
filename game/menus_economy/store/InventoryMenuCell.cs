namespace Gloomhall_5;

/// <summary>One item in the pantry or the school bag: its picture, its price, how many the player owns, and its button.</summary>
public class InventoryMenuCell : Component
{
    public ItemName cellItem;

    [Required]
    public Button cellBtn = null!;

    [Required]
    public Image cellItemImage = null!;

    /// <summary>The background of the count: red if the player owns none, green if he owns some.</summary>
    [Required]
    public Image itemAmountBG = null!;

    [Required]
    public Picture redImage = null!,
        greenImage = null!;

    [Required]
    public Label itemPrice = null!,
        previousItemQuantity = null!,
        itemName = null!;

    /// <summary>Shown on the energy drink, in place of the count and the button, if the player never tires.</summary>
    [Required]
    public SceneObject infiniteSign = null!;

    [Fresh]
    public bool isItemInfinite;

    protected static LocalInventory Wallet => Economy.Wallet;

    public InventoryItem? inventoryItem => InventoryList.instance?.GetItem(cellItem);

    protected virtual int HowManyHeHas => Wallet.GetItemCount(cellItem);

    protected override void OnStart() => Init();

    public virtual void Init()
    {
        if (inventoryItem is { } item)
        {
            cellItemImage.Picture = item.itemTrayImage;
            itemName.Text = item.Title;
            itemPrice.Text = item.price.ToString();
        }
        UpdateCell();
    }

    public virtual void UpdateCell()
    {
        var count = HowManyHeHas;
        previousItemQuantity.Text = count.ToString();
        itemAmountBG.Picture = count > 0 ? greenImage : redImage;
        isItemInfinite = cellItem == ItemName.ENERGY_DRINK && PreferenceManager.IsUnlimitedEnergyFull;
        itemAmountBG.Object.Active = cellBtn.Object.Active = !isItemInfinite;
        infiniteSign.Active = isItemInfinite;
    }

    /// <summary>Buys one more.</summary>
    public virtual void BtnEvent()
    {
        Economy.Click();
        Constant.LogDesignEvent("Inventory:Tap:" + cellItem);
        PurchaseItem();
        UpdateCell();
    }

    /// <summary>Buys the item for coins. An item without a price isn't for sale.</summary>
    public virtual void PurchaseItem()
    {
        if (inventoryItem is not { price: > 0 and var price })
            return;
        if (Wallet.currentCoins < price)
        {
            Constant.LogDesignEvent("Inventory:NotEnoughCoins:" + cellItem);
            StoreMenu.Instance!.ShowStoreMenu(MenuTab.NOT_ENOUGH_COINS_MENU);
            return;
        }
        Constant.LogDesignEvent("Inventory:PurchaseSuccess:" + cellItem);
        Wallet.currentCoins -= price;
        Wallet.AddItem(cellItem);
        Constant.LogResourceEvent(ResourceFlow.Sink, "Coins", price, "InventoryItem", cellItem.ToString());
        var placement = SceneNames.MenuStore.IsActive() ? "MainMenu" : "GamePlay";
        Economy.ReportSpent("Coins", price, cellItem.ToString(), placement);
    }
}
