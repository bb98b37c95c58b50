/*
 * Defines the beds and the cat's basket as pieces whose functions draw into a mesh builder, with
 * the floor at y = 0 and the beds stretching towards +z. Vorlas, Guest and CatBasket are single
 * static pieces, while Childs builds a new piece for a given name and paint. Mattresses and
 * pillows are puffs, and bedclothes are sheets bent by a function of (u, v). Childs and Guest
 * share Cover for that; Vorlas shapes its own two layers. Solids and Top repeat measurements from
 * the drawing, so they must be changed together with it.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Beds, each with its head against the wall at z = 0.</summary>
static class Beds
{
    /// <summary>Dame Vorla's own bed: high posts, a carved headboard, a quilt without a crease.</summary>
    public static readonly Piece Vorlas = new(
        "Bed",
        m =>
        {
            const double Width = 1.62,
                Length = 2.12;
            m.Use(Wood, DarkWalnut);
            m.Box(0, 0.30, 0.035, Width - 0.08, 0.80, 0.05, 0.008, Faces.Back);
            // Moves the origin to the front of the headboard, 0.035 + 0.05 / 2 = 0.060, because
            // Panels draws at z = 0. The span of 1.5 gives three panels, each (1.5 - 4 * 0.075) /
            // 3 = 0.4 wide.
            using (m.At(0, 0, 0.060))
                m.Panels(-Width / 2 + 0.06, Width / 2 - 0.06, 0.62, 1.06);
            m.Crest(0, 1.10, Width - 0.08, 0.36, 0.05, 0.010);
            m.Use(Metal, Gilt);
            m.Crest(0, 1.17, 0.30, 0.14, 0.008, 0.060);
            m.Use(Wood, DarkWalnut);
            m.Box(0, 0.22, Length - 0.03, Width - 0.08, 0.42, 0.045, 0.010);
            using (m.At(0, 0, Length - 0.008))
                m.Panels(-Width / 2 + 0.06, Width / 2 - 0.06, 0.25, 0.61);
            m.Crest(0, 0.64, Width - 0.10, 0.14, 0.045, Length - 0.052);
            foreach (var side in BothSides)
            {
                Post(side * (Width / 2 - 0.03), 0.04, 1.36);
                Post(side * (Width / 2 - 0.03), Length - 0.03, 0.86);
                m.Box(side * (Width / 2 - 0.035), 0.24, Length / 2, 0.035, 0.17, Length - 0.1, 0.008, Faces.Back | Faces.Front);
            }

            m.Use(Fabric, Ivory);
            m.Puff(0, 0.46, Length / 2 - 0.02, Width - 0.12, 0.20, Length - 0.14, 9, 3);
            // The quilt hangs over both sides.
            m.Use(Quilt);
            // Here u runs across the bed and v from head to foot. The cloth lies flat up to
            // |across| = 0.74, then rounds off and drops. At the hem x is 0.775 + 0.05 = 0.825,
            // outside the side rails at 0.7925, and the height is 0.595 - 0.10 - 0.26 = 0.235. The
            // small sine terms are creases; the foot term lowers the end by 0.08.
            m.Sheet(
                16,
                12,
                static (u, v) =>
                {
                    var across = (u - 0.5) * 2;
                    var edge = Math.Clamp((Math.Abs(across) - 0.74) / 0.26, 0, 1);
                    var x = Math.Sign(across) * (Math.Min(Math.Abs(across), 0.78) / 0.78 * 0.775 + 0.05 * Math.Sin(edge * Math.PI / 2));
                    var hang = edge * edge * 0.10 + Math.Max(0, Math.Abs(across) - 0.78) / 0.22 * 0.26;
                    var foot = Math.Clamp((v - 0.93) / 0.07, 0, 1);
                    return new(
                        (float)x,
                        (float)(
                            0.595
                            - hang
                            - foot * foot * 0.08
                            + 0.012 * Math.Sin(v * 8.5) * Math.Cos(across * 3)
                            + 0.010 * edge * Math.Sin(v * 40)
                        ),
                        (float)(0.62 + v * 1.42)
                    );
                },
                2.1,
                1.42,
                flipped: true
            );
            m.Use(Fabric, Lilac);
            // A band over the head end of the quilt, which it overlaps from z = 0.62 to 0.84. Its
            // height of 0.607 is 0.012 above the quilt's base height, just enough to clear the
            // ripple there, and its hem is at x = 0.832 against the quilt's 0.825. Raising the
            // quilt or its ripple means raising this too, or the two will cut through each other.
            m.Sheet(
                14,
                2,
                static (u, v) =>
                {
                    var across = (u - 0.5) * 2;
                    var edge = Math.Clamp((Math.Abs(across) - 0.74) / 0.26, 0, 1);
                    return new(
                        (float)(
                            Math.Sign(across) * (Math.Min(Math.Abs(across), 0.78) / 0.78 * 0.78 + 0.052 * Math.Sin(edge * Math.PI / 2))
                        ),
                        (float)(0.607 - edge * edge * 0.10 - Math.Max(0, Math.Abs(across) - 0.78) / 0.22 * 0.20),
                        (float)(0.58 + v * 0.26)
                    );
                },
                2.1,
                0.26,
                flipped: true
            );
            foreach (var side in BothSides)
            {
                m.Use(Fabric, Ivory);
                using (m.Tipped(side * 0.37, 0.66, 0.28, pitch: -24))
                    m.Puff(0, 0, 0, 0.66, 0.15, 0.44, 3.4, 5);
            }
            m.Use(Fabric, Plum);
            using (m.Tipped(0, 0.74, 0.44, pitch: 58))
                m.Puff(0, 0, 0, 0.42, 0.34, 0.13, 3.2, 5);
            // The tassel uses the same tilt as the cushion, so that y = 0.17, half of the
            // cushion's 0.34, stays at its upper edge.
            m.Use(Fabric, Gold);
            using (m.Tipped(0, 0.74, 0.44, pitch: 58))
                m.Lathe(0, 0.17, 0, [(0.010, 0), (0.016, 0.02), (0, 0.05)], 6);

            // A square foot up to 0.62, a turned shaft up to height and a finial of 0.13 on top.
            // The shaft's points rise in order only while height is above 0.74; below that (height
            // - 0.62) * 0.5 overtakes height - 0.68. Post leaves dark walnut in use, which the
            // side rails drawn after it rely on.
            void Post(double x, double z, double height)
            {
                m.Use(Wood, DarkWalnut);
                m.Box(x, 0, z, 0.08, 0.62, 0.08, 0.008, Faces.Bottom);
                m.Lathe(
                    x,
                    0.62,
                    z,
                    [
                        (0.038, 0),
                        (0.044, 0.02),
                        (0.028, 0.05),
                        (0.036, (height - 0.62) * 0.5),
                        (0.026, height - 0.68),
                        (0.042, height - 0.64),
                        (0.040, height - 0.62),
                    ],
                    9
                );
                m.Lathe(x, height, z, [(0.022, 0), (0.044, 0.035), (0.040, 0.055), (0.014, 0.095), (0, 0.13)], 9);
            }
        }
    )
    {
        // The first box covers the bed from the floor up, centred at z = 1.08, half its length.
        // The second stands on it at the headboard, from 0.6 to 1.3.
        Solids = [new(1.66, 0.62, 2.16, 1.08), new(0, 0.6, 0.05, 1.66, 0.7, 0.12)],
        Top = (0.1, 0.61, 1.2),
    };

    /// <summary>A small, straight bed, with a quilt that one of the children chose.</summary>
    public static Piece Childs(string name, Color paint) =>
        new(
            name,
            m =>
            {
                const double Width = 0.86,
                    Length = 1.66;
                m.Use(Satin, paint);
                foreach (var (z, height) in (ReadOnlySpan<(double, double)>)[(0.025, 0.82), (Length - 0.025, 0.56)])
                {
                    foreach (var x in BothSides)
                    {
                        m.Box(x * (Width / 2 - 0.025), 0, z, 0.05, height, 0.05, 0.010, Faces.Bottom);
                        m.Ball(x * (Width / 2 - 0.025), height + 0.02, z, 0.075, 3);
                    }
                    m.Box(0, height - 0.10, z, Width - 0.09, 0.06, 0.035, 0.010, Faces.Ends);
                    m.Box(0, 0.26, z, Width - 0.09, 0.06, 0.035, 0.010, Faces.Ends);
                    // Five bars, 0.13 apart, fill the gap between the rails: from 0.32, the top of
                    // the lower one, to height - 0.10, the underside of the upper one.
                    for (var i = -2; i <= 2; i++)
                        m.Bar((i * 0.13, 0.32, z), (i * 0.13, height - 0.10, z), 0.012, 6);
                }
                foreach (var x in BothSides)
                    m.Box(x * (Width / 2 - 0.02), 0.22, Length / 2, 0.03, 0.12, Length - 0.1, 0.006, Faces.Front | Faces.Back);
                m.Use(Fabric, Ivory);
                m.Puff(0, 0.37, Length / 2, Width - 0.08, 0.16, Length - 0.12, 9, 3);
                using (m.Tipped(0, 0.50, 0.25, pitch: -16))
                    m.Puff(0, 0, 0, 0.56, 0.12, 0.32, 3.4, 4);
                // The pillow has left Fabric in use, so Cover draws the quilt in white and its
                // pattern keeps its own colours.
                Cover(m, ChildQuilt, Width, 0.46, 0.45, Length - 0.09, 0.17);
            }
        )
        {
            Solids = [new(0.88, 0.50, 1.68, 0.84)],
            Top = (0, 0.50, 0.95),
        };

    /// <summary>The guest bed, on legs so high that dust, or a child, fits underneath.</summary>
    public static readonly Piece Guest = new(
        "Bed",
        m =>
        {
            const double Width = 1.44,
                Length = 2.02,
                Under = 0.46;
            m.Use(Metal, Brass);
            foreach (var (z, height) in (ReadOnlySpan<(double, double)>)[(0.03, 1.32), (Length - 0.03, 0.98)])
            {
                foreach (var x in BothSides)
                {
                    m.Bar((x * (Width / 2 - 0.03), 0, z), (x * (Width / 2 - 0.03), height, z), 0.024, 8);
                    m.Ball(x * (Width / 2 - 0.03), height + 0.03, z, 0.085, 3);
                }
                m.Tube(
                    Curve.Through(
                        4,
                        (-Width / 2 + 0.03, height - 0.08, z),
                        (-Width / 4, height + 0.06, z),
                        (0, height + 0.14, z),
                        (Width / 4, height + 0.06, z),
                        (Width / 2 - 0.03, height - 0.08, z)
                    ),
                    0.018,
                    7
                );
                m.Bar((-Width / 2 + 0.03, Under + 0.06, z), (Width / 2 - 0.03, Under + 0.06, z), 0.016, 6);
                // The bars get shorter by the square of their distance from the middle, to follow
                // the arch. At the head, where height is 1.32, the middle bar ends at 1.45 and the
                // outermost at 1.252.
                for (var i = -3; i <= 3; i++)
                    m.Bar((i * 0.18, Under + 0.06, z), (i * 0.18, height + 0.13 - i * i * 0.022, z), 0.010, 5);
            }
            foreach (var x in BothSides)
                m.Box(x * (Width / 2 - 0.04), Under, Length / 2, 0.03, 0.07, Length - 0.06, 0.006, Faces.Front | Faces.Back);
            m.Use(Fabric, Lilac);
            m.Box(0, Under, Length / 2, Width - 0.12, 0.03, Length - 0.08, 0.006);
            m.Use(Fabric, Ivory);
            m.Puff(0, Under + 0.13, Length / 2, Width - 0.10, 0.20, Length - 0.12, 9, 3);
            foreach (var x in (ReadOnlySpan<double>)[-0.33, 0.33])
                using (m.Tipped(x, Under + 0.28, 0.27, pitch: -20))
                    m.Puff(0, 0, 0, 0.58, 0.14, 0.38, 3.4, 4);
            // Must come right before Cover, which keeps the current colour only if the material in
            // use is the cloth it is given.
            m.Use(Fabric, Bottle);
            Cover(m, Fabric, Width, Under + 0.24, 0.52, Length - 0.09, 0.16);
        }
    )
    {
        // The box starts at 0.46, the value of Under, and leaves the space below the bed free. It
        // ends at 0.46 + 0.26 = 0.72, the height given in Top.
        Solids = [new(0, 0.46, 1.01, 1.46, 0.26, 2.04)],
        Top = (0, 0.72, 1.2),
    };

    /// <summary>A blanket that hangs over both sides of a bed, from one z to another.</summary>
    static void Cover(MeshBuilder m, Material cloth, double width, double top, double from, double to, double hang)
    {
        // A cloth that is already in use keeps its colour, as with the guest bed's bottle green.
        // Any other cloth is drawn in white.
        m.Use(cloth, m.Material == cloth ? m.Color : Color.White);
        m.Sheet(
            12,
            8,
            (u, v) =>
            {
                // The sheet is divided into 12 strips. The two outermost on each side of the bed hang down.
                double across = (u - 0.5) * 2,
                    over = Math.Clamp((Math.Abs(across) - 8 / 12.0) / (4 / 12.0), 0, 1),
                    foot = Math.Clamp((v - 0.875) / 0.125, 0, 1);
                // The outward step of 0.045 is complete at over = 0.5, so the outer strip hangs
                // straight down. For a width of 0.86 the fold is at x = 0.395, and both lower rows
                // of points are at 0.44, clear of the posts at 0.43. They lie 0.085 and 0.17 below
                // the fold when hang is 0.17.
                var x =
                    Math.Sign(across)
                    * (Math.Min(Math.Abs(across), 8 / 12.0) / (8 / 12.0) * (width / 2 - 0.035) + 0.045 * Math.Min(1, over * 2));
                return new(
                    (float)x,
                    (float)(top + 0.012 - over * hang - foot * 0.05 + 0.008 * Math.Sin(v * 9) * Math.Cos(across * 3)),
                    (float)(from + v * (to - from))
                );
            },
            width + hang * 2,
            to - from,
            flipped: true
        );
    }

    /// <summary>The cat's own basket, though the cat prefers Dame Vorla's bed.</summary>
    public static readonly Piece CatBasket = new(
        "CatBasket",
        m =>
        {
            m.Use(Carpet, Honey);
            // The rings are 0.05 apart but 0.06 thick, so they overlap and leave no gaps. Each is
            // 0.015 wider in radius than the one below, which makes the side lean outwards.
            for (var row = 0; row < 3; row++)
                m.Tube(Curve.Ring(0, 0.03 + row * 0.05, 0, 0.27 + row * 0.015, 16), 0.03, 5, closed: true);
            m.Use(Fabric, Wine);
            m.Puff(0, 0.06, 0, 0.52, 0.12, 0.52, 2.4, 4);
            m.Use(Fabric, Teal);
            // A ball with a thread that starts beneath it and trails along the floor to z = 0.8,
            // so the piece takes up much more room than the basket alone.
            m.Ball(0.46, 0.06, 0.2, 0.12);
            m.Tube(Curve.Through(3, (0.46, 0.01, 0.2), (0.3, 0.01, 0.46), (0.52, 0.01, 0.62), (0.36, 0.01, 0.8)), 0.006, 4);
        }
    );
}
