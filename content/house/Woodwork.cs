using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Shapes that are used all over the house. Everything Dame Vorla owns ends in a point.</summary>
static class Woodwork
{
    // Cross-sections of mouldings. The points are (distance from the wall, height);
    // those of `Casing` are (distance from the edge of the opening, distance from the wall).
    public static readonly (double, double)[] Skirting = [(0.024, 0), (0.024, 0.115), (0.016, 0.135), (0.006, 0.155), (0, 0.158)],
        Rail = [(0, 0), (0.016, 0.006), (0.036, 0.026), (0.036, 0.044), (0, 0.058)],
        Cornice = [(0, 0), (0.016, 0.002), (0.022, 0.024), (0.060, 0.075), (0.106, 0.112), (0.128, 0.126), (0.128, 0.142)],
        Casing = [(0, 0), (0, 0.018), (0.060, 0.024), (0.074, 0.037), (0.100, 0.037), (0.110, 0)];

    /// <summary>
    /// The pointed board that crowns doors, clocks, chairs and beds.
    /// Its foot is at y and its back at z <paramref name="back"/>.
    /// </summary>
    public static void Crest(
        this MeshBuilder m,
        double x,
        double y,
        double width,
        double height,
        double thickness,
        double back = 0,
        bool hasBack = false
    )
    {
        const int Steps = 7;
        var half = new (double X, double Y)[Steps + 1];
        for (var i = 0; i <= Steps; i++)
        {
            var share = i / (double)Steps;
            var shoulder = Math.Clamp((share - 0.05) / 0.55, 0, 1);
            half[i] = (
                width / 2 * (1 - share),
                height * (0.16 + 0.60 * Math.Pow(share, 2.6) + 0.24 * shoulder * shoulder * (3 - 2 * shoulder))
            );
        }
        using (m.At(x, y, 0))
            m.Plate(
                [(-width / 2, 0), (width / 2, 0), .. half, .. half.Reverse().Skip(1).Select(static p => (-p.X, p.Y))],
                back,
                back + thickness,
                Math.Min(0.006, thickness * 0.45),
                hasBack
            );
    }

    /// <summary>A brass knob that sticks out at the front.</summary>
    public static void Knob(this MeshBuilder m, double x, double y, double z, double radius = 0.026)
    {
        m.Use(Metal, Brass);
        using (m.Tipped(x, y, z, pitch: 90))
            m.Lathe(
                0,
                0,
                0,
                [
                    (radius * 0.7, 0),
                    (radius * 0.34, 0.008),
                    (radius * 0.36, radius * 0.7),
                    (radius, radius * 1.5),
                    (radius * 0.8, radius * 2.2),
                    (0, radius * 2.4),
                ],
                10
            );
    }

    /// <summary>A turned leg, thin at the foot.</summary>
    public static void Leg(this MeshBuilder m, double x, double y, double z, double height, double radius, Color? wood = null)
    {
        m.Use(Wood, wood ?? DarkWalnut);
        m.Lathe(
            x,
            y,
            z,
            [
                (radius * 0.5, 0),
                (radius * 0.6, height * 0.04),
                (radius * 0.5, height * 0.12),
                (radius, height * 0.72),
                (radius * 0.62, height * 0.84),
                (radius * 1.05, height * 0.90),
                (radius * 0.95, height),
            ],
            9
        );
    }

    /// <summary>A raised panel in a frame, on a surface at z.</summary>
    public static void Panel(this MeshBuilder m, double left, double bottom, double right, double top, double z = 0)
    {
        m.Frame(
            Curve.Rectangle(left + 0.03, bottom + 0.03, right - 0.03, top - 0.03),
            [(0, z + 0.0015), (0.008, z + 0.010), (0.020, z + 0.012), (0.030, z)]
        );
        if (right - left > 0.2)
            m.Box((left + right) / 2, bottom + 0.058, z, right - left - 0.116, top - bottom - 0.116, 0.016, 0.0075, Faces.Back, Grain.Y);
    }

    /// <summary>A row of raised panels along a wall.</summary>
    public static void Panels(this MeshBuilder m, double from, double to, double bottom, double top)
    {
        const double Gap = 0.075;
        var count = Math.Max(1, (int)Math.Round((to - from) / 0.56));
        var width = (to - from - Gap * (count + 1)) / count;
        if (width < 0.08)
            return;
        for (var i = 0; i < count; i++)
        {
            var left = from + Gap + i * (width + Gap);
            m.Panel(left, bottom, left + width, top);
        }
    }

    /// <summary>A round crocheted mat.</summary>
    public static void LaceMat(this MeshBuilder m, double x, double y, double z, double radius)
    {
        m.Use(Doily);
        Corner(0, 0);
        var first = m.Corners - 1;
        for (var i = 0; i <= 14; i++)
        {
            var (s, c) = Math.SinCos(i * Math.Tau / 14);
            Corner(c, s);
            if (i > 0)
                m.Triangle(first, m.Corners - 2, m.Corners - 1);
        }

        void Corner(double across, double along) =>
            m.Point(
                new((float)(x + across * radius), (float)y, (float)(z + along * radius)),
                Vector3.UnitY,
                new((float)(0.5 + across / 2), (float)(0.5 + along / 2))
            );
    }

    /// <summary>A row of books in matching sets, so upright that they need no bookend.</summary>
    public static void BookRow(this MeshBuilder m, double from, double to, double y, double z, double tallest, double depth = 0.17)
    {
        var left = 0;
        var color = Plum;
        var width = 0.0;
        var height = 0.0;
        for (var x = from; ; x += width)
        {
            if (left-- <= 0)
            {
                left = m.Random.Next(2, 7);
                color = Books[m.Random.Next(Books.Length)];
                width = m.Between(0.026, 0.052);
                height = m.Between(0.70, 0.98) * tallest;
                if (to - x > 0.2 && m.Random.Next(6) == 0)
                    x += 0.07;
            }
            if (x + width > to)
                return;
            m.Use(Satin, color);
            m.Box(x + width / 2, y, z, width - 0.002, height, depth, 0.003, Faces.Back | Faces.Bottom);
            if (width < 0.032)
                continue;
            m.Use(Metal, m.Random.Next(3) == 0 ? Cream : Gold);
            m.Box(x + width / 2, y + height * 0.72, z + depth / 2, width * 0.8, 0.012, 0.002, 0, Faces.Back);
        }
    }
}
