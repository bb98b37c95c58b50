using System.Numerics;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

enum HullKind
{
    Box,
    Capsule,
    Triangle,
}

/// <summary>
/// One convex piece of a collider, in world space.
/// A box, sphere or capsule has one piece, and a mesh has one for each triangle.
/// </summary>
sealed class Hull(Collider owner) : IDynamicTreeProxy
{
    /// <summary>How many metres of room the search tree leaves around a hull, so that small moves don't change the tree.</summary>
    const float Roominess = 0.1f;

    public readonly Collider Owner = owner;

    HullKind kind;
    Vector3 center,
        half,
        right,
        up,
        forward;

    // The ends of a capsule's axis, or the corners of a triangle.
    Vector3 a,
        b,
        c;
    float radius;
    JBoundingBox known;

    public Box Bounds { get; private set; }

    /// <summary>False if the hull is too large or too far away for the search tree and the solver, or if its position is NaN.</summary>
    public bool IsMeasurable => Bounds.Size.Length() < 1e6f && Bounds.Center.Length() < 1e6f;

    // -- shaping

    public void Box(Vector3 boxCenter, Vector3 halfSize, Quaternion rotation)
    {
        kind = HullKind.Box;
        center = boxCenter;
        half = halfSize;
        radius = 0;
        var turn = Matrix4x4.CreateFromQuaternion(rotation);
        right = new(turn.M11, turn.M12, turn.M13);
        up = new(turn.M21, turn.M22, turn.M23);
        forward = new(turn.M31, turn.M32, turn.M33);
        var reach = Vector3.Abs(right) * half.X + Vector3.Abs(up) * half.Y + Vector3.Abs(forward) * half.Z;
        Bounds = new(center - reach, center + reach);
    }

    public void Capsule(Vector3 from, Vector3 to, float capsuleRadius)
    {
        kind = HullKind.Capsule;
        a = from;
        b = to;
        center = (from + to) / 2;
        radius = capsuleRadius;
        Bounds = new(Vector3.Min(a, b) - new Vector3(radius), Vector3.Max(a, b) + new Vector3(radius));
    }

    public void Triangle(Vector3 first, Vector3 second, Vector3 third)
    {
        kind = HullKind.Triangle;
        a = first;
        b = second;
        c = third;
        center = (first + second + third) / 3;
        radius = 0;
        Bounds = new(Vector3.Min(a, Vector3.Min(b, c)), Vector3.Max(a, Vector3.Max(b, c)));
    }

    // -- distances

    /// <summary>
    /// Returns the distance from the surface to the line from <paramref name="p"/>
    /// to <paramref name="q"/>. It is negative if the line runs inside.
    /// </summary>
    /// <param name="normal">Points away from the hull.</param>
    /// <param name="point">The point of the surface nearest to the line.</param>
    public float Gap(Vector3 p, Vector3 q, out Vector3 normal, out Vector3 point)
    {
        var gap = kind switch
        {
            HullKind.Box => BoxGap(p, q, out normal, out point),
            HullKind.Capsule => CapsuleGap(p, q, out normal, out point),
            _ => TriangleGap(p, q, out normal, out point),
        };
        return gap;
    }

    float BoxGap(Vector3 p, Vector3 q, out Vector3 normal, out Vector3 point)
    {
        Vector3 from = ToBox(p - center),
            way = ToBox(q - p);
        var near = from + way * Geometry.NearestToBox(from, way, half);
        var on = Vector3.Clamp(near, -half, half);
        var apart = near - on;
        var distance = apart.Length();
        if (distance > 1e-6f)
        {
            normal = FromBox(apart / distance);
            point = center + FromBox(on);
            return distance;
        }

        // The line runs through the box, so this finds the shortest way to move all of it out.
        Vector3 low = Vector3.Min(from, from + way),
            high = Vector3.Max(from, from + way);
        Vector3 upwards = half - low,
            downwards = half + high;
        var (depth, outwards) = (upwards.Y, Vector3.UnitY);
        Try(downwards.Y, -Vector3.UnitY);
        Try(upwards.X, Vector3.UnitX);
        Try(downwards.X, -Vector3.UnitX);
        Try(upwards.Z, Vector3.UnitZ);
        Try(downwards.Z, -Vector3.UnitZ);
        normal = FromBox(outwards);
        point = center + FromBox(near) + normal * depth;
        return -depth;

        void Try(float exit, Vector3 face)
        {
            if (exit < depth)
                (depth, outwards) = (exit, face);
        }
    }

    float CapsuleGap(Vector3 p, Vector3 q, out Vector3 normal, out Vector3 point)
    {
        var (own, other) = Geometry.NearestOfSegments(a, b, p, q);
        var distance = Vector3.Distance(own, other);
        normal = distance > 1e-6f ? (other - own) / distance : Vector3.UnitX;
        point = own + normal * radius;
        return distance - radius;
    }

