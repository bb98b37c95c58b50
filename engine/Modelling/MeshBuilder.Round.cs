using System.Numerics;

namespace Engine;

/// Methods that make round things: turned on a lathe, bent as a tube, puffed up.
public sealed partial class MeshBuilder
{
    /// The cosine of about 45 degrees. Sharper turns remain visible as edges.
    const float SharpTurn = 0.72f;

    /// <summary>
    /// Something turned on a lathe: the profile runs from bottom to top as (radius, height) and is turned round an upright axis.
    /// </summary>
    /// <param name="sides">The most sides that it can have; small things get fewer.</param>
    /// <param name="wave">Makes the radius vary round the axis: takes the angle and returns a factor.</param>
    /// <param name="inside">True if it is seen from within, like the inner side of a lampshade.</param>
    /// <param name="exact">Keeps every point of the profile and every side.</param>
    public void Lathe(
        double x,
        double y,
        double z,
        (double Radius, double Height)[] profile,
        int sides = 20,
        Func<double, double>? wave = null,
        bool inside = false,
        bool exact = false,
        double arc = 360
    )
    {
        var line = Array.ConvertAll(profile, static p => new Vector2((float)p.Radius, (float)p.Height));
        var widest = line.Max(static p => p.X);
        if (!exact)
        {
            var size = MathF.Cbrt(MathF.Abs(place.GetDeterminant()));
            line = Curve.Thin(line, 0.0006f + 0.012f * widest);
            if (wave == null)
                sides = Math.Clamp((int)(6.5f + widest * size * 115 * Fineness), 5, sides);
        }

        Vector3 middle = new((float)x, (float)y, (float)z);
        int[] ring = new int[sides + 1],
            earlier = new int[sides + 1];
        var run = 0f;
        Vector2? shared = null;
        for (var i = 0; i + 1 < line.Length; i++)
        {
            var length = Vector2.Distance(line[i], line[i + 1]);
            if (length < 1e-6f)
                continue;
            Vector2 low = Curve.Normal(line, i, i - 1, SharpTurn),
                high = Curve.Normal(line, i, i + 1, SharpTurn);
            if (low != shared)
                Ring(ring, line[i], low, run);
            (earlier, ring) = (ring, earlier);
            run += length;
            Ring(ring, line[i + 1], high, run);
            shared = high;
            for (var side = 0; side < sides; side++)
            {
                if (line[i].X < 1e-5f)
                    Triangle(earlier[side], ring[side], ring[side + 1]);
                else if (line[i + 1].X < 1e-5f)
                    Triangle(earlier[side], earlier[side + 1], ring[side]);
                else
                    Quad(earlier[side], earlier[side + 1], ring[side + 1], ring[side]);
            }
        }

        void Ring(int[] into, Vector2 at, Vector2 normal, float along)
        {
            for (var side = 0; side <= sides; side++)
            {
                var angle = side * (float)(arc * Math.PI / 180) / sides;
                var (s, c) = MathF.SinCos(angle);
                var radius = at.X * (float)(wave?.Invoke(angle) ?? 1);
                var round = angle * MathF.Max(0.05f, widest) / Material.Tile;
                into[side] = Point(
                    middle + new Vector3(radius * c, at.Y, radius * s),
                    new Vector3(normal.X * c, normal.Y, normal.X * s) * (inside ? -1 : 1),
                    Material.HasGrain ? new(along / Material.Tile, round) : new(round, along / Material.Tile)
                );
            }
        }
    }

