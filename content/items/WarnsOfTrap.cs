using Gloomhall_5;

namespace Content.Items;

/// <summary>
/// A yellow sign that hangs over a set trap and faces the player.
/// It rises as he gets closer, so that neither the pockets on the HUD nor a thing in his hands covers it.
/// </summary>
sealed class WarnsOfTrap : Component
{
    const float Low = 0.14f,
        High = 0.75f,
        EyeHeight = 1.05f;

    /// The slopes of the player's lines of sight just over the pockets on the HUD, and just over a big box that he is carrying.
    const float OverPockets = 0.34f,
        OverHisHands = -0.06f;

    [Required]
    public TrapPlacement Trap = null!;

    Model Look => field ??= Get<Model>()!;

    protected override void OnLateFrame()
    {
        Look.Enabled = Trap is { CanDamage: true, IsCarried: false };
        if (!Look.Enabled || GameManager.Instance?.player is not { } he)
            return;
        var way = he.Position - Trap.Position;
        var hasHandsFull =
            ToolInHand.IsAnyInBothHands
            || GameManager.Instance.inventoryManager?.currentItem is { itemHoldingProperty: ItemHoldingType.DOUBLE_HAND } held
                && held.Exists();
        var sight = way.Y + EyeHeight - (way with { Y = 0 }).Length() * (hasHandsFull ? OverHisHands : OverPockets);
        var height = Math.Clamp(sight, Low, hasHandsFull ? EyeHeight + 0.2f : High);
        Position = Trap.Position + Vector3.UnitY * height;
        Object.Rotation = Turn.Yaw(Turn.PitchYaw(way).Yaw);
    }
}