    float TriangleGap(Vector3 p, Vector3 q, out Vector3 normal, out Vector3 point)
    {
        var face = Vector3.Normalize(Vector3.Cross(b - a, c - a));
        if (Geometry.Crosses(p, q, a, b, c))
        {
            normal = face;
            point = Geometry.NearestOfTriangle(p, a, b, c);
            return MathF.Min(Vector3.Dot(p - a, face), Vector3.Dot(q - a, face));
        }
        var (own, other) = Geometry.NearestToTriangle(p, q, a, b, c);
        var distance = Vector3.Distance(own, other);
        normal = distance > 1e-6f ? (other - own) / distance : face;
        point = own;
        return distance;
    }

    /// <summary>True if a sphere reaches into the hull.</summary>
    public bool Holds(Vector3 ball, float ballRadius) => Gap(ball, ball, out _, out _) < ballRadius - Geometry.Touch;

    // -- rays and sweeps

    /// <summary>
    /// Finds where a ray enters the hull. A ray that starts inside doesn't hit it, and a triangle can't be hit from behind.
    /// </summary>
    public bool Ray(Vector3 from, Vector3 direction, float length, out float distance, out Vector3 normal)
    {
        switch (kind)
        {
            case HullKind.Box:
                var found = Geometry.RayIntoBox(ToBox(from - center), ToBox(direction), half, out distance, out normal);
                normal = FromBox(normal);
                return found && distance <= length;
            case HullKind.Triangle:
                normal = Vector3.Normalize(Vector3.Cross(b - a, c - a));
                return Geometry.RayIntoTriangle(from, direction, a, b, c, out distance) && distance <= length;
            default:
                return !Holds(from, 0) & Sweep(from, from, 0, direction, length, out distance, out normal, out _);
        }
    }

    /// <summary>
    /// Finds how far a capsule can go in a direction until it touches. The distance
    /// is 0 if the capsule is already touching the hull and would go deeper.
    /// </summary>
    public bool Sweep(
        Vector3 p,
        Vector3 q,
        float sweptRadius,
        Vector3 direction,
        float length,
        out float distance,
        out Vector3 normal,
        out Vector3 point
    )
    {
        distance = 0;
        for (var tries = 0; tries < 32; tries++)
        {
            var gap = Gap(p + direction * distance, q + direction * distance, out normal, out point) - sweptRadius;

            // The whole hull is behind the plane through its nearest point, so a capsule that doesn't approach this plane can't hit it.
            var closing = -Vector3.Dot(direction, normal);
            if (closing < 1e-3f)
                return false;
            if (gap < Geometry.Touch)
                return true;
            distance += gap / closing;
            if (distance > length)
                return false;
        }
        normal = point = default;
        return false;
    }

    // -- overlaps

    /// <summary>True if the two hulls are closer to each other than the margin.</summary>
    public bool Touches(Hull other, float margin)
    {
        if (kind == HullKind.Capsule)
            return other.Gap(a, b, out _, out _) < radius + margin;
        if (other.kind == HullKind.Capsule)
            return Gap(other.a, other.b, out _, out _) < other.radius + margin;
        return NarrowPhase.Overlap(
            new Outline(this, margin),
            new Outline(other, 0),
            JQuaternion.Identity,
            Geometry.ToJitter(other.center - center)
        );
    }

    /// <summary>Returns the point of this hull nearest to another hull, and the direction towards that hull.</summary>
    public (Vector3 Point, Vector3 Normal) Facing(Hull other)
    {
        Vector3 point,
            normal;
        if (kind == HullKind.Capsule && other.kind != HullKind.Capsule)
        {
            other.Gap(a, b, out normal, out point);
            return (point, -normal);
        }
        if (other.kind == HullKind.Capsule)
            Gap(other.a, other.b, out normal, out point);
        else
            Gap(other.center, other.center, out normal, out point);
        return (point, normal);
    }

    // -- for the walkable mesh

    /// <summary>Finds the heights between which the hull fills an upright column of a grid.</summary>
    /// <param name="isFlat">True if somebody can stand on its upper end.</param>
    public bool Fills(Vector2 column, float width, float flattest, out float low, out float high, out bool isFlat)
    {
        low = 0;
        high = 0;
        isFlat = false;
        switch (kind)
        {
            case HullKind.Box:
                // Makes thin walls as wide as a column of the grid; otherwise they could lie unnoticed between two columns.
                var walls = new Vector3(Wall(right, half.X), Wall(up, half.Y), Wall(forward, half.Z));
                var start = ToBox(new Vector3(column.X, 0, column.Y) - center);
                if (!Geometry.LineThroughBox(start, new(right.Y, up.Y, forward.Y), walls, out low, out high, out var facesUp))
                    return false;
                isFlat = facesUp >= flattest;
                return true;
            case HullKind.Capsule:
                var foot = new Vector3(column.X, Bounds.Min.Y, column.Y);
                var (own, line) = Geometry.NearestOfSegments(a, b, foot, foot with { Y = Bounds.Max.Y });
                var rest = radius * radius - Vector3.DistanceSquared(own, line with { Y = own.Y });
                if (rest <= 0)
                    return false;
                low = MathF.Min(a.Y, b.Y) - MathF.Sqrt(rest);
                high = MathF.Max(a.Y, b.Y) + MathF.Sqrt(rest);
                return true;
            default:
                isFlat = Vector3.Normalize(Vector3.Cross(b - a, c - a)).Y >= flattest;
                return Geometry.TriangleInColumn(a, b, c, column, width, out low, out high);
        }

        float Wall(Vector3 axis, float extent) => MathF.Abs(axis.Y) < 0.5f ? MathF.Max(extent, width * 0.51f) : extent;
    }

