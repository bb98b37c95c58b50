using System.Numerics;

namespace Engine;

/// <summary>What a ray or a sweep hit first, and where.</summary>
public readonly record struct RayHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    public SceneObject Object => Collider.Object;
}

/// <summary>
/// Rays, sweeps and overlaps among all colliders. They skip triggers unless asked for them, and never hit a collider in which they start.
/// </summary>
public static class Physics
{
    static readonly List<Hull> near = [];

    public static Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    /// <summary>Returns the nearest thing in a direction. Things in the layer <see cref="Layers.IgnoresRays"/> are ignored.</summary>
    public static RayHit? Ray(
        Vector3 from,
        Vector3 direction,
        float length = float.MaxValue,
        int mask = Layers.Everything,
        bool triggers = false
    ) => SphereSweep(from, 0, direction, length, mask, triggers);

    /// <summary>Returns the first thing that a moving sphere hits.</summary>
    public static RayHit? SphereSweep(
        Vector3 from,
        float radius,
        Vector3 direction,
        float length,
        int mask = Layers.Everything,
        bool triggers = false
    )
    {
        if (direction.LengthSquared() < 1e-12f)
            return null;
        direction = Vector3.Normalize(direction);
        Colliders.Follow();
        near.Clear();
        Colliders.Along(from, radius, direction, length, near);

        RayHit? first = null;
        foreach (var hull in near)
        {
            if (!IsWanted(hull.Owner, mask & ~(1 << Layers.IgnoresRays), triggers))
                continue;
            float distance;
            Vector3 normal,
                point;
            if (radius > 0)
            {
                if (hull.Holds(from, radius))
                    continue;
                if (!hull.Sweep(from, from, radius, direction, length, out distance, out normal, out point))
                    continue;
            }
            else
            {
                if (!hull.Ray(from, direction, length, out distance, out normal))
                    continue;
                point = from + direction * distance;
            }

            // If two things are at the same distance, the one authored later wins, in whatever order they were found.
            if (
                first is { } best
                && (distance > best.Distance || distance == best.Distance && Component.Compare(hull.Owner, best.Collider) < 0)
            )
                continue;
            first = new(hull.Owner, point, normal, distance);
        }
        return first;
    }

    /// <summary>Fills the buffer with colliders that touch the sphere, in authored order. Returns how many there are.</summary>
    public static int InSphere(Vector3 center, float radius, Span<Collider> found, int mask = Layers.Everything, bool triggers = false)
    {
        Colliders.Follow();
        near.Clear();
        Colliders.Near(new(center - new Vector3(radius), center + new Vector3(radius)), near);

        var count = 0;
        foreach (var hull in near)
        {
            var collider = hull.Owner;
            if (!IsWanted(collider, mask, triggers) || hull.Gap(center, center, out _, out _) > radius)
                continue;

            var at = count;
            while (at > 0 && Component.Compare(found[at - 1], collider) > 0)
                at--;
            if (at > 0 && found[at - 1] == collider || at == found.Length)
                continue;
            if (count < found.Length)
                count++;
            found[at..(count - 1)].CopyTo(found[(at + 1)..count]);
            found[at] = collider;
        }
        return count;
    }

    static bool IsWanted(Collider collider, int mask, bool triggers) =>
        (mask >> collider.Object.Layer & 1) != 0 && (triggers || !collider.IsTrigger);

    internal static void Step(float seconds)
    {
        Colliders.FindNewShapes();
        Solver.Step(seconds);
        Drops.Step(seconds);
        Contacts.Step();
    }

    internal static void Reset()
    {
        Gravity = new(0, -9.81f, 0);
        Colliders.Reset();
        Contacts.Reset();
        Solver.Reset();
    }
}
