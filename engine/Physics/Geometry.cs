/*
 * Answers distance and hit questions with plain arithmetic on points and keeps no state between
 * calls. Boxes are centred on the origin and aligned with the axes, given by half their size, so
 * points and directions must first be brought into the box's own space. The nearest-point methods
 * build on each other: a triangle falls back on its edges, and a segment against a triangle
 * combines the point and segment searches. Rays and lines measure distance in lengths of the
 * direction passed in, which is metres only if that has length 1. Small converters copy vectors
 * and rotations to and from Jitter's types.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Nearest points, crossings and rays among boxes, lines and triangles.</summary>
public static class Geometry
{
    /// <summary>In metres. Things closer than this count as touching.</summary>
    public const float Touch = 1e-4f;

    public static JVector ToJitter(Vector3 v) => new(v.X, v.Y, v.Z);

    public static Vector3 FromJitter(in JVector v) => new(v.X, v.Y, v.Z);

    public static JQuaternion ToJitter(Quaternion q) => new(q.X, q.Y, q.Z, q.W);

    public static Quaternion FromJitter(in JQuaternion q) => new(q.X, q.Y, q.Z, q.W);

    /// <summary>Returns how far along its path (0 to 1) a moving point is nearest to a box around the origin.</summary>
    public static float NearestToBox(Vector3 from, Vector3 way, Vector3 half)
    {
        // The squared distance falls and then rises along the path, so its slope only ever rises and its zero is easy to find.
        var slopeLow = Slope(0);
        // A slope of zero also means that the start is inside the box, or that there is no
        // movement at all.
        if (slopeLow >= 0)
            return 0;
        var slopeHigh = Slope(1);
        // Still approaching, or already inside, at the end. A path that ends inside the box
        // therefore gives 1, not the place where it enters.
        if (slopeHigh <= 0)
            return 1;
        float low = 0,
            high = 1;
        // From here on slopeLow is below zero and slopeHigh above it, so the zero lies between low
        // and high and the division can't be by zero.
        for (var i = 0; i < 24; i++)
        {
            // Guesses where a straight line between both slopes would cross zero. With half (1, 1,
            // 1), from (-2, 2, 0) and way (4, 0, 0), the slopes are -4 and 4, so the first guess
            // is 0.5, which is exact.
            var at = low - slopeLow * (high - low) / (slopeHigh - slopeLow);
            // The straight-line guess can creep up from one side while the other end stays put.
            // Halving on every fourth round makes sure that the range shrinks.
            if (i % 4 == 3)
                at = (low + high) / 2;
            var slope = Slope(at);
            if (MathF.Abs(slope) < 1e-7f)
                return at;
            if (slope < 0)
            {
                low = at;
                slopeLow = slope;
            }
            else
            {
                high = at;
                slopeHigh = slope;
            }
        }
        return (low + high) / 2;

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        float Slope(float at)
        {
            var point = from + way * at;
            // Half the slope of the squared distance. The factor doesn't matter, because only the
            // sign, the zero and ratios are used.
            return Vector3.Dot(point - Vector3.Clamp(point, -half, half), way);
        }
    }

    public static Vector3 NearestOfSegment(Vector3 point, Vector3 a, Vector3 b)
    {
        var way = b - a;
        var square = way.LengthSquared();
        // A segment of almost no length counts as the point a, which avoids dividing by nearly
        // zero.
        return square < 1e-12f ? a : a + way * Math.Clamp(Vector3.Dot(point - a, way) / square, 0, 1);
    }

    /// <summary>Returns the points at which two segments are nearest to each other.</summary>
    public static (Vector3 First, Vector3 Second) NearestOfSegments(Vector3 a, Vector3 b, Vector3 p, Vector3 q)
    {
        Vector3 first = b - a,
            second = q - p,
            between = a - p;
        float firstSquare = first.LengthSquared(),
            secondSquare = second.LengthSquared();
        if (firstSquare < 1e-12f)
            return (a, NearestOfSegment(a, p, q));
        if (secondSquare < 1e-12f)
            return (NearestOfSegment(p, a, b), p);

        float along = Vector3.Dot(first, second),
            c = Vector3.Dot(first, between),
            f = Vector3.Dot(second, between);
        var spread = firstSquare * secondSquare - along * along;
        // Spread is nearly zero for parallel segments, where many pairs of points are equally
        // near; s then starts at a. The limit scales with both lengths, so it depends only on the
        // angle.
        var s = spread > 1e-9f * firstSquare * secondSquare ? Math.Clamp((along * f - c * secondSquare) / spread, 0, 1) : 0;
        var t = (along * s + f) / secondSquare;
        if (t is < 0 or > 1)
        {
            t = Math.Clamp(t, 0, 1);
            // The best t was beyond an end of the second segment, so s has to be found again for
            // the end that t was moved to.
            s = Math.Clamp((along * t - c) / firstSquare, 0, 1);
        }
        return (a + first * s, p + second * t);
    }

    /// <summary>
    /// The triangle must have an area. The order of its corners doesn't matter, because the normal
    /// turns round with it.
    /// </summary>
    public static Vector3 NearestOfTriangle(Vector3 point, Vector3 a, Vector3 b, Vector3 c)
    {
        var normal = Vector3.Cross(b - a, c - a);
        // True if the point is straight above or below the triangle, edges included. Its nearest
        // point is then its foot on the plane; otherwise it is on an edge.
        if (
            Vector3.Dot(Vector3.Cross(b - a, point - a), normal) >= 0
            && Vector3.Dot(Vector3.Cross(c - b, point - b), normal) >= 0
            && Vector3.Dot(Vector3.Cross(a - c, point - c), normal) >= 0
        )
            return point - normal * (Vector3.Dot(point - a, normal) / normal.LengthSquared());

        var best = NearestOfSegment(point, a, b);
        foreach (var other in (ReadOnlySpan<Vector3>)[NearestOfSegment(point, b, c), NearestOfSegment(point, c, a)])
            if (Vector3.DistanceSquared(point, other) < Vector3.DistanceSquared(point, best))
                best = other;
        return best;
    }

    /// <summary>Returns the points at which a triangle and a segment that doesn't cross it are nearest to each other.</summary>
    public static (Vector3 OfTriangle, Vector3 OfSegment) NearestToTriangle(Vector3 p, Vector3 q, Vector3 a, Vector3 b, Vector3 c)
    {
        // Without a crossing, the shortest link starts at an end of the segment or at an edge of
        // the triangle, so these five candidates are enough. A crossing through the middle would
        // be missed; Crosses finds those.
        var best = (NearestOfTriangle(p, a, b, c), p);
        Try((NearestOfTriangle(q, a, b, c), q));
        Try(NearestOfSegments(a, b, p, q));
        Try(NearestOfSegments(b, c, p, q));
        Try(NearestOfSegments(c, a, p, q));
        return best;

        void Try((Vector3, Vector3) other)
        {
            if (Vector3.DistanceSquared(other.Item1, other.Item2) < Vector3.DistanceSquared(best.Item1, best.Item2))
                best = other;
        }
    }

    public static bool Crosses(Vector3 p, Vector3 q, Vector3 a, Vector3 b, Vector3 c)
    {
        var normal = Vector3.Cross(b - a, c - a);
        float before = Vector3.Dot(p - a, normal),
            behind = Vector3.Dot(q - a, normal);
        // Both ends are on the same side, or one lies exactly in the plane. Merely touching the
        // plane is not a crossing.
        if (before * behind >= 0)
            return false;
        // With before = 2 and behind = -1 the plane is met at 2/3 of the way.
        var at = Vector3.Lerp(p, q, before / (before - behind));
        return Vector3.Dot(Vector3.Cross(b - a, at - a), normal) >= 0
            && Vector3.Dot(Vector3.Cross(c - b, at - b), normal) >= 0
            && Vector3.Dot(Vector3.Cross(a - c, at - c), normal) >= 0;
    }

    /// <summary>Finds where a ray from outside enters a box around the origin.</summary>
    public static bool RayIntoBox(Vector3 from, Vector3 direction, Vector3 half, out float distance, out Vector3 normal)
    {
        // The ray is inside the box from the last entry through a pair of walls to the first exit.
        // Starting at 0 instead would hide entries that lie behind the ray.
        distance = float.MinValue;
        normal = default;
        var leaves = float.MaxValue;
        for (var axis = 0; axis < 3; axis++)
        {
            float start = from[axis],
                speed = direction[axis],
                wall = half[axis];
            // Runs parallel to this pair of walls, so it is between them all along or never.
            if (MathF.Abs(speed) < 1e-9f)
            {
                if (MathF.Abs(start) > wall)
                    return false;
                continue;
            }
            // For a wall at 1, a start of -3 and a speed of 1, it enters at 2 and leaves at 4.
            var enters = (-MathF.CopySign(wall, speed) - start) / speed;
            leaves = MathF.Min(leaves, (MathF.CopySign(wall, speed) - start) / speed);
            if (enters <= distance)
                continue;
            distance = enters;
            normal = default;
            normal[axis] = -MathF.Sign(speed);
        }
        // A negative distance means that the ray starts inside or has already passed the box. The
        // results are only meaningful when this is true.
        return distance >= 0 && distance <= leaves;
    }

    /// <summary>Finds where a ray hits a triangle from the side to which <c>(b - a) x (c - a)</c> points.</summary>
    public static bool RayIntoTriangle(Vector3 from, Vector3 direction, Vector3 a, Vector3 b, Vector3 c, out float distance)
    {
        distance = 0;
        Vector3 first = b - a,
            second = c - a,
            p = Vector3.Cross(direction, second);
        var facing = Vector3.Dot(first, p);
        // Facing is positive only if the ray runs against the normal, so this drops rays from
        // behind and rays along the surface.
        if (facing < 1e-12f)
            return false;
        var offset = from - a;
        var u = Vector3.Dot(offset, p);
        // u and v are still multiplied by facing, so they are compared with it rather than with 1,
        // and the division waits until a hit is certain.
        if (u < 0 || u > facing)
            return false;
        var q = Vector3.Cross(offset, first);
        var v = Vector3.Dot(direction, q);
        if (v < 0 || u + v > facing)
            return false;
        distance = Vector3.Dot(second, q) / facing;
        return distance >= 0;
    }

    /// <summary>Finds where an infinite line enters and leaves a box around the origin.</summary>
    /// <param name="steepness">How squarely the line meets the side through which it leaves, from 0 to 1 (a right angle).</param>
    public static bool LineThroughBox(
        Vector3 from,
        Vector3 direction,
        Vector3 half,
        out float enters,
        out float leaves,
        out float steepness
    )
    {
        enters = float.MinValue;
        leaves = float.MaxValue;
        steepness = 0;
        for (var axis = 0; axis < 3; axis++)
        {
            float start = from[axis],
                speed = direction[axis],
                wall = half[axis];
            if (MathF.Abs(speed) < 1e-6f)
            {
                if (MathF.Abs(start) > wall)
                    return false;
                continue;
            }
            enters = MathF.Max(enters, (-MathF.CopySign(wall, speed) - start) / speed);
            var exit = (MathF.CopySign(wall, speed) - start) / speed;
            if (exit < leaves)
            {
                leaves = exit;
                // This is the cosine of the angle to the side's normal, provided that the
                // direction has length 1.
                steepness = MathF.Abs(speed);
            }
        }
        // Unlike in RayIntoBox, merely grazing an edge doesn't count, and both distances may be
        // negative.
        return enters < leaves;
    }

    /// <summary>The lowest and highest points of a triangle within an upright column around a centre.</summary>
    public static bool TriangleInColumn(Vector3 a, Vector3 b, Vector3 c, Vector2 center, float width, out float low, out float high)
    {
        low = float.MaxValue;
        high = float.MinValue;
        // Each of the four cuts adds at most one corner to a convex shape, so there are never more
        // than 3 + 4 = 7.
        Span<Vector3> shape = stackalloc Vector3[8],
            cut = stackalloc Vector3[8];
        shape[0] = a;
        shape[1] = b;
        shape[2] = c;
        var count = 3;
        for (var side = 0; side < 4 && count > 0; side++)
        {
            // Cuts off the part of the triangle that is outside this side of the upright column.
            var left = 0;
            for (var i = 0; i < count; i++)
            {
                Vector3 from = shape[i],
                    to = shape[(i + 1) % count];
                float before = Inside(from, side),
                    after = Inside(to, side);
                if (before >= 0)
                    cut[left++] = from;
                // The edge passes through the side, so the crossing becomes a new corner. With
                // before = -2 and after = 2 it is halfway.
                if (before < 0 != after < 0)
                    cut[left++] = Vector3.Lerp(from, to, before / (before - after));
            }
            cut[..left].CopyTo(shape);
            count = left;
        }
        foreach (var corner in shape[..count])
        {
            low = MathF.Min(low, corner.Y);
            high = MathF.Max(high, corner.Y);
        }
        // If nothing is left, low and high keep their extreme starting values and must not be
        // used.
        return count > 0;

        // How far a point is inside one side of the column, negative if outside. The centre's Y
        // holds the Z of the world.
        float Inside(Vector3 p, int side) =>
            side switch
            {
                0 => p.X - center.X + width / 2,
                1 => center.X + width / 2 - p.X,
                2 => p.Z - center.Y + width / 2,
                _ => center.Y + width / 2 - p.Z,
            };
    }
}
