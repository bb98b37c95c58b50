using System.Numerics;

namespace Engine;

/// <summary>Rows of points for tubes, turned posts, mouldings and plates.</summary>
public static class Curve
{
    /// <summary>A smooth line through the given points, with this many steps from each to the next.</summary>
    public static Vector3[] Through(int steps, params (double X, double Y, double Z)[] points) => Spline(steps, false, points);

    public static Vector3[] Closed(int steps, params (double X, double Y, double Z)[] points) => Spline(steps, true, points);

    public static Vector3[] Line(params (double X, double Y, double Z)[] points) =>
        Array.ConvertAll(points, static p => new Vector3((float)p.X, (float)p.Y, (float)p.Z));

    /// <summary>A ring that lies flat.</summary>
    public static Vector3[] Ring(double x, double y, double z, double radius, int sides, double depth = 0)
    {
        var ring = new Vector3[sides];
        if (depth == 0)
            depth = radius;
        for (var i = 0; i < sides; i++)
        {
            var angle = i * Math.Tau / sides;
            ring[i] = new((float)(x + radius * Math.Cos(angle)), (float)y, (float)(z + depth * Math.Sin(angle)));
        }
        return ring;
    }

    /// <summary>A smooth profile through the given points.</summary>
    public static (double, double)[] Soft(int steps, params (double X, double Y)[] points)
    {
        var line = Spline(steps, false, Array.ConvertAll(points, static p => (p.X, p.Y, 0.0)));
        return Array.ConvertAll(line, static p => (Math.Max(0, (double)p.X), (double)p.Y));
    }

    public static (double, double)[] Rectangle(double left, double bottom, double right, double top) =>
        [(left, bottom), (right, bottom), (right, top), (left, top)];

    /// <param name="squareness">1 is an ellipse; the closer to 0, the more the shape fills its corners.</param>
    public static (double, double)[] Oval(double x, double y, double width, double height, int sides = 24, double squareness = 1)
    {
        var oval = new (double, double)[sides];
        for (var i = 0; i < sides; i++)
        {
            double angle = i * Math.Tau / sides,
                c = Math.Cos(angle),
                s = Math.Sin(angle);
            oval[i] = (
                x + width / 2 * Math.Sign(c) * Math.Pow(Math.Abs(c), squareness),
                y + height / 2 * Math.Sign(s) * Math.Pow(Math.Abs(s), squareness)
            );
        }
        return oval;
    }

    static Vector3[] Spline(int steps, bool closed, (double X, double Y, double Z)[] given)
    {
        var points = Line(given);
        var count = points.Length;
        var spans = closed ? count : count - 1;
        var line = new Vector3[spans * steps + (closed ? 0 : 1)];
        for (var span = 0; span < spans; span++)
        for (var step = 0; step < steps; step++)
            line[span * steps + step] = Soften(At(span - 1), At(span), At(span + 1), At(span + 2), step / (float)steps);
        if (!closed)
            line[^1] = points[^1];
        return line;

        Vector3 At(int i) => closed ? points[(i % count + count) % count] : points[Math.Clamp(i, 0, count - 1)];
    }

    static Vector3 Soften(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float t) =>
        0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);

    /// <summary>
    /// The normal of a piece of a profile, at the end where it meets a neighbour. It points to the right
    /// as you go along the profile. Both pieces have the same normal there unless the corner is sharp.
    /// </summary>
    /// <param name="sharp">The cosine of the turn at which a corner becomes sharp.</param>
    internal static Vector2 Normal(Vector2[] line, int piece, int neighbour, float sharp)
    {
        var normal = Across(piece);
        if (neighbour < 0 || neighbour + 1 >= line.Length)
            return normal;
        var other = Across(neighbour);
        return Vector2.Dot(other, normal) > sharp ? Vector2.Normalize(other + normal) : normal;

        Vector2 Across(int i)
        {
            var way = line[i + 1] - line[i];
            return way.LengthSquared() < 1e-14f ? Vector2.UnitY : Vector2.Normalize(new(way.Y, -way.X));
        }
    }

    /// <summary>Leaves out points that change the line by less than the tolerance.</summary>
    internal static Vector2[] Thin(Vector2[] line, float tolerance)
    {
        var keep = new bool[line.Length];
        keep[0] = keep[^1] = true;
        Split(0, line.Length - 1);
        return line.Where((_, i) => keep[i]).ToArray();

        void Split(int from, int to)
        {
            if (to <= from + 1)
                return;
            var way = line[to] - line[from];
            var length = way.Length();
            var farthest = -1f;
            var at = from;
            for (var i = from + 1; i < to; i++)
            {
                var off = line[i] - line[from];
                var distance = length < 1e-6f ? off.Length() : MathF.Abs(off.X * way.Y - off.Y * way.X) / length;
                if (distance > farthest)
                {
                    farthest = distance;
                    at = i;
                }
            }
            if (farthest <= tolerance)
                return;
            keep[at] = true;
            Split(from, at);
            Split(at, to);
        }
    }
}
