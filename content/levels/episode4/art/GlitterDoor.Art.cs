/*
 * Models the bees, the hive-shaped hairdo, the glitter paint and the mirror images for one level.
 * The bees are put together from shared parts: Bee draws the body and calls BeeHead, and the
 * callers add mouth, Brows, Arm and Curlers to give each a mood. Reflections reuse the same head
 * or the same coil sizes, squashed nearly flat, so a change to those shows in the mirror too.
 * Shared parts set their own surface and leave it set, so a caller must call Use again before it
 * draws more.
 */
using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class GlitterDoor
{
    /// <summary>The radius of each coil of straw in the beehive, from the bottom up.</summary>
    static readonly double[] coils = [0.23, 0.27, 0.285, 0.275, 0.245, 0.195, 0.12];

    /// <summary>
    /// Both loops in Leaf pick from here with i % 3, so the 3 has to follow the length.
    /// </summary>
    static readonly Color[] glitter = [Palette.Sun, Color.White, "6FE8F0"];

    static readonly Material sparkling = new("Glitter")
    {
        Roughness = 0.25f,
        Shine = 0.1f,
        Glow = 0.35f,
    };

    static void LittleBee(MeshBuilder m)
    {
        Bee(m, Palette.Ink);
        // The mouth is wide open, because the little bee howls.
        m.Use(Surfaces.Satin, "6E1626");
        // The tongue below is set lower and 0.01 further forwards than this dark mouth, so that it
        // shows in front.
        m.Puff(0, 0.262, 0.145, 0.17, 0.12, 0.07, 2, 8);
        m.Use(Surfaces.Satin, "FF7F86");
        m.Puff(0, 0.232, 0.155, 0.1, 0.05, 0.06, 2, 6);
        // Brows that are higher at the nose than outside look distressed.
        Brows(m, inner: 0.53, outer: 0.47);
        Arm(m, -1, (-0.25, 0.1, 0.1), (-0.4, 0.2, 0.12));
        Arm(m, 1, (0.28, 0.1, 0.08), (0.2, 0.3, 0.2));
    }

    /// <summary>The little bee's mother, in her curlers and with her hands on her hips.</summary>
    static void MotherBee(MeshBuilder m)
    {
        Bee(m, "2F8FE0");
        m.Use(Surfaces.Gloss, Palette.Tomato);
        // The middle point lies above the ends, which turns the mouth down. The swell thins the
        // lips to a quarter at the corners.
        m.Tube(
            Curve.Through(8, (-0.08, 0.235, 0.14), (0, 0.28, 0.175), (0.08, 0.235, 0.14)),
            0.024,
            12,
            swell: along => 0.25 + 0.75 * Math.Sin(along * Math.PI)
        );
        // Here the inner ends are the lower ones, which makes a frown.
        Brows(m, inner: 0.455, outer: 0.53);
        foreach (var side in BothSides)
            Arm(m, side, (side * 0.38, 0, 0), (side * 0.17, -0.08, 0.08));
        Curlers(m);
    }

    /// <summary>The bee leans out of her window, with one hand for the mirror and one for her curlers.</summary>
    static void VainBee(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "3B2A1E");
        // A dark oval behind the head, 0.06 wider on either side, stands for the room in the
        // window. She has no body here, since Bee is not called.
        m.Puff(0, 0.35, -0.06, 0.6, 0.62, 0.2, 2, 10);
        BeeHead(m, "2F8FE0");
        Curlers(m);
        Brows(m, inner: 0.53, outer: 0.53);
        m.Use(Surfaces.Satin, "6E1626");
        m.Puff(0, 0.27, 0.155, 0.15, 0.075, 0.06, 2, 6);
        m.Use(Surfaces.Satin, Color.White);
        m.Puff(0, 0.29, 0.165, 0.11, 0.03, 0.05, 2, 5);
        Arm(m, -1, (-0.32, 0, 0.16), (-0.5, 0.1, 0.24));
        Arm(m, 1, (0.4, 0.24, 0.16), (0.27, 0.5, 0.16));
    }

    static void Curlers(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Pink);
        // The outer two curlers sit 0.045 lower than the middle one, because i * i is 1 for both,
        // and so follow the crown of the head.
        for (var i = -1; i <= 1; i++)
            using (m.Tipped(i * 0.13, 0.595 - i * i * 0.045, 0.02, roll: -i * 26))
            {
                m.Bar((0, 0, -0.11), (0, 0, 0.11), 0.055, 14);
                m.Tube(Curve.Ring(0, 0, 0.11, 0.045, 14), 0.014, closed: true);
            }
    }

    /// <summary>A striped body, a big head, wings and feelers. The origin is the waist.</summary>
    static void Bee(MeshBuilder m, Color iris)
    {
        const int Bands = 5;
        // A band ends at i = 4 on the very point where the next one starts at i = 0, so no gap
        // opens between stripes. With an odd number of bands both ends are yellow.
        for (var band = 0; band < Bands; band++)
        {
            m.Use(Surfaces.Satin, band % 2 == 0 ? Palette.Sun : "3A2A2E");
            m.Lathe(0, 0, 0, [.. Enumerable.Range(0, 5).Select(i => Body((band + i / 4.0) / Bands))], 36, exact: true);
        }
        m.Use(Surfaces.Gloss, "E4F4FF");
        foreach (var side in BothSides)
            using (m.Tipped(side * 0.12, 0.08, -0.17, roll: side * -52))
                m.Puff(0, 0.26, 0, 0.24, 0.5, 0.025, 2, 12);
        // The head reaches down to 0.17 and the body up to 0.24, so they overlap and need no neck.
        BeeHead(m, iris);

        // Gives radius and height for a place from 0 at the tail to 1 at the neck. The sine covers
        // 0.08 to 0.88 of its half-wave, so the body is widest near the origin and does not shrink
        // to a point at either end.
        static (double, double) Body(double up) => (0.21 * Math.Pow(Math.Sin(Math.PI * (0.08 + up * 0.8)), 0.8), -0.28 + up * 0.52);
    }

    /// <summary>
    /// White, iris and pupil are stacked so that their fronts lie at 0.205, 0.212 and about 0.218.
    /// Moving one without the others can bury it. Iris and pupil also sit slightly closer to the
    /// nose than the white.
    /// </summary>
    static void BeeHead(MeshBuilder m, Color iris)
    {
        m.Use(Surfaces.Satin, "FFD45A");
        m.Puff(0, 0.38, 0, 0.48, 0.42, 0.4, 2, 16);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, Color.White);
            m.Puff(side * 0.095, 0.4, 0.155, 0.16, 0.19, 0.1, 2, 10);
            m.Use(Surfaces.Gloss, iris);
            m.Puff(side * 0.08, 0.4, 0.187, 0.085, 0.1, 0.05, 2, 9);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Puff(side * 0.077, 0.4, 0.2, 0.045, 0.055, 0.035, 2, 7);
            m.Use(Surfaces.Satin, "FF9C7A");
            m.Puff(side * 0.155, 0.295, 0.11, 0.085, 0.06, 0.06, 2, 6);
            m.Use(Surfaces.Satin, "3A2A2E");
            m.Tube(Curve.Through(4, (side * 0.1, 0.55, 0.06), (side * 0.15, 0.68, 0.08), (side * 0.23, 0.72, 0.12)), 0.014);
            m.Ball(side * 0.23, 0.72, 0.12, 0.06, 7);
        }
    }

    /// <summary>
    /// Inner and outer are the heights of the ends. The outer end lies further back, to follow the
    /// curve of the head.
    /// </summary>
    static void Brows(MeshBuilder m, double inner, double outer)
    {
        m.Use(Surfaces.Satin, "3A2A2E");
        foreach (var side in BothSides)
            m.Bar((side * 0.035, inner, 0.195), (side * 0.165, outer, 0.14), 0.017, 12);
    }

    /// <summary>
    /// Side places only the shoulder. Elbow and hand are taken as they come, so a caller who wants
    /// a mirrored pose must multiply their x by side itself, as MotherBee does.
    /// </summary>
    static void Arm(MeshBuilder m, double side, (double, double, double) elbow, (double, double, double) hand)
    {
        m.Use(Surfaces.Satin, "3A2A2E");
        m.Tube(Curve.Through(7, (side * 0.15, 0.14, 0), elbow, hand), 0.026, 12);
        m.Use(Surfaces.Satin, Color.White);
        m.Ball(hand.Item1, hand.Item2, hand.Item3, 0.09, 6);
    }

    /// <summary>A beehive of coiled straw, wide enough for her head.</summary>
    static void Skep(MeshBuilder m)
    {
        for (var i = 0; i < coils.Length; i++)
        {
            m.Use(Surfaces.Matt, i % 2 == 0 ? "F2B632" : "D9962A");
            // Coils are 0.14 thick but only 0.092 apart, so they sink into each other and leave no
            // gaps. The radius is doubled because Puff takes full widths.
            m.Puff(0, 0.05 + i * 0.092, 0, coils[i] * 2, 0.14, coils[i] * 2, 2.4, 8);
        }
        m.Use(Surfaces.Matt, "3B2A1E");
        // The dark entrance comes forward to 0.285, just beyond the coil of 0.27 behind it.
        m.Puff(0, 0.16, 0.255, 0.14, 0.14, 0.06, 2, 6);
    }

    static void BellPull(MeshBuilder m)
    {
        m.Use(sparkling, Palette.Pink);
        m.Tube(Curve.Through(3, (-0.3, 0.1, -0.05), (-0.05, 0.1, 0), (0, -0.1, 0), (0, -1, 0)), 0.016);
        m.Use(sparkling, Palette.Sun);
        // The top of the tassel is at -0.98, so it swallows the end of the cord at -1.
        m.Lathe(0, -1.2, 0, [(0, 0), (0.06, 0), (0.03, 0.14), (0.045, 0.17), (0, 0.22)], 10);
    }

    public static void GlitterPot(MeshBuilder m)
    {
        m.Use(sparkling, "FF5FB8");
        m.Lathe(0, 0, 0, [(0.1, 0), (0.11, 0.2), (0, 0.22)]);
        // The pot is about 0.105 wide in radius at this height, so flat stars at 0.112 clear its
        // curve.
        for (var i = 0; i < 5; i++)
            using (m.At(0, 0.1, 0, yaw: i * 72))
                Star(m, 0, 0, 0.05, 0.112, Palette.Sun);
        m.Use(Surfaces.Satin, Palette.Pine);
        m.Bar((0, 0.2, 0), (0.07, 0.4, 0), 0.014);
    }

    /// <summary>The glitter paint on the door: pink up to the panes, with stars all over.</summary>
    static void Leaf(MeshBuilder m)
    {
        m.Use(sparkling, "FF5FB8");
        m.Plate(Curve.Rectangle(-0.39, 0.03, 0.39, 1.5), 0, 0.008);
        // Steps of 0.382, wrapped at 1, scatter the stars sideways without columns: x starts at
        // -0.28, -0.066, 0.148, -0.198. Each lies 0.0005 further out than the last, so overlapping
        // stars do not flicker.
        for (var i = 0; i < 16; i++)
            Star(m, (i * 0.382 % 1 - 0.5) * 0.56, 0.16 + i * 0.137, m.Between(0.06, 0.12), 0.014 + i * 0.0005, glitter[i % 3]);
        // The small stars fill the layer from 0.009 to 0.011, between the pink at 0.008 and the
        // backs of the big stars at 0.012.
        for (var i = 0; i < 90; i++)
            Star(m, m.Between(-0.37, 0.37), m.Between(0.05, 2.3), 0.018, 0.011, glitter[i % 3]);
    }

    static void Star(MeshBuilder m, double x, double y, double size, double z, Color color)
    {
        m.Use(sparkling, color);
        m.Plate([.. Enumerable.Range(0, 10).Select(Point)], z - 0.002, z, 0);

        (double, double) Point(int i)
        {
            // Even points are tips and odd ones notches, at 45% of the reach. Point 0 is straight
            // up, and the rest follow anticlockwise.
            var reach = i % 2 == 0 ? size : size * 0.45;
            return (x - Math.Sin(i * Math.PI / 5) * reach, y + Math.Cos(i * Math.PI / 5) * reach);
        }
    }

    /// <summary>Her reflection in the mirror.</summary>
    static void HiveInGlass(MeshBuilder m)
    {
        using (m.Tipped(0, 0.25, 0.009, roll: 8))
        {
            m.Use(Surfaces.Matt, "F6C9A4");
            m.Puff(0, -0.052, 0, 0.1, 0.14, 0.008, 2, 8);
            for (var i = 0; i < coils.Length; i++)
            {
                m.Use(Surfaces.Matt, i % 2 == 0 ? "F2B632" : "D9962A");
                // The factor 0.56 is the doubled radius at a scale of 0.28, so the widest coil
                // becomes 0.16.
                m.Puff(0, 0.004 + i * 0.02, 0.002, coils[i] * 0.56, 0.032, 0.008, 2, 6);
            }
            foreach (var side in BothSides)
            {
                m.Use(Surfaces.Gloss, Color.White);
                m.Puff(side * 0.024, -0.034, 0.004, 0.034, 0.03, 0.006, 2, 5);
                m.Use(Surfaces.Gloss, "5E9A2E");
                m.Puff(side * 0.02, -0.034, 0.006, 0.014, 0.018, 0.006, 2, 4);
                m.Use(Surfaces.Gloss, Palette.Tomato);
                using (m.Tipped(side * 0.024, -0.034, 0.007, pitch: 90))
                    m.Tube(Curve.Ring(0, 0, 0, 0.02, 14), 0.003, closed: true);
            }
            // The smile has no Use of its own and takes the red of the glasses from the loop
            // above.
            m.Tube(Curve.Through(5, (-0.026, -0.079, 0.006), (0, -0.093, 0.008), (0.026, -0.079, 0.006)), 0.006);
            m.Use(Surfaces.Matt, "EFA58C");
            m.Puff(0, -0.056, 0.005, 0.018, 0.024, 0.01, 2, 4);
        }
    }

    static void BeeInGlass(MeshBuilder m)
    {
        // Depth shrinks to 0.4 * 0.06 = 0.024 of its size, so the whole face lies within a few
        // thousandths of the glass and still keeps its layers in order.
        using (m.At(0, 0.08, 0.012, scale: 0.4))
        using (m.Stretched(1, 1, 0.06))
        {
            BeeHead(m, "2F8FE0");
            Curlers(m);
        }
    }
}
