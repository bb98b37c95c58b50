/*
 * Draws the things she holds or wears, one method for each, into a mesh builder that the caller
 * passes in. Shapes are placed around the thing's own origin, and Use sets the look of the shapes
 * that follow it, so a shape moved past a Use changes its material. Tipped shifts and turns the
 * shapes inside its using block only. Scattered pieces get their places from their index and not
 * from chance, so a thing looks the same each time. Mask alone depends on a person: it follows the
 * surface of Vorla's face.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.People;

/// The looks of the things that she holds and wears.
static partial class HeldThings
{
    /// <summary>
    /// Each page is 0.28 wide and centred 0.14 from the fold, so the two meet at the middle and
    /// lean 12 degrees opposite ways.
    /// </summary>
    static void Paper(MeshBuilder m)
    {
        m.Use(Matt, "f1ead8");
        foreach (var side in BothSides)
            using (m.Tipped(0, 0, 0, yaw: side * 12))
                m.Box(side * 0.14, 0, 0, 0.28, 0.38, 0.006, 0.001);
        // Print lies on both faces. The paper reaches 0.003 from its middle and the print 0.004,
        // so it stands out just enough to be seen. The last and highest line is wider and thicker,
        // as a headline.
        m.Use(Matt, "6a6468");
        foreach (var side in BothSides)
            using (m.Tipped(0, 0, 0, yaw: side * 12))
                for (var i = 0; i < 8; i++)
                    foreach (var face in BothSides)
                        m.Box(side * 0.14, 0.02 + i * 0.036, face * 0.0035, i == 7 ? 0.24 : 0.22, i == 7 ? 0.03 : 0.012, 0.001, 0);
    }

    /// <summary>
    /// The pages end at a depth of 0.008, exactly where the cover begins. They are smaller than the
    /// cover, which leaves a rim of it showing.
    /// </summary>
    static void Book(MeshBuilder m)
    {
        foreach (var side in BothSides)
            using (m.Tipped(0, 0, 0, yaw: side * -14))
            {
                m.Use(Satin, Wine);
                m.Box(side * 0.08, 0, 0.012, 0.165, 0.235, 0.008, 0.002);
                m.Use(Matt, Ivory);
                m.Box(side * 0.076, 0.008, -0.002, 0.148, 0.218, 0.02, 0.004);
            }
    }

    static void Cup(MeshBuilder m, Color china, Color band)
    {
        m.Use(Gloss, china);
        // The outline climbs the outside, turns over the rim and comes down the inside to the
        // middle, which makes the cup hollow.
        m.Lathe(0, 0, 0, [(0.022, 0), (0.024, 0.004), (0.036, 0.024), (0.042, 0.06), (0.038, 0.06), (0.03, 0.02), (0, 0.014)], 16);
        m.Tube(Curve.Through(8, (0.036, 0.05, 0), (0.062, 0.048, 0), (0.06, 0.02, 0), (0.032, 0.016, 0)), 0.005, 6);
        m.Use(Gloss, band);
        // The band runs about 0.001 outside the wall; at the same radius the two surfaces would
        // flicker through each other.
        m.Lathe(0, 0.05, 0, [(0.0412, 0), (0.0424, 0.006)], 16, exact: true);
        m.Use(Gloss, "9a5a2c");
        // At this height the china lies between about 0.036 and 0.040 from the middle. The drink
        // ends at 0.039, inside the china, so no gap shows round it.
        m.Lathe(0, 0.05, 0, [(0.039, 0), (0, 0.0005)], 14);
    }

    static void Tumbler(MeshBuilder m)
    {
        m.Use(Gloss, "BFE0EA");
        // One outline makes both glass and drink: it comes down the inside only to 0.08 and then
        // runs flat to the middle.
        m.Lathe(0, 0, 0, [(0, 0), (0.026, 0), (0.034, 0.11), (0.03, 0.11), (0.028, 0.08), (0, 0.08)], 14);
    }

    /// <summary>A short, sleeveless jacket, which needn't bend with her arms. The collar is fur.</summary>
    static void QuiltedJacket(MeshBuilder m)
    {
        m.Use(Satin, "8A4FC8");
        // The rolls are 0.07 apart but 0.11 high, so they sink into each other and leave only
        // creases between them.
        foreach (var (y, width) in (ReadOnlySpan<(double, double)>)[(-0.09, 0.26), (-0.02, 0.3), (0.05, 0.31), (0.12, 0.29)])
            m.Puff(0, y, 0, width, 0.11, width * 0.88, 2.4, 4);
        m.Use(Matt, Ivory);
        m.Lathe(0, 0.16, -0.005, [(0.05, 0), (0.1, 0.005), (0.112, 0.035), (0.09, 0.065), (0.05, 0.06)], 16);
    }

    static void Phone(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Puff(0, 0, 0, 0.062, 0.125, 0.014, 7, 4);
        m.Use(Glow, "bfe6f4");
        // The screen is sunk into the case but ends at 0.0078, just beyond the case's front at
        // 0.007.
        m.Box(0, -0.045, 0.0068, 0.05, 0.095, 0.002, 0);
    }

    static void WoodenSpoon(MeshBuilder m)
    {
        // The spoon is darker than her cardigan and smaller than her hand; otherwise it would look like a growth on her wrist.
        m.Use(Matt, "8A4B25");
        m.Tube([new(0, 0.07f, 0), new(0, -0.2f, 0.02f)], 0.007, 7);
        m.Puff(0, -0.22, 0.023, 0.032, 0.046, 0.012, 2, 3);
    }

    static void Brush(MeshBuilder m)
    {
        m.Use(Gloss, Plum);
        m.Tube([new(0, -0.06f, 0), new(0, 0.06f, 0)], 0.011, 8);
        m.Puff(0, 0.12, 0, 0.03, 0.13, 0.06, 2.6, 4);
        m.Use(Matt, OldLace);
        // The bristles start at 0.012, inside the head, which is 0.015 thick on that side, so
        // their roots don't float.
        for (var i = 0; i < 5; i++)
        for (var j = -1; j <= 1; j++)
            m.Tube([new(-0.012f, 0.08f + i * 0.02f, j * 0.014f), new(-0.036f, 0.08f + i * 0.02f, j * 0.016f)], 0.002, 4);
    }

    static void Lipstick(MeshBuilder m)
    {
        m.Use(Metal, Gold);
        m.Lathe(0, -0.02, 0.04, [(0.011, 0), (0.011, 0.045), (0.008, 0.047), (0.008, 0.056)], 10);
        m.Use(Gloss, "d0304a");
        // The stick starts at 0.03, below the sleeve's upper end at 0.036, and is slightly thinner
        // than the sleeve, so it seems to come out of it.
        m.Lathe(0, 0.03, 0.04, [(0.0075, 0), (0.0075, 0.02), (0.003, 0.032), (0, 0.033)], 9);
    }

    static void Cloth(MeshBuilder m)
    {
        m.Use(Drape, Sun);
        m.Sheet(
            8,
            8,
            (u, t) =>
            {
                double x = (u - 0.5) * 0.26,
                    z = (t - 0.5) * 0.26;
                var out_ = Math.Sqrt(x * x + z * z);
                // The cloth sags with the square of the distance from its middle, by 0.085 at the
                // middle of an edge and 0.17 at a corner, plus small ripples. Drawing x and z in
                // by a quarter makes up for the cloth that now hangs down.
                return new((float)(x * 0.75), (float)(-out_ * out_ * 5 + 0.012 * Math.Sin(u * 11) * Math.Cos(t * 9)), (float)(z * 0.75));
            }
        );
    }

    static void Cereals(MeshBuilder m)
    {
        m.Use(Gloss, SkyBlue);
        m.Lathe(0, 0, 0, [(0.04, 0), (0.042, 0.006), (0.085, 0.055), (0.092, 0.07), (0.084, 0.068), (0, 0.045)], 16);
        m.Use(Matt, Honey);
        for (var i = 0; i < 22; i++)
        {
            var (sin, cos) = Math.SinCos(i * 2.4);
            // The square root spreads the pieces evenly over the bowl; without it they would crowd
            // in the middle. The last lies at 0.070.
            var out_ = 0.072 * Math.Sqrt(i / 22.0);
            m.Ball(sin * out_, 0.062 + 0.004 * Math.Sin(i * 5), cos * out_, 0.02, 1);
        }
    }

    static void Cake(MeshBuilder m)
    {
        m.Use(Matt, Honey);
        m.Plate([(-0.045, -0.03), (0.045, -0.03), (0, 0.08)], 0, 0.05, 0.003);
        m.Use(Satin, Pink);
        // The icing begins where the cake ends and is slightly larger all round, so it hangs over
        // the edge.
        m.Plate([(-0.046, -0.031), (0.046, -0.031), (0, 0.082)], 0.05, 0.062, 0.004);
        m.Use(Gloss, Tomato);
        m.Ball(0, 0, 0.074, 0.026, 2);
    }

    static void MouseTrapLook(MeshBuilder m)
    {
        m.Use(Wood, Pine);
        m.Box(0, 0, 0, 0.07, 0.012, 0.13, 0.002);
        m.Use(Metal, Steel);
        // The bow is open at the back, where the thicker bar covers both of its ends.
        m.Tube(Curve.Line((-0.028, 0.018, -0.01), (-0.028, 0.018, 0.05), (0.028, 0.018, 0.05), (0.028, 0.018, -0.01)), 0.0025, 5);
        m.Bar((-0.03, 0.018, -0.01), (0.03, 0.018, -0.01), 0.006, 7);
    }

    static void Extinguisher(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Lathe(0, 0, 0, [(0.055, 0), (0.062, 0.01), (0.062, 0.27), (0.045, 0.32), (0.02, 0.335), (0, 0.335)], 16);
        m.Use(Satin, Iron);
        m.Lathe(0, 0.33, 0, [(0.018, 0), (0.018, 0.03), (0, 0.032)], 10);
        m.Box(0, 0.355, 0.02, 0.02, 0.012, 0.1, 0.003);
        // The hose ends at a height of 0.16 and 0.24 forwards, exactly at the narrow end of the
        // horn below. Move them together.
        m.Tube(Curve.Through(12, (0, 0.34, 0.02), (0, 0.33, 0.12), (0, 0.2, 0.16), (0, 0.16, 0.24)), 0.011, 7);
        m.Lathe(0, 0.1, 0.24, [(0.03, 0), (0.012, 0.06)], 10);
        m.Use(Satin, Ivory);
        m.Lathe(0, 0.12, 0, [(0.064, 0), (0.064, 0.08)], 16, exact: true);
    }

    static void Bucket(MeshBuilder m)
    {
        m.Use(Metal, Steel);
        m.Lathe(0, 0, 0, [(0.08, 0), (0.085, 0.005), (0.115, 0.2), (0.122, 0.205), (0.112, 0.2), (0.08, 0.02), (0, 0.015)], 18);
        m.Tube(Curve.Through(10, (-0.115, 0.195, 0), (-0.07, 0.28, 0), (0.07, 0.28, 0), (0.115, 0.195, 0)), 0.005, 6);
        m.Use(Gloss, "cdebf6");
        // Steps of 2.4 radians scatter the cubes round a ring, and the uneven turns keep them from
        // lying parallel.
        for (var i = 0; i < 9; i++)
            using (m.Tipped(Math.Sin(i * 2.4) * 0.06, 0.17, Math.Cos(i * 2.4) * 0.06, i * 37, i * 61, 0))
                m.Box(0, 0, 0, 0.05, 0.05, 0.05, 0.008);
    }

    static void Hive(MeshBuilder m)
    {
        m.Use(Matt, "d9a441");
        m.Lathe(
            0,
            -0.02,
            0,
            [
                (0.04, 0),
                (0.09, 0.02),
                (0.1, 0.05),
                (0.095, 0.07),
                (0.1, 0.09),
                (0.09, 0.12),
                (0.082, 0.13),
                (0.08, 0.15),
                (0.06, 0.18),
                (0.03, 0.2),
                (0, 0.205),
            ],
            18,
            exact: true
        );
        m.Use(Matt, "3b2a1e");
        // The entrance is a dark, flat lump and not a hole. It reaches out to 0.104, past the wall
        // at 0.095, or it would be hidden.
        m.Puff(0, 0.05, 0.096, 0.036, 0.036, 0.016, 2, 3);
    }

    static void Bottle(MeshBuilder m, bool corked)
    {
        m.Use(Gloss, "3f6b3a");
        m.Lathe(0, -0.13, 0, [(0.036, 0), (0.04, 0.008), (0.04, 0.16), (0.018, 0.23), (0.015, 0.3), (0.013, 0.302)], 16);
        m.Use(Satin, Gold);
        m.Lathe(0, -0.08, 0, [(0.0415, 0), (0.0415, 0.08)], 16, exact: true);
        if (!corked)
            return;
        m.Use(Metal, Gold);
        // The foil starts at the height and radius where the neck begins, 0.018, and closes above
        // the bottle's mouth.
        m.Lathe(0, 0.1, 0, [(0.018, 0), (0.0165, 0.06), (0.019, 0.08), (0.015, 0.098), (0, 0.1)], 12);
    }

    static void Blaster(MeshBuilder m)
    {
        m.Use(Gloss, Teal);
        m.Box(0, -0.05, 0, 0.028, 0.09, 0.045, 0.01);
        m.Puff(0, 0.055, 0.07, 0.05, 0.06, 0.2, 4, 4);
        m.Use(Gloss, Sun);
        // The pitch turns the outline's upward axis forwards. The muzzle starts 0.01 inside the
        // barrel, and its last point lies further back than its rim, which hollows the mouth.
        using (m.Tipped(0, 0.055, 0.16, pitch: 90))
            m.Lathe(0, 0, 0, [(0.02, 0), (0.016, 0.04), (0.034, 0.06), (0.03, 0.062), (0, 0.05)], 12);
    }

    static void Spider(MeshBuilder m)
    {
        m.Use(Matt, "3a2c44");
        m.Ball(0, -0.012, 0.02, 0.05, 3);
        m.Ball(0, 0.024, 0.02, 0.03, 3);
        foreach (var side in BothSides)
        {
            for (var i = 0; i < 4; i++)
            {
                // Each lower leg starts 0.014 further down and bends more steeply. The first foot
                // ends at a height of 0.046, the last at -0.074, so the legs fan out.
                var y = 0.02 - i * 0.014;
                m.Tube(
                    Curve.Through(
                        5,
                        (side * 0.014, y, 0.02),
                        (side * 0.045, y + 0.02 - i * 0.01, 0.04),
                        (side * 0.068, y + 0.026 - i * 0.026, -0.002)
                    ),
                    0.0035,
                    5
                );
            }
        }
        m.Use(Gloss, Ivory);
        foreach (var side in BothSides)
            m.Ball(side * 0.008, 0.032, 0.034, 0.012, 2);
    }

    static void Bees(MeshBuilder m)
    {
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = Math.SinCos(i * 2.4);
            // A step of 2.4 radians equals 137.5 degrees, so the yaw keeps pace with the place on
            // the circle. The extra 90 degrees make each bee fly round the middle and not away
            // from it.
            using (m.Tipped(sin * (0.2 + i % 3 * 0.03), (i % 4 - 1.5) * 0.08, cos * (0.2 + i % 3 * 0.03), yaw: i * 137.5 + 90))
            {
                m.Use(Satin, Sun);
                m.Puff(0, 0, 0, 0.022, 0.022, 0.034, 2, 3);
                m.Use(Satin, Soot);
                // The stripe is slightly thicker than the body; otherwise it would vanish inside
                // it.
                m.Puff(0, 0, -0.002, 0.024, 0.024, 0.008, 2, 3);
                m.Use(Leaf, "e8f4fa");
                foreach (var side in BothSides)
                    m.Puff(side * 0.014, 0.014, 0, 0.024, 0.003, 0.012, 2, 2);
            }
        }
    }

    /// A beauty mask that leaves her eyes and mouth uncovered.
    static void Mask(MeshBuilder m, Color cream, double share)
    {
        var face = Vorla.FaceShape.Surface;
        m.Use(Satin, cream);
        m.Sheet(
            18,
            14,
            (u, t) =>
            {
                // The mask narrows from 0.17 at the top to 0.09 at the chin. A smaller share
                // narrows it and pulls up its lower edge, while the upper edge stays: at 0.5 it
                // ends at -0.025 and not at -0.135.
                double x = (u - 0.5) * (0.17 - 0.08 * t) * share,
                    y = 0.085 - t * 0.22 * share;
                // The depth is read from the face itself, and 0.005 is added so that the skin
                // doesn't poke through.
                var z = face.Depth((float)x, (float)(Vorla.FaceHeight + y)) + 0.005;
                return new((float)x, (float)y, (float)z - 0.15f);
            },
            flipped: true
        );
    }

    static void Sparks(MeshBuilder m)
    {
        m.Use(Glow, "fff2a0");
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 6);
            // Odd points lie at 0.27 and even ones at 0.2, so each line zigzags as it rises from
            // -0.2 to 0.35.
            m.Tube(
                [
                    .. Enumerable
                        .Range(0, 6)
                        .Select(k => new Vector3(
                            (float)(sin * (0.2 + k % 2 * 0.07)),
                            k * 0.11f - 0.2f,
                            (float)(cos * (0.2 + k % 2 * 0.07))
                        )),
                ],
                0.007,
                4
            );
        }
    }

    static void Ice(MeshBuilder m)
    {
        m.Use(Gloss, "cdebf6");
        // The cubes lie on an oval, in three layers at 0.12, 0.06 and 0.
        for (var i = 0; i < 8; i++)
            using (m.Tipped(Math.Sin(i * 2.4) * 0.13, 0.12 - i % 3 * 0.06, Math.Cos(i * 2.4) * 0.1, i * 31, i * 57, 0))
                m.Box(0, 0, 0, 0.05, 0.05, 0.05, 0.009);
    }

    static void Skate(MeshBuilder m)
    {
        m.Use(Metal, Steel);
        // The blade's upper edge is at -0.055, where the plate begins. Being longer, the blade
        // sticks out by 0.02 at both ends.
        m.Box(0, -0.085, 0.06, 0.008, 0.03, 0.28, 0.002);
        m.Use(Gloss, Tomato);
        m.Box(0, -0.055, 0.06, 0.05, 0.012, 0.24, 0.004);
    }
}
