namespace Content.Pictures;

/// <summary>The colour at one position while a picture is being painted, coat by coat.</summary>
struct Ink(Color ground)
{
    public Color Color = ground;

    /// <summary>Paints over the old colour inside a shape, where the distance is below 0. The shape gets a soft edge.</summary>
    public void Coat(Color color, double distance, double edge = 0.01) =>
        Color = Color.Towards(color, (float)Math.Clamp(0.5 - distance / edge, 0, 1));

    /// <summary>Blends in a colour. If `share` is 1, it covers the old colour completely.</summary>
    public void Glaze(Color color, double share) => Color = Color.Towards(color, (float)Math.Clamp(share, 0, 1));

    public void Shade(double factor) => Color = new(Color.R * (float)factor, Color.G * (float)factor, Color.B * (float)factor, Color.A);

    public static implicit operator Color(Ink ink) => ink.Color;
}

/// <summary>Distances to simple shapes, below 0 inside them; together with noise, they make up every pattern in the house.</summary>
static class Shape
{
    public readonly record struct Spot(double X, double Y)
    {
        public double Length => Math.Sqrt(X * X + Y * Y);
        public double Angle => Math.Atan2(Y, X);

        /// <summary>This position, mirrored into the right half, for drawing symmetrical shapes.</summary>
        public Spot Folded => new(Math.Abs(X), Y);

        public static Spot operator +(Spot a, Spot b) => new(a.X + b.X, a.Y + b.Y);

        public static Spot operator -(Spot a, Spot b) => new(a.X - b.X, a.Y - b.Y);

        public static Spot operator *(Spot a, double factor) => new(a.X * factor, a.Y * factor);

        public static implicit operator Spot((double X, double Y) pair) => new(pair.X, pair.Y);

        public static double Dot(Spot a, Spot b) => a.X * b.X + a.Y * b.Y;
    }

    public static double Line(Spot p, Spot from, Spot to, double thickness = 0)
    {
        Spot way = to - from,
            off = p - from;
        var share = Math.Clamp(Spot.Dot(off, way) / Spot.Dot(way, way), 0, 1);
        return (off - way * share).Length - thickness;
    }

    /// <summary>A leaf, pointed at both ends.</summary>
    /// <param name="fullness">Below 1 the leaf is fuller, above 1 slimmer.</param>
    public static double Leaf(Spot p, Spot from, Spot to, double width, double fullness = 0.8)
    {
        var way = to - from;
        var length = way.Length;
        way *= 1 / length;
        var off = p - from;
        var share = Spot.Dot(off, way) / length;
        if (share is < 0 or > 1)
            return Math.Min(off.Length, (p - to).Length);
        return Math.Abs(off.X * way.Y - off.Y * way.X) - width * Math.Pow(Math.Sin(Math.PI * share), fullness);
    }

    public static double Oval(Spot p, Spot middle, double width, double height)
    {
        Spot off = p - middle,
            share = new(off.X / width, off.Y / height);
        var reach = share.Length;
        return reach < 1e-5 ? -Math.Min(width, height) : reach * (reach - 1) / new Spot(share.X / width, share.Y / height).Length;
    }

    public static double Box(Spot p, Spot middle, double halfWidth, double halfHeight, double corner = 0)
    {
        double x = Math.Abs(p.X - middle.X) - halfWidth + corner,
            y = Math.Abs(p.Y - middle.Y) - halfHeight + corner;
        return new Spot(Math.Max(x, 0), Math.Max(y, 0)).Length + Math.Min(Math.Max(x, y), 0) - corner;
    }

    /// <summary>A round flower: the rim goes in and out once for each petal.</summary>
    public static double Flower(Spot p, double radius, int petals, double depth) =>
        p.Length - radius * (1 + depth * Math.Cos(p.Angle * petals));

    /// <summary>Converts a coordinate to a position within its tile, measured from the centre of the tile.</summary>
    public static double Tile(double at, double size) => Wrap(at, size) - size / 2;

    public static double Wrap(double at, double size) => at - size * Math.Floor(at / size);

    /// <summary>Returns 0 up to <paramref name="from"/>, 1 beyond <paramref name="to"/>, and a smooth rise in between.</summary>
    public static double Rise(double from, double to, double at)
    {
        var share = Math.Clamp((at - from) / (to - from), 0, 1);
        return share * share * (3 - 2 * share);
    }
}

/// <summary>Random numbers that are always the same for the same position, so that patterns repeat without a seam.</summary>
static class Noise
{
    /// <summary>A random number from 0 to 1 for a cell of a grid.</summary>
    public static double At(int x, int y, int seed = 0)
    {
        var mixed = Mix((uint)(x * 73856093) ^ (uint)(y * 19349663) ^ (uint)(seed * 83492791 + 17));
        return (mixed >> 8) / 16777216.0;

        static uint Mix(uint x)
        {
            x = (x ^ x >> 16) * 0x7feb352d;
            x = (x ^ x >> 15) * 0x846ca68b;
            return x ^ x >> 16;
        }
    }

    /// <summary>Noise that changes smoothly from cell to cell, and repeats after the given number of columns and rows.</summary>
    public static double Soft(double x, double y, int columns, int rows, int seed = 0)
    {
        int left = (int)Math.Floor(x),
            top = (int)Math.Floor(y);
        double across = Shape.Rise(0, 1, x - left),
            down = Shape.Rise(0, 1, y - top);
        return Lerp(Lerp(Cell(0, 0), Cell(1, 0), across), Lerp(Cell(0, 1), Cell(1, 1), across), down);

        double Cell(int dx, int dy) => At(Whole(left + dx, columns), Whole(top + dy, rows), seed);
        static int Whole(int i, int count) => (i % count + count) % count;
        static double Lerp(double a, double b, double t) => a + (b - a) * t;
    }

    /// <summary>Several layers of smooth noise, each finer than the last; `u` and `v` run from 0 to 1 across the picture.</summary>
    public static double Cloud(double u, double v, int columns, int rows, int layers = 4, int seed = 0)
    {
        double sum = 0,
            weight = 0.5,
            total = 0;
        for (var layer = 0; layer < layers; layer++)
        {
            sum += weight * Soft(u * columns, v * rows, columns, rows, seed + layer);
            total += weight;
            weight /= 2;
            columns *= 2;
            rows *= 2;
        }
        return sum / total;
    }
}
