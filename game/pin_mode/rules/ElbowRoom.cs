namespace PullTheString;

/// <summary>
/// When a level ends, makes a character step away from walls and neighbours, so that the close-up shows all of him.
/// </summary>
public sealed class ElbowRoom : Component
{
    /// <summary>The height at which he looks for walls, and the least distance that he keeps from them in a crowd, in metres.</summary>
    const float Chest = 0.75f,
        Squeezed = 0.36f;

    /// <summary>In metres per second.</summary>
    const float Pace = 3;

    /// <summary>The space that he needs on each side for waving arms or a cage, in metres.</summary>
    public float Needs;

    /// <summary>Everybody on the board, once the level has ended.</summary>
    public List<ElbowRoom> Company { get; set; } = [];

    protected override void OnFrame()
    {
        if (Company.Count == 0)
            return;
        float left = Free(-1),
            right = Free(1);
        var push = MathF.Max(0, Needs - left) - MathF.Max(0, Needs - right);
        foreach (var other in Company)
        {
            var away = Position.X - other.Position.X;
            if (other == this || MathF.Abs(other.Position.Y - Position.Y) > 1.3f || -away > right || away > left)
                continue;
            var side = away != 0 ? MathF.Sign(away) : MathF.Sign(Company.IndexOf(this) - Company.IndexOf(other));
            push += side * MathF.Max(0, Needs + other.Needs - MathF.Abs(away));
        }
        var step = Math.Clamp(push * 4, -Pace, Pace) * Time.Delta;
        if (MathF.Abs(push) > 0.02f && (step < 0 ? left : right) > Squeezed && HasFloor(step + MathF.Sign(step) * 0.15f))
            Position += new Vector3(step, 0, 0);
    }

    /// <summary>Returns the distance to the nearest wall or pin on one side.</summary>
    float Free(int side) => Physics.Ray(Position + new Vector3(0, Chest, 0), new(side, 0, 0), 3, 1 << PinLayers.Ground)?.Distance ?? 3;

    bool HasFloor(float aside) =>
        Physics.SphereSweep(Position + new Vector3(aside, Chest, 0), 0.1f, -Vector3.UnitY, Chest + 0.5f, 1 << PinLayers.Ground) != null;
}
