using Gloomhall_5;

namespace Content.Items;

/// <summary>A set trap glints. The nearer he comes to it, the higher the glint dances, so that his pockets never hide it.</summary>
sealed class GlintInSight : Component
{
    const float Low = 0.14f,
        High = 0.75f,
        EyeHeight = 1.05f;

    /// The slope at which he looks over his pockets while he walks.
    const float OverPockets = 0.34f;

    [Required]
    public TrapPlacement Trap = null!;

    [Required]
    public SceneObject Glint = null!;

    protected override void OnLateFrame()
    {
        Glint.Active = Trap.CanDamage;
        if (!Trap.CanDamage || GameManager.Instance?.player is not { } he)
            return;
        var way = he.Position - Trap.Position;
        var height = Math.Clamp(way.Y + EyeHeight - (way with { Y = 0 }).Length() * OverPockets, Low, High);
        Glint.Position = Trap.Position + Vector3.UnitY * height;
    }
}