    /// <summary>
    /// A round bar along a line. <paramref name="swell"/> makes the radius
    /// vary: it takes how far along the line a point is, from 0 to 1, and returns a factor.
    /// </summary>
    public void Tube(
        Vector3[] line,
        double radius,
        int sides = 8,
        bool closed = false,
        Func<double, double>? swell = null,
        bool capped = true
    )
    {
        if (radius < 0.012)
            sides = Math.Min(sides, radius < 0.006 ? 4 : 6);
        var count = line.Length;
        var rings = closed ? count + 1 : count;
        var across = Vector3.Normalize(Vector3.Cross(Way(0), MathF.Abs(Way(0).Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
        int[] ring = new int[sides + 1],
            earlier = new int[sides + 1];
        var run = 0f;
        for (var i = 0; i < rings; i++)
        {
            var at = line[i % count];
            var way = Way(i % count);
            across = Vector3.Normalize(across - way * Vector3.Dot(across, way));
            var over = Vector3.Cross(way, across);
            var thick = (float)(radius * (swell?.Invoke(i / (double)(rings - 1)) ?? 1));
            if (i > 0)
                run += Vector3.Distance(at, line[(i - 1) % count]);
            (earlier, ring) = (ring, earlier);
            for (var side = 0; side <= sides; side++)
            {
                var (s, c) = MathF.SinCos(side * MathF.Tau / sides);
                var out_ = across * c + over * s;
                ring[side] = Point(
                    at + out_ * thick,
                    out_,
                    Material.HasGrain ? new(run / Material.Tile, side * 0.2f / sides) : new(side / (float)sides, run / Material.Tile)
                );
            }
            if (i > 0)
                for (var side = 0; side < sides; side++)
                    Quad(earlier[side], earlier[side + 1], ring[side + 1], ring[side]);
            if (closed || !capped || i > 0 && i < rings - 1 || thick < 0.0015f)
                continue;

            var end = i == 0 ? -way : way;
            var tip = Point(at + end * thick * 0.35f, end);
            for (var side = 0; side < sides; side++)
                Triangle(tip, ring[side], ring[side + 1]);
        }

        Vector3 Way(int i)
        {
            var before = closed ? line[(i - 1 + count) % count] : line[Math.Max(0, i - 1)];
            var after = closed ? line[(i + 1) % count] : line[Math.Min(count - 1, i + 1)];
            return Vector3.Normalize(after - before);
        }
    }

    public void Bar((double X, double Y, double Z) from, (double X, double Y, double Z) to, double radius, int sides = 8) =>
        Tube(Curve.Line(from, to), radius, sides);

    /// <summary>
    /// A puffed-up box, given by its centre.
    /// A squareness of 2 makes a ball, 3 to 4 a pillow, 5 to 9 upholstery and 11 a fridge.
    /// </summary>
    /// <param name="fineness">Squares along each edge.</param>
    /// <param name="dent">Moves points to make dimples and bulges.
    /// Takes a position relative to the centre, and returns the new one.</param>
    public void Puff(
        double x,
        double y,
        double z,
        double width,
        double height,
        double depth,
        double squareness = 5,
        int fineness = 5,
        Func<Vector3, Vector3>? dent = null
    )
    {
        Vector3 middle = new((float)x, (float)y, (float)z),
            half = new Vector3((float)width, (float)height, (float)depth) / 2;
        var power = (float)squareness;
        var known = new Dictionary<(int, int, int), int>();
        var grid = new int[(fineness + 1) * (fineness + 1)];
        Span<int> cell = stackalloc int[3];
        for (var face = 0; face < 6; face++)
        {
            int axis = face / 2,
                one = (axis + 1) % 3,
                two = (axis + 2) % 3;
            for (var i = 0; i <= fineness; i++)
            for (var j = 0; j <= fineness; j++)
            {
                cell[axis] = face % 2 * fineness;
                cell[one] = i;
                cell[two] = j;
                var key = (cell[0], cell[1], cell[2]);
                // Without a picture, faces can share the vertices of their common edge.
                if (Material.Picture != null || !known.TryGetValue(key, out var point))
                {
                    Vector3 toward = new(Spread(cell[0]), Spread(cell[1]), Spread(cell[2]));
                    var at = OnSurface(toward);
                    point = Point(middle + at, Normal(toward, at, axis, one, two), new Vector2(at[one], at[two]) / Material.Tile);
                    if (Material.Picture == null)
                        known[key] = point;
                }
                grid[i * (fineness + 1) + j] = point;
            }
            for (var i = 0; i < fineness; i++)
            for (var j = 0; j < fineness; j++)
            {
                var at = i * (fineness + 1) + j;
                Quad(grid[at], grid[at + fineness + 1], grid[at + fineness + 2], grid[at + 1]);
            }
        }

        // Vertices gather at the edges, where the shape bends.
        float Spread(int cell)
        {
            var t = cell * 2f / fineness - 1;
            return MathF.Sign(t) * (1 - MathF.Pow(1 - MathF.Abs(t), 1.7f));
        }

        Vector3 OnSurface(Vector3 toward)
        {
            var size = MathF.Pow(
                MathF.Pow(MathF.Abs(toward.X), power) + MathF.Pow(MathF.Abs(toward.Y), power) + MathF.Pow(MathF.Abs(toward.Z), power),
                1 / power
            );
            var at = toward / size * half;
            return dent?.Invoke(at) ?? at;
        }

        Vector3 Normal(Vector3 toward, Vector3 at, int axis, int one, int two)
        {
            if (dent == null)
            {
                var share = at / half;
                return new Vector3(Slope(share.X), Slope(share.Y), Slope(share.Z)) / half;
            }
            Vector3 a = Vector3.Zero,
                b = Vector3.Zero;
            a[one] = b[two] = 0.02f;
            var normal = Vector3.Cross(OnSurface(toward + a) - OnSurface(toward - a), OnSurface(toward + b) - OnSurface(toward - b));
            return normal.LengthSquared() < 1e-16f ? toward : normal * MathF.Sign(toward[axis]);
        }

        float Slope(float share) => MathF.Sign(share) * MathF.Pow(MathF.Abs(share), power - 1);
    }

    public void Ball(double x, double y, double z, double size, int fineness = 3) => Puff(x, y, z, size, size, size, 2, fineness);
}
