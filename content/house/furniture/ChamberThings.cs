/*
 * Draws the barred front of a cell, its door, a table of trophies and a mirror ball, each as a
 * Piece with a name and a drawing lambda. Parts that can move are drawn around their own pivot:
 * the door has one upright edge at x = 0, and the mirror ball hangs down from y = 0. The sizes of
 * cell and door depend on each other across the two pieces, so they must be changed together.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>What she hides behind her laboratory: two cells, and the trophies that she won for dancing.</summary>
static class ChamberThings
{
    /// <summary>Bars from floor to ceiling; the door is a separate part.</summary>
    public static readonly Piece Cell = new(
        "Cell",
        m =>
        {
            m.Use(Metal, Iron);
            for (var i = 0; i <= 14; i++)
            {
                // Skips bars 5 to 9, at x = -0.30 to 0.30, to leave the doorway open. The later
                // loop draws the same five from 2.12 upwards, above the door, and must keep the
                // same range.
                if (i is > 4 and < 10)
                    continue;
                m.Bar((-1.05 + i * 0.15, 0, 0), (-1.05 + i * 0.15, 2.96, 0), 0.016, 6);
            }
            foreach (var y in (ReadOnlySpan<double>)[0.06, 2.10, 2.90])
                m.Box(0, y, 0, 2.14, 0.05, 0.05, 0.006);
            for (var i = 5; i < 10; i++)
                m.Bar((-1.05 + i * 0.15, 2.12, 0), (-1.05 + i * 0.15, 2.96, 0), 0.016, 6);
            // The posts frame the doorway. Their inner faces are at -0.37 and 0.37, which leaves
            // 0.74 for a door 0.72 wide.
            foreach (var x in (ReadOnlySpan<double>)[-0.40, 0.40])
                m.Box(x, 0, 0, 0.06, 2.12, 0.06, 0.006);
            m.Use(RawWood, Oak);
            m.Box(0.55, 0.40, -1.1, 0.80, 0.05, 0.42, 0.006);
            foreach (var x in (ReadOnlySpan<double>)[0.22, 0.88])
                m.Box(x, 0, -1.1, 0.05, 0.40, 0.36, 0.005);
        }
    )
    {
        // Two solids, one for each side, cover x from -1.06 to -0.40 and from 0.40 to 1.06. The
        // middle is left free, so this piece does not block the doorway.
        Solids = [new(-0.73, 0, 0, 0.66, 2.96, 0.06), new(0.73, 0, 0, 0.66, 2.96, 0.06)],
    };

    /// <summary>
    /// Stretches from x = 0 to 0.72, so that a turn about the origin swings it on its edge. The
    /// lock plate sits at the far end, around x = 0.64.
    /// </summary>
    public static readonly Piece CellDoor = new(
        "Cell door",
        m =>
        {
            m.Use(Metal, Iron);
            foreach (var y in (ReadOnlySpan<double>)[0.10, 1.0, 1.98])
                m.Box(0.36, y, 0, 0.72, 0.045, 0.035, 0.005);
            for (var i = 0; i <= 5; i++)
                m.Bar((0.02 + i * 0.136, 0.08, 0), (0.02 + i * 0.136, 2.04, 0), 0.015, 6);
            m.Box(0.64, 0.96, 0.02, 0.12, 0.16, 0.05, 0.006);
        }
    );

    /// <summary>Her secret treasures: gold shoes, a cup and a mirror ball.</summary>
    public static readonly Piece Trophies = new(
        "Trophies",
        m =>
        {
            m.Use(Fabric, Plum);
            m.Box(0, 0, 0.22, 1.2, 0.82, 0.44, 0.010, Faces.Back | Faces.Bottom);
            m.Use(Fabric, Gold);
            m.Box(0, 0.78, 0.22, 1.24, 0.05, 0.48, 0.010, Faces.Back);
            m.Use(Metal, Brass);
            // The profile climbs the outside to the lip at 0.42 and then comes back down inside to
            // 0.26 on the axis, which makes the cup hollow.
            m.Lathe(
                0,
                0.83,
                0.22,
                [(0.09, 0), (0.09, 0.05), (0.03, 0.08), (0.022, 0.16), (0.09, 0.24), (0.125, 0.40), (0.13, 0.42), (0.11, 0.40), (0, 0.26)],
                18
            );
            foreach (var x in BothSides)
                m.Tube(
                    Curve.Through(4, (x * 0.11, 1.20, 0.22), (x * 0.19, 1.20, 0.22), (x * 0.17, 1.08, 0.22), (x * 0.07, 1.05, 0.22)),
                    0.010,
                    6
                );
            foreach (var x in (ReadOnlySpan<double>)[0.34, 0.46])
            {
                m.Use(Metal, Gold);
                // Points with negative Z are raised by half their distance from zero, which arches
                // the rear of the shoe: 0.05 at Z = -0.10. The heel bar below ends at 0.92 to meet
                // the raised sole, so the two belong together.
                m.Puff(x, 0.885, 0.20, 0.075, 0.05, 0.20, 3, 4, static p => p with { Y = p.Y + MathF.Max(0, -p.Z) * 0.5f });
                m.Bar((x, 0.83, 0.125), (x, 0.92, 0.125), 0.009, 5);
            }
            m.Use(Fabric, Pink);
            m.Tube(Curve.Through(5, (-0.52, 0.86, 0.16), (-0.42, 0.87, 0.30), (-0.32, 0.86, 0.18), (-0.24, 0.87, 0.32)), 0.032, 7);
        }
    )
    {
        Solids = [new(1.24, 0.84, 0.48, 0.24)],
        Top = (-0.3, 0.83, 0.2),
    };

    public static readonly Piece MirrorBall = new(
        "Mirror ball",
        m =>
        {
            m.Use(Metal, Steel);
            m.Bar((0, 0, 0), (0, -0.42, 0), 0.005, 4);
            // Rows 1 to 8 of nine steps put the tiles at -70 to 70 degrees, 20 degrees apart; rows
            // 0 and 9 would shrink to nothing at the poles.
            for (var row = 1; row < 9; row++)
            for (var i = 0; i < 14; i++)
            {
                // The first test that holds decides the tint. For row 1 and tile 9 both do, as 10
                // divides by 5 and 12 by 4, and the pink one wins.
                m.Use(
                    Mirror,
                    (row + i) % 5 == 0 ? "F2C8DA"
                        : (row * 3 + i) % 4 == 0 ? "C6E2F4"
                        : "E8EEF2"
                );
                double angle = i * Math.Tau / 14,
                    up = row * Math.PI / 9 - Math.PI / 2;
                // Places the tile on a sphere of radius 0.17 around y = -0.59 and turns it to face
                // outwards. Math works in radians but Tipped takes degrees, hence the conversion.
                using (
                    m.Tipped(
                        Math.Sin(angle) * Math.Cos(up) * 0.17,
                        -0.59 + Math.Sin(up) * 0.17,
                        Math.Cos(angle) * Math.Cos(up) * 0.17,
                        pitch: -up * 180 / Math.PI,
                        yaw: angle * 180 / Math.PI
                    )
                )
                    m.Wall(-0.037 * Math.Cos(up), 0.037 * Math.Cos(up), -0.028, 0.028, []);
            }
            m.Use(Matt, Soot);
            // A dark core, 0.325 across, lies just behind the tiles and shows in the gaps between
            // them. Its size must stay below 0.34, or it would cover them.
            m.Ball(0, -0.59, 0, 0.325, 5);
        }
    )
    {
        Bulb = (-0.95, 1.1),
    };
}
