using Content.Pictures;
using static Content.Levels.LevelWords;

namespace Content.Levels;

/// <summary>The shapes of the ice: signs, floes, icicles and the block that she is frozen into.</summary>
static partial class ThinIce
{
    static void Sheet(MeshBuilder m)
    {
        m.Use(ice, "E2F3FFA8");
        m.Floor(-5, -3.5, 5, 3.5);
        m.Use(Surfaces.Matt, "F4F9FF");
        // Old tracks left by her skates, and snow that has drifted to the edges.
        for (var i = 0; i < 5; i++)
            m.Tube(Curve.Ring(m.Between(-3, -0.5), 0, m.Between(-1.2, 1.2), m.Between(0.8, 1.7), 32), 0.008, 4, closed: true);
        for (var i = 0; i < 9; i++)
        {
            m.Puff(-4.4 + i * 1.1, 0, -3.4, m.Between(1, 1.6), 0.08, m.Between(0.4, 0.9), 2, 3);
            m.Puff(i % 2 * 9.8 - 4.9, 0, -3 + i * 0.7, m.Between(0.4, 0.8), 0.08, m.Between(1, 1.6), 2, 3);
        }
    }

    static void Cracks(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "3E74A8");
        for (var crack = 0; crack < 7; crack++)
            using (m.At(0, 0, 0, yaw: 140 + crack * 22))
            {
                var length = crack is >= 1 and <= 5 ? 3.4 : 2;
                var line = Enumerable
                    .Range(0, 8)
                    .Select(i => new Vector3(i == 0 ? 0 : (float)m.Between(-0.1, 0.14), 0, (float)(i * length / 7)));
                m.Tube([.. line], 0.015, 4, swell: along => 1 - 0.7 * along);
            }
    }

    static void Slush(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "7DBBE8");
        for (var i = 0; i < 9; i++)
            m.Puff(m.Between(-1.4, 0.8), 0, m.Between(-1.2, 0.1), m.Between(0.3, 0.7), 0.016, m.Between(0.3, 0.6), 2, 3);
        m.Use(Surfaces.Matt, Color.White);
        for (var i = 0; i < 60; i++)
            m.Ball(m.Between(-1.4, 0.8), 0.01, m.Between(-1.2, 0.1), 0.035, 1);
    }

    /// <summary>An eighth of the circle that her skates cut into the ice.</summary>
    static void Groove(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "1E4E86");
        m.Tube([.. Enumerable.Range(0, 5).Select(i => Vector3.Transform(new(0, 0, (float)Sawn), Turn.Yaw(-i * 11.25f)))], 0.03, 5);
    }

    /// <summary>Dark water with ripples and floes, and a rim of broken slabs.</summary>
    static void Hole(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "123E6A");
        m.Lathe(0, 0.022, 0, [(Sawn, 0), (0, 0.001)], 32);
        m.Use(Surfaces.Gloss, "4E9CCB");
        foreach (var ripple in (ReadOnlySpan<double>)[0.38, 0.52, 0.68])
            m.Tube(Curve.Ring(0, 0.024, 0, ripple, 40), 0.009, 5, closed: true);
        for (var slab = 0; slab < 17; slab++)
            using (m.At(0, 0, 0, yaw: slab * 360 / 17.0 + m.Between(-5, 5)))
            using (m.Tipped(0, 0.015, Sawn + 0.06, pitch: m.Between(-24, -6), yaw: m.Between(-16, 16)))
            {
                var wide = m.Between(0.24, 0.36);
                m.Use(Surfaces.Gloss, slab % 3 == 0 ? "5CB4E4" : "8CD0F2");
                m.Box(0, 0, 0, wide, 0.07, m.Between(0.16, 0.3), 0.02);
            }
        for (var floe = 0; floe < 6; floe++)
            using (m.At(Math.Sin(floe * 1.05 + 0.5) * 0.64, 0.02, Math.Cos(floe * 1.05 + 0.5) * 0.64, yaw: floe * 70))
            {
                m.Use(Surfaces.Gloss, "C4ECFA");
                m.Plate([(-0.1, -0.05), (0.07, -0.08), (0.11, 0.04), (-0.02, 0.1)], -0.01, 0.01, 0.004, hasBack: true);
                m.Box(0, -0.01, 0, 0.16, 0.035, 0.12, 0.015);
            }
    }

    /// <summary>
    /// A block of ice that reaches up to her shoulders, and is so clear that she can be seen in it from bun to skates.
    /// The edges are thick and bright, and snow lies on top.
    /// </summary>
    static void IceBlock(MeshBuilder m)
    {
        const double Low = 0.04,
            High = 1.2;
        // A bright sheet behind her hides the water and the cracks.
        m.Use(heartOfIce);
        m.Sheet(
            48,
            8,
            (u, v) => Wall(50 + u * 260, v, 0.97),
            flipped: true,
            paint: (u, v) => Lit(Math.Sin(u * Math.PI) * (0.35 + 0.65 * v))
        );
        m.Use(heartOfIce, "A4E0FA");
        m.Puff(0, 0.08, 0, 1.16, 0.2, 0.86, 5, 10);
        // A fish that was in her way, and bubbles on their way up.
        using (m.Tipped(-0.4, 0.66, 0.1, pitch: -20, yaw: 72))
        using (m.Stretched(1.5, 1.5, 1.5))
            Fish(m);
        m.Use(heartOfIce, Color.White);
        for (var i = 0; i < 16; i++)
            m.Ball((i % 2 * 2 - 1) * m.Between(0.36, 0.52), m.Between(0.12, 0.95), m.Between(-0.1, 0.25), m.Between(0.018, 0.05), 3);
        m.Use(clearIce);
        m.Sheet(72, 14, (u, v) => Wall(-130 + u * 260, v, 1), paint: (u, v) => Front(-130 + u * 260, v));
        // The front edges catch the light.
        m.Use(heartOfIce, Color.White);
        foreach (var (degrees, from, to) in (ReadOnlySpan<(double, double, double)>)[(-45, 0.1, 0.8), (45, 0.2, 0.86)])
            m.Tube(
                [.. Enumerable.Range(0, 13).Select(i => Wall(degrees, from + (to - from) * i / 12, 1.004))],
                0.012,
                8,
                swell: along => 0.2 + 0.8 * Math.Sin(along * Math.PI)
            );
        m.Use(Surfaces.Satin, "E2F2FF");
        // One cap of snow, which hangs over the edge in a few places.
        m.Puff(0, High, 0, 1.3, 0.17, 1, 3.4, 12, at => at with { Y = at.Y + 0.018f * MathF.Sin(at.X * 11) * MathF.Cos(at.Z * 9) });
        foreach (
            var (x, wide, deep) in (ReadOnlySpan<(double, double, double)>)[(-0.47, 0.3, 0.26), (-0.2, 0.26, 0.15), (0.42, 0.34, 0.21)]
        )
            m.Puff(x, High - deep * 0.3, 0.44, wide, deep, 0.13, 2.2, 8);
        m.Use(Surfaces.Gloss, "E6F8FF");
        foreach (var (x, length) in (ReadOnlySpan<(double, double)>)[(-0.52, 0.26), (-0.4, 0.16), (0.48, 0.22)])
            using (m.Tipped(x, High - 0.1, 0.47, pitch: 180))
                m.Lathe(0, 0, 0, Curve.Soft(3, (0.034, 0), (0.022, length * 0.45), (0, length)), 12);

        // The block froze naturally, so it is rounded, and its sides bulge and narrow a little.
        static Vector3 Wall(double degrees, double up, double size)
        {
            var (sin, cos) = Math.SinCos(degrees * Math.PI / 180);
            var away = size * (1 - 0.05 * Math.Pow(2 * up - 1, 4) + 0.012 * Math.Sin(up * 9 + degrees * 0.05));
            return new((float)(Squared(sin) * 0.63 * away), (float)(Low + (High - Low) * up), (float)(Squared(cos) * 0.48 * away));
        }

        static double Squared(double round) => Math.Sign(round) * Math.Pow(Math.Abs(round), 0.42);

        static Color Lit(double share) => ((Color)"4CB4EC").Towards("DDF6FF", (float)share);

        // The ice is almost clear in front of her, and bluer and denser towards the edges.
        static Color Front(double degrees, double up)
        {
            var edge = Math.Max(Math.Pow(Math.Min(1, Math.Abs(Wall(degrees, 0.5, 1).X) / 0.63), 9), Math.Pow(Math.Abs(2 * up - 1), 10));
            return ((Color)"7CD0FA").Towards("F0FCFF", (float)edge).WithAlpha((float)(0.1 + 0.62 * edge));
        }
    }

    /// <summary>The icicle hangs from its origin.</summary>
    static void Icicle(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "BFE6F7");
        m.Lathe(0, 0, 0, [(0, -0.17), (0.022, -0.03), (0, 0.005)], 8, exact: true);
    }

    /// <summary>A heap of snow, deep enough for a post to stand in.</summary>
    static void Heap(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "EEF8FF");
        m.Puff(0, 0, 0, 0.72, 0.4, 0.6, 2, 8);
        m.Puff(-0.26, 0, 0.08, 0.5, 0.24, 0.44, 2, 6);
        m.Puff(0.24, 0, 0.12, 0.46, 0.2, 0.4, 2, 6);
    }

    static void SnowOnTheBun(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "EAF8FF");
        m.Puff(0, 0.55, -0.06, 0.28, 0.1, 0.26, 2, 4);
    }

    static void Skate(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Ivory);
        m.Puff(0, -0.025, 0.07, 0.11, 0.11, 0.28, 2.6, 4);
        m.Puff(0, 0.05, 0, 0.115, 0.2, 0.125, 3, 4);
        m.Use(Surfaces.Gloss, Palette.Iron);
        m.Tube(Curve.Through(3, (0, -0.1, -0.09), (0, -0.1, 0.18), (0, -0.07, 0.26), (0, -0.03, 0.24)), 0.012);
    }

    /// <summary>This fish is mostly jaw.</summary>
    static void Fish(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "7C4BE4");
        m.Puff(0, 0, 0, 0.09, 0.17, 0.25, 2, 5);
        m.Use(Surfaces.Gloss, Palette.Sun);
        using (m.At(0, 0, 0, yaw: 90))
        {
            m.Plate([(0.1, 0), (0.23, -0.09), (0.19, 0), (0.23, 0.09)], -0.008, 0.008, 0.002, hasBack: true);
            m.Plate([(-0.04, 0.07), (0.07, 0.05), (0.06, 0.14)], -0.006, 0.006, 0.002, hasBack: true);
        }
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, Palette.Ivory);
            m.Ball(side * 0.03, 0.03, 0.06, 0.06, 3);
            for (var tooth = 0; tooth < 3; tooth++)
                m.Lathe(side * (0.012 + tooth * 0.012), -0.035, 0.115 - tooth * 0.02, [(0.009, 0), (0, 0.03)], 5);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Ball(side * 0.052, 0.032, 0.068, 0.026, 2);
        }
    }

    static readonly Material warningPrint = Lettered("THIN ICE", Palette.Ink),
        correctedPrint = Lettered("THICK ICE", Palette.Ink),
        replyPrint = Lettered("TOLD YOU", Palette.Ink);

    /// <summary>Her sign, which warns others of the thin ice.</summary>
    static void Warning(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Oak);
        m.Bar((0, 0, -0.03), (0, 1.1, -0.03), 0.035);
        using (m.At(0, 1.15, 0))
            Board(m);
    }

    /// <summary>The board of the sign. The origin is at its centre.</summary>
    static void Board(MeshBuilder m) => Board(m, warningPrint);

    static void Correction(MeshBuilder m) => Board(m, correctedPrint);

    static void BackOfTheBoard(MeshBuilder m) => Board(m, replyPrint);

    static void Board(MeshBuilder m, Material print)
    {
        m.Use(Surfaces.Satin, Palette.Tomato);
        m.Box(0, -0.23, 0, 0.94, 0.46, 0.03, 0.01);
        m.Use(Surfaces.Satin, Palette.Sun);
        m.Box(0, -0.19, 0.004, 0.86, 0.38, 0.03, 0.008);
        m.Use(print, Color.White);
        m.Picture(0, 0, 0.021, 0.82, 0.27, new(0, 0, 1, 1));
    }

    static void Block(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Bark);
        m.Lathe(0, 0, 0, [(0.32, 0), (0.27, 0.1), (0.27, 0.48)], 12);
        m.Use(Surfaces.RawWood, Palette.Honey);
        m.Lathe(0, 0.48, 0, [(0.27, 0), (0, 0.001)], 12);
    }
}
