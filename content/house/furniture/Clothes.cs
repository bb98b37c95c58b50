/*
 * Models clothes and the things that hold them as Piece objects, each made from a name and a
 * callback that draws into a MeshBuilder. Fixed designs are static readonly fields, while Satchel
 * and Dummy make a new Piece on each call, so that the caller can choose the name and colours.
 * Within a callback, Use sets the surface for the shapes that follow, and a using block moves,
 * tips or stretches shapes until it ends, so the order of statements matters. Heights count
 * upwards from the floor at y 0, and a Lathe profile lists radius first, then height.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Coats on hooks, and the boots, bags and umbrellas that are kept below them.</summary>
static class Clothes
{
    /// <summary>A turned pole with hooks, her coat and hat, and a small yellow raincoat.</summary>
    public static readonly Piece CoatStand = new(
        "CoatStand",
        m =>
        {
            m.Use(Wood, DarkWalnut);
            // The last radius is 0, which closes the tip of the pole at a height of 0.08 + 1.82 =
            // 1.90.
            m.Lathe(
                0,
                0.08,
                0,
                [
                    (0.030, 0),
                    (0.040, 0.06),
                    (0.024, 0.12),
                    (0.028, 0.70),
                    (0.022, 1.30),
                    (0.032, 1.58),
                    (0.022, 1.62),
                    (0.040, 1.68),
                    (0.030, 1.72),
                    (0, 1.82),
                ],
                10
            );
            // Each pass makes a foot and, straight above it, a hook. The extra 0.4 radians decide
            // where the hooks end: pass 0 near x 0.16, z 0.07, pass 1 near x -0.07, z 0.16, and
            // pass 2 opposite pass 0. The coats and the hat are placed by hand to match, so they
            // must move too if this angle changes.
            for (var i = 0; i < 4; i++)
            {
                var (s, c) = Math.SinCos(i * Math.Tau / 4 + 0.4);
                // The hook of the pass before leaves brass selected, so the wood has to be chosen
                // again.
                m.Use(Wood, DarkWalnut);
                m.Tube(
                    Curve.Through(3, (0, 0.16, 0), (c * 0.14, 0.14, s * 0.14), (c * 0.25, 0.04, s * 0.25), (c * 0.30, 0.012, s * 0.30)),
                    0.020,
                    6
                );
                m.Use(Metal, Brass);
                m.Tube(
                    Curve.Through(3, (0, 1.62, 0), (c * 0.08, 1.57, s * 0.08), (c * 0.15, 1.60, s * 0.15), (c * 0.17, 1.67, s * 0.17)),
                    0.009,
                    5
                );
            }
            // The two yaws differ by 180 degrees because the coats hang from opposite hooks, each
            // with its buttons facing away from the pole.
            using (m.At(0.15, 1.60, 0.07, yaw: 65))
                Coat(m, Plum, Gold, 1.05, 1);
            using (m.At(-0.15, 1.60, -0.06, yaw: 245))
                Coat(m, "E2A62C", Tomato, 0.62, 0.80);
            m.Use(Fabric, DarkPlum);
            using (m.Tipped(-0.05, 1.72, 0.13, pitch: 24, roll: 8))
                m.Lathe(0, 0, 0, [(0, -0.002), (0.20, 0), (0.205, 0.008), (0.11, 0.016), (0.105, 0.09), (0.075, 0.12), (0, 0.125)], 16);
            m.Use(Fabric, Mustard);
            // The band repeats the hat's position and tilt to stay level with the brim. Its radius
            // of 0.112 against the crown's 0.110 keeps it just outside the felt.
            using (m.Tipped(-0.05, 1.72, 0.13, pitch: 24, roll: 8))
                m.Lathe(0, 0.018, 0, [(0.112, 0), (0.110, 0.028)], 16);
        }
    )
    {
        Solids = [new(0.42, 1.8, 0.42)],
        Top = (0.2, 1.15, 0.2),
    };

    /// <summary>A coat that hangs from a hook at its collar.</summary>
    static void Coat(MeshBuilder m, Color color, Color buttons, double length, double size)
    {
        // The origin is the hook. The length sets how far the body hangs down, and the size scales
        // the widths and the lower sleeves, so the two can be chosen independently.
        m.Use(Fabric, color);
        // Moves the hem to the lathe's y 0. With a length of 1.05 the hem hangs 1.09 below the
        // hook, and the neck, at length + 0.03, ends 0.01 below it. The stretch flattens only the
        // body from front to back; sleeves, collar and buttons are drawn after it ends.
        using (m.At(0, -length - 0.04, 0))
        using (m.Stretched(1, 1, 0.58))
            m.Lathe(
                0,
                0,
                0,
                Curve.Soft(
                    3,
                    (0.255 * size, 0),
                    (0.215 * size, length * 0.45),
                    (0.185 * size, length * 0.66),
                    (0.200 * size, length * 0.86),
                    (0.120 * size, length * 0.97),
                    (0.055 * size, length + 0.03)
                ),
                20,
                a => 1 + 0.045 * Math.Sin(a * 7)
            );
        // The shoulders have fixed heights, but elbow and cuff follow the size: the cuff is 0.62
        // below the hook at size 1 and 0.496 at size 0.80. The swell makes the sleeve wider
        // towards the cuff.
        foreach (var side in BothSides)
            m.Tube(
                Curve.Through(
                    4,
                    (side * 0.14 * size, -0.11, 0),
                    (side * 0.225 * size, -0.20, 0.01),
                    (side * 0.250 * size, -0.42 * size, 0.025),
                    (side * 0.235 * size, -0.62 * size, 0.045)
                ),
                0.058 * size,
                8,
                swell: static t => 0.95 + 0.2 * t
            );
        m.Use(Fabric, color * 0.82f);
        m.Tube(
            Curve.Closed(3, (-0.07 * size, -0.03, 0.01), (0, -0.06, 0.07 * size), (0.07 * size, -0.03, 0.01), (0, -0.01, -0.05 * size)),
            0.022 * size,
            6,
            closed: true
        );
        m.Use(Metal, buttons);
        // The spacing follows the length, about 0.18 for a length of 1.05. Each button sits 0.006
        // further forward than the one above it, because the body widens towards the hem.
        for (var i = 0; i < 4; i++)
            m.Ball(0.035, -0.22 - i * length * 0.17, 0.110 * size + i * 0.006, 0.026 * size, 2);
    }

    /// <summary>A tin for umbrellas.</summary>
    public static readonly Piece Umbrellas = new(
        "Umbrellas",
        m =>
        {
            m.Use(Satin, Bottle);
            // The profile climbs the outside to the rim and comes down again inside, which gives
            // the tin a visible wall and a floor at 0.10.
            m.Lathe(
                0,
                0,
                0,
                [(0.105, 0), (0.115, 0.01), (0.105, 0.06), (0.115, 0.46), (0.122, 0.48), (0.110, 0.475), (0.100, 0.10), (0, 0.10)],
                16
            );
            m.Use(Metal, Gold);
            m.Lathe(0, 0.36, 0, [(0.116, 0), (0.119, 0.012), (0.117, 0.03)], 16);
            Umbrella(0.03, 0.02, Plum, 7, 40);
            Umbrella(-0.04, -0.01, Mustard, -9, 200);

            void Umbrella(double x, double z, Color color, double lean, double yaw)
            {
                // The foot rests on the tin's inner floor at 0.10 and is the point about which the
                // umbrella leans.
                using (m.Tipped(x, 0.10, z, yaw: yaw, roll: lean))
                {
                    m.Use(Fabric, color);
                    m.Lathe(
                        0,
                        0,
                        0,
                        [(0.008, 0), (0.038, 0.10), (0.044, 0.40), (0.020, 0.58), (0.010, 0.62)],
                        8,
                        static a => 1 + 0.12 * Math.Sin(a * 4)
                    );
                    m.Use(Wood, Oak);
                    m.Tube(Curve.Through(4, (0, 0.60, 0), (0, 0.76, 0), (0.030, 0.83, 0), (0.065, 0.80, 0), (0.066, 0.76, 0)), 0.011, 6);
                }
            }
        }
    )
    {
        Solids = [new(0.22, 0.6, 0.22)],
    };

    /// <summary>Small red rubber boots, one fallen over.</summary>
    public static readonly Piece Boots = new(
        "Boots",
        m =>
        {
            Boot(0, 0, 12, 0);
            Boot(0.16, 0.05, -35, 84);

            void Boot(double x, double z, double yaw, double fallen)
            {
                // The boot rolls about the middle of its sole, so a fallen one would lie half
                // under the floor. Lifting it by 0.055, about the radius of its shaft, lays it on
                // the floor instead.
                using (m.Tipped(x, fallen > 0 ? 0.055 : 0, z, yaw: yaw, roll: fallen))
                {
                    m.Use(Gloss, Tomato);
                    m.Lathe(0, 0.05, 0, [(0.050, 0), (0.046, 0.06), (0.056, 0.20), (0.060, 0.205), (0.048, 0.20), (0.040, 0.10)], 12);
                    m.Puff(0, 0.045, 0.045, 0.100, 0.085, 0.20, 3, 4);
                    m.Use(Matt, Cream);
                    m.Box(0, 0, 0.045, 0.095, 0.016, 0.19, 0.006);
                }
            }
        }
    );

    /// <summary>A school bag that somebody has dropped.</summary>
    public static Piece Satchel(string name, Color color) =>
        new(
            name,
            m =>
            {
                m.Use(Satin, color);
                m.Puff(0, 0.15, 0, 0.36, 0.29, 0.13, 8, 4);
                m.Box(0, 0.13, 0.066, 0.35, 0.155, 0.012, 0.006);
                m.Use(Satin, color * 0.75f);
                // Flap, straps and buckles are layered so that none is hidden: their front faces
                // lie at z 0.072, 0.076 and 0.081.
                foreach (var x in (ReadOnlySpan<double>)[-0.10, 0.10])
                    m.Box(x, 0.06, 0.072, 0.030, 0.22, 0.008, 0.003);
                m.Tube(Curve.Through(4, (-0.05, 0.285, 0), (-0.04, 0.33, 0), (0.04, 0.33, 0), (0.05, 0.285, 0)), 0.010, 6);
                m.Use(Metal, Brass);
                foreach (var x in (ReadOnlySpan<double>)[-0.10, 0.10])
                    m.Box(x, 0.115, 0.078, 0.036, 0.030, 0.006, 0.002);
            }
        );

    /// <summary>Her slippers, pointed at the toes.</summary>
    public static readonly Piece Slippers = new(
        "Slippers",
        m =>
        {
            foreach (var side in BothSides)
            {
                m.Use(Fabric, Plum);
                using (m.At(side * 0.07, 0, 0, yaw: side * 4))
                {
                    m.Puff(0, 0.014, 0, 0.085, 0.028, 0.25, 4, 3);
                    m.Puff(0, 0.038, 0.055, 0.088, 0.060, 0.14, 2.6, 4);
                    m.Use(Fabric, Gold);
                    m.Ball(0, 0.075, 0.075, 0.032);
                }
            }
        }
    );

    /// <summary>A tailor's dummy in one of her dresses.</summary>
    public static Piece Dummy(string name, Color dress, Color trim) =>
        new(
            name,
            m =>
            {
                m.Use(Wood, DarkWalnut);
                m.Lathe(0, 0, 0, [(0.17, 0), (0.16, 0.03), (0.03, 0.06), (0.022, 0.40)], 12);
                m.Use(Fabric, dress);
                using (m.Stretched(1, 1, 0.78))
                    m.Lathe(
                        0,
                        0.34,
                        0,
                        Curve.Soft(
                            3,
                            (0.30, 0),
                            (0.24, 0.28),
                            (0.135, 0.52),
                            (0.155, 0.66),
                            (0.185, 0.80),
                            (0.150, 0.94),
                            (0.055, 1.00),
                            (0.048, 1.07)
                        ),
                        20,
                        static a => 1 + 0.03 * Math.Sin(a * 9)
                    );
                m.Use(Fabric, trim);
                using (m.Stretched(1, 1, 0.78))
                {
                    // The belt sits at the waist, 0.34 + 0.52 = 0.86 above the floor. It has no
                    // folds, so its radius of 0.142 must exceed the widest fold there, 0.135 *
                    // 1.03 = 0.139.
                    m.Lathe(0, 0.85, 0, [(0.142, 0), (0.142, 0.035)], 20);
                    // Uses the same wave as the skirt, so that the trim follows its folds instead
                    // of cutting through them.
                    m.Lathe(0, 0.335, 0, [(0.305, 0), (0.298, 0.03)], 20, static a => 1 + 0.03 * Math.Sin(a * 9), exact: true);
                }
                m.Use(Wood, DarkWalnut);
                // Starts at 1.41, where the dress ends: 0.34 + 1.07.
                m.Lathe(0, 1.41, 0, [(0.050, 0), (0.030, 0.02), (0.040, 0.05), (0, 0.10)], 10);
            }
        )
        {
            Solids = [new(0.42, 1.5, 0.36)],
            Top = (0, 1.5, 0),
        };
}
