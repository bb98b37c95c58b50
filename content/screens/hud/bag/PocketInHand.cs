using Gloomhall_5;

namespace Content.Screens;

/// <summary>
/// Lights up a pocket while the player is holding the thing that belongs in it.
/// If that thing fits what he is looking at, but isn't in his hands, the pocket blinks.
/// </summary>
sealed class PocketInHand : Component
{
    const float BlinksASecond = 2.5f;

    public int Index;

    /// <summary>The picture for a tool that takes up no pocket of its own.</summary>
    [Required]
    public Image Tool = null!;

    protected override void OnFrame()
    {
        if (GameManager.Instance is not { inventoryManager: { } pockets } hub)
            return;
        var tool = ToolInHand.InPocket(pockets, Index);
        Tool.Enabled = tool != null;
        if (tool != null)
            Tool.Picture = InventoryList.instance!.GetItemImage(tool.look);
        // A tool can be chosen just like any other item.
        hub.mhud.inventoryTrayButtons[Index]!.IsUsable = tool != null || pockets.inventoryItems[Index].Exists();
        Get<Hollow>()!.IsChosen = tool is { IsShown: true } || Shines(hub, pockets);
    }

    bool Shines(GameManager hub, InventoryManager pockets)
    {
        if (pockets.inventoryItems[Index] is not { IsDestroyed: false } item)
            return false;
        if (item == pockets.currentItem)
            return true;
        return hub.playerController?.interactionWithView is { IsPlacerMatched: false, itemPlacer: { } target }
            && target.dependencyItems.Contains(item.itemName)
            && Time.RealNow * BlinksASecond % 1 < 0.5;
    }
}