    public void Write(BinaryWriter writer)
    {
        writer.Write((byte)kind);
        foreach (var vector in kind == HullKind.Box ? (ReadOnlySpan<Vector3>)[center, half, right, up] : [a, b, c, new(radius)])
        {
            writer.Write(vector.X);
            writer.Write(vector.Y);
            writer.Write(vector.Z);
        }
    }

    // -- for the solver

    public Vector3 Center => center;

    /// <summary>Returns the outermost point in a direction, relative to the centre.</summary>
    /// <param name="margin">Makes the hull this much bigger on all sides.</param>
    public Vector3 Farthest(Vector3 along, float margin)
    {
        if (kind == HullKind.Box)
            return right * MathF.CopySign(half.X + margin, Vector3.Dot(along, right))
                + up * MathF.CopySign(half.Y + margin, Vector3.Dot(along, up))
                + forward * MathF.CopySign(half.Z + margin, Vector3.Dot(along, forward));

        var length = along.Length();
        var rounding = length > 1e-12f ? along * ((radius + margin) / length) : default;
        if (kind == HullKind.Capsule)
            return (Vector3.Dot(b - a, along) > 0 ? b : a) - center + rounding;
        float first = Vector3.Dot(a, along),
            second = Vector3.Dot(b, along),
            third = Vector3.Dot(c, along);
        return (
                first >= second && first >= third ? a
                : second >= third ? b
                : c
            )
            - center
            + rounding;
    }

    /// <summary>Returns the same shape relative to a body with this position and rotation.</summary>
    public Hull SeenFrom(Vector3 place, Quaternion rotation)
    {
        var back = Quaternion.Conjugate(rotation);
        var seen = new Hull(Owner)
        {
            kind = kind,
            half = half,
            radius = radius,
        };
        seen.center = Point(center);
        seen.a = Point(a);
        seen.b = Point(b);
        seen.c = Point(c);
        seen.right = Vector3.Transform(right, back);
        seen.up = Vector3.Transform(up, back);
        seen.forward = Vector3.Transform(forward, back);
        return seen;

        Vector3 Point(Vector3 v) => Vector3.Transform(v - place, back);
    }

    /// <summary>Roughly the hull's volume in cubic metres.</summary>
    public float Volume =>
        kind switch
        {
            HullKind.Box => 8 * half.X * half.Y * half.Z,
            HullKind.Capsule => MathF.PI * radius * radius * (Vector3.Distance(a, b) + 4 * radius / 3),
            _ => 0,
        };

    /// <summary>The width of the hull's thinnest side.</summary>
    public float Slimness =>
        kind switch
        {
            HullKind.Box => 2 * MathF.Min(half.X, MathF.Min(half.Y, half.Z)),
            HullKind.Capsule => 2 * radius,
            _ => 0,
        };

    /// <summary>The body that stands for this hull in the solver, or null if nothing has come near it yet.</summary>
    public Obstacle? Obstacle { get; set; }

    /// <summary>The hull around its own centre, in the form that the overlap test needs.</summary>
    readonly struct Outline(Hull hull, float margin) : ISupportMappable
    {
        public void SupportMap(in JVector direction, out JVector result) =>
            result = Geometry.ToJitter(hull.Farthest(Geometry.FromJitter(direction), margin));

        public void GetCenter(out JVector point) => point = default;
    }

    Vector3 ToBox(Vector3 v) => new(Vector3.Dot(v, right), Vector3.Dot(v, up), Vector3.Dot(v, forward));

    Vector3 FromBox(Vector3 v) => right * v.X + up * v.Y + forward * v.Z;

    // -- used by the search tree

    int Jitter2.DataStructures.IPartitionedSetIndex.SetIndex { get; set; } = -1;
    int IDynamicTreeProxy.NodePtr { get; set; }
    JVector IDynamicTreeProxy.Velocity => default;
    JBoundingBox IDynamicTreeProxy.WorldBoundingBox => known;

    public bool IsInTree { get; set; }

    public void LeaveTree()
    {
        IsInTree = false;
        known = default;
    }

    /// <summary>Updates the bounds that the search tree knows. Returns false if they still fit, so the tree needs no change.</summary>
    public bool OutgrowsTree()
    {
        Vector3 min = Geometry.FromJitter(known.Min),
            max = Geometry.FromJitter(known.Max);
        if (IsInTree && Vector3.Min(min, Bounds.Min) == min && Vector3.Max(max, Bounds.Max) == max)
            return false;
        var room = new Vector3(Roominess);
        known = new(Geometry.ToJitter(Bounds.Min - room), Geometry.ToJitter(Bounds.Max + room));
        return true;
    }
}
