using Content.Gags;
using Content.Pictures;
using static Content.People.Forms;

namespace Content.Levels;

/// Models unique to this level.
static partial class FlyingBlanket
{
    static void Spread(MeshBuilder m)
    {
        m.Use(wool);
        // Two halves, so that the blanket has its stripes at both ends.
        foreach (var yaw in (ReadOnlySpan<double>)[0, 180])
            using (m.At(0, 0, 0, yaw))
                m.Sheet(20, 12, static (u, v) => Billow((u - 0.5) * 1.9, v * 0.95));
        for (var i = 0; i < 28; i++)
        {
            var edge = Billow((i / 2 / 13.0 - 0.5) * 1.86, i % 2 == 0 ? 0.95 : -0.95);
            m.Use(Surfaces.Matt, Palette.SkyBlue);
            m.Puff(edge.X, edge.Y - 0.05, edge.Z, 0.045, 0.13, 0.045, 2, 2);
        }

        static Vector3 Billow(double x, double z) =>
            V(x, -0.22 * (x * x + z * z) + 0.05 * Math.Cos(x * 8) * z * z + 0.04 * Math.Cos(z * 7) * x * x, z);
    }

    /// <summary>The blanket as it lies on the chair, from the back of the seat down over its front edge.</summary>
    static void OverTheChair(MeshBuilder m)
    {
        m.Use(wool);
        var fall = Curve.Through(
            4,
            (0, 0.3, -0.3),
            (0, 0.52, -0.28),
            (0, 0.45, -0.12),
            (0, 0.02, -0.04),
            (0, -0.03, 0.3),
            (0, -0.16, 0.4),
            (0, -0.45, 0.41)
        );
        m.Sheet(
            12,
            fall.Length - 1,
            (u, v) => fall[(int)Math.Round(v * (fall.Length - 1))] + V((u - 0.5) * 0.5, 0.012 * Math.Cos(u * 19), 0.012 * Math.Cos(u * 19))
        );
    }

    /// <summary>
    /// The blanket with her under it, attached to her hips. Her boots and hands stick out, and her glasses have come through.
    /// </summary>
    static void Ghost(MeshBuilder m)
    {
        using var onHips = m.At(0, -0.91, 0);
        Shroud(m, Color.White);
        using var face = m.At(0, 1.9, 0);
        StockProps.GhostlyFace(m, 0.32);
        Eyes(m, 0, Palette.Lime);
    }

    /// <summary>Eyes that look out through the holes in a blanket.</summary>
    static void Eyes(MeshBuilder m, double height, Color iris)
    {
        foreach (var side in BothSides)
            using (m.At(0, height, 0, yaw: side * 21))
            {
                m.Use(Surfaces.Gloss, Color.White);
                m.Puff(0, 0, 0.335, 0.11, 0.14, 0.03, 2, 4);
                m.Use(Surfaces.Gloss, iris);
                m.Puff(-side * 0.012, 0, 0.35, 0.05, 0.055, 0.016, 2, 3);
                m.Use(Surfaces.Gloss, Palette.Ink);
                m.Puff(-side * 0.012, 0, 0.357, 0.024, 0.028, 0.012, 2, 3);
            }
    }

    /// <summary>The blanket, thrown open and worn like a cloak with a hood.</summary>
    static void OpenSheet(MeshBuilder m)
    {
        m.Use(wool, "FFC2DA");
        StockProps.HangsInFolds(
            m,
            [(0, 1.38), (0.15, 1.36), (0.26, 1.26), (0.3, 1.06), (0.25, 0.84), (0.3, 0.62), (0.36, 0.42), (0.4, 0.3)],
            open: 0.85
        );
    }

    /// <summary>The child under a blanket, as a little ghost that stands on the ground.</summary>
    static void LittleGhost(MeshBuilder m)
    {
        using var small = m.At(0, 0, 0, scale: 0.58);
        Shroud(m, "FFC2DA");
        m.Use(Surfaces.Matt, Palette.Ink);
        foreach (var side in BothSides)
            using (m.At(0, 1.92, 0, yaw: side * 21))
                m.Puff(0, 0, 0.32, 0.15, 0.2, 0.04, 2, 4);
        Eyes(m, 1.92, Palette.SkyBlue);
        m.Use(Surfaces.Matt, Palette.Ink);
        m.Tube(Curve.Through(5, (-0.15, 1.7, 0.325), (-0.08, 1.6, 0.38), (0, 1.57, 0.395), (0.08, 1.6, 0.38), (0.15, 1.7, 0.325)), 0.028);
    }

    static void Shroud(MeshBuilder m, Color tint)
    {
        m.Use(wool, tint);
        StockProps.HangsInFolds(
            m,
            [(0, 2.3), (0.15, 2.27), (0.26, 2.15), (0.32, 1.9), (0.36, 1.6), (0.42, 1.3), (0.51, 0.98), (0.59, 0.7), (0.65, 0.54)]
        );
        foreach (var side in BothSides)
        {
            m.Use(wool, tint);
            m.Sheet(
                8,
                12,
                (u, v) =>
                    V(
                        side * (0.2 + u * 0.38),
                        1.52 + u * 0.04 - (0.8 - u * 0.45) * Math.Pow(v * 2 - 1, 2),
                        0.04 + u * 0.07 + Math.Sin((v - 0.5) * Math.PI) * (0.22 - 0.13 * u)
                    ),
                length: 0.8,
                flipped: side > 0
            );
        }
    }

    static void Sash(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Ivory);
        foreach (var (x, width) in (ReadOnlySpan<(double, double)>)[(-0.347, 0.055), (0, 0.022), (0.347, 0.055)])
            m.Box(x, 0, 0, width, 1.45, 0.045);
        foreach (var (y, height) in (ReadOnlySpan<(double, double)>)[(0, 0.055), (0.47, 0.022), (0.96, 0.022), (1.395, 0.055)])
            m.Box(0, y, 0, 0.7, height, 0.04);
    }

    static void Board(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Pine);
        m.Box(0, -0.1, 0, 1.62, 0.2, 0.04, 0.008);
        m.Use(Surfaces.Metal, Palette.Iron);
        foreach (var x in (ReadOnlySpan<double>)[-0.7, -0.58, 0.58, 0.7])
            m.Puff(x, x % 0.2 * 0.2, 0.022, 0.04, 0.04, 0.02, 2, 2);
    }
}
