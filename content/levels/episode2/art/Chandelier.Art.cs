/*
 * Draws the meshes of a chandelier: the whole lamp, its flames, its wreckage on the carpet, a
 * crown of spikes, a loose candle and the worn rope. Each method adds shapes to the builder it is
 * given, and a call to Use sets the surface for the shapes after it. The meshes are separate but
 * share measurements, so the ten flames sit on the ten candles of Crystals, and the rope's cords
 * end on its upper ring. Change such numbers in both places.
 */
using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class Chandelier
{
    const double Hoop = 0.62;

    /// <summary>The chandelier is shaped like a hoop skirt, which is how she ends up wearing it.</summary>
    static void Crystals(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "F2B632");
        m.Tube(Curve.Ring(0, 0, 0, 0.21, 20), 0.028, closed: true);
        m.Tube(Curve.Ring(0, -0.4, 0, Hoop, 32), 0.034, closed: true);
        // Each arm leaves the upper ring at radius 0.21, crosses the hoop at -0.4 and curls up to
        // 0.76, where its cup and candle stand. The candle's tip is at -0.32 + 0.175 = -0.145, the
        // height at which Flames puts its flames.
        foreach (var (sin, cos) in Around(10))
        {
            m.Use(Surfaces.Gloss, "F2B632");
            m.Tube(
                Curve.Through(
                    4,
                    (sin * 0.21, 0, cos * 0.21),
                    (sin * 0.45, -0.13, cos * 0.45),
                    (sin * Hoop, -0.4, cos * Hoop),
                    (sin * 0.73, -0.42, cos * 0.73),
                    (sin * 0.76, -0.33, cos * 0.76)
                ),
                0.016
            );
            m.Lathe(sin * 0.76, -0.34, cos * 0.76, [(0.015, 0), (0.06, 0.025), (0, 0.026)], 10);
            m.Use(Surfaces.Satin, Palette.Ivory);
            m.Lathe(sin * 0.76, -0.32, cos * 0.76, [(0.024, 0), (0.024, 0.17), (0, 0.175)], 8);
        }
        m.Use(Surfaces.Gloss, "8FD4FF");
        // Ten arms stand 36 degrees apart, so a turn of 18 hangs the crystals midway between them.
        // The five pairs follow the slope of the arms outwards and down.
        using (m.At(0, 0, 0, yaw: 18))
            foreach (var (sin, cos) in Around(10))
            foreach (
                var (away, y) in (ReadOnlySpan<(double, double)>)
                    [(0.29, -0.04), (0.37, -0.085), (0.45, -0.15), (0.51, -0.23), (0.57, -0.315)]
            )
                m.Lathe(sin * away, y, cos * away, [(0, -0.1), (0.06, 0), (0.035, 0.05), (0, 0.055)], 6, exact: true);
        // Each drop is 0.14 tall, so its top is at -0.42, just under the middle of the hoop.
        foreach (var (sin, cos) in Around(20))
            m.Lathe(sin * Hoop, -0.56, cos * Hoop, [(0, 0), (0.032, 0.045), (0, 0.14)], 5, exact: true);
    }

    /// <summary>The remains on the carpet: crystals, and a good part of the ceiling.</summary>
    static void Shards(MeshBuilder m)
    {
        // Steps of 137 degrees give the 40 pieces 40 different directions, so they don't line up
        // in spokes. Pieces 0, 3, 6 and so on are ivory and may be up to 0.12 wide instead of
        // 0.05.
        for (var i = 0; i < 40; i++)
            using (m.At(0, 0.02, 0, yaw: i * 137))
            {
                m.Use(Surfaces.Gloss, i % 3 == 0 ? Palette.Ivory : "C6ECFF");
                m.Lathe(0, 0, m.Between(0.4, 1.3), [(m.Between(0.03, i % 3 == 0 ? 0.12 : 0.05), 0), (0, 0.05)], 4, exact: true);
            }
    }

    static void Flames(MeshBuilder m)
    {
        foreach (var (sin, cos) in Around(10))
            using (m.At(sin * 0.76, -0.145, cos * 0.76, scale: 0.75))
                OneFlame(m);
    }

    static void OneFlame(MeshBuilder m)
    {
        // Starts and ends at radius 0, so the flame is closed at the bottom and at the tip.
        ReadOnlySpan<(double Radius, double Y)> edge =
        [
            (0, 0),
            (0.04, 0.025),
            (0.054, 0.06),
            (0.05, 0.09),
            (0.037, 0.125),
            (0.022, 0.165),
            (0.009, 0.205),
            (0, 0.24),
        ];
        // Each band gets its own colour, from 1/7 of the way to orange at the bottom to all the
        // way at the tip. Neighbours share an edge point, so there are no gaps. The 1f avoids
        // integer division, which would give 0 for all but the last band.
        for (var i = 1; i < edge.Length; i++)
        {
            m.Use(flame, ((Color)"FFE27A").Towards("FF5A0A", i / (edge.Length - 1f)));
            m.Lathe(0, 0, 0, [edge[i - 1], edge[i]], 14);
        }
    }

    static readonly Material flame = new("Candle flame") { Roughness = 1, Glow = 0.5f };

    /// <summary>Seven gilded spikes that land on her head, like the crown of the Statue of Liberty.</summary>
    static void Rays(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Gold);
        m.Tube(Curve.Ring(0, 0, -0.03, 0.16, 28), 0.022, closed: true);
        // Rolls from 78 to -78 degrees in steps of 26. The spikes start 0.13 from the pivot,
        // inside the ring of 0.16, so they seem to grow out of it.
        for (var ray = -3; ray <= 3; ray++)
            using (m.Tipped(0, 0.02, 0.02, roll: ray * -26))
                m.Lathe(0, 0.13, 0, [(0.028, 0), (0.024, 0.04), (0, 0.26)], 8);
    }

    /// <summary>
    /// The same cup and candle as on the arms, but with the cup's foot at the origin and the candle
    /// 0.03 shorter.
    /// </summary>
    static void LooseCandle(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "F2B632");
        m.Lathe(0, 0, 0, [(0.015, 0), (0.06, 0.025), (0, 0.026)], 10);
        m.Use(Surfaces.Satin, Palette.Ivory);
        m.Lathe(0, 0.02, 0, [(0.024, 0), (0.024, 0.14), (0, 0.145)], 8);
    }

    /// <summary>A rope that has worn down to a single strand in the middle.</summary>
    static void Thread(MeshBuilder m)
    {
        m.Use(Surfaces.Fabric, Palette.DarkWalnut);
        m.Bar((0, 0.12, 0), (0, 0.24, 0), 0.035);
        m.Bar((0, 0.24, 0), (0, 0.4, 0), 0.009);
        m.Bar((0, 0.4, 0), (0, 0.56, 0), 0.035);
        // The five cords start on a circle of 0.21, like the chandelier's upper ring. The thin
        // bars are torn strands that point from both thick ends towards the single strand, with
        // sine and cosine swapped in the lower set.
        foreach (var (sin, cos) in Around(5))
        {
            m.Bar((sin * 0.21, 0, cos * 0.21), (0, 0.14, 0), 0.018);
            m.Bar((0, 0.22, 0), (cos * 0.09, 0.3, sin * 0.09), 0.01);
            m.Bar((0, 0.42, 0), (sin * 0.09, 0.34, cos * 0.09), 0.01);
        }
        m.Use(Surfaces.Gloss, "F2B632");
        m.Lathe(0, 0.5, 0, [(0, 0), (0.06, 0.01), (0.16, 0.08)], 14);
    }
}
