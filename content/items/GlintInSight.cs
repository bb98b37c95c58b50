using Gloomhall_5;

namespace Content.Items;

/// <summary>The nearer he comes to a set trap, the higher its glint dances, so that his pockets never hide it.</summary>
sealed class GlintInSight : Component
{
    const float Low = 0.14f,
        High = 0.75f,
        EyeHeight = 1.05f;

    /// The slope at which he looks over his pockets while he walks.
    const float OverPockets = 0.34f;

    [Required]
    public TrapPlacement Trap = null!;

    protected override void OnLateFrame()
    {
        var height = Low;
        if (Trap is { CanDamage: true, IsCarried: false } && GameManager.Instance?.player is { } he)
        {
            var way = he.Position - Trap.Position;
            height = Math.Clamp(way.Y + EyeHeight - (way with { Y = 0 }).Length() * OverPockets, Low, High);
        }
        Position = Trap.Position + Vector3.UnitY * height;
    }
}
