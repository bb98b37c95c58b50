/*
 * Builds the models for the coin hunt and its closing film, where Coin and OffTheDeepEnd hand
 * these methods to Prop. Each one draws into the given MeshBuilder, and a surface stays in use
 * until the next Use call, even across methods. Some positions are built into the meshes and must
 * agree with the film's own numbers, above all where the fishing line meets the coin.
 */
using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class Sleepwalker
{
    static readonly Material gleaming = new("Gleaming") { Roughness = 0.3f, Glow = 0.2f };

    static void Disc(MeshBuilder m)
    {
        m.Use(gleaming, "FFB41E");
        // The profile is 0.05 thick, so moving it back by 0.025 centres the upright coin on the
        // origin, and it spins on the spot.
        using (m.Tipped(0, 0, -0.025, pitch: 90))
            m.Lathe(
                0,
                0,
                0,
                [(0, 0.01), (0.16, 0.01), (0.17, 0), (0.2, 0), (0.2, 0.05), (0.17, 0.05), (0.16, 0.04), (0, 0.04)],
                24,
                exact: true
            );
        m.Use(gleaming, "FFF0A0");
        var star = Enumerable
            .Range(0, 10)
            .Select(i => (Math.Sin(-i * Math.PI / 5) * (0.12 - i % 2 * 0.065), Math.Cos(i * Math.PI / 5) * (0.12 - i % 2 * 0.065)));
        // One star serves both faces. They are sunk to 0.015 from the middle and the rim stands at
        // 0.025, so at 0.028 the star rises just above both.
        m.Plate([.. star], -0.028, 0.028, 0.004, hasBack: true);
    }

    /// <summary>The rod reaches from his hands past her shoulder, and ends in front of her nose.</summary>
    static void Rod(MeshBuilder m)
    {
        m.Use(Surfaces.Wood, Palette.Tomato);
        m.Tube(
            Curve.Through(5, (0, 0.6, 0.2), (0.22, 1.7, 0.6), (0.32, 2.45, 1.3), (0.1, 2.55, 2.15)),
            0.024,
            swell: along => 1 - along / 2
        );
        m.Use(Surfaces.Matt, Palette.Ink);
        m.Bar((0.1, 2.55, 2.15), (0.1, 1.88, 2.15), 0.007);
    }

    /// <summary>The rod with enough line to reach the water.</summary>
    static void LongRod(MeshBuilder m)
    {
        Rod(m);
        // Rod leaves the ink surface in use, so the line keeps its colour. It starts at 1.9, above
        // the first line's end at 1.88, to overlap it. In the film its lower end is at height 0.49
        // + 0.16 = 0.65, just inside the top of the bait coin.
        m.Bar((0.1, 1.9, 2.15), (0.05, 0.16, 2.22), 0.007);
    }

    static void LilyPad(MeshBuilder m)
    {
        // The rim of the leaf hangs down, and a notch runs to the stalk.
        m.Use(Surfaces.Satin, "3FA64F");
        // The last argument scales the radius by angle: at 0.6 radians it falls to about 0.55,
        // which cuts the notch. The notch is narrow, so far fewer than 72 steps could miss it.
        m.Lathe(
            0,
            0,
            0,
            [(0, 0.01), (0.2, -0.03), (0.26, -0.05), (0.285, -0.045), (0.27, -0.03), (0.2, 0), (0, 0.03)],
            72,
            angle => 1 + 0.02 * Math.Sin(angle * 5) - 0.45 * Math.Exp(-Math.Pow((angle - 0.6) / 0.09, 2))
        );
    }

    /// <summary>A pink and white water lily from the pool, behind her ear.</summary>
    static void WaterLily(MeshBuilder m)
    {
        using (m.Tipped(0.17, 0.3, 0.04, pitch: 62, yaw: 24))
        {
            m.Use(Surfaces.Satin, "FF9CC8");
            for (var petal = 0; petal < 9; petal++)
                using (m.Tipped(0, 0, 0, pitch: -24, yaw: petal * 40))
                    m.Puff(0, 0.01, 0.07, 0.06, 0.025, 0.12, 2, 4);
            m.Use(Surfaces.Satin, Color.White);
            for (var petal = 0; petal < 6; petal++)
                using (m.Tipped(0, 0.02, 0, pitch: -50, yaw: petal * 60 + 20))
                    m.Puff(0, 0.01, 0.045, 0.045, 0.02, 0.08, 2, 4);
            m.Use(Surfaces.Satin, Palette.Sun);
            m.Ball(0, 0.035, 0, 0.05, 4);
        }
    }

    public static void Ripples(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "B4E0F2");
        foreach (var radius in (ReadOnlySpan<double>)[0.2, 0.42, 0.7])
        {
            // The ripples are broken and not quite round, so that they look like water, not like wire.
            for (var part = 0; part < 3; part++)
            {
                // Each arc spans 11 * 0.15 = 1.65 radians and the next starts after 2.1, which
                // leaves gaps of about 0.45. Adding radius * 5 turns each ring differently, so the
                // gaps don't line up.
                var from = part * 2.1 + radius * 5;
                var way = Enumerable
                    .Range(0, 12)
                    .Select(i => (Math.Sin(from + i * 0.15) * radius * 1.08, 0.0, Math.Cos(from + i * 0.15) * radius * 0.94));
                m.Tube(Curve.Through(2, [.. way]), 0.02 - radius * 0.012, swell: along => Math.Sin(along * Math.PI) + 0.05);
            }
        }
    }

    static void Frog(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Lime);
        m.Puff(0, 0.06, 0, 0.17, 0.12, 0.17, 2.2, 5);
        foreach (var side in BothSides)
        {
            // The pass before this one ended with ink for the pupil, so the legs need lime again.
            // The mouth after the loop relies on that same ink.
            m.Use(Surfaces.Gloss, Palette.Lime);
            m.Puff(side * 0.085, 0.035, -0.03, 0.06, 0.08, 0.12, 2, 3);
            m.Puff(side * 0.07, 0.008, 0.07, 0.06, 0.02, 0.07, 2, 3);
            m.Use(Surfaces.Gloss, Palette.Ivory);
            m.Ball(side * 0.045, 0.13, 0.035, 0.062, 4);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Ball(side * 0.045, 0.133, 0.058, 0.028, 3);
        }
        m.Tube(
            Curve.Through(4, (-0.07, 0.08, 0.052), (-0.04, 0.062, 0.08), (0, 0.058, 0.088), (0.04, 0.062, 0.08), (0.07, 0.08, 0.052)),
            0.005
        );
    }
}
