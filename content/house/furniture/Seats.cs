/*
 * Builds the seating from puffs for cushions, lathes for rolled arms, and legs, bars and boxes for
 * frames. Armchair and Chair are methods, so that callers can choose the name and the colours,
 * while the sofa and the stool are fixed. Leaning parts are drawn in a tilted frame that lasts for
 * one using block, and parts that belong together repeat the same pitch. Left and right sides come
 * from one loop over BothSides, whose body has to set the material again after using another.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Chairs, sofas, stools. Their backs are at -z, so somebody who sits there looks along +z.</summary>
static class Seats
{
    /// <summary>A buttoned wing chair with rolled arms and a pointed back.</summary>
    public static Piece Armchair(string name, Color cover, Color cushion) =>
        new(
            name,
            m =>
            {
                m.Use(Fabric, cover);
                m.Puff(0, 0.25, 0.02, 0.74, 0.26, 0.68, 7, 4);
                m.Puff(0, 0.42, 0.05, 0.54, 0.15, 0.56, 5, 5);
                // Presses five buttons into the front of the back cushion, in coordinates measured
                // from its middle. Each dent is 0.035 deep at its button and fades to about a
                // third of that at a distance of 0.063. Points with negative z are returned
                // unchanged, so the rear stays smooth. Only z is altered and the distances use x
                // and y, so the order of the buttons does not matter.
                Vector3 Buttons(Vector3 p)
                {
                    if (p.Z < 0)
                        return p;
                    foreach (
                        var (x, y) in (ReadOnlySpan<(float, float)>)
                            [(-0.14f, 0.16f), (0.14f, 0.16f), (0, 0.02f), (-0.14f, -0.12f), (0.14f, -0.12f)]
                    )
                        p.Z -= 0.035f * MathF.Exp(-((p.X - x) * (p.X - x) + (p.Y - y) * (p.Y - y)) / 0.004f);
                    return p;
                }
                // A negative pitch leans the top away from the sitter. The wooden crest further
                // down uses the same -9 degrees; change both, or it will stand off the cushion.
                using (m.Tipped(0, 0.78, -0.28, pitch: -9))
                    m.Puff(0, 0, 0, 0.70, 0.74, 0.17, 6, 10, Buttons);
                foreach (var side in BothSides)
                {
                    m.Puff(side * 0.355, 0.36, 0.02, 0.13, 0.44, 0.66, 7, 3);
                    // The pitch of 90 degrees lays the lathe along z, so the arm runs from z =
                    // -0.30 to 0.36. The brass nails further down circle the same axis at z =
                    // 0.358, on its front end.
                    using (m.Tipped(side * 0.365, 0.60, -0.30, pitch: 90))
                        m.Lathe(0, 0, 0, [(0.060, 0), (0.090, 0.02), (0.090, 0.62), (0.070, 0.655), (0, 0.66)], 12);
                    using (m.Tipped(side * 0.345, 0.86, -0.20, yaw: side * -14))
                        m.Puff(0, 0, 0, 0.08, 0.46, 0.24, 5, 3);
                    foreach (var z in (ReadOnlySpan<double>)[-0.26, 0.29])
                        m.Leg(side * 0.31, 0, z, 0.15, 0.030);
                    m.Use(Metal, Brass);
                    for (var i = 0; i < 8; i++)
                    {
                        var (s, c) = Math.SinCos(i * Math.Tau / 8);
                        m.Ball(side * 0.365 + c * 0.060, 0.60 + s * 0.060, 0.358, 0.014, 1);
                    }
                    // The nails left brass as the current material. Without this line the second
                    // side would start its arm in brass.
                    m.Use(Fabric, cover);
                }
                m.Use(Wood, DarkWalnut);
                using (m.Tipped(0, 1.11, -0.33, pitch: -9))
                    m.Crest(0, 0, 0.60, 0.17, 0.05, -0.03, hasBack: true);
                m.Use(Fabric, cushion);
                using (m.Tipped(0.05, 0.64, -0.12, pitch: -16, roll: 12))
                    m.Puff(0, 0, 0, 0.36, 0.36, 0.13, 3, 4);
            }
        )
        {
            // Two boxes instead of one tall one: the first ends at 0.55, and the second covers
            // only the back, from 0.5 to 1.25. The space above the seat stays open.
            Solids = [new(0.86, 0.55, 0.76), new(0, 0.5, -0.30, 0.80, 0.75, 0.20)],
            Top = (0, 0.50, 0.08),
        };

    /// <summary>Her couch: three cushions, rolled arms, and a back that rises to a point.</summary>
    public static readonly Piece Sofa = new(
        "Sofa",
        m =>
        {
            const double Width = 2.15;
            m.Use(Fabric, Plum);
            m.Puff(0, 0.25, 0.02, Width - 0.22, 0.24, 0.78, 9, 4);
            using (m.Tipped(0, 0.70, -0.31, pitch: -8))
                m.Puff(
                    0,
                    0,
                    0,
                    Width - 0.10,
                    0.62,
                    0.20,
                    7,
                    12,
                    static p =>
                    {
                        // A humped back, and buttons in front.
                        if (p.Y > 0)
                            p.Y += 0.13f * MathF.Exp(-p.X * p.X / 0.16f) * (p.Y / 0.31f);
                        // The hump has to come before the buttons, because it moves p.Y and the
                        // dents are measured from the moved point. The rear half takes part in the
                        // hump but gets no dents.
                        if (p.Z < 0)
                            return p;
                        for (var i = 0; i < 11; i++)
                        {
                            // The buttons run from x = -0.875 to 0.875 in a zigzag: even ones sit
                            // at y = 0.12, odd ones at -0.05.
                            float x = (i - 5) * 0.175f,
                                y = i % 2 == 0 ? 0.12f : -0.05f;
                            p.Z -= 0.035f * MathF.Exp(-((p.X - x) * (p.X - x) + (p.Y - y) * (p.Y - y)) / 0.004f);
                        }
                        return p;
                    }
                );
            // The cushions are 0.58 wide and 0.585 apart, which leaves a seam of 0.005 between
            // them.
            for (var i = -1; i <= 1; i++)
                m.Puff(i * 0.585, 0.42, 0.06, 0.58, 0.17, 0.66, 5, 5);
            foreach (var side in BothSides)
            {
                // This has to be inside the loop, since the first side ends with other materials
                // than the plum cloth.
                m.Use(Fabric, Plum);
                m.Puff(side * (Width / 2 - 0.10), 0.38, 0.01, 0.17, 0.44, 0.80, 8, 3);
                using (m.Tipped(side * (Width / 2 - 0.08), 0.61, -0.37, pitch: 90))
                    m.Lathe(0, 0, 0, [(0.060, 0), (0.105, 0.02), (0.105, 0.76), (0.080, 0.80), (0, 0.805)], 14);
                m.Use(Metal, Gold);
                // The arm starts at z = -0.37 and is 0.805 long, so its front end is at 0.435, and
                // the gold button is placed there.
                using (m.Tipped(side * (Width / 2 - 0.08), 0.61, 0.435, pitch: 90))
                    m.Lathe(0, 0, 0, [(0.030, 0), (0.024, 0.010), (0, 0.014)], 10);
                foreach (var z in (ReadOnlySpan<double>)[-0.30, 0.34])
                    m.Leg(side * (Width / 2 - 0.14), 0, z, 0.14, 0.036);
            }
            m.Use(Wood, DarkWalnut);
            // The crest is sunk into the cushion, so that no gap shows below its ends, where the cushion slopes down.
            using (m.Tipped(0, 1.02, -0.358, pitch: -8))
                m.Crest(0, 0, 0.74, 0.24, 0.05, -0.025, hasBack: true);
            m.Use(Fabric, Mustard);
            using (m.Tipped(-0.74, 0.66, -0.08, pitch: -18, yaw: 12, roll: 14))
                m.Puff(0, 0, 0, 0.40, 0.40, 0.14, 3, 5);
            m.Use(Fabric, Lilac);
            using (m.Tipped(0.76, 0.66, -0.08, pitch: -18, yaw: -10, roll: -10))
                m.Puff(0, 0, 0, 0.40, 0.40, 0.14, 3, 5);
        }
    )
    {
        Solids = [new(2.2, 0.5, 0.84), new(0, 0.5, -0.32, 2.2, 0.72, 0.24)],
        Top = (0, 0.51, 0.08),
    };

    /// <summary>A round padded stool with a fringe.</summary>
    public static readonly Piece Stool = new(
        "Stool",
        m =>
        {
            m.Use(Fabric, Mustard);
            m.Puff(0, 0.40, 0, 0.42, 0.13, 0.42, 3.4, 4);
            m.Use(Fabric, Gold);
            m.Lathe(0, 0.30, 0, [(0.200, 0), (0.196, 0.07)], 22, static a => 1 + 0.02 * Math.Cos(a * 22), exact: true);
            // The legs end at 0.34, just inside the cushion, whose underside is at 0.40 - 0.065 =
            // 0.335.
            foreach (var x in (ReadOnlySpan<double>)[-0.12, 0.12])
            foreach (var z in (ReadOnlySpan<double>)[-0.12, 0.12])
                m.Leg(x, 0, z, 0.34, 0.024);
        }
    )
    {
        Solids = [new(0.40, 0.44, 0.40)],
        Top = (0, 0.465, 0),
    };

    /// <summary>A straight chair with a pointed back, not made for comfort.</summary>
    public static Piece Chair(string name, Color seat) =>
        new(
            name,
            m =>
            {
                m.Use(Wood, DarkWalnut);
                m.Box(0, 0.42, 0, 0.42, 0.045, 0.42, 0.010);
                foreach (var side in BothSides)
                {
                    m.Leg(side * 0.175, 0, 0.175, 0.42, 0.024);
                    // The posts lean from a pivot at y = 0.44, z = -0.185. The rails and slats
                    // further down are drawn in a frame with the same pivot and pitch, and fit
                    // between the posts only while the two agree.
                    using (m.Tipped(side * 0.175, 0.44, -0.185, pitch: -7))
                        m.Box(0, 0, 0, 0.036, 0.60, 0.036, 0.008, Faces.Bottom);
                    m.Leg(side * 0.175, 0, -0.175, 0.42, 0.022);
                    m.Bar((side * 0.175, 0.17, -0.17), (side * 0.175, 0.17, 0.17), 0.011, 6);
                }
                m.Use(Wood, DarkWalnut);
                using (m.Tipped(0, 0.44, -0.185, pitch: -7))
                {
                    m.Box(0, 0.50, 0, 0.32, 0.09, 0.024, 0.006, Faces.Ends);
                    m.Box(0, 0.14, 0, 0.32, 0.04, 0.020, 0.006, Faces.Ends);
                    m.Crest(0, 0.585, 0.37, 0.15, 0.03, -0.015, hasBack: true);
                    // The slats reach from 0.17 to 0.51, so each end is sunk 0.01 into a rail: the
                    // lower rail ends at 0.18 and the upper one begins at 0.50.
                    for (var i = -1; i <= 1; i++)
                        m.Box(i * 0.085, 0.17, 0, 0.040, 0.34, 0.014, 0.005, Faces.UpDown);
                }
                m.Use(Fabric, seat);
                m.Puff(0, 0.475, 0, 0.38, 0.055, 0.38, 5, 3);
            }
        )
        {
            Solids = [new(0.42, 0.46, 0.42), new(0, 0.46, -0.21, 0.40, 0.65, 0.08)],
            Top = (0, 0.50, 0),
        };
}
