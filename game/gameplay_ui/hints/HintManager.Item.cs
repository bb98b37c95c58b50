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

    /// Nobody needs to buy a thing that lies in front of him, or that won't help him now.
    InventoryItem? Offered =>
        oldHint is { hasBuyOption: true } && hintIndex != 0 && !knowsWhere && !HasNoUse
            ? InventoryList.instance?.GetItem(oldHint.itemToPurchase)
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
        if (!HasRoomFor(item))
            return;
        Wallet.currentCoins -= item.price;
        Constant.LogResourceEvent(ResourceFlow.Sink, "Coins", item.price, "InventoryItem", item.itemName.ToString());
        Economy.ReportSpent("Coins", item.price, "InventoryItem", "GamePlay");
        Report($"HintPopup:HintReveal:ItemPurchased:{item.itemName}:EP", beforeLevel: "_Level");
        var step = oldHint!.contextIndex;
        HandOver(item.itemName);
        if (step <= 0)
            return;
        if (Hub.levelSpawner.currentLevelObject?.contextQueue is { } queue)
            queue.RevealInstruction(step);
        else
            Hud.instructionManager.ShowNextInstruction(step);
    }

    public void UseInstantItem()
    {
        if (instantUseBtn.Active && Offered is { } item && HasRoomFor(item))
            HandOver(item.itemName);
    }

    /// <summary>Makes room for the item, because the level asks for it. Returns false if he needs all that he carries.</summary>
    static bool HasRoomFor(InventoryItem item)
    {
        if (!Hub.inventoryManager.HasRoomFor(item.itemName))
            Hub.inventoryManager.MakeRoom();
        var hasRoom = Hub.inventoryManager.HasRoomFor(item.itemName);
        if (!hasRoom)
            Economy.Say(GameplayStockInventoryCell.PocketsAreFull);
        return hasRoom;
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
