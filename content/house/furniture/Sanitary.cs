/*
 * Describes bathroom pieces as drawing callbacks for a MeshBuilder, most of them with solid boxes
 * or a Top point beside the callback. Shapes are put together from lathes, tubes, sheets and puffs
 * with fixed measures, and many parts meet only because their numbers agree, so a change to one
 * height or radius often needs a change to its neighbour. Within a callback the material set by
 * Use holds until the next Use, which makes the order of the steps matter. Pieces for the wall
 * side have their back at z = 0 and grow towards +z.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Bathroom fittings of white china and brass, and ducks.</summary>
static class Sanitary
{
    /// <summary>A slipper bath on brass claws, full of water.</summary>
    public static readonly Piece Tub = new(
        "Bathtub",
        m =>
        {
            const double Length = 1.72,
                Wide = 0.78,
                High = 0.60;
            // Raises the rim at the -x end only. The cosine is negative there, so the lift is 0.10
            // at the very end, about 0.035 at 45 degrees from it, and 0 over the whole +x half.
            // The skins and the rim tube both use it, which keeps them together.
            static double Lift(double angle) => 0.10 * Math.Pow(Math.Max(0, -Math.Cos(angle)), 3);
            // The outer skin has the full size. The inner one is 0.91 of it, starts 0.05 higher
            // and faces the other way, so that the bath has a visible inside.
            Skin(1, 0, Plum, false);
            Skin(0.91, 0.05, Ivory, true);
            m.Use(Gloss, Porcelain);
            var rim = new Vector3[28];
            for (var i = 0; i < rim.Length; i++)
            {
                var angle = i * Math.Tau / rim.Length;
                rim[i] = new(
                    (float)(Math.Cos(angle) * Length * 0.485),
                    (float)(High + Lift(angle)),
                    (float)(Math.Sin(angle) * Wide * 0.48)
                );
            }
            m.Tube(rim, 0.026, 7, closed: true);
            m.Use(Metal, Brass);
            // Each claw starts under the belly, bends outwards and comes down into a ball. The
            // swell makes the tube thicker on its way, from 0.8 to 1.3 of its radius.
            foreach (var x in (ReadOnlySpan<double>)[-0.52, 0.52])
            foreach (var z in (ReadOnlySpan<double>)[-0.22, 0.22])
            {
                m.Tube(
                    Curve.Through(3, (x * 0.9, 0.18, z * 0.8), (x * 1.08, 0.12, z * 1.15), (x * 1.02, 0.035, z * 1.1)),
                    0.028,
                    7,
                    swell: static t => 0.8 + 0.5 * t
                );
                m.Ball(x * 1.02, 0.03, z * 1.1, 0.065);
            }
            // The pipes stand at the +x end, opposite the raised back, and the spout below bends
            // from there back over the water to x = 0.66.
            m.Bar((0.78, 0.0, 0.10), (0.78, 0.78, 0.10), 0.011, 6);
            m.Bar((0.78, 0.0, -0.10), (0.78, 0.78, -0.10), 0.011, 6);
            m.Tube(Curve.Through(3, (0.78, 0.78, -0.10), (0.78, 0.82, 0), (0.78, 0.78, 0.10)), 0.014, 6);
            m.Tube(Curve.Through(3, (0.78, 0.81, 0), (0.72, 0.84, 0), (0.66, 0.80, 0)), 0.014, 6);

            // Draws one wall of the bath. At v = 1 the lift cancels out of the height and leaves
            // High + Lift(angle), so both walls end level with the rim tube however high their
            // bottoms start.
            void Skin(double size, double lift, Color color, bool inside)
            {
                m.Use(Gloss, color);
                m.Sheet(
                    28,
                    6,
                    (u, v) =>
                    {
                        var (s, c) = Math.SinCos(u * Math.Tau);
                        // The spread grows from 0.62 at the bottom to 1 at the top. The power
                        // below 1 makes it grow fast at first, which gives a round belly instead
                        // of a straight slope.
                        var spread = 0.62 + 0.38 * Math.Pow(Math.Sin(v * Math.PI / 2), 0.8);
                        return new(
                            (float)(c * Length / 2 * size * spread),
                            (float)(0.14 + lift + v * (High - 0.14 - lift + Lift(u * Math.Tau))),
                            (float)(s * Wide / 2 * size * spread)
                        );
                    },
                    closed: true,
                    flipped: !inside
                );
            }
        }
    )
    {
        Solids = [new(1.74, 0.62, 0.80)],
        Top = (0, 0.50, 0),
    };

    public static readonly Piece TubWater = new(
        "Water",
        m =>
        {
            m.Use(Gloss, "A9D8E4");
            m.Plate(Curve.Oval(0, 0, 1.46, 0.64, 26), 0, 0.001, 0, round: true);
            // The balls are foam. Their centres lie almost on the surface, so about half of each
            // is under water, and the x range keeps them towards the raised end, away from the
            // spout.
            for (var i = 0; i < 14; i++)
            {
                m.Use(Gloss, Ivory);
                m.Ball(m.Between(-0.55, 0.2), m.Between(-0.18, 0.18), 0.005, m.Between(0.04, 0.11), 2);
            }
        }
    );

    /// <summary>Brass pipes over a tray, and a lilac curtain.</summary>
    public static readonly Piece Shower = new(
        "Shower",
        m =>
        {
            m.Use(Gloss, Porcelain);
            m.Box(0, 0, 0.46, 0.96, 0.12, 0.92, 0.025, Faces.Bottom | Faces.Back);
            m.Use(Metal, Steel);
            m.Lathe(0, 0.12, 0.46, [(0.045, 0), (0.040, 0.003), (0, 0.002)], 12);
            m.Use(Metal, Brass);
            // The pipe climbs the wall, bends forward and ends at y = 2.16, z = 0.38. The head
            // below spans y from 2.08 to 2.17 on the same z, so the pipe's end is hidden inside
            // it.
            m.Tube(Curve.Through(4, (0, 1.0, 0.04), (0, 2.1, 0.04), (0, 2.22, 0.10), (0, 2.22, 0.34), (0, 2.16, 0.38)), 0.013, 7);
            m.Lathe(0, 2.08, 0.38, [(0.11, 0), (0.115, 0.010), (0.030, 0.05), (0.014, 0.09)], 16);
            foreach (var x in (ReadOnlySpan<double>)[-0.10, 0.10])
                m.Knob(x, 1.05, 0.02, 0.030);
            m.Tube(Curve.Line((-0.46, 2.12, 0.90), (0.46, 2.12, 0.90)), 0.012, 6);
            m.Use(Drape, Lilac);
            // The curtain is drawn aside: it covers x from -0.46 to 0.06 of a rail that ends at
            // 0.46. It falls from 2.10 to 0.16, just above the tray at 0.12. The 30 columns give 5
            // to each of the 6 folds; fewer would flatten them.
            m.Sheet(
                30,
                6,
                static (u, v) =>
                    new((float)(-0.46 + u * 0.52), (float)(2.10 - v * 1.94), (float)(0.90 + 0.030 * Math.Sin(u * 6 * Math.Tau))),
                1.1,
                1.9,
                flipped: true
            );
            m.Use(Metal, Brass);
            // The rings sit at x from -0.43 to 0.05, within the width of the curtain. If the
            // curtain gets wider, their number or spacing has to follow.
            for (var i = 0; i < 7; i++)
                m.Tube(Curve.Ring(-0.43 + i * 0.08, 2.12, 0.90, 0.018, 6), 0.003, 3, closed: true);
        }
    )
    {
        Solids = [new(0.96, 0.12, 0.92, 0.46)],
        Top = (0, 0.13, 0.46),
    };

    public static readonly Piece Basin = new(
        "Washbasin",
        m =>
        {
            m.Use(Gloss, Porcelain);
            // The foot ends at 0.66 with a radius of 0.10, just where the bowl begins with 0.09,
            // so the joint stays covered.
            m.Lathe(0, 0, 0.24, [(0.14, 0), (0.13, 0.03), (0.075, 0.10), (0.070, 0.50), (0.10, 0.66)], 14);
            // The outline goes up the outside, over a round rim and down into the bowl.
            m.Lathe(
                0,
                0.66,
                0.25,
                [
                    (0.09, 0),
                    (0.18, 0.04),
                    (0.235, 0.12),
                    (0.25, 0.195),
                    (0.243, 0.21),
                    (0.225, 0.205),
                    (0.20, 0.15),
                    (0.12, 0.10),
                    (0, 0.085),
                ],
                24,
                static a => 1 + 0.24 * Math.Cos(a) * Math.Cos(a)
            );
            m.Use(Metal, Brass);
            m.Tube(Curve.Through(3, (0, 0.86, 0.06), (0, 0.98, 0.08), (0, 0.98, 0.16), (0, 0.94, 0.18)), 0.012, 7);
            foreach (var x in (ReadOnlySpan<double>)[-0.13, 0.13])
                m.Lathe(x, 0.86, 0.07, [(0.020, 0), (0.010, 0.012), (0.010, 0.04), (0.026, 0.045), (0.020, 0.06), (0, 0.062)], 8);
            m.Use(Gloss, Pink);
            m.Puff(0.21, 0.878, 0.20, 0.075, 0.026, 0.05, 3, 2);
        }
    )
    {
        // The width comes from the bowl: its radius of 0.25 is stretched by 1.24 along x, which
        // gives 2 * 0.25 * 1.24 = 0.62. Along z the factor is 1.
        Solids = [new(0.62, 0.87, 0.48, 0.25)],
        Top = (0.2, 0.875, 0.2),
    };

    /// <summary>A toilet with a high cistern and a chain. The lid is a separate part.</summary>
    public static readonly Piece Toilet = new(
        "Commode",
        m =>
        {
            m.Use(Gloss, Porcelain);
            m.Lathe(
                0,
                0,
                0.36,
                [(0.13, 0), (0.125, 0.03), (0.085, 0.12), (0.10, 0.24), (0.19, 0.36), (0.20, 0.385)],
                16,
                static a => 1 + 0.12 * Math.Max(0, Math.Sin(a))
            );
            m.Box(0, 0.20, 0.10, 0.20, 0.19, 0.18, 0.03, Faces.Back);
            m.Use(Wood, Oak);
            // The bowl is stretched at the front only and reaches from z = 0.16 to 0.584. The seat
            // is therefore centred near the middle of that, at 0.375, and not on the bowl's axis
            // at 0.36.
            m.Tube(Curve.Ring(0, 0.395, 0.375, 0.165, 18, 0.20), 0.028, 6, closed: true);
            m.Use(Wood, Walnut);
            m.Box(0, 1.95, 0.11, 0.46, 0.32, 0.20, 0.015, Faces.Back);
            m.Crest(0, 2.27, 0.44, 0.10, 0.03, 0.17);
            m.Use(Metal, Brass);
            m.Bar((0, 0.36, 0.06), (0, 1.96, 0.06), 0.018, 7);
            // The chain ends at 1.28, which is the top of the handle: 1.16 + 0.12.
            m.Bar((0.19, 2.0, 0.20), (0.19, 1.28, 0.20), 0.003, 3);
            m.Use(Gloss, Porcelain);
            m.Lathe(0.19, 1.16, 0.20, [(0, 0), (0.016, 0.02), (0.014, 0.10), (0, 0.12)], 8);
        }
    )
    {
        // The solid stops at the height of the seat, so the pipe and the cistern above it are not
        // part of it.
        Solids = [new(0.42, 0.42, 0.60, 0.30)],
        Top = (0, 0.42, 0.36),
    };

    /// <summary>A rail with two towels, hers and hers.</summary>
    public static readonly Piece Towels = new(
        "Towel",
        m =>
        {
            m.Use(Metal, Brass);
            m.Bar((-0.42, 0, 0.07), (0.42, 0, 0.07), 0.010, 6);
            foreach (var x in (ReadOnlySpan<double>)[-0.40, 0.40])
                m.Bar((x, 0, 0), (x, 0, 0.07), 0.012, 6);
            foreach (var (x, color) in (ReadOnlySpan<(double, Color)>)[(-0.19, Mustard), (0.19, Lilac)])
            {
                m.Use(Drape, color);
                m.Sheet(
                    8,
                    10,
                    (u, v) =>
                    {
                        // Here over is 1 at the rail and 0 at both hems. The first 0.45 of v
                        // climbs behind the rail from -0.406 to 0.014, and the rest falls in front
                        // of it to -0.566. The ripple is scaled by 1 - over, so the cloth lies
                        // flat on the rail and waves most at the hems.
                        var over = v < 0.45 ? v / 0.45 : 1 - (v - 0.45) / 0.55;
                        return new(
                            (float)(x + (u - 0.5) * 0.34),
                            (float)(0.014 - (1 - over) * (v < 0.45 ? 0.42 : 0.58)),
                            (float)((v < 0.45 ? 0.050 : 0.092) + 0.006 * Math.Sin(u * 14) * (1 - over))
                        );
                    },
                    0.34,
                    1.0
                );
                m.Use(Fabric, Plum);
                m.Box(x, -0.50, 0.094, 0.335, 0.030, 0.004, 0, Faces.Back);
            }
        }
    )
    {
        Top = (0, -0.2, 0.1),
    };

    /// <summary>Soap, scent and shampoo.</summary>
    public static readonly Piece Bottles = new(
        "Shampoo",
        m =>
        {
            ReadOnlySpan<(double X, Color Color, double Size)> all =
            [
                (-0.20, Pink, 1),
                (-0.10, "7FA6C9", 0.8),
                (0, Mustard, 1.1),
                (0.11, Lime, 0.9),
            ];
            foreach (var (x, color, size) in all)
            {
                m.Use(Gloss, color);
                // Size changes only the heights, so all bottles keep the same girth. The cap below
                // starts at 0.14 * size, exactly where this neck ends.
                m.Lathe(x, 0, 0.08, [(0.030, 0), (0.036, 0.008), (0.036, 0.10 * size), (0.014, 0.13 * size), (0.014, 0.14 * size)], 11);
                m.Use(Gloss, Ivory);
                m.Lathe(x, 0.14 * size, 0.08, [(0.018, 0), (0.016, 0.03), (0, 0.032)], 9);
            }
        }
    )
    {
        Top = (0.22, 0, 0.08),
    };

    public static readonly Piece Duck = new(
        "Duck",
        m =>
        {
            m.Use(Gloss, Sun);
            // The function pulls up the tail: points behind z = -0.03 rise by 0.9 of their
            // distance from that line, so the hindmost at about -0.07 rises by 0.036. The rest of
            // the body keeps its shape.
            m.Puff(0, 0.045, 0, 0.10, 0.08, 0.14, 2.3, 4, static p => p with { Y = p.Y + (p.Z < -0.03f ? (-p.Z - 0.03f) * 0.9f : 0) });
            m.Puff(0, 0.08, 0.03, 0.07, 0.07, 0.075, 2, 4);
            m.Ball(0, 0.115, 0.035, 0.085, 5);
            foreach (var side in (ReadOnlySpan<double>)[-0.048, 0.048])
                m.Puff(side, 0.05, -0.012, 0.022, 0.042, 0.08, 2, 3);
            m.Use(Gloss, Orange);
            m.Puff(0, 0.106, 0.085, 0.05, 0.022, 0.05, 2.4, 3);
            m.Use(Gloss, Soot);
            foreach (var x in (ReadOnlySpan<double>)[-0.025, 0.025])
                m.Ball(x, 0.127, 0.065, 0.015, 3);
        }
    );
}
