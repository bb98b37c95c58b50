using Gloomhall_5;
using static InLevel;

/// Lets the player buy the item that the last hint mentions, or take it from his stock.
public partial class HintManager
{
    [Required]
    public SceneObject instantBuyBtn = null!,
        instantUseBtn = null!;

    [Required]
    public Image itemThumbnail = null!,
        UseitemThumbnail = null!;

    [Required]
    public Label costOfItemTOPurchase = null!;

    /// What he needs and has in his bag. Otherwise, what the last hint mentions:
    /// but nobody needs to buy a thing that lies in front of him, or that won't help him now.
    InventoryItem? Offered =>
        !IsChased && Steps is { IsInHisBag: true, Current.carried: var his } ? InventoryList.instance?.GetItem(his)
        : oldHint is { hasBuyOption: true, itemToPurchase: var item } && !knowsWhere && !HasNoUse ? InventoryList.instance?.GetItem(item)
        : null;

    public void CheckBuyItemInstantBtnStatus()
    {
        var item = Offered;
        var isInStock = item != null && Wallet.GetItemCount(item.itemName) > 0;
        instantBuyBtn.Active = item != null && !isInStock;
        instantUseBtn.Active = isInStock;
        if (item == null)
            return;
        itemThumbnail.Picture = UseitemThumbnail.Picture = item.itemTrayImage;
        costOfItemTOPurchase.Text = item.price.ToString();
    }

    public void BuyInstantItem()
    {
        if (!instantBuyBtn.Active || Offered is not { } item)
            return;
        if (Wallet.currentCoins < item.price)
        {
            StoreMenu.Instance?.SpawnCoinsMenu();
            return;
        }
        if (!HasRoomFor(item.itemName))
            return;
        Wallet.currentCoins -= item.price;
        Constant.LogResourceEvent(ResourceFlow.Sink, "Coins", item.price, "InventoryItem", item.itemName.ToString());
        Economy.ReportSpent("Coins", item.price, "InventoryItem", "GamePlay");
        Report($"HintPopup:HintReveal:ItemPurchased:{item.itemName}:EP", beforeLevel: "_Level");
        HandOver(item.itemName);
        if (oldHint is { contextIndex: > 0 and var step })
            Hub.levelSpawner.currentLevelObject?.RevealInstruction(step);
    }

    public void UseInstantItem()
    {
        if (instantUseBtn.Active && Offered is { } item && HasRoomFor(item.itemName))
            HandOver(item.itemName);
    }

    /// <summary>Makes room for the item, because the level asks for it. Returns false if he needs all that he carries.</summary>
    static bool HasRoomFor(ItemName item)
    {
        var pockets = Hub.inventoryManager;
        if (!pockets.HasRoomFor(item))
            pockets.MakeRoom();
        if (!pockets.HasRoomFor(item))
            Economy.Say(GameplayStockInventoryCell.PocketsAreFull);
        return pockets.HasRoomFor(item);
    }

    void HandOver(ItemName item)
    {
        instantBuyBtn.Active = instantUseBtn.Active = false;
        Close();
        Hub.inventoryManager.GetItemFromStock(item);
        if (item != FlyingInventory.flyingName)
            return;
        Hud.HideFlyingInventoryOnUsingGamePLayInventoryCell();
        Logger.Log(item + "NewLineFlyingInventory");
    }
}
