using Gloomhall_5;
using static InLevel;

/// <summary>While this component is switched on, the player appears to hold a tool, and to have it in the last free pocket.
/// If he has several tools, he holds the latest one. An item taken out of a pocket takes precedence.</summary>
/// <remarks>If he has brought an item of the same kind, his own is shown instead.</remarks>
public class ToolInHand : Component
{
    /// <summary>The item that the tool looks like.</summary>
    public ItemName look;

    public bool takesBothHands;

    /// <summary>The tool that lies in the level. Once he has taken it, he keeps his own.</summary>
    public ToolCollection? found;

    /// <summary>All tools that the player has now.</summary>
    static readonly List<ToolInHand> all = [];

    bool isShown;

    ItemCollection? hisOwn;

    /// <summary>True while the player holds the tool and nothing else.</summary>
    public bool IsShown => isShown;

    /// <summary>How many pockets the player's tools take.</summary>
    public static int Count => all.Count;

    public static bool IsAnyShown => all.Exists(static tool => tool.isShown);

    public static bool IsAnyInBothHands => all.Exists(static tool => tool is { isShown: true, takesBothHands: true });

    /// <summary>Returns the tool that appears in this pocket. Tools fill the free pockets from the right.</summary>
    public static ToolInHand? InPocket(InventoryManager pockets, int index)
    {
        if (pockets.inventoryItems[index].Exists())
            return null;
        var before = 0;
        for (var i = index + 1; i < pockets.inventoryItems.Length; i++)
            if (!pockets.inventoryItems[i].Exists())
                before++;
        return before < all.Count ? all[before] : null;
    }

    protected override void OnEnabled()
    {
        hisOwn = found is { isTaken: true }
            ? null
            : Array.Find(Hub.inventoryManager.inventoryItems, item => item.Exists() && item.itemName == look);
        if (hisOwn != null)
            return;
        Hub.inventoryManager.MakeRoom();
        all.Add(this);
    }

    protected override void OnFrame() => Show(all.Count > 0 && all[^1] == this && !Hub.inventoryManager.currentItem.Exists());

    protected override void OnDisabled()
    {
        all.Remove(this);
        Show(false);
        // If the object itself was switched off, rather than the whole level, the tool has done its work.
        if (!Object.Active)
            UseUp(hisOwn);
    }

    static void UseUp(ItemCollection? item)
    {
        if (!item.Exists() || item.isReusable || !Hub.inventoryManager.IsItemInInventory(item))
            return;
        Hub.inventoryManager.SelectItem(item);
        Player.itemsHolder.DestroyItem(item, false);
    }

    void Show(bool on)
    {
        // At the end of a scene, the player may already be gone.
        if (on == isShown || !Player.Exists())
            return;
        var hands = Player.itemsHolder;
        isShown = on;
        hands.GetItemByItemName(look)?.Toggle_Object(on, false);
        var body = Player.playerModelController;
        var item = Hub.inventoryManager.currentItem.IfExists();
        if (on || !IsAnyShown)
        {
            body.DoubleHandHolding(on ? takesBothHands : item is { itemHoldingProperty: ItemHoldingType.DOUBLE_HAND });
            body.SingleHandHolding(on || item != null);
        }
        // A tool can't be dropped, so the drop button is shown only for an item.
        Hub.mhud.dropItemBtn.Object.Switch(item != null);
    }
}
