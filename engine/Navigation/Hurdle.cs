using System.Numerics;

namespace Engine;

/// <summary>A line on the ground that paths avoid, such as the sill of a locked door.</summary>
/// <param name="Cost">The longest detour, in metres, that is better than crossing the line.
/// With the default, paths cross it only where there is no other way.</param>
public readonly record struct Hurdle(Vector3 From, Vector3 To, float Cost = 200)
{
    /// <summary>If set, only somebody who comes from this side has to cross the line. He can go back freely.</summary>
    public Vector3? Side { get; init; }

    public bool IsCrossed(IReadOnlyList<Vector3> way) => MetresTo(way) < float.PositiveInfinity;

    /// <summary>Returns how many metres along the way the line is crossed; infinity if it isn't.</summary>
    public float MetresTo(IReadOnlyList<Vector3> way)
    {
        var walked = 0f;
        for (var i = 1; i < way.Count; i++)
        {
            Vector3 from = way[i - 1],
                to = way[i];
            if (IsCrossed(new(from.X, from.Z), new(to.X, to.Z), Math.Clamp(From.Y, MathF.Min(from.Y, to.Y), MathF.Max(from.Y, to.Y))))
                return walked + Vector3.Distance(from, Geometry.NearestOfSegment((From + To) / 2, from, to));
            walked += Vector3.Distance(from, to);
        }
        return float.PositiveInfinity;
    }

    /// <param name="height">The height of the ground where the step is taken.</param>
    internal bool IsCrossed(Vector2 from, Vector2 to, float height)
    {
        Vector2 a = new(From.X, From.Z),
            b = new(To.X, To.Z);
        return MathF.Abs(height - From.Y) < 1
            && IsLeft(a, b, from) != IsLeft(a, b, to)
            && IsLeft(from, to, a) != IsLeft(from, to, b)
            && (Side is not { } side || IsLeft(a, b, from) == IsLeft(a, b, new(side.X, side.Z)));
    }

    static bool IsLeft(Vector2 from, Vector2 to, Vector2 point) =>
        (to.X - from.X) * (point.Y - from.Y) > (to.Y - from.Y) * (point.X - from.X);
}
