/*
 * Builds the meshes for the solid traces other than foam: a star, a ring of bees, a bath cap and a
 * puddle. The `looks` table reaches them through `TraceParts.Solid`, and `Stars` and `Bees` also
 * spin the results. Each method calls `Use` before the shapes that take that material, so the
 * order of calls matters.
 */
using Content.Pictures;

namespace Content.Gags;

static partial class TraceLooks
{
    static void Star(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Sun);
        var outline = Enumerable
            .Range(0, 10)
            .Select(i =>
            {
                // Even points are tips and odd ones notches, 36 degrees apart: point 0 is (0,
                // 0.062), straight up.
                var reach = i % 2 == 0 ? 0.062 : 0.028;
                return (Math.Sin(-i * Math.PI / 5) * reach, Math.Cos(i * Math.PI / 5) * reach);
            })
            .ToArray();
        m.Plate(outline, -0.012, 0.012, 0.004, hasBack: true);
    }

    static void Swarm(MeshBuilder m)
    {
        for (var i = 0; i < 9; i++)
            using (m.At(0, m.Between(-0.2, 0.3), 0, yaw: i * 40))
            {
                // Kept in a variable because body, stripe, head and wings must share one distance.
                var away = m.Between(0.28, 0.48);
                m.Use(Surfaces.Satin, Palette.Sun);
                m.Puff(0, 0, away, 0.07, 0.042, 0.042, 2, 2);
                m.Use(Surfaces.Satin, Palette.Ink);
                // Thinner along the body but 0.047 against 0.042 across it, so the stripe shows
                // all round.
                m.Puff(0, 0, away, 0.018, 0.047, 0.047, 2, 2);
                m.Ball(0.034, 0, away, 0.03, 2);
                m.Use(Surfaces.Satin, Color.White);
                m.Puff(0, 0.03, away, 0.03, 0.012, 0.08, 2, 2);
            }
    }

    /// <summary>A bath cap tall enough to go over her bun.</summary>
    static void Cap(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Pink);
        (double, double)[] profile = [(0.15, 0), (0.2, 0.06), (0.222, 0.16), (0.222, 0.28), (0.19, 0.39), (0.1, 0.47), (0, 0.49)];
        using (m.Tipped(0, 0, 0, pitch: -10))
        {
            m.Lathe(0, 0, 0, Curve.Soft(4, profile), 72, angle => 1 + 0.02 * Math.Cos(angle * 12), exact: true);
            m.Use(Surfaces.Satin, Palette.Ivory);
            for (var i = 0; i < 16; i++)
                m.Ball(Math.Sin(i * Math.Tau / 16) * 0.158, 0, Math.Cos(i * Math.Tau / 16) * 0.158, 0.066, 3);
            for (var i = 0; i < 18; i++)
            {
                // Cycles through profile points 2 to 4, giving three rows of six dots, each row
                // turned 20 degrees from the last. Inserting profile points earlier moves the
                // dots.
                var (radius, height) = profile[2 + i % 3];
                using (m.At(0, height, 0, yaw: i * 20))
                    m.Puff(0, 0, radius, 0.05, 0.05, 0.022, 2, 4);
            }
        }
    }

    /// <summary>A flat puddle with a thick rim, and drops beside it.</summary>
    static void Pool(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Color.White);
        // Whole multiples of the angle make the wavy outline close after a full turn.
        m.Lathe(
            0,
            0.002,
            0,
            [(0.5, 0), (0.495, 0.014), (0.465, 0.02), (0.43, 0.012), (0, 0.009)],
            40,
            angle => 1 + 0.13 * Math.Sin(angle * 3) + 0.08 * Math.Cos(angle * 5 + 1) + 0.04 * Math.Sin(angle * 9),
            exact: true
        );
        for (var i = 0; i < 5; i++)
            m.Puff(
                Math.Sin(i * 1.4) * (0.6 + i % 2 * 0.08),
                0.008,
                Math.Cos(i * 1.4) * (0.62 + i % 3 * 0.05),
                0.05 + i % 3 * 0.025,
                0.02,
                0.045 + i % 3 * 0.02,
                2,
                3
            );
    }
}
