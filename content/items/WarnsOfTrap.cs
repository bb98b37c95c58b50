using Gloomhall_5;

namespace Content.Items;

/// <summary>A yellow sign over a set trap, turned to him. The nearer he comes, the higher it hangs, so that his pockets never hide it.</summary>
sealed class WarnsOfTrap : Component
{
    const float Low = 0.14f,
        High = 0.75f,
        EyeHeight = 1.05f;

    /// The slope at which he looks over his pockets while he walks.
    const float OverPockets = 0.34f;

    [Required]
    public TrapPlacement Trap = null!;

    Model Look => field ??= Get<Model>()!;

    protected override void OnLateFrame()
    {
        Look.Enabled = Trap is { CanDamage: true, IsCarried: false };
        if (!Look.Enabled || GameManager.Instance?.player is not { } he)
            return;
        var way = he.Position - Trap.Position;
        var height = Math.Clamp(way.Y + EyeHeight - (way with { Y = 0 }).Length() * OverPockets, Low, High);
        Position = Trap.Position + Vector3.UnitY * height;
        Object.Rotation = Turn.Yaw(Turn.PitchYaw(way).Yaw);
    }
}
