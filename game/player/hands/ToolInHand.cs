using Gloomhall_5;
using static InLevel;

/// <summary>While it is on, the player is seen to hold a tool, the last one that he took, and to have it in the last free pocket. What he takes out of a pocket comes first.</summary>
/// <remarks>Who has brought such a thing himself is seen to have that one, and no second.</remarks>
public class ToolInHand : Component
{
    /// <summary>The item whose look it has.</summary>
    public ItemName look;

    public bool takesBothHands;

    /// <summary>All that he has now.</summary>
    static readonly List<ToolInHand> all = [];

    bool isShown;

    ItemCollection? hisOwn;

    /// <summary>It is in his hands, and nothing else.</summary>
    public bool IsShown => isShown;

    public static bool IsAnyShown => all.Exists(static tool => tool.isShown);

    public static bool IsAnyInBothHands => all.Exists(static tool => tool is { isShown: true, takesBothHands: true });

    /// <summary>The one that seems to be in this pocket: they fill what is free from the right.</summary>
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
        hisOwn = Array.Find(Hub.inventoryManager.inventoryItems, item => item.Exists() && item.itemName == look);
        if (hisOwn == null)
            all.Add(this);
    }

    protected override void OnFrame() => Show(all.Count > 0 && all[^1] == this && !Hub.inventoryManager.currentItem.Exists());

    protected override void OnDisabled()
    {
        all.Remove(this);
        Show(false);
        // Switched off, not left behind with the level: the tool has done its work.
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
        // He may be gone already when a scene is left.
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
        // It can't be dropped.
        Hub.mhud.dropItemBtn.Object.Switch(item != null);
    }
}
