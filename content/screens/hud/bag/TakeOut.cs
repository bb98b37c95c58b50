/*
 * Builds the sign once and then updates it in every frame. OnFrame asks Wanted for the first item
 * in the pockets that the place in view waits for, and fades the sign out if there is none. The
 * pocket's index, which Wanted returns beside the item, becomes the key on the cap.
 */
using Gloomhall_5;

namespace Content.Screens;

/// <summary>If the player looks at a place that waits for something in his pocket, this shows beside the crosshair
/// which key takes it out.</summary>
sealed class TakeOut : Component
{
    [Required]
    public KeyCap Cap = null!;

    [Required]
    public Label Thing = null!;

    public static void Add(SceneObject sheet)
    {
        // The strip is placed by its centre, 85 + 145 = 230, so it runs from 85 to 375.
        const float Left = 85,
            Width = 290,
            Height = 62;
        var sign = sheet.Strip("Take out", Left + Width / 2, 20, Width, Height);
        sign.Get<Strip>()!.HasTapes = false;
        sign.Add(new FadeGroup { Alpha = 0, TakesPointer = false });
        var thing = sign.Text("", 30, 30, 0, Width - 90, 50);
        thing.Wraps = false;
        sign.Add(new TakeOut { Cap = sign.Area("Key", 42 - Width / 2, 2, 48, 44).Add(new KeyCap { Says = "" }), Thing = thing });
    }

    protected override void OnFrame()
    {
        var item = Wanted(out var pocket);
        Get<FadeGroup>()!.Alpha = item == null ? 0 : 1;
        if (item == null)
            return;
        // Pockets count from 0 and keys from 1: pocket 2 gives D3.
        Cap.Says = (Key.D1 + pocket).Cap();
        Thing.Text = InventoryList.instance!.GetItem(item.itemName)!.Title;
    }

    static ItemCollection? Wanted(out int pocket)
    {
        pocket = 0;
        if (GameManager.Instance is not { inventoryManager: { } pockets } || HUD.Eyes is not { Use: Use.Nothing, itemPlacer: { } place })
            return null;
        // The out parameter is the loop counter, so it holds the match's index on return. Without
        // a match it ends as the length, which OnFrame doesn't use.
        for (; pocket < pockets.inventoryItems.Length; pocket++)
            if (pockets.inventoryItems[pocket] is { IsDestroyed: false } item && place.WaitsFor(item))
                return item;
        return null;
    }
}
