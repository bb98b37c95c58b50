using Content.Gags;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Levels;

/// The birdcage in which she locks up the child, and the beak, crest and wings that make him a canary.
static partial class SafeGagArt
{
    static readonly Color canary = "FFC21A",
        feathers = "FF9A1E";

    /// <summary>A domed birdcage, big enough for a child, who can look out between its bars.</summary>
    public static void Birdcage(MeshBuilder m)
    {
        const int Bars = 8;
        const double Half = 0.5,
            Shoulder = 1.22,
            Top = 1.7;
        m.Use(Gloss, Tomato);
        m.Lathe(0, 0, 0, [(0.56, 0), (0.58, 0.05), (0.54, 0.1), (0, 0.1)], 28);
        m.Use(Gloss, Plum);
        // None of these rings hides the child's face or the canary's crest on his head.
        foreach (
            var (y, radius, thick) in (ReadOnlySpan<(double, double, double)>)[(0.11, Half, 0.035), (0.5, Half, 0.016), (1.49, 0.36, 0.016)]
        )
            m.Tube(Curve.Ring(0, y, 0, radius, 32), thick, closed: true);
        for (var bar = 0; bar < Bars; bar++)
            using (m.At(0, 0, 0, yaw: (bar + 0.5) * 360 / Bars))
                m.Tube(
                    Curve.Through(4, (0, 0.1, Half), (0, 0.6, Half), (0, Shoulder, Half), (0, 1.49, 0.36), (0, 1.64, 0.14), (0, Top, 0)),
                    0.013
                );
        // The perch.
        m.Tube(Curve.Line((-0.34, 0.62, 0.36), (0.34, 0.62, 0.36)), 0.022);
        m.Ball(0, Top, 0, 0.1);
        using (m.Tipped(0, Top + 0.1, 0, pitch: 90))
            m.Tube(Curve.Ring(0, 0, 0, 0.07, 16), 0.016, closed: true);
    }

    /// <summary>A beak that she gives a child to wear on his nose.</summary>
    public static void Beak(MeshBuilder m)
    {
        // The beak is open, in two halves, because a closed one would pass for a nose.
        foreach (
            var (y, pitch, length, color) in (ReadOnlySpan<(double, double, double, Color)>)
                [(0.122, 84, 0.24, "F08A1E"), (0.094, 112, 0.17, "D8541E")]
        )
        {
            m.Use(Matt, color);
            using (m.Tipped(0, y, 0.16, pitch: pitch))
            using (m.Stretched(1.25, 1, 0.6))
                m.Lathe(0, 0, 0, [(0.062, 0), (0.055, length * 0.4), (0, length)], 16);
        }
    }

    /// <summary>Canary yellow feathers that stick out of his hair.</summary>
    public static void Crest(MeshBuilder m)
    {
        for (var feather = -1; feather <= 1; feather++)
            using (m.Tipped(0, 0, feather * 0.004, pitch: -6, roll: feather * -34))
            {
                m.Use(Satin, feather == 0 ? canary : feathers);
                m.Puff(0, 0.15, 0, 0.12, 0.32 - Math.Abs(feather) * 0.06, 0.03, 2.2, 5);
            }
    }

    /// <summary>Wings that are worn on the back, and spread to both sides.</summary>
    public static void Wings(MeshBuilder m)
    {
        foreach (var side in BothSides)
            for (var feather = 0; feather < 5; feather++)
                using (m.Tipped(side * 0.07, 0.05, -0.13 - feather * 0.006, roll: side * -(38 + feather * 22)))
                {
                    m.Use(Satin, feather % 2 == 0 ? canary : feathers);
                    m.Puff(0, 0.2 - feather * 0.012, 0, 0.11, 0.4 - feather * 0.03, 0.03, 2.2, 5);
                }
    }

    public static void Song(MeshBuilder m)
    {
        m.Use(Satin, Tomato);
        StockProps.Quaver(m);
    }
}
