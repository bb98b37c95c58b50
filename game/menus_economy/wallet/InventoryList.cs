namespace Gloomhall_5;

/// <summary>An item that can be bought and kept.</summary>
public class InventoryItem : Asset
{
    public ItemName itemName;

    /// <summary>Shown in the tray, the stock and the store.</summary>
    public Picture? itemTrayImage;

    /// <summary>The price in coins.</summary>
    public int price;

    /// <summary>True if the item is only good for a prank, so that nobody needs two at once.</summary>
    public bool isOneEnough;

    /// <summary>If empty, the item's own name is shown.</summary>
    public string inventoryName = "";

    public string Title => inventoryName.Length > 0 ? inventoryName : itemName.ToString();

    /// <summary>What the item is good for, in a few words.</summary>
    public string use = "";

    /// <summary>The same, unless the item can't do anything in the current level. Then it says so, before the player pays.</summary>
    public string UseInLevel =>
        itemName == ItemName.LOCKPICK && !LevelSpawner.HasPadlocks() ? "No use this time: no door has a padlock." : use;

    public string itemAddressPrefix = "ItemsToSpawn\\",
        itemNameInResources = "";
    public bool isItemCreated;

    /// <summary>Path to the template of the item itself.</summary>
    public string PathToPrefab => $"{itemAddressPrefix}/{itemNameInResources}";
}

/// <summary>The catalogue of items, through which every screen also reaches the wallet.</summary>
public class InventoryList : Component
{
    public static InventoryList? instance
    {
        get => field.IfExists();
        private set;
    }

    public InventoryItem[] inventoryItems = [];

    [Required]
    public LevelRecommendedItems levelRecommendations = null!;

    [Required]
    public LocalInventory localInventory = null!;

    protected override void OnWake() => instance = this;

    public InventoryItem? GetItem(ItemName item) => Array.Find(inventoryItems, i => i.itemName == item);

    public Picture? GetItemImage(ItemName item) => GetItem(item)?.itemTrayImage;

    public string? GetItemPath(ItemName item) => GetItem(item)?.PathToPrefab;

    public bool IsStoreItem(ItemName item) => true;

    /// <summary>The item that a reward of the same name stands for.</summary>
    public ItemName GetItemForDailyGift(RewardItem reward) =>
        Array.Find(inventoryItems, i => i.itemName.ToString() == reward.name.ToString())?.itemName ?? ItemName.NONE;
}
