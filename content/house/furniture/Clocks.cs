/*
 * Draws a tall clock and a gong, with their moving parts as pieces of their own: the pendulum, two
 * hands and the gong's disc. Each moving part has its pivot at the origin, so turning it there
 * swings it properly, and it must be placed on its stand or case separately. Hand makes both clock
 * hands from two sizes. Discs are made on a lathe, which turns about the upright axis, and then
 * tipped by 90 degrees to face forwards.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>The grandfather clock and the gong.</summary>
static class Clocks
{
    /// <summary>A grandfather clock as tall as she is. Its case is open, and the pendulum is a separate part.</summary>
    public static readonly Piece Tall = new(
        "Clock",
        m =>
        {
            m.Use(Wood, DarkWalnut);
            // The lower boxes are stacked by hand, each starting where the one before it ends:
            // 0.10, 0.52 and 0.56. A change to one height means moving everything above it.
            m.Box(0, 0, 0.17, 0.56, 0.10, 0.34, 0.010, Faces.Back | Faces.Bottom);
            m.Box(0, 0.10, 0.16, 0.50, 0.42, 0.31, 0.008, Faces.Back);
            m.Box(0, 0.52, 0.16, 0.54, 0.04, 0.33, 0.010, Faces.Back);
            // The panel is drawn at z = 0.315, the front face of the box behind it: 0.16 plus half
            // of 0.31.
            using (m.At(0, 0, 0.315))
                m.Panel(-0.20, 0.14, 0.20, 0.49);
            // The case: a back and two sides, open in front.
            m.Box(0, 0.56, 0.012, 0.40, 1.00, 0.024, 0.002, Faces.Back);
            foreach (var side in BothSides)
            {
                m.Box(side * 0.19, 0.56, 0.145, 0.034, 1.00, 0.28, 0.006, Faces.Back);
                m.Lathe(side * 0.215, 1.60, 0.30, [(0.020, 0), (0.014, 0.03), (0.014, 0.36), (0.020, 0.40)], 7);
            }
            m.Box(0, 1.56, 0.16, 0.54, 0.05, 0.33, 0.010, Faces.Back);
            m.Box(0, 1.61, 0.145, 0.46, 0.40, 0.28, 0.006, Faces.Back);
            m.Box(0, 2.01, 0.165, 0.58, 0.05, 0.34, 0.012, Faces.Back);
            m.Crest(0, 2.06, 0.54, 0.20, 0.05, 0.26);
            m.Use(Paintings.Material);
            // The hood's front is at 0.145 + 0.14 = 0.285. The painted dial lies at 0.290 and the
            // plate over it reaches 0.293, so the hands need to be placed further forward than
            // that.
            m.OvalPicture(0, 1.81, 0.290, 0.33, 0.33, Paintings.Clock);
            // A plate that covers the painted hands, because this clock has real ones.
            using (m.Tipped(0, 1.81, 0.291, pitch: 90))
            {
                m.Use(Matt, "F6EBD2");
                m.Lathe(0, 0, 0, [(0.116, 0), (0.112, 0.002), (0, 0.002)], 22);
            }
            m.Use(Metal, Brass);
            // The brass rim starts on the hood at 0.285 and rises to 0.306, so it stands out
            // beyond the dial and the plate.
            m.Frame(Curve.Oval(0, 1.81, 0.33, 0.33, 22), [(0, 0.285), (0, 0.300), (0.012, 0.306), (0.020, 0.285)], round: true);
            m.Lathe(0, 2.24, 0.285, [(0.010, 0), (0.022, 0.02), (0.018, 0.04), (0, 0.08)], 8);
            foreach (var x in (ReadOnlySpan<double>)[-0.10, 0.10])
            {
                // The line runs from the underside of the case top at 1.56 down to 1.05, which is
                // where the weight ends: 0.84 + 0.21.
                m.Bar((x, 1.56, 0.12), (x, 1.05, 0.12), 0.003, 4);
                m.Lathe(x, 0.84, 0.12, [(0, 0), (0.026, 0.01), (0.028, 0.19), (0.010, 0.21)], 8);
            }
        }
    )
    {
        Solids = [new(0.58, 2.1, 0.36, 0.18)],
    };

    /// <summary>The pendulum's upper end, from which it hangs, is at the origin.</summary>
    public static readonly Piece Pendulum = new(
        "Pendulum",
        m =>
        {
            m.Use(Metal, Brass);
            m.Box(0, -0.72, 0, 0.014, 0.72, 0.006, 0.002);
            // The bob's centre is 0.02 below the end of the rod, so the rod runs into it. With its
            // radius of 0.078 the whole pendulum needs 0.818 below the pivot.
            using (m.Tipped(0, -0.74, 0, pitch: 90))
                m.Lathe(0, 0, 0, [(0, -0.014), (0.060, -0.010), (0.078, 0), (0.060, 0.010), (0, 0.014)], 16);
        }
    );

    /// <summary>The hands point up, and lie flat on the dial.</summary>
    public static readonly Piece HourHand = Hand("Hour hand", length: 0.078, wide: 0.013),
        MinuteHand = Hand("Minute hand", length: 0.128, wide: 0.010);

    /// <summary>
    /// Length sets the proportions and is not the distance that the hand reaches. The tip is at
    /// 0.82 * length - 0.018, so the minute hand reaches 0.087 and the hour hand 0.046, both within
    /// the plate's radius of 0.116.
    /// </summary>
    static Piece Hand(string name, double length, double wide) =>
        new(
            name,
            m =>
            {
                m.Use(Metal, "3B2440");
                // The narrow shaft begins 0.018 below the pivot, which leaves a short tail.
                m.Box(0, -0.018, 0, wide * 0.7, length * 0.7, 0.003, 0.001);
                // The wider tip starts at 0.52 of the length while the shaft goes on to 0.70, so
                // the two overlap and leave no gap.
                m.Box(0, length * 0.52 - 0.018, 0, wide * 1.5, length * 0.3, 0.003, 0.001);
                m.Use(Metal, Brass);
                using (m.Tipped(0, 0, 0, pitch: 90))
                    m.Lathe(0, 0, 0, [(0, -0.003), (0.010, 0), (0, 0.005)], 10);
            }
        );

    /// <summary>
    /// Holds the frame, the beater and two cords for the disc, but not the disc itself. The posts
    /// stand at x = -0.36 and 0.36, which leaves room for a disc 0.49 across.
    /// </summary>
    public static readonly Piece GongStand = new(
        "Gong",
        m =>
        {
            m.Use(Wood, DarkWalnut);
            foreach (var x in (ReadOnlySpan<double>)[-0.36, 0.36])
            {
                m.Box(x, 0, 0.17, 0.07, 0.06, 0.34, 0.010, Faces.Bottom);
                m.Lathe(
                    x,
                    0.06,
                    0.17,
                    [(0.030, 0), (0.036, 0.02), (0.022, 0.06), (0.030, 0.45), (0.022, 0.80), (0.032, 0.84), (0.024, 0.90)],
                    8
                );
                // The knob begins at 0.96, where the post ends: 0.06 + 0.90.
                m.Lathe(x, 0.96, 0.17, [(0.020, 0), (0.034, 0.03), (0.012, 0.08), (0, 0.11)], 8);
            }
            m.Box(0, 0.86, 0.17, 0.74, 0.05, 0.05, 0.010);
            m.Crest(0, 0.90, 0.50, 0.12, 0.03, 0.155, hasBack: true);
            m.Box(0, 0.14, 0.17, 0.70, 0.04, 0.04, 0.008);
            // The beater hangs beside the gong.
            m.Use(Wood, Oak);
            m.Bar((0.41, 0.80, 0.20), (0.42, 0.46, 0.20), 0.010, 6);
            m.Use(Fabric, Plum);
            // The ball is 0.08 across and reaches up to 0.47, so it swallows the end of the handle
            // at 0.46.
            m.Ball(0.42, 0.43, 0.20, 0.08);
            m.Use(Fabric, Gold);
            // Both cords start inside the beam, which spans 0.86 to 0.91, and spread from 0.12 to
            // 0.14 on the way down.
            m.Bar((-0.12, 0.87, 0.17), (-0.14, 0.70, 0.17), 0.006, 4);
            m.Bar((0.12, 0.87, 0.17), (0.14, 0.70, 0.17), 0.006, 4);
        }
    )
    {
        Solids = [new(0.84, 1.1, 0.34, 0.17)],
    };

    /// <summary>The gong itself. Its upper edge is at the origin, so that it can swing.</summary>
    public static readonly Piece GongDisc = new(
        "Disc",
        m =>
        {
            m.Use(Metal, Brass);
            using (m.Tipped(0, -0.24, 0, pitch: 90))
                m.Lathe(
                    0,
                    0,
                    0,
                    [
                        (0, 0.020),
                        (0.050, 0.018),
                        (0.060, 0.008),
                        (0.20, 0.004),
                        (0.245, -0.004),
                        (0.245, -0.030),
                        (0.235, -0.030),
                        (0.19, -0.008),
                        (0, -0.006),
                    ],
                    22
                );
        }
    );
}
