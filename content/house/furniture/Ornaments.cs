/*
 * Builds small props for table tops, plus a safe with its door and a standing globe. The pieces
 * are static Piece values, except Flowers, a method that takes a name and colours. Drawing happens
 * in the lambdas, where m.Use holds for the shapes after it and m.At or m.Tipped holds until its
 * block ends. Printed pages lie just above the paper that carries them, with their own copy of its
 * position, so both have to be moved together. Safe and SafeDoor share SafeWidth but are drawn
 * separately, the door from its own hinge.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Small things that stand on furniture.</summary>
static class Ornaments
{
    /// <summary>A black telephone with a dial, on a lace mat.</summary>
    public static readonly Piece Phone = new(
        "Phone",
        m =>
        {
            m.LaceMat(0, 0.003, 0, 0.19);
            m.Use(Gloss, Soot);
            // The last argument reshapes the body: only points with positive Y are drawn in, Z
            // more strongly than X, so the phone narrows upwards while the rest keeps its outline.
            // At Y = 0.04, X shrinks to 0.936 and Z to 0.9 of its value.
            m.Puff(
                0,
                0.050,
                0,
                0.20,
                0.095,
                0.18,
                3.6,
                5,
                static p => p with { X = p.X * (1 - 1.6f * MathF.Max(p.Y, 0)), Z = p.Z * (1 - 2.5f * MathF.Max(p.Y, 0)) }
            );
            m.Box(0, 0.084, -0.015, 0.10, 0.040, 0.05, 0.010);
            m.Use(Metal, Brass);
            using (m.Tipped(0, 0.060, 0.070, pitch: 48))
                m.Lathe(0, 0, 0, [(0.052, 0), (0.052, 0.010), (0.046, 0.014), (0, 0.014)], 18);
            m.Use(Gloss, Ivory);
            // Nine finger holes, 0.60 radians apart from 0.5 to 5.3, leave a gap in the ring. They
            // are drawn in the dial's own tilted frame, just above its top at 0.014.
            using (m.Tipped(0, 0.060, 0.070, pitch: 48))
                for (var i = 0; i < 9; i++)
                {
                    var (s, c) = Math.SinCos(i * 0.60 + 0.5);
                    m.Lathe(c * 0.034, 0.0145, s * 0.034, [(0.0075, 0), (0, 0.001)], 6, exact: true);
                }
            m.Use(Gloss, Soot);
            m.Tube(
                Curve.Through(
                    4,
                    (-0.115, 0.110, -0.015),
                    (-0.085, 0.145, -0.015),
                    (0, 0.155, -0.015),
                    (0.085, 0.145, -0.015),
                    (0.115, 0.110, -0.015)
                ),
                0.017,
                7
            );
            foreach (var x in BothSides)
                using (m.Tipped(x * 0.116, 0.112, -0.015, roll: x * -18))
                    m.Lathe(0, -0.028, 0, [(0.026, 0), (0.032, 0.006), (0.022, 0.026), (0.014, 0.034)], 10);
            m.Tube(
                Curve.Through(
                    5,
                    (-0.10, 0.090, 0.0),
                    (-0.14, 0.03, 0.05),
                    (-0.15, 0.010, 0.0),
                    (-0.10, 0.012, -0.07),
                    (-0.03, 0.03, -0.085)
                ),
                0.0055,
                5
            );
        }
    )
    {
        Top = (0.25, 0, 0.05),
    };

    /// <summary>A vase with flowers that have seen better days.</summary>
    public static Piece Flowers(string name, Color vase, params Color[] blossoms) =>
        new(
            name,
            m =>
            {
                m.Use(Gloss, vase);
                m.Lathe(0, 0, 0, Curve.Soft(3, (0.036, 0), (0.060, 0.05), (0.062, 0.09), (0.026, 0.165), (0.036, 0.20)), 14);
                m.Use(Matt, Soot);
                m.Lathe(0, 0.19, 0, [(0.030, 0), (0, 0)], 10);
                // Seven stems turn by 2.4 radians each. Reach repeats every three and height every
                // four, so no two stems share both; stem 5 gets 0.05 + 2 * 0.035 = 0.12 and 0.33 +
                // 0.045 = 0.375.
                for (var i = 0; i < 7; i++)
                {
                    var (s, c) = Math.SinCos(i * 2.4);
                    double reach = 0.05 + i % 3 * 0.035,
                        height = 0.33 + i % 4 * 0.045;
                    m.Use(Surfaces.Leaf, Leaves[i % 4]);
                    m.Tube(
                        Curve.Through(3, (0, 0.17, 0), (c * reach * 0.5, height * 0.7, s * reach * 0.5), (c * reach, height, s * reach)),
                        0.0035,
                        4,
                        capped: false
                    );
                    // The colours repeat in turn. At least one has to be passed, because a
                    // remainder by zero throws.
                    m.Use(Matt, blossoms[i % blossoms.Length]);
                    // Leans the blossom outwards the way its stem points, by up to 40 degrees: s
                    // tips it along z and c along x.
                    using (m.Tipped(c * reach, height - 0.01, s * reach, pitch: s * 40, roll: c * -40))
                        m.Lathe(
                            0,
                            0,
                            0,
                            [(0.006, 0), (0.030, 0.018), (0.034, 0.026), (0.010, 0.016), (0, 0.018)],
                            10,
                            static a => 0.78 + 0.22 * Math.Cos(a * 5)
                        );
                    m.Use(Matt, Mustard);
                    m.Ball(c * reach, height + 0.010, s * reach, 0.016, 1);
                }
            }
        );

    /// <summary>Scent, powder and a brush: everything she needs in the morning.</summary>
    public static readonly Piece Toilette = new(
        "Toilette",
        m =>
        {
            m.LaceMat(0, 0.003, 0, 0.16);
            Bottle(-0.06, 0.03, Pink, 1);
            Bottle(0.00, -0.05, BluishScent, 1.25);
            Bottle(-0.11, -0.04, Gold, 0.85);
            m.Use(Gloss, Porcelain);
            m.Lathe(
                0.08,
                0.004,
                0.01,
                [(0.045, 0), (0.050, 0.012), (0.050, 0.034), (0.052, 0.036), (0.052, 0.044), (0.030, 0.058), (0, 0.060)],
                16
            );
            m.Use(Fabric, Pink);
            m.Ball(0.08, 0.075, 0.01, 0.036);
            m.Use(Satin, DarkWalnut);
            using (m.At(0.02, 0.006, 0.11, yaw: 70))
            {
                m.Puff(0, 0.008, 0, 0.060, 0.018, 0.10, 3, 3);
                m.Puff(0, 0.008, 0.10, 0.020, 0.014, 0.12, 3, 2);
                m.Use(Matt, OldLace);
                m.Box(0, 0.014, -0.002, 0.040, 0.016, 0.075, 0.003, Faces.Bottom);
            }

            // Draws one scent bottle with its stopper. The stopper keeps its own size but starts
            // at 0.004 + 0.072 * size, so that it stays on the neck; for a size of 1.25 that is
            // 0.094.
            void Bottle(double x, double z, Color color, double size)
            {
                m.Use(Gloss, color);
                m.Lathe(
                    x,
                    0.004,
                    z,
                    [
                        (0.018 * size, 0),
                        (0.026 * size, 0.008),
                        (0.026 * size, 0.045 * size),
                        (0.008 * size, 0.062 * size),
                        (0.008 * size, 0.072 * size),
                    ],
                    10
                );
                m.Use(Metal, Brass);
                m.Lathe(x, 0.004 + 0.072 * size, z, [(0.009, 0), (0.016, 0.012), (0.010, 0.026), (0, 0.034)], 8);
            }
        }
    );

    /// <summary>
    /// Toilette's lambda reads this, and static fields are set in textual order, so the lambda may
    /// run only after the class has been initialised.
    /// </summary>
    static readonly Color BluishScent = "7FA6C9";

    /// <summary>A pile of books, the top one open.</summary>
    public static readonly Piece BedtimeReading = new(
        "Books",
        m =>
        {
            // Books lie 0.034 apart and are 0.032 thick, turned by -12, 5 and 22 degrees. Taking
            // every second colour uses entries 0, 2 and 4 of Books, which therefore needs at least
            // five.
            for (var i = 0; i < 3; i++)
            {
                using (m.At(0, i * 0.034, 0, yaw: i * 17 - 12))
                {
                    m.Use(Satin, Books[i * 2]);
                    m.Box(0, 0, 0, 0.15, 0.032, 0.21, 0.004);
                    m.Use(Matt, Cream);
                    // The pages are shifted by 0.004, so they stick out 0.003 beyond the cover at
                    // positive x and stay hidden on the opposite side, which then looks like the
                    // spine.
                    m.Box(0.004, 0.004, 0, 0.148, 0.024, 0.200, 0.001);
                }
            }
        }
    )
    {
        Top = (0, 0.10, 0),
    };

    /// <summary>A pointed shelf clock.</summary>
    public static readonly Piece MantelClock = new(
        "ShelfClock",
        m =>
        {
            m.Use(Wood, DarkWalnut);
            m.Box(0, 0, 0, 0.24, 0.025, 0.12, 0.006, Faces.Bottom);
            m.Box(0, 0.025, 0, 0.19, 0.19, 0.095, 0.006, Faces.Bottom);
            m.Crest(0, 0.212, 0.24, 0.12, 0.10, -0.05);
            m.Use(Paintings.Material);
            // The face sits 0.002 in front of the case at 0.0475. The brass ring uses the same
            // oval with the same 18 segments, so that its edge meets the picture's.
            m.OvalPicture(0, 0.125, 0.0495, 0.145, 0.145, Paintings.Clock, 18);
            m.Use(Metal, Brass);
            m.Frame(Curve.Oval(0, 0.125, 0.145, 0.145, 18), [(0, 0.048), (0, 0.055), (0.008, 0.056), (0.012, 0.047)], round: true);
        }
    );

    public static readonly Piece Candlestick = new(
        "Candlestick",
        m =>
        {
            m.Use(Metal, Brass);
            m.Lathe(
                0,
                0,
                0,
                [(0.050, 0), (0.048, 0.010), (0.016, 0.030), (0.022, 0.080), (0.010, 0.150), (0.026, 0.185), (0.014, 0.200)],
                10
            );
            m.Use(Matt, Ivory);
            m.Lathe(0, 0.195, 0, [(0.012, 0), (0.012, 0.15), (0.003, 0.153), (0.002, 0.170)], 7);
        }
    );

    /// <summary>A metronome that never stops by itself.</summary>
    public static readonly Piece Metronome = new(
        "Metronome",
        m =>
        {
            m.Use(Wood, DarkWalnut);
            m.Lathe(0, 0, 0, [(0.085, 0), (0.085, 0.015), (0.075, 0.015), (0.030, 0.21), (0, 0.22)], 4, exact: true);
            m.Use(Metal, Steel);
            using (m.Tipped(0, 0.03, 0.052, pitch: -14, roll: 18))
                m.Box(0, 0, 0, 0.006, 0.20, 0.003, 0.001);
            m.Use(Metal, Brass);
            // The same frame as the rod, so the weight stays on it at any tilt; 0.13 is the
            // distance from the pivot and must stay under the rod's 0.20.
            using (m.Tipped(0, 0.03, 0.052, pitch: -14, roll: 18))
                m.Box(0, 0.13, 0, 0.026, 0.020, 0.010, 0.002);
        }
    );

    /// <summary>The paper with today's news, which is that children are loud.</summary>
    public static readonly Piece Magazine = new(
        "Newspaper",
        m =>
        {
            m.Use(Matt, Ivory);
            m.Box(0, 0, 0, 0.23, 0.008, 0.31, 0.003, Faces.Bottom);
            m.Use(Paintings.Material);
            using (m.Tipped(0, 0.0085, 0, pitch: -90))
                m.Picture(0, 0, 0, 0.22, 0.30, Paintings.Newspaper);
        }
    );

    /// <summary>A candelabra with three candles, for one guest.</summary>
    public static readonly Piece Candelabra = new(
        "Candelabra",
        m =>
        {
            m.Use(Metal, Brass);
            m.Lathe(0, 0, 0, [(0.070, 0), (0.065, 0.012), (0.018, 0.035), (0.026, 0.10), (0.012, 0.20), (0.022, 0.27)], 12);
            // x is the side of the arm, not a position: it is multiplied by 0.14, and 0 means the
            // middle candle.
            foreach (var x in (ReadOnlySpan<double>)[-1, 0, 1])
            {
                m.Use(Metal, Brass);
                // The cup starts 0.03 below top, which is 0.27 in the middle, where the stem ends.
                // The side candles get 0.25, the height at which their curved arms end.
                var top = x == 0 ? 0.30 : 0.25;
                if (x != 0)
                    m.Tube(Curve.Through(4, (0, 0.17, 0), (x * 0.07, 0.14, 0), (x * 0.13, 0.18, 0), (x * 0.14, 0.25, 0)), 0.008, 6);
                m.Lathe(x * 0.14, top - 0.03, 0, [(0.012, 0), (0.030, 0.014), (0.014, 0.018), (0.014, 0.035)], 9);
                m.Use(Matt, Ivory);
                m.Lathe(x * 0.14, top, 0, [(0.011, 0), (0.011, 0.13), (0, 0.134)], 7);
                m.Use(Glow, "FFE9B4");
                m.Lathe(x * 0.14, top + 0.137, 0, [(0, 0), (0.009, 0.010), (0, 0.036)], 6);
            }
        }
    );

    /// <summary>Loose sheets with a lot of red ink on them.</summary>
    public static readonly Piece Papers = new(
        "Papers",
        m =>
        {
            for (var i = 0; i < 4; i++)
            {
                m.Use(Matt, Ivory);
                using (m.At(i * 0.012, i * 0.003, i * 0.008, yaw: i * 11 - 14))
                    m.Box(0, 0, 0, 0.21, 0.003, 0.29, 0);
            }
            m.Use(Paintings.Material);
            // Repeats the place of the last sheet, i = 3: (0.036, 0.009, 0.024) with yaw 19. That
            // sheet's top is at 0.012, so the picture clears it by 0.0005; another count or offset
            // needs new numbers here.
            using (m.Tipped(0.036, 0.0125, 0.024, pitch: -90, yaw: 19))
                m.Picture(0, 0, 0, 0.20, 0.28, Paintings.Rules);
        }
    );

    /// <summary>Essays, knee-high, none of them good enough.</summary>
    public static readonly Piece PaperPile = new(
        "Paper pile",
        m =>
        {
            for (var i = 0; i < 9; i++)
            {
                m.Use(Matt, i % 3 == 1 ? "EFE3C8" : Ivory);
                // Each bundle is nudged by at most 0.012 and turned by at most 7 degrees. The
                // spacing puts the top at 8 * 0.034 + 0.033 = 0.305, just under the picture at
                // 0.308.
                using (m.At(m.Between(-0.012, 0.012), i * 0.034, m.Between(-0.012, 0.012), yaw: m.Between(-7, 7)))
                    m.Box(0, 0, 0, 0.22, 0.033, 0.30, 0.004);
            }
            m.Use(Paintings.Material);
            using (m.Tipped(0, 0.308, 0, pitch: -90, yaw: 4))
                m.Picture(0, 0, 0, 0.20, 0.28, Paintings.Rules);
        }
    )
    {
        Solids = [new(0.24, 0.31, 0.32)],
        Top = (0, 0.31, 0),
    };

    /// <summary>A bottle of red ink, nearly empty; a spare stands behind it.</summary>
    public static readonly Piece RedInk = new(
        "Ink",
        m =>
        {
            foreach (var x in (ReadOnlySpan<double>)[0.02, 0.10])
            {
                m.Use(Gloss, "B3262E");
                m.Lathe(x, 0, -0.02, [(0.026, 0), (0.028, 0.008), (0.026, 0.034), (0.012, 0.044), (0.012, 0.056)], 10);
            }
            m.Use(Matt, "B3262E");
            m.Tube(Curve.Through(4, (0.02, 0.03, -0.02), (0.035, 0.12, -0.04), (0.06, 0.20, -0.085)), 0.004, 4);
            m.Use(Surfaces.Leaf, Ivory);
            // The feather's vane: v runs along the quill and u across it. The width 0.05 * sin(3v)
            // is zero at the start, widest about halfway and 0.007 at the tip, while the centre
            // climbs from (0.035, 0.10) to (0.075, 0.26).
            m.Sheet(
                2,
                5,
                static (u, v) =>
                    new(
                        (float)(0.035 + v * 0.04 + (u - 0.5) * 0.05 * Math.Sin(v * 3.0)),
                        (float)(0.10 + v * 0.16),
                        (float)(-0.035 - v * 0.08)
                    )
            );
            m.Use(Matt, Ivory);
            using (m.At(-0.14, 0, 0.04, yaw: 12))
                m.Box(0, 0, 0, 0.21, 0.006, 0.29, 0.001);
            m.Use(Paintings.Material);
            using (m.Tipped(-0.14, 0.0065, 0.04, pitch: -90, yaw: 12))
                m.Picture(0, 0, 0, 0.20, 0.28, Paintings.Rules);
        }
    );

    /// <summary>
    /// Outer size of the box. Safe uses both values and SafeDoor the width; other numbers that
    /// depend on them are written out, so a new width needs those changed too.
    /// </summary>
    public const double SafeWidth = 0.46,
        SafeDepth = 0.20;

    /// <summary>An iron box lined with velvet; its door is a separate part.</summary>
    public static readonly Piece Safe = new(
        "Safe",
        m =>
        {
            m.Use(Satin, Iron);
            foreach (var y in (ReadOnlySpan<double>)[0, 0.38])
                m.Box(0, y, SafeDepth / 2, SafeWidth, 0.02, SafeDepth, 0.004, Faces.Back);
            foreach (var side in BothSides)
                m.Box(side * (SafeWidth / 2 - 0.01), 0.02, SafeDepth / 2, 0.02, 0.36, SafeDepth, 0.004, Faces.Back);
            m.Use(Fabric, Wine);
            // The lining fills the opening between the sides, 0.46 / 2 - 0.02 = 0.21 either way,
            // and from the floor's top at 0.02 to the lid at 0.38.
            m.Wall(-0.21, 0.21, 0.02, 0.38, [], 0.004);
        }
    )
    {
        Top = (0, 0.02, 0.11),
    };

    /// <summary>The safe's door, which extends to the left from its hinge at x = 0.</summary>
    public static readonly Piece SafeDoor = new(
        "SafeDoor",
        m =>
        {
            m.Use(Satin, "8E9AB4");
            // Runs from x = -0.46 to the hinge at 0, with its back at z = 0, so turning the piece
            // about its origin swings the door.
            m.Box(-SafeWidth / 2, 0, 0.008, SafeWidth, 0.40, 0.016, 0.005);
            m.Use(Glow, "BFD6A4");
            m.Box(-0.12, 0.30, 0.016, 0.14, 0.045, 0.004, 0, Faces.Back);
            m.Use(Gloss, Ivory);
            // Twelve keys in three columns and four rows; the remainder picks the column and the
            // integer division the row. Key 7 gets x = -0.07 - 0.05 = -0.12 and y = 0.07 + 2 *
            // 0.053 = 0.176.
            for (var i = 0; i < 12; i++)
                m.Box(-0.07 - i % 3 * 0.05, 0.07 + i / 3 * 0.053, 0.016, 0.038, 0.040, 0.010, 0.003, Faces.Back);
            m.Use(Metal, Brass);
            // The wheel is drawn flat and stood up by the pitch of 90 to face forwards. Its five
            // spokes reach 0.09, past the ring at 0.065.
            using (m.Tipped(-0.33, 0.19, 0.022, pitch: 90))
            {
                m.Tube(Curve.Ring(0, 0, 0, 0.065, 14), 0.008, 5, closed: true);
                for (var i = 0; i < 5; i++)
                    m.Bar((0, 0, 0), (Math.Sin(i * Math.Tau / 5) * 0.09, 0, Math.Cos(i * Math.Tau / 5) * 0.09), 0.008, 5);
            }
        }
    );

    /// <summary>A globe, turned to where she was born.</summary>
    public static readonly Piece Globe = new(
        "Globe",
        m =>
        {
            m.Use(Wood, DarkWalnut);
            m.Lathe(0, 0, 0, [(0.20, 0), (0.20, 0.03), (0.04, 0.06), (0.05, 0.20), (0.028, 0.40), (0.05, 0.52)], 12);
            m.Use(Metal, Brass);
            using (m.Tipped(0, 0.80, 0, roll: 20))
                m.Tube(Curve.Through(5, (0, -0.26, 0), (0.18, -0.18, 0), (0.26, 0, 0), (0.18, 0.18, 0), (0, 0.26, 0)), 0.010, 5);
            m.Use(Satin, "7FA6B4");
            m.Puff(0, 0.80, 0, 0.46, 0.46, 0.46, 2, 6);
            m.Use(Satin, "C9B074");
            // Each patch is turned to its place about the globe's centre, then pushed out along z.
            // Its outer face lies at 0.205 + 0.031 = 0.236, so it rises 0.006 above the sphere's
            // radius of 0.23. The tuple lists yaw first, while the call passes pitch first.
            foreach (
                var (yaw, pitch, size) in (ReadOnlySpan<(double, double, double)>)
                    [(10, -20, 0.20), (70, 15, 0.16), (130, -30, 0.22), (200, 10, 0.24), (275, -10, 0.18), (320, 35, 0.14)]
            )
                using (m.Tipped(0, 0.80, 0, pitch, yaw))
                    m.Puff(0, 0, 0.205, size, size * 0.8, 0.062, 2.4, 4);
        }
    )
    {
        Solids = [new(0.4, 1.0, 0.4)],
    };
}
