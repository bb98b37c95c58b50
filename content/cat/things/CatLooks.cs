/*
 * Builds the household things of the cat game from simple solids such as lathed profiles, boxes,
 * tubes and flattened puffs. The methods write into the MeshBuilder they are given and return
 * nothing. Use sets the surface for the shapes that follow it, so the order of calls decides the
 * colours, while At and Tipped open a moved or turned frame that lasts until its using ends. Mug
 * and Pot leave part of their work to MugHandle and Cactus.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.CatMode;

/// <summary>How the cat game's things look:
/// larger than life, so that they can be recognised from the floor. Each thing stands on y = 0.</summary>
static partial class CatLooks
{
    public static readonly Material Shining = new("Shining") { Glow = 1 };

    static readonly Color delft = "3F6FC4",
        cardboard = "D9A868";

    // -- china

    /// <summary>A plate on a stand, so that it can be seen from below the table's edge.</summary>
    public static void Plate(MeshBuilder m)
    {
        m.Use(Wood, Walnut);
        m.Box(0, 0, 0, 0.14, 0.025, 0.13);
        // This frame has no block of its own, so it lasts to the end of the method. The plate is
        // drawn lying flat, with y as its thickness, and the pitch stands it up; parts of the
        // stand must come before this line.
        using var upright = m.Tipped(0, 0.18, -0.035, pitch: 80);
        m.Use(Gloss, Porcelain);
        // The profile runs out along the underside, over the rim and back to the middle at height
        // 0.022. The rose is centred at 0.024 to 0.027, just above that, so it has to move if the
        // plate gets thicker.
        m.Lathe(0, 0, 0, [(0, 0), (0.08, 0), (0.1, 0.012), (0.17, 0.05), (0.165, 0.056), (0.1, 0.026), (0, 0.022)], 28);
        m.Use(Gloss, delft);
        m.Tube(Curve.Ring(0, 0.052, 0, 0.166, 28), 0.008, 5, closed: true);
        m.Tube(Curve.Ring(0, 0, 0, 0.08, 18), 0.008, 5, closed: true);
        m.Tube(Curve.Ring(0, 0.028, 0, 0.102, 28), 0.004, 5, closed: true);
        // A rose between leaves, because dots round the rim would make the plate look like a clock.
        for (var i = 0; i < 5; i++)
        {
            using (m.At(0, 0, 0, i * 72))
            {
                m.Use(Gloss, Pink);
                m.Puff(0, 0.024, 0.034, 0.044, 0.008, 0.056, 2, 3);
            }
            // Half of the 72 degree step puts the leaves at 36, 108 and so on, between the petals.
            using (m.At(0, 0, 0, i * 72 + 36))
            {
                m.Use(Gloss, Leaves[1]);
                m.Puff(0, 0.025, 0.07, 0.02, 0.006, 0.042, 2, 3);
            }
        }
        m.Use(Gloss, Sun);
        m.Puff(0, 0.027, 0, 0.03, 0.01, 0.03, 2, 3);
    }

    public static void Mug(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Lathe(0, 0, 0, [(0.065, 0), (0.082, 0.02), (0.085, 0.19), (0.074, 0.19), (0.07, 0.15)]);
        MugHandle(m);
        m.Use(Gloss, Walnut);
        // At this height the mug is 0.07 wide inside and about 0.084 outside, so a radius of 0.072
        // buries the edge of the drink in the wall and leaves no gap.
        m.Lathe(0, 0.15, 0, [(0.072, 0), (0, 0.001)]);
        m.Use(Gloss, Ivory);
        // Heights alternate between 0.065 and 0.135, and an even number of dots lets the zigzag
        // close. The handle, a quarter turn away from the first dot, falls midway between two
        // others.
        for (var i = 0; i < 10; i++)
            using (m.At(0, 0.065 + i % 2 * 0.07, 0, i * 36))
                m.Puff(0, 0, 0.082, 0.034, 0.034, 0.01, 2, 5);
    }

    /// <summary>
    /// Both ends, at x = 0.08, lie just inside the mug's outer wall. The method picks its own
    /// surface, so a caller must pick again before drawing on.
    /// </summary>
    public static void MugHandle(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Tube(Curve.Through(6, (0.08, 0.155, 0), (0.135, 0.15, 0), (0.135, 0.07, 0), (0.08, 0.05, 0)), 0.014);
    }

    public static void Glass(MeshBuilder m)
    {
        m.Use(Gloss, "A8E4F0");
        m.Lathe(
            0,
            0,
            0,
            [
                (0.06, 0),
                (0.055, 0.012),
                (0.012, 0.025),
                (0.012, 0.1),
                (0.06, 0.135),
                (0.076, 0.19),
                (0.068, 0.26),
                (0.062, 0.26),
                (0.066, 0.2),
            ]
        );
        m.Use(Gloss, Orange);
        // The wall at height 0.22 runs from about 0.065 to 0.073, so this radius ends within it.
        // It has to follow any change to the profile above.
        m.Lathe(0, 0.22, 0, [(0.066, 0), (0, 0.001)]);
    }

    public static void Pot(MeshBuilder m)
    {
        m.Use(Matt, Terracotta);
        m.Lathe(0, 0, 0, [(0.07, 0), (0.1, 0.14), (0.115, 0.14), (0.115, 0.18), (0.095, 0.18), (0, 0.165)]);
        Cactus(m);
    }

    static void Cactus(MeshBuilder m)
    {
        m.Use(Satin, Ivory);
        // Turning 137 degrees per spine scatters them: the ninth is only 16 degrees past the
        // first, but 0.072 higher. They start at 0.04, inside the body, so that no loose ends
        // show.
        for (var i = 0; i < 18; i++)
            using (m.At(0, 0.18 + i * 0.009, 0, i * 137))
                m.Bar((0, 0, 0.04), (0, 0.01, 0.085), 0.003, 4);
        m.Use(Satin, Leaves[1]);
        m.Puff(0, 0.25, 0, 0.11, 0.22, 0.11, 2.4, 4);
        m.Tube(Curve.Through(3, (0.03, 0.24, 0), (0.095, 0.25, 0), (0.1, 0.32, 0)), 0.024);
        m.Tube(Curve.Through(3, (-0.03, 0.21, 0), (-0.095, 0.22, 0), (-0.1, 0.28, 0)), 0.024);
        m.Use(Satin, Sun);
        m.Ball(0.1, 0.335, 0, 0.04);
    }

    public static void Vase(MeshBuilder m)
    {
        m.Use(Gloss, delft);
        m.Lathe(0, 0, 0, Curve.Soft(3, (0.07, 0), (0.075, 0.04), (0.135, 0.2), (0.11, 0.3), (0.05, 0.37), (0.055, 0.42), (0.085, 0.46)));
        // The wall's profile stops at the rim, so this shallow dish closes the mouth, sinking from
        // 0.46 at the edge to 0.44 in the middle.
        m.Lathe(0, 0.44, 0, [(0.08, 0.02), (0, 0)]);
        m.Use(Metal, Gold);
        foreach (var (y, radius) in new[] { (0.02, 0.074), (0.37, 0.054), (0.46, 0.084) })
            m.Tube(Curve.Ring(0, y, 0, radius, 20), 0.009, 5, closed: true);
        m.Use(Gloss, Porcelain);
        // Five flowers of five petals: i / 5 picks the flower, and i % 5 the petal, in steps of
        // 1.257 radians, a fifth of a turn. A swing of 16 degrees at radius 0.128 is about 0.036
        // sideways, close to the 0.04 up and down, so the flowers look round.
        for (var i = 0; i < 25; i++)
            using (m.At(0, 0.2 + 0.04 * Math.Sin(i % 5 * 1.257), 0, i / 5 * 72 + 16 * Math.Cos(i % 5 * 1.257)))
                m.Puff(0, 0, 0.128, 0.036, 0.036, 0.016, 2, 2);
    }

    /// <summary>A white shard, so that it can be tinted in the colour of the thing that broke.</summary>
    public static void Shard(MeshBuilder m)
    {
        m.Use(Gloss, Color.White);
        using (m.Tipped(0, 0, 0, pitch: 90))
            m.Plate([(-0.05, -0.035), (0.055, -0.02), (0.015, 0.02), (-0.015, 0.06)], -0.007, 0.007, 0.002, hasBack: true);
    }

    // -- things that don't break

    public static void Yarn(MeshBuilder m)
    {
        m.Use(Matt, Pink);
        m.Ball(0, 0.11, 0, 0.205, 5);
        // Three windings of five strands: i / 5 gives a winding its own tilt and turn, and i % 5
        // sets the strands side by side.
        for (var i = 0; i < 15; i++)
            using (m.Tipped(0, 0.11, 0, pitch: 30 + i / 5 * 55, yaw: i / 5 * 70))
            {
                m.Use(Matt, i % 2 == 0 ? Pink : "F06A9A");
                var away = (i % 5 - 2) * 0.02;
                // Pythagoras keeps the strands on a ball of radius 0.104: one that is 0.04 off the
                // middle gets a ring of 0.096. Later windings are 0.002 wider, so they lie over
                // the earlier ones.
                m.Tube(Curve.Ring(0, away, 0, Math.Sqrt(0.0108 - away * away) + i / 5 * 0.002, 18), 0.009, 5, closed: true);
            }
    }

    public static void Book(MeshBuilder m, Color cover)
    {
        m.Use(Satin, cover);
        m.Box(0, 0, 0, 0.24, 0.014, 0.3);
        m.Box(0, 0.076, 0, 0.24, 0.014, 0.3);
        m.Box(-0.115, 0, 0, 0.02, 0.09, 0.3);
        m.Use(Matt, Ivory);
        // The pages fill the space between the covers exactly, from 0.014 to 0.076; a thicker book
        // means moving the upper cover, spine and clasp as well.
        m.Box(0, 0.014, 0, 0.22, 0.062, 0.28);
        m.Use(Metal, Gold);
        m.Box(0.11, 0.01, 0, 0.03, 0.085, 0.05);
        foreach (var side in BothSides)
            using (m.At(side * 0.018, 0.09, 0, side * 38))
                m.Puff(0, 0, 0, 0.06, 0.01, 0.11, 2, 3);
    }

    public static void Page(MeshBuilder m)
    {
        m.Use(Matt, Color.White);
        m.Box(0, 0, 0, 0.16, 0.004, 0.21, 0.001);
    }

    /// <summary>A hair dryer with a round back and a flared mouth. Ribbons flutter in front of the mouth.</summary>
    public static void Blower(MeshBuilder m)
    {
        m.Use(Gloss, Pink);
        m.Puff(0, 0.2, -0.05, 0.15, 0.18, 0.18, 2, 5);
        m.Tube(Curve.Through(2, (0, 0.15, -0.05), (0, 0.08, -0.065), (0, 0.02, -0.09)), 0.028);
        // The pitch turns the lathe's axis forwards, so heights in this block are distances along
        // the barrel.
        using (m.Tipped(0, 0.21, -0.03, pitch: 90))
        {
            m.Lathe(0, 0, 0, [(0.07, 0), (0.052, 0.14)]);
            m.Use(Gloss, Ivory);
            m.Lathe(0, 0.14, 0, [(0.054, 0), (0.05, 0.02), (0.07, 0.06), (0.062, 0.06), (0.04, 0.02)]);
            m.Use(Matt, Soot);
            m.Lathe(0, 0.165, 0, [(0.046, 0), (0, 0.001)]);
        }
        foreach (var side in BothSides)
            using (m.Tipped(side * 0.068, 0.2, -0.05, roll: 90))
            {
                m.Use(Matt, Plum);
                m.Puff(0, 0, 0, 0.1, 0.02, 0.1, 2, 3);
                m.Use(Gloss, Ivory);
                // Both sides have the same roll, so the sign of the offset must flip with the side
                // to keep the rings on the outer face.
                foreach (var radius in (double[])[0.015, 0.033, 0.052])
                    m.Tube(Curve.Ring(0, side * -0.008, 0, radius, 14), 0.005, 5, closed: true);
            }
        m.Use(Satin, Ivory);
        m.Tube(Curve.Through(4, (0, 0.02, -0.09), (0.02, 0.008, -0.15), (0.08, 0.008, -0.13), (0.06, 0.008, -0.03)), 0.008);
        m.Use(Shining, "BFE8FF");
        // The growing factors fan the ribbons out: they start 0.035 apart and end 0.07 apart.
        foreach (var y in (double[])[-0.035, 0, 0.035])
            m.Tube(
                Curve.Through(3, (0, 0.21 + y, 0.19), (0, 0.222 + y * 1.3, 0.23), (0, 0.2 + y * 1.6, 0.27), (0, 0.215 + y * 2, 0.31)),
                0.005
            );
    }

    /// <summary>A burger with chillies sticking out on all sides, and a flame on top.</summary>
    public static void FireBurger(MeshBuilder m)
    {
        m.Use(Satin, "E8A548");
        m.Puff(0, 0.025, 0, 0.24, 0.05, 0.24, 2.6);
        m.Puff(0, 0.125, 0, 0.25, 0.1, 0.25, 2.2);
        m.Use(Matt, "5A3020");
        m.Puff(0, 0.062, 0, 0.255, 0.04, 0.255, 2.6);
        for (var i = 0; i < 6; i++)
            using (m.At(0, 0.088, 0, i * 60))
            {
                m.Use(Gloss, "E8281E");
                // The swell falls from 1.05 at the hidden end to 0.05, which makes a pointed tip.
                m.Tube(Curve.Through(3, (0, 0, 0.07), (0.01, 0.005, 0.14), (0.03, 0.035, 0.2)), 0.024, swell: t => 1.05 - t * t);
            }
        foreach (
            var (x, z, size, color) in new[] { (0, 0, 1, Orange), (0.05, 0.02, 0.65, Sun), (-0.05, 0.01, 0.7, Sun), (0, -0.05, 0.6, Sun) }
        )
            using (m.At(x, 0.155, z, scale: size))
            {
                m.Use(Shining, color);
                // The sine starts at 0.71, peaks a third of the way up and reaches zero at the
                // top, so the flame has a belly and a tip.
                m.Tube(
                    Curve.Through(3, (0, 0, 0), (0.012, 0.06, 0), (-0.012, 0.12, 0), (0.015, 0.18, 0)),
                    0.04,
                    swell: t => Math.Sin((0.25 + t * 0.75) * Math.PI)
                );
            }
    }
}
