using Gloomhall_5;

namespace Content.Items;

/// <summary>
/// A yellow sign that hangs over a set trap and faces the player.
/// It rises as he gets closer, so that neither the pockets on the HUD nor a thing in his hands covers it.
/// </summary>
sealed class WarnsOfTrap : Component
{
    const float Low = 0.14f,
        High = 0.75f;

    [Required]
    public TrapPlacement Trap = null!;

    Model Look => field ??= Get<Model>()!;

    protected override void OnLateFrame()
    {
        Look.Enabled = Trap is { CanDamage: true, IsCarried: false } && !IsFilmed;
        if (!Look.Enabled || GameManager.Instance?.player is not { } he)
            return;
        var height = AboveHisHands.LowestOver(Trap.Position) - Trap.Position.Y;
        Position = Trap.Position + Vector3.UnitY * Math.Clamp(height, Low, AboveHisHands.AreFull ? AboveHisHands.Highest : High);
        Object.Rotation = Turn.Yaw(Turn.PitchYaw(he.Position - Trap.Position).Yaw);
    }

    /// A film looks at the sign from anywhere, and would show its blank back.
    static bool IsFilmed => GameManager.Instance is { wayPointMovement.HasScreen: true } or { neighbourController.HoldsHim: true };
}
