using System.Numerics;

namespace Engine;

/// <summary>A rectangle cut out of a wall, in the wall's own x and y.</summary>
public readonly record struct Hole(double Left, double Bottom, double Right, double Top);

/// Methods that make thin things: walls, floors, pictures, cloth, leaves.
public sealed partial class MeshBuilder
{
    /// <summary>A flat wall that faces +z, cut at all edges of its holes so that no corner meets the middle of an edge.</summary>
    public void Wall(double left, double right, double bottom, double top, IReadOnlyList<Hole> holes, double z = 0)
    {
        var xs = Cuts(left, right, holes.SelectMany(static h => new[] { h.Left, h.Right }));
        var ys = Cuts(bottom, top, holes.SelectMany(static h => new[] { h.Bottom, h.Top }));
        var points = new int[xs.Length, ys.Length];
        for (var i = 0; i < xs.Length; i++)
        for (var j = 0; j < ys.Length; j++)
            points[i, j] = Point(
                new((float)xs[i], (float)ys[j], (float)z),
                Vector3.UnitZ,
                new Vector2((float)-xs[i], (float)-ys[j]) / Material.Tile
            );
        for (var i = 0; i + 1 < xs.Length; i++)
        for (var j = 0; j + 1 < ys.Length; j++)
        {
            double x = (xs[i] + xs[i + 1]) / 2,
                y = (ys[j] + ys[j + 1]) / 2;
            if (!holes.Any(h => x > h.Left && x < h.Right && y > h.Bottom && y < h.Top))
                Quad(points[i, j], points[i + 1, j], points[i + 1, j + 1], points[i, j + 1]);
        }

        static double[] Cuts(double from, double to, IEnumerable<double> edges) =>
            [.. edges.Where(e => e > from + 1e-4 && e < to - 1e-4).Append(from).Append(to).Distinct().Order()];
    }

    /// <summary>
    /// A flat rectangle that faces up, or down for ceilings. Its picture continues
    /// from one rectangle to the next, so that no joins show in a floor.
    /// </summary>
    public void Floor(double left, double near, double right, double far, double y = 0, bool down = false)
    {
        var normal = down ? -Vector3.UnitY : Vector3.UnitY;
        Quad(Corner(left, near), Corner(right, near), Corner(right, far), Corner(left, far));

        int Corner(double x, double z) => Point(new((float)x, (float)y, (float)z), normal, new Vector2((float)x, (float)z) / Material.Tile);
    }

    /// <summary>
    /// Adds a rectangle that faces +z and shows a part of a picture, the right way round for somebody in front of it.
    /// </summary>
    /// <param name="part">Left, top, right and bottom as fractions of the picture.</param>
    public void Picture(double x, double y, double z, double width, double height, Vector4 part)
    {
        float left = (float)(x - width / 2),
            right = (float)(x + width / 2),
            bottom = (float)(y - height / 2),
            top = (float)(y + height / 2);
        Quad(
            Point(new(left, bottom, (float)z), Vector3.UnitZ, new(part.Z, part.W)),
            Point(new(right, bottom, (float)z), Vector3.UnitZ, new(part.X, part.W)),
            Point(new(right, top, (float)z), Vector3.UnitZ, new(part.X, part.Y)),
            Point(new(left, top, (float)z), Vector3.UnitZ, new(part.Z, part.Y))
        );
    }

    /// <summary>Adds an oval that faces +z and shows a part of a picture.</summary>
    public void OvalPicture(double x, double y, double z, double width, double height, Vector4 part, int sides = 24)
    {
        var middle = Rim(0, 0);
        var earlier = Rim(1, 0);
        for (var i = 1; i <= sides; i++)
        {
            var next = Rim(1, i * Math.Tau / sides);
            Triangle(middle, earlier, next);
            earlier = next;
        }

        int Rim(double reach, double angle)
        {
            double across = reach * Math.Cos(angle) / 2,
                up = reach * Math.Sin(angle) / 2;
            return Point(
                new((float)(x + across * width), (float)(y + up * height), (float)z),
                Vector3.UnitZ,
                new(part.X + (part.Z - part.X) * (float)(0.5 - across), part.Y + (part.W - part.Y) * (float)(0.5 - up))
            );
        }
    }

