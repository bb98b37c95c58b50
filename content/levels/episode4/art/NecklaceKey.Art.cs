/*
 * Builds this level's props as meshes, from a leafy platter to a teacup. Each method draws into
 * the MeshBuilder it is given and keeps nothing itself. Use sets the surface for the shapes after
 * it, so the order of calls decides the colours. Garland, Pearls, Treat and Lunch only lay out a
 * line of points, which Links turns into sausages and knots.
 */
using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class NecklaceKey
{
    static void Platter(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, "D8DCE8");
        // Only the dish is stretched, to about 0.33 by 0.62 at its widest. The leaves follow on
        // their own ellipse of 0.26 by 0.5, so they keep their shape and lie inside the rim.
        using (m.Stretched(0.62, 1, 1.15))
            m.Lathe(0, -0.035, 0, Curve.Soft(3, (0.4, 0), (0.52, 0.03), (0.54, 0.04), (0.4, 0.02), (0, 0.015)), 40);
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 16);
            m.Use(Surfaces.Satin, i % 2 == 0 ? "7CC84A" : "5BAA3A");
            using (m.At(sin * 0.26, 0, cos * 0.5, yaw: i * 22.5))
            using (m.Tipped(0, 0, 0, pitch: -24))
                m.Puff(0, 0.02, 0.02, 0.2, 0.03, 0.16, 2, 4);
        }
    }

    /// <summary>An apple for his mouth, as if he were a roast pig.</summary>
    static void Apple(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "9BD62E");
        m.Lathe(0, -0.05, 0, Curve.Soft(4, (0, 0.006), (0.035, 0), (0.064, 0.05), (0.05, 0.098), (0, 0.088)), 24);
        m.Use(Surfaces.Matt, Palette.Walnut);
        m.Bar((0, 0.03, 0), (0.008, 0.065, 0), 0.006);
        m.Use(Surfaces.Satin, "3E8F3A");
        m.Puff(0.03, 0.06, 0, 0.05, 0.012, 0.026, 2, 3);
    }

    /// <summary>A string of sausages, held by its upper end.</summary>
    static void Garland(MeshBuilder m) => Links(m, 5, Curve.Through(20, (0, 0, 0), (0.03, -0.2, 0), (-0.02, -0.4, 0), (0.02, -0.62, 0)));

    /// <summary>Sausages that replace her necklace.</summary>
    static void Pearls(MeshBuilder m) =>
        Links(
            m,
            7,
            [
                .. Curve.Closed(
                    14,
                    (0, 0.05, -0.09),
                    (0.11, 0.03, -0.02),
                    (0.11, -0.06, 0.1),
                    (0, -0.16, 0.17),
                    (-0.11, -0.06, 0.1),
                    (-0.11, 0.03, -0.02)
                ),
                new(0, 0.05f, -0.09f),
            ]
        );

    /// <summary>Sausages that reach from her mouth to the cat's.</summary>
    static void Treat(MeshBuilder m) => Links(m, 4, Curve.Through(20, (0, 0, 0), (0, -0.08, 0.13), (0, -0.08, 0.27), (0, 0, 0.4)));

    /// <summary>Sausages on her plate.</summary>
    static void Lunch(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Porcelain);
        m.Lathe(0, 0, 0, Curve.Soft(3, (0.12, 0), (0.21, 0.02), (0.23, 0.03), (0.16, 0.015), (0, 0.012)), 32);
        (double, double, double)[] coil = new (double, double, double)[12];
        // The spiral makes about 1.7 turns (11 * 0.95 radians). Its radius grows from 0.05 to
        // 0.149 while its height sinks from 0.09 to 0.046, so the string is highest in the middle.
        for (var i = 0; i < coil.Length; i++)
            coil[i] = (Math.Sin(i * 0.95) * (0.05 + i * 0.009), 0.09 - i * 0.004, Math.Cos(i * 0.95) * (0.05 + i * 0.009));
        Links(m, 8, Curve.Through(10, coil));
    }

    /// <summary>Strings `count` sausages along a line, with a twist between neighbours.</summary>
    static void Links(MeshBuilder m, int count, Vector3[] way)
    {
        for (var i = 0; i < count; i++)
        {
            // Neighbours share an end point, and the last sausage ends on the last point: 11
            // points and 3 sausages give 0 to 3, 3 to 6 and 6 to 10. With no more points than
            // sausages, a slice could shrink to one point. A ring must repeat its first point to
            // close, as in Pearls.
            int from = i * (way.Length - 1) / count,
                to = (i + 1) * (way.Length - 1) / count;
            m.Use(Surfaces.Gloss, "D9593A");
            // The power of 0.4 makes the ends blunt: a tenth of the way along, the factor is
            // already 0.71, against 0.46 with a plain sine.
            m.Tube(way[from..(to + 1)], 0.034, 14, swell: along => 0.22 + 0.78 * Math.Pow(Math.Sin(Math.PI * along), 0.4));
            m.Use(Surfaces.Satin, "F3C98F");
            foreach (var knot in (ReadOnlySpan<Vector3>)[way[from], way[to]])
                m.Ball(knot.X, knot.Y, knot.Z, 0.022, 2);
        }
    }

    /// <summary>A pale blue tablecloth, the only cool colour in her brown dining room.</summary>
    static void Tablecloth(MeshBuilder m)
    {
        const double Wide = 0.56,
            Long = 1.11;
        m.Use(Surfaces.Fabric, "93DCFF");
        m.Box(0, 0, 0, 2 * Wide, 0.002, 2 * Long, 0);
        // The 90 and 270 degree sides swap the two half sizes. The folds grow with v, so each side
        // meets the top without a gap, and 1 - cos is never negative, so no fold cuts in under the
        // table.
        foreach (
            var (yaw, away, half) in (ReadOnlySpan<(int, double, double)>)
                [(0, Long, Wide), (90, Wide, Long), (180, Long, Wide), (270, Wide, Long)]
        )
            using (m.At(0, 0, 0, yaw))
                m.Sheet(
                    (int)(half * 60),
                    3,
                    (u, v) =>
                        new(
                            (float)((u * 2 - 1) * half),
                            (float)(0.002 - 0.2 * v),
                            (float)(away + 0.02 * v * (1 - Math.Cos(u * half * 50)))
                        ),
                    flipped: true
                );
    }

    static void Chain(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Sun);
        foreach (
            var bead in Curve.Closed(
                5,
                (0, 0.03, -0.06),
                (0.07, 0.02, 0),
                (0.06, -0.04, 0.1),
                (0, -0.09, 0.135),
                (-0.06, -0.04, 0.1),
                (-0.07, 0.02, 0)
            )
        )
            m.Ball(bead.X, bead.Y, bead.Z, 0.026, 2);
    }

    /// <summary>The key, hanging by its handle.</summary>
    static void Key(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Sun);
        // Tipped upright, the ring has its top at -0.04 + 0.042, almost at the origin, so the key
        // hangs from there. Its lowest point, -0.082, meets the shaft.
        using (m.Tipped(0, -0.04, 0, pitch: 90))
            m.Tube(Curve.Ring(0, 0, 0, 0.042, 14), 0.014, closed: true);
        m.Bar((0, -0.08, 0), (0, -0.25, 0), 0.014);
        foreach (var y in (ReadOnlySpan<double>)[-0.245, -0.2])
            m.Box(0.035, y, 0, 0.06, 0.026, 0.02);
    }

    static void Teacup(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Porcelain);
        m.Lathe(0, 0, 0, [(0, 0), (0.055, 0), (0.05, 0.02), (0.09, 0.07), (0.105, 0.16), (0.095, 0.16), (0.085, 0.1)]);
        m.Tube(Curve.Through(4, (0.095, 0.14, 0), (0.155, 0.13, 0), (0.145, 0.07, 0), (0.08, 0.055, 0)), 0.013);
        m.Use(Surfaces.Gloss, Palette.Tomato);
        m.Lathe(0, 0.1, 0, [(0.098, 0), (0.104, 0.03)]);
        m.Use(Surfaces.Gloss, Palette.Walnut);
        // At this height the cup's wall lies between radius 0.091 and 0.101, so an edge of 0.095
        // leaves no gap. The disc also covers the end of the inner wall at 0.1.
        m.Lathe(0, 0.135, 0, [(0.095, 0), (0, 0.001)]);
    }

    static void Potion(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "B561F0");
        // Neighbours are one radian, or 0.048, apart, less than their size of 0.085, so they merge
        // into one lumpy mass.
        for (var i = 0; i < 7; i++)
            m.Ball(Math.Sin(i) * 0.05, 0.15 + i % 3 * 0.012, Math.Cos(i) * 0.05, 0.085);
    }
}
