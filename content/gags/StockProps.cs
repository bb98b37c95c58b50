using Content.Pictures;

namespace Content.Gags;

/// <summary>The shapes that several punchlines use.</summary>
static class StockProps
{
    /// <summary>It hangs from its origin.</summary>
    public static void Icicle(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "BFE6F7");
        m.Lathe(0, 0, 0, [(0, -0.17), (0.022, -0.03), (0, 0.005)], 8, exact: true);
    }

    /// <summary>Wide enough for her bun.</summary>
    public static void DuncesCap(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Sun);
        m.Lathe(0, 0, 0, [(0.17, 0), (0.21, 0.05), (0.19, 0.25), (0, 0.8)], 24, exact: true);
        m.Use(Surfaces.Satin, Palette.Tomato);
        m.Ball(0, 0.8, 0, 0.08);
        m.Tube(Curve.Line((0.06, 0.08, 0.205), (0.06, 0.3, 0.17)), 0.018);
        m.Tube(
            Curve.Through(4, (0.06, 0.08, 0.205), (-0.04, 0.1, 0.205), (-0.08, 0.19, 0.185), (-0.04, 0.28, 0.18), (0.06, 0.3, 0.17)),
            0.018
        );
    }
}