    /// <summary>
    /// Wraps a part of a picture all round a tin or a bottle.
    /// A label's picture shows the same label twice, side by side; the centre of
    /// the first one faces +z. With a second radius, the shape tapers upwards.
    /// </summary>
    public void Wrapped(double x, double y, double z, double radius, double height, Vector4 part, double top = 0, int sides = 18)
    {
        if (top == 0)
            top = radius;
        var low = Ring(radius, y, part.W);
        var high = Ring(top, y + height, part.Y);
        for (var i = 0; i < sides; i++)
            Quad(low + i, low + i + 1, high + i + 1, high + i);

        int Ring(double reach, double up, float v)
        {
            var first = Corners;
            for (var i = 0; i <= sides; i++)
            {
                var (s, c) = Math.SinCos(i * Math.Tau / sides - Math.PI / 2);
                Point(
                    new((float)(x + s * reach), (float)up, (float)(z + c * reach)),
                    new((float)s, 0, (float)c),
                    new(part.Z + (part.X - part.Z) * i / sides, v)
                );
            }
            return first;
        }
    }

    /// <summary>
    /// A bent sheet. <paramref name="shape"/> takes how far across and how far along a point is, each
    /// from 0 to 1, and returns its position. The normals are the cross product of across and along.
    /// </summary>
    /// <param name="width">The sheet's width in metres. It only decides how often the material's picture repeats.</param>
    /// <param name="flipped">Shows the other side.</param>
    /// <param name="paint">Returns the colour of each vertex. Takes the same two numbers as the shape.</param>
    public void Sheet(
        int across,
        int along,
        Func<double, double, Vector3> shape,
        double width = 1,
        double length = 1,
        bool flipped = false,
        bool closed = false,
        Func<double, double, Color>? paint = null
    )
    {
        var at = new Vector3[across + 1, along + 1];
        for (var i = 0; i <= across; i++)
        for (var j = 0; j <= along; j++)
            at[i, j] = shape(i / (double)across, j / (double)along);

        var points = new int[across + 1, along + 1];
        for (var i = 0; i <= across; i++)
        for (var j = 0; j <= along; j++)
        {
            Color = paint?.Invoke(i / (double)across, j / (double)along) ?? Color;
            points[i, j] = Point(
                at[i, j],
                Normal(i, j),
                new Vector2((float)(i * width / across), (float)(j * length / along)) / Material.Tile
            );
        }
        for (var i = 0; i < across; i++)
        for (var j = 0; j < along; j++)
            Quad(points[i, j], points[i + 1, j], points[i + 1, j + 1], points[i, j + 1]);

        Vector3 Normal(int i, int j)
        {
            var normal = Slope(i, j);
            // Where all lines meet in a point there is no slope, so the slope one step further in is used.
            if (normal.LengthSquared() < 1e-14f)
                normal = Slope(Math.Clamp(i, 1, Math.Max(1, across - 1)), Math.Clamp(j, 1, Math.Max(1, along - 1)));
            return flipped ? -normal : normal;
        }

        Vector3 Slope(int i, int j)
        {
            int left = closed && i == 0 ? across - 1 : Math.Max(0, i - 1),
                right = closed && i == across ? 1 : Math.Min(across, i + 1);
            return Vector3.Cross(at[right, j] - at[left, j], at[i, Math.Min(along, j + 1)] - at[i, Math.Max(0, j - 1)]);
        }
    }

    /// <summary>
    /// Leaves scattered over a surface: the function takes two random numbers from 0 to 1, and returns a place on the surface
    /// and the direction outwards. The leaves have the normals of what is below them, so that a hedge is lit like one soft body.
    /// </summary>
    public void Leaves(
        int count,
        double size,
        Func<double, double, (Vector3 Place, Vector3 Out)> surface,
        Color[] colors,
        double depth = 0.02
    )
    {
        for (var i = 0; i < count; i++)
        {
            var (place, outward) = surface(Random.NextDouble(), Random.NextDouble());
            var side = Vector3.Normalize(
                Vector3.Cross(outward, new((float)Between(-1, 1) + 0.01f, (float)Between(-1, 1), (float)Between(-1, 1)))
            );
            var along = Vector3.Cross(outward, side);
            var tip = Vector3.Normalize(along + outward * (float)Between(0.2, 1.1));
            var length = (float)(size * Between(0.9, 1.5));
            // The leaf begins a little below the surface; otherwise it would seem to float when seen close up.
            var foot = place + outward * (float)(Between(0, depth) - size * 0.3);
            var normal = Vector3.Normalize(outward + Vector3.UnitY * 0.25f + along * 0.2f);
            Color = colors[Random.Next(colors.Length)] * (float)Between(0.88, 1.1);
            int a = Point(foot, normal),
                b = Point(foot + (tip * 0.45f + side * 0.28f) * length, normal);
            int c = Point(foot + tip * length, normal),
                d = Point(foot + (tip * 0.45f - side * 0.28f) * length, normal);
            corners.AddRange([a, b, c, a, c, d]);
        }
    }
}
