using Gloomhall_5;
using static InLevel;

/// <summary>Says how high a sign must hang for the player to see it above the pockets on the HUD, and above what he carries.</summary>
public static class AboveHisHands
{
    const float EyeHeight = 1.05f;

    /// <summary>How far above the floor a sign has to hang at most, in metres.
    /// If it hung higher, it would seem to belong to the wall behind it.</summary>
    public const float Highest = EyeHeight + 0.2f;

    /// The slopes of the player's lines of sight just over the pockets on the HUD, and just over a big box that he is carrying.
    const float OverPockets = 0.34f,
        OverABox = -0.06f;

    /// <summary>True if he holds something in both hands. It hides the lower half of what is in front of him.</summary>
    public static bool AreFull =>
        ToolInHand.IsAnyInBothHands
        || Hub.inventoryManager.currentItem is { itemHoldingProperty: ItemHoldingType.DOUBLE_HAND } held && held.Exists();

    /// <summary>Returns the lowest height at which he sees something that hangs over this place.</summary>
    public static float LowestOver(Vector3 place)
    {
        var he = Player.Position;
        var metres = Vector3.Distance(he with { Y = 0 }, place with { Y = 0 });
        return he.Y + MathF.Min(Highest, EyeHeight - metres * (AreFull ? OverABox : OverPockets));
    }
}
