using System.Numerics;

namespace Engine;

/// Methods that make things with a profile: skirtings, frames, plates.
public sealed partial class MeshBuilder
{
    /// <summary>A moulding along a wall from one x to another. Its profile runs from bottom to top as (out of the wall, up).</summary>
    public void Run(double from, double to, double y, (double Out, double Up)[] profile, bool capped = false)
    {
        if (to - from < 0.01)
            return;
        var line = Array.ConvertAll(profile, static p => new Vector2((float)p.Out, (float)p.Up));
        float left = (float)from,
            right = (float)to,
            low = (float)y;
        Sweep(line, right - left, (end, at, normal) => (new(end == 0 ? left : right, low + at.Y, at.X), new(0, -normal.Y, -normal.X)));
        if (!capped)
            return;

        foreach (var x in (ReadOnlySpan<float>)[left, right])
        {
            var normal = new Vector3(x == left ? -1 : 1, 0, 0);
            var first = Point(new(x, low + line[0].Y, 0), normal);
            var earlier = first;
            foreach (var at in line)
            {
                var next = Point(new(x, low + at.Y, at.X), normal);
                Triangle(first, earlier, next);
                earlier = next;
            }
        }
    }

    /// <summary>
    /// A moulding with mitred corners round a shape that faces +z, such as a door casing or a picture frame. The shape is listed
    /// anticlockwise in x and y; the profile runs from its edge outwards as (away from the edge, up from the wall).
    /// </summary>
    /// <param name="round">True if the shape is a curve, so that its corners look smooth.</param>
    public void Frame((double X, double Y)[] shape, (double Away, double Up)[] profile, bool closed = true, bool round = false)
    {
        var path = Flat(shape);
        var line = Array.ConvertAll(profile, static p => new Vector2((float)p.Away, (float)p.Up));
        var count = path.Length;
        var mitres = new Vector2[count];
        for (var i = 0; i < count; i++)
        {
            Vector2 before = closed || i > 0 ? Outward(i - 1) : Outward(0),
                after = closed || i < count - 1 ? Outward(i) : before;
            mitres[i] = (before + after) / MathF.Max(0.2f, 1 + Vector2.Dot(before, after));
        }
        for (var i = 0; i < (closed ? count : count - 1); i++)
        {
            int from = i,
                to = (i + 1) % count;
            var outward = Outward(i);
            Sweep(
                line,
                Vector2.Distance(path[from], path[to]),
                (end, at, normal) =>
                {
                    var corner = end == 0 ? from : to;
                    var place = path[corner] + mitres[corner] * at.X;
                    var side = (round ? Vector2.Normalize(mitres[corner]) : outward) * normal.X;
                    return (new(place.X, place.Y, at.Y), new(side.X, side.Y, normal.Y));
                }
            );
        }

        Vector2 Outward(int i)
        {
            var way = path[(i + 1 + count) % count] - path[(i + count) % count];
            return Vector2.Normalize(new(way.Y, -way.X));
        }
    }

    /// <summary>A board cut to a shape in x and y, from z <paramref name="back"/> to
    /// <paramref name="front"/>, its front rim bevelled.</summary>
    public void Plate(
        (double X, double Y)[] shape,
        double back,
        double front,
        double bevel = 0.006,
        bool hasBack = false,
        bool round = false
    )
    {
        var rim = Flat(shape);
        if (Polygon.Area(rim) < 0)
            Array.Reverse(rim);
        var count = rim.Length;
        float low = (float)back,
            high = (float)front,
            cut = (float)Math.Min(bevel, (front - back) * 0.9);
        var begin = GrainStart();

        Vector2 Outward(int i)
        {
            var way = rim[(i + 1) % count] - rim[i % count];
            return Vector2.Normalize(new(way.Y, -way.X));
        }

        var mitres = new Vector2[count];
        var face = new Vector2[count];
        for (var i = 0; i < count; i++)
        {
            Vector2 before = Outward(i + count - 1),
                after = Outward(i);
            mitres[i] = (before + after) / MathF.Max(0.35f, 1 + Vector2.Dot(before, after));
            face[i] = rim[i] - mitres[i] * cut;
        }

        var triangles = Polygon.Triangles(face);
        var top = Array.ConvertAll(face, p => Point(new(p, high), Vector3.UnitZ, p / Material.Tile + begin));
        foreach (var (a, b, c) in triangles)
            Triangle(top[a], top[b], top[c]);
        if (hasBack)
        {
            var under = Array.ConvertAll(rim, p => Point(new(p, low), -Vector3.UnitZ, p / Material.Tile + begin));
            foreach (var (a, b, c) in triangles)
                Triangle(under[a], under[b], under[c]);
        }

        int upper = 0,
            lower = 0;
        for (var i = 0; i < count; i++)
        {
            var next = (i + 1) % count;
            var softLeft = round || Vector2.Dot(Outward(i + count - 1), Outward(i)) > 0.8f;
            var softRight = round || Vector2.Dot(Outward(i), Outward(next)) > 0.8f;
            if (i == 0 || !softLeft)
                (upper, lower) = Edge(i, softLeft);
            var (upperNext, lowerNext) = Edge(next, softRight);
            Quad(top[i], top[next], upperNext, upper);
            Quad(upper, upperNext, lowerNext, lower);
            upper = upperNext;
            lower = lowerNext;

            (int, int) Edge(int at, bool soft)
            {
                var normal = new Vector3(soft ? Vector2.Normalize(mitres[at]) : Outward(i), 0);
                var along = rim[at] / Material.Tile + begin;
                return (
                    Point(new(rim[at], high - cut), normal, along),
                    Point(new(rim[at], low), normal, along + new Vector2((high - low) / Material.Tile, (high - low) / Material.Tile))
                );
            }
        }
    }

    /// <summary>
    /// Stretches a profile between two ends; <paramref name="put"/> returns the
    /// position and the normal for an end (0 or 1) and a point of the profile.
    /// </summary>
    void Sweep(Vector2[] line, float length, Func<int, Vector2, Vector2, (Vector3 Position, Vector3 Normal)> put)
    {
        const float SharpCorner = 0.6f;
        var begin = GrainStart();
        var run = 0f;
        int left = 0,
            right = 0;
        Vector2? shared = null;
        for (var i = 0; i + 1 < line.Length; i++)
        {
            // The face of the profile is on the left as you go along it.
            Vector2 low = -Curve.Normal(line, i, i - 1, SharpCorner),
                high = -Curve.Normal(line, i, i + 1, SharpCorner);
            if (low != shared)
            {
                left = Corner(0, i, low);
                right = Corner(1, i, low);
            }
            run += Vector2.Distance(line[i], line[i + 1]);
            int nextLeft = Corner(0, i + 1, high),
                nextRight = Corner(1, i + 1, high);
            Quad(left, right, nextRight, nextLeft);
            left = nextLeft;
            right = nextRight;
            shared = high;
        }

        int Corner(int end, int i, Vector2 normal)
        {
            var (position, facing) = put(end, line[i], normal);
            return Point(position, facing, new Vector2(end * length, run) / Material.Tile + begin);
        }
    }

    static Vector2[] Flat((double X, double Y)[] shape) => Array.ConvertAll(shape, static p => new Vector2((float)p.X, (float)p.Y));
}
