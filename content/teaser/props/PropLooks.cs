/*
 * Models the props of the teaser, from chalk and eggs to rats, a crate and an office chair. A
 * method draws into the MeshBuilder it is given: Use sets the surface for the shapes that follow
 * until the next Use, so the order of the calls decides the colours. At, Tipped and Stretched open
 * scopes that move, turn or scale what is drawn inside them, and nested scopes add up. Bigger
 * props are put together from smaller ones, as FullBucket is from Bucket and IceCube, and the rats
 * share their head, ears and paws. Things that move separately, such as the seat and foot of the
 * chair, have methods of their own.
 */
using Content.Gags;
using Content.Items;
using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;
using static Content.Teaser.Stagecraft;

namespace Content.Teaser;

/// <summary>The shapes of the props. Anything that is thrown or pushed has its centre at the origin and points along +z.</summary>
static partial class PropLooks
{
    /// <summary>The chalk is blue, because white chalk wouldn't show up on her.</summary>
    public static readonly Color ChalkBlue = "5CB4FF";

    /// <summary>
    /// It is two-sided because the paper plane is made of single triangles, which have no back of
    /// their own.
    /// </summary>
    public static readonly Material Paper = new("Paper") { TwoSided = true, Glow = 0.3f };

    // -- props that the player throws at her

    public static void Chalk(MeshBuilder m)
    {
        // The scope lasts to the end of the method, so the stick is modelled upright and laid down
        // as a whole. Its lathe starts at -0.11 to put the middle of its 0.221 at the origin.
        using var lying = m.Tipped(0, 0, 0, pitch: 60, yaw: 90);
        m.Use(Matt, ChalkBlue);
        m.Lathe(0, -0.11, 0, [(0, 0), (0.02, 0.001), (0.017, 0.2), (0.011, 0.22), (0, 0.221)], 12, exact: true);
    }

    public static void Plane(MeshBuilder m)
    {
        foreach (var side in BothSides)
        {
            Fold(Color.White, V(side * 0.015, 0.02, -0.14), V(side * 0.13, 0.035, -0.14));
            Fold("8FB8E0", V(side * 0.015, 0.02, -0.14), V(0, -0.045, -0.14));
            // Ruled lines, because the plane was a page of an exercise book.
            m.Use(Matt, "5AA0F0");
            // A line at t lies that fraction of the way from the nose to the tail: t = 0.4 gives z
            // = 0.17 - 0.124 = 0.046. Its y stays a little above the wing's, or the wing would
            // swallow it.
            foreach (var t in (double[])[0.4, 0.6, 0.8])
                m.Bar((side * 0.02 * t, 0.0215 * t, 0.17 - 0.31 * t), (side * 0.125 * t, 0.036 * t, 0.17 - 0.31 * t), 0.0026, 4);
        }

        // The plane's wing tips are painted, like those of real planes.
        foreach (var side in BothSides)
        foreach (var above in BothSides)
            Sail(
                "F0402E",
                V(side * 0.066, 0.018 + above * 0.002, 0.012),
                V(side * 0.08, 0.029 + above * 0.002, -0.141),
                V(side * 0.131, 0.035 + above * 0.002, -0.141)
            );

        void Fold(Color color, Vector3 one, Vector3 other) => Sail(color, V(0, 0, 0.17), one, other);

        // Draws one flat triangle. The wing tips call this twice, 0.002 above and 0.002 below the
        // wing, so that the paint shows from both sides without flickering against the paper.
        void Sail(Color color, Vector3 nose, Vector3 one, Vector3 other)
        {
            m.Use(Paper, color);
            // The normal is the cross product of the two edges that leave the nose, so swapping
            // one and other turns it round. For a wing the product is only about 0.036 long, and
            // the factor brings it to about 3.6. All three corners share it, which keeps the sail
            // flat.
            var normal = Vector3.Cross(one - nose, other - nose) * 100;
            m.Triangle(m.Point(nose, normal), m.Point(one, normal), m.Point(other, normal));
        }
    }

    public static void WhiteEgg(MeshBuilder m)
    {
        m.Use(Satin, "FFF3DC");
        // The profile is 0.142 high and starts at -0.07, which centres the egg on the origin. It
        // is widest at 0.04, below the middle, and that makes it an egg and not a ball.
        m.Lathe(
            0,
            -0.07,
            0,
            Curve.Soft(4, (0, 0), (0.034, 0.008), (0.053, 0.04), (0.05, 0.085), (0.028, 0.128), (0, 0.142)),
            20,
            exact: true
        );
    }

    /// <summary>The underside of the cake's plate. It can be seen because the cake flies icing first.</summary>
    public static void Underside(MeshBuilder m)
    {
        m.Use(Gloss, Porcelain);
        m.Puff(0, 0.002, 0, 0.26, 0.016, 0.26, 2, 3);
        // The rings keep the plate from looking like a mask when it sits on her face.
        m.Use(Gloss, "3468B8");
        m.Tube(Curve.Ring(0, -0.004, 0, 0.108, 28), 0.007, 5, closed: true);
        // The inner ring lies 0.003 lower than the outer one because the plate curves up towards
        // its rim.
        m.Tube(Curve.Ring(0, -0.007, 0, 0.06, 22), 0.007, 5, closed: true);
    }

    public static void Fork(MeshBuilder m)
    {
        m.Use(Wood, Oak);
        m.Bar((0, -0.2, 0), (0, 0, 0), 0.02);
        // The prongs end at x = -0.085 and 0.085, where Rubber has its ends. Change them together,
        // or the band comes off the fork.
        m.Tube(Curve.Through(4, (-0.085, 0.15, 0), (-0.065, 0.04, 0), (0, -0.005, 0), (0.065, 0.04, 0), (0.085, 0.15, 0)), 0.017);
        m.Use(Satin, Teal);
        m.Bar((0, -0.18, 0), (0, -0.07, 0), 0.025);
    }

    /// <summary>The slingshot's rubber band. To pull it back, stretch it along z.</summary>
    public static void Rubber(MeshBuilder m)
    {
        m.Use(Satin, Orange);
        // The ends are at z = 0, so stretching along z leaves them on the prongs and moves only
        // the middle: a stretch of 2 takes it from -0.16 to -0.32.
        m.Tube(Curve.Line((-0.085, 0, 0), (-0.025, -0.02, -0.16), (0.025, -0.02, -0.16), (0.085, 0, 0)), 0.007, 5);
    }

    public static Mesh Berry(Color color) =>
        MeshBuilder.Later(
            "Berry",
            m =>
            {
                m.Use(Gloss, color);
                m.Ball(0, 0, 0, 0.07);
            }
        );

    // -- props that work as soon as they are chosen

    public static void Burger(MeshBuilder m)
    {
        // The layers are stacked by hand, each starting slightly below the top of the one before:
        // this slice ends at 0.04 and the next starts at 0.035. If you change a height, shift what
        // lies above it.
        Slice("E2A456", 0, 0.11, 0.04);
        Slice(Ink, 0.035, 0.118, 0.05);
        m.Use(Satin, Sun);
        m.Box(0, 0.08, 0, 0.2, 0.008, 0.2);
        m.Use(Satin, Lime);
        // The radius waves by 8 percent, eight times round. The number of waves has to be whole
        // for the edge to meet itself.
        m.Lathe(0, 0.086, 0, [(0.1, 0), (0.125, 0.006), (0.1, 0.016)], 24, angle => 1 + 0.08 * Math.Sin(angle * 8));
        m.Use(Satin, "E8A850");
        m.Lathe(0, 0.098, 0, [(0.11, 0), (0.115, 0.012), (0.1, 0.048), (0.06, 0.075), (0, 0.083)], 18);
        m.Use(Matt, Ivory);
        // Steps of 2.4 radians, close to the golden angle, scatter the seeds without visible rows.
        // Their height of 0.165 fits the bun's dome at a radius of 0.075 and has to change with
        // it.
        for (var i = 0; i < 10; i++)
            m.Puff(Math.Sin(i * 2.4) * 0.075, 0.165, Math.Cos(i * 2.4) * 0.075, 0.016, 0.01, 0.01, 2, 1);
        m.Use(Gloss, Tomato);
        m.Bar((0, 0.15, 0), (0.012, 0.24, 0), 0.026);
        m.Use(Matt, Ink);
        m.Tube(Curve.Through(3, (0.012, 0.24, 0), (0.025, 0.29, 0), (0.07, 0.29, 0), (0.105, 0.32, 0)), 0.006, 5);

        void Slice(Color color, double y, double radius, double height)
        {
            m.Use(Satin, color);
            // Slice is given the underside and the radius, while Puff wants the middle and full
            // widths: y 0.035, radius 0.118 and height 0.05 become a middle of 0.06 and a width of
            // 0.236.
            m.Puff(0, y + height / 2, 0, radius * 2, height, radius * 2, 2.4, 4);
        }
    }

    public static void Paddle(MeshBuilder m)
    {
        m.Use(Metal, Steel);
        m.Puff(0, 0, -0.01, 0.14, 0.18, 0.025, 5, 3);
        m.Use(Gloss, "3A6FD0");
        m.Puff(0, 0, -0.045, 0.14, 0.18, 0.06, 4, 3);
        m.Use(Gloss, Tomato);
        // The handle stands 0.14 behind the origin, where Grip closes its fingers. Moving it means
        // moving them.
        m.Tube(Curve.Through(3, (0, 0.06, -0.06), (0, 0.055, -0.14), (0, -0.055, -0.14), (0, -0.06, -0.06)), 0.019);
    }

    public static void WiredPaddle(MeshBuilder m)
    {
        Paddle(m);
        m.Use(Satin, Ink);
        // The cord makes about six turns while it drops by 0.2. The square of t bends it backwards
        // slowly at first, so it hangs in a curve.
        m.Tube(Line(40, t => V(Math.Sin(t * 40) * 0.02, -0.08 - t * 0.2, -0.08 - t * t * 0.2 + Math.Cos(t * 40) * 0.02)), 0.005, 4);
    }

    public static void Bolt(MeshBuilder m)
    {
        m.Use(Satin, Sun);
        m.Plate([(-0.04, 0.2), (0.075, 0), (0.005, 0), (0.04, -0.17), (-0.075, 0.04), (-0.005, 0.04)], -0.015, 0.015, 0.004, hasBack: true);
    }

    public static void Lightning(MeshBuilder m)
    {
        // Each bolt is turned about a point 0.25 up and then moved 0.3 outwards along its own
        // direction, which keeps the middle free. The angles leave a wide gap at the bottom.
        foreach (
            var (roll, length) in (ReadOnlySpan<(double, double)>)[(-118, 0.55), (-74, 0.7), (-34, 0.55), (42, 0.6), (82, 0.7), (124, 0.5)]
        )
            using (m.Tipped(0, 0.25, 0, roll: roll))
            using (m.At(0, 0.3, 0))
                m.Lightning("8A4A00", length, 0.13);
    }

    /// <summary>A cockroach as it sits on a wall: its back towards +z, its head up.</summary>
    public static void Cockroach(MeshBuilder m)
    {
        m.Use(Gloss, "8A4418");
        foreach (var side in BothSides)
            m.Puff(side * 0.012, -0.01, 0.015, 0.04, 0.1, 0.03, 2, 2);
        m.Use(Gloss, "3A1E12");
        m.Ball(0, 0.045, 0.015, 0.04, 2);
        foreach (var side in BothSides)
        {
            m.Tube(Curve.Line((side * 0.008, 0.06, 0.02), (side * 0.02, 0.1, 0.03), (side * 0.05, 0.12, 0.03)), 0.0025, 3);
            // Three legs a side, for leg -1, 0 and 1. They start 0.02 apart and end 0.055 apart,
            // so they spread out, and the feet come back to z = 0, where the wall is.
            for (var leg = -1; leg <= 1; leg++)
                m.Tube(
                    Curve.Line((side * 0.02, leg * 0.02, 0.01), (side * 0.05, leg * 0.035 + 0.01, 0.015), (side * 0.062, leg * 0.055, 0)),
                    0.004,
                    3
                );
        }
        m.Use(Satin, Color.White);
        foreach (var side in BothSides)
            m.Ball(side * 0.01, 0.052, 0.032, 0.015, 1);
    }

    /// <summary>A top hat for a cockroach with good manners.</summary>
    public static void TopHat(MeshBuilder m)
    {
        m.Use(Satin, "2F7FF0");
        m.Lathe(0, 0, 0, [(0, 0), (0.04, 0), (0.04, 0.006), (0.024, 0.008), (0.027, 0.055), (0, 0.055)], 16, exact: true);
        m.Use(Satin, Sun);
        // The band follows the widening crown about 0.0015 outside it. Without that distance the
        // two surfaces would fight for the same place.
        m.Lathe(0, 0.008, 0, [(0.0255, 0), (0.0262, 0.013)], 16, exact: true);
    }

    public static void Bucket(MeshBuilder m)
    {
        (double, double)[] side = [(0.16, 0), (0.215, 0.36)];
        m.Use(Satin, Tomato);
        m.Lathe(0, 0, 0, [(0, 0), .. side], 20, exact: true);
        m.Use(Gloss, "8A2A22");
        // The same wall again, facing inwards, so that the inside can be seen in its own colour.
        // The wall has no thickness, and the ring drawn next covers the edge where both sides
        // meet.
        m.Lathe(0, 0, 0, side, 20, inside: true, exact: true);
        m.Use(Gloss, Ivory);
        m.Tube(Curve.Ring(0, 0.36, 0, 0.215, 20), 0.014, 6, closed: true);
        m.Tube(Curve.Through(4, (-0.21, 0.32, 0), (-0.15, 0.2, 0.17), (0, 0.15, 0.22), (0.15, 0.2, 0.17), (0.21, 0.32, 0)), 0.008, 5);
    }

    public static void IceCube(MeshBuilder m)
    {
        m.Use(Gloss, "DDF6FF");
        m.Puff(0, 0, 0, 0.1, 0.1, 0.1, 7, 2);
    }

    /// <summary>Streaks of air around something that spins.</summary>
    public static void Whirl(MeshBuilder m)
    {
        m.Use(Glow, "C8D0D8");
        for (var i = 0; i < 7; i++)
        {
            // From bottom to top the streaks get narrower, from a radius of 0.72 to 0.45, and each
            // starts 2.4 radians further round, so the ends don't line up. The swell below thins
            // every streak to a tenth at its ends.
            var (y, radius, from) = (0.35 + i * 0.25, 0.72 - i * 0.045, i * 2.4);
            m.Tube(
                Line(14, t => V(Math.Sin(from + t * 2.8) * radius, y, Math.Cos(from + t * 2.8) * radius)),
                0.014,
                4,
                swell: t => 0.1 + Math.Sin(t * Math.PI)
            );
        }
    }

    public static void FullBucket(MeshBuilder m)
    {
        Bucket(m);
        // The square root spreads the cubes evenly from the middle outwards: cube 0 is at the
        // centre and cube 8 at 0.05 * 2.83 = 0.14, inside the rim's 0.215. Each is 0.008 lower
        // than the last, which makes a heap, and turned differently.
        for (var i = 0; i < 9; i++)
            using (
                m.Tipped(Math.Sin(i * 2.4) * 0.05 * Math.Sqrt(i), 0.41 - i * 0.008, Math.Cos(i * 2.4) * 0.05 * Math.Sqrt(i), i * 37, i * 71)
            )
                IceCube(m);
    }

    public static void BoomBox(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Puff(0, 0.14, 0, 0.52, 0.28, 0.16, 8, 3);
        m.Use(Metal, Steel);
        m.Tube(Curve.Line((-0.18, 0.27, 0), (-0.17, 0.36, 0), (0.17, 0.36, 0), (0.18, 0.27, 0)), 0.013, 6);
        m.Bar((0.22, 0.27, -0.04), (0.32, 0.52, -0.04), 0.005, 4);
        m.Use(Satin, Sun);
        m.Box(0, 0.09, 0.075, 0.1, 0.08, 0.02);
        foreach (var side in BothSides)
        {
            m.Use(Satin, Ivory);
            // The three parts of a speaker reach z = 0.09, 0.1 and 0.1175 in the order they are
            // drawn. Each has to stand further out than the one before to be seen.
            m.Puff(side * 0.155, 0.13, 0.075, 0.18, 0.18, 0.03, 2, 4);
            m.Use(Satin, Ink);
            m.Puff(side * 0.155, 0.13, 0.085, 0.145, 0.145, 0.03, 2, 4);
            m.Use(Gloss, Teal);
            m.Ball(side * 0.155, 0.13, 0.09, 0.055);
        }
    }

    /// <summary>Rows of small mirrors, on a cord.</summary>
    public static void MirrorBall(MeshBuilder m)
    {
        m.Use(Metal, Steel);
        m.Bar((0, 0.17, 0), (0, 2, 0), 0.006, 4);
        m.Use(Matt, "4A4A7A");
        m.Ball(0, 0, 0, 0.37, 7);
        for (var row = 0; row < 9; row++)
        {
            var tilt = (row - 4) * 20.0;
            // A row gets fewer mirrors the nearer it is to a pole, because its circle shrinks with
            // the cosine: 19 at the equator, 4 at a tilt of 80 degrees. Odd rows are shifted by
            // half a mirror, like bricks.
            var count = (int)Math.Round(18 * Math.Cos(tilt * Math.PI / 180)) + 1;
            for (var i = 0; i < count; i++)
                using (m.Tipped(0, 0, 0, pitch: tilt, yaw: (i + row % 2 * 0.5) * 360 / count))
                {
                    // Steps of 7 through nine colours reach all of them before one repeats. If you
                    // change the length of the list, keep it from being a multiple of 7, or a row
                    // will have one colour.
                    m.Use(Glow, mirrors[(i * 7 + row * 5) % mirrors.Length]);
                    // The ball is 0.37 across, so a distance of 0.188 puts the mirrors 0.003
                    // outside its surface.
                    m.Wall(-0.028, 0.028, -0.028, 0.028, [], 0.188);
                }
        }
    }

    static readonly Color[] mirrors = ["FFFFFF", "4A7AC8", "A8C8E8", "C83A80", "345AA8", "E8F4FF", "C88A1E", "6A9AD8", "7A4AC0"];

    /// <summary>The spots of light that the mirror ball throws on the wall behind her.</summary>
    public static void LightSpots(MeshBuilder m)
    {
        for (var i = 0; i < 26; i++)
        {
            m.Use(Glow, spots[i % spots.Length]);
            var size = 0.09 + i * 5 % 4 * 0.018;
            // The places look random but are the same each time. Spot 3 has x = 0.854 * 5.4 - 2.7
            // = 1.91 and y = 1.05 + 7 / 26 * 1.9 = 1.56. As 11 and 26 share no factor, no two
            // spots have the same height; 26.0 avoids a whole-number division.
            m.Puff(i * 0.618 % 1 * 5.4 - 2.7, 1.05 + i * 11 % 26 / 26.0 * 1.9, 0, size * 1.4, size, 0.008, 2, 4);
        }
    }

    static readonly Color[] spots = ["D02A8A", "C88A1E", "2A8AD0", "8A3AD0"];

    public static void LitFloor(MeshBuilder m)
    {
        for (var i = 0; i < 36; i++)
        {
            m.Use(Glow, spots[(i + i / 6 * 2) % 4].Towards(Color.Black, 0.12f));
            // The remainder by 6 is the column and the whole quotient is the row. A tile is 0.37
            // wide on a grid of 0.4, which leaves joints of 0.03 and centres the floor on the
            // origin.
            m.Floor(i % 6 * 0.4 - 1.185, i / 6 * 0.4 - 1.185, i % 6 * 0.4 - 0.815, i / 6 * 0.4 - 0.815);
        }
    }

    public static readonly Color RatFur = "9C96BC";

    public static void SittingRat(MeshBuilder m)
    {
        var body = RatHead(new Clay(0.03).Cone(V(0, 0.062, 0), V(0, 0.135, 0.012), 0.062, 0.034), V(0, 0.187, 0.022), V(0, -0.012, 0.062))
            .Ball(V(0, 0.143, 0.056), 0.021, 0.012);
        foreach (var side in BothSides)
        {
            var elbow = V(side * 0.07, 0.1, 0.026);
            // The results of these calls are dropped, so they count on Clay changing itself. The
            // forearm ends at y 0.134 on one side and 0.086 on the other, and the paws further
            // down use nearly the same offset to sit on the wrists.
            body.Ball(V(side * 0.043, 0.036, 0.028), V(0.026, 0.036, 0.038), melt: 0.01)
                .Cone(V(side * 0.036, 0.13, 0.008), elbow, 0.015, 0.013, 0.012)
                .Cone(elbow, V(side * 0.048, 0.11 + side * 0.024, 0.054), 0.013, 0.01, 0.006);
        }
        m.Use(Matt);
        // No colour was given to Use, since the fur is coloured point by point: the stronger of
        // the belly patch and the muzzle patch decides how far it goes towards ivory.
        m.Moulded(
            body,
            0.006,
            at => RatFur.Towards(Ivory, Math.Max(Pale(at, V(0, 0.066, 0.06), V(0.042, 0.052, 0.05)), Muzzle(at, V(0, 0.162, 0.09))))
        );
        m.Use(Satin, "A82F4B");
        m.Puff(0, 0.149, 0.07, 0.038, 0.03, 0.026, 2, 8);
        m.Use(Satin, Color.White);
        m.Box(0, 0.15, 0.082, 0.016, 0.012, 0.005, 0.002);
        m.Use(Satin, Pink);
        m.Ball(0, 0.18, 0.1, 0.022, 5);
        m.Tube(
            Curve.Through(6, (0, 0.035, -0.05), (0.05, 0.03, -0.085), (0.12, 0.05, -0.07), (0.18, 0.085, -0.02)),
            0.008,
            7,
            swell: along => 1 - along * 0.6
        );
        foreach (var side in BothSides)
        {
            // The feet turn outwards by 14 degrees and are a third bigger than the hands, which
            // use the same paw.
            using (m.At(side * 0.04, 0.011, 0.062, side * 14, 1.35))
                RatPaw(m);
            using (m.Tipped(side * 0.046, 0.113 + side * 0.025, 0.06, pitch: -50, yaw: side * -25))
                RatPaw(m);
            using (m.Tipped(side * 0.062, 0.238, 0.01, yaw: side * 12))
                RatEar(m);
            m.Use(Gloss, Color.White);
            m.Puff(side * 0.023, 0.208, 0.064, 0.036, 0.044, 0.026, 2, 8);
            m.Use(Gloss, Ink);
            m.Puff(side * 0.02, 0.206, 0.074, 0.021, 0.028, 0.014, 2, 6);
            foreach (var up in (double[])[-0.014, 0.002, 0.018])
                m.Bar((side * 0.022, 0.168, 0.082), (side * 0.088, 0.168 + up, 0.075), 0.0016, 4);
        }
    }

    /// <summary>A rat on its belly, in its nightcap.</summary>
    public static void SleepingRat(MeshBuilder m)
    {
        var elbow = V(0, 0.018, 0.07);
        // The head has to be at asleep, with this same vector to the nose, because SleepingFace
        // draws the features at fixed places.
        var body = RatHead(
                new Clay(0.03).Cone(V(-0.068, 0.062, -0.005), V(0.025, 0.045, 0.005), 0.062, 0.036),
                asleep,
                V(0.012, -0.014, 0.062)
            )
            .Ball(V(-0.075, 0.042, 0.05), V(0.04, 0.04, 0.024), melt: 0.008)
            .Cone(V(0.012, 0.05, 0.032), elbow, 0.016, 0.014, 0.01)
            .Cone(elbow, V(0.045, 0.014, 0.09), 0.013, 0.01, 0.006);
        m.Use(Matt);
        m.Moulded(body, 0.006, at => RatFur.Towards(Ivory, Muzzle(at, V(0.102, 0.042, 0.098))));
        m.Use(Satin, Pink);
        m.Tube(
            Curve.Through(6, (-0.12, 0.05, -0.02), (-0.15, 0.03, 0.02), (-0.14, 0.022, 0.07), (-0.095, 0.02, 0.1)),
            0.008,
            7,
            swell: along => 1 - along * 0.6
        );
        using (m.At(-0.045, 0.012, 0.078, 70, 1.4))
            RatPaw(m);
        using (m.At(0.055, 0.012, 0.096, 70))
            RatPaw(m);
        SleepingFace(m);
    }

    /// <summary>A rat on its side, with an arm round somebody in front of its pale belly.</summary>
    public static void CuddlingRat(MeshBuilder m)
    {
        Vector3 shoulder = V(-0.008, 0.082, 0.026),
            elbow = V(-0.056, 0.094, 0.084),
            wrist = V(-0.066, 0.054, 0.118);
        var body = RatHead(new Clay(0.03).Cone(V(-0.075, 0.066, -0.01), V(0.02, 0.055, 0), 0.066, 0.046), asleep, V(0.012, -0.014, 0.062));
        m.Use(Matt);
        m.Moulded(
            body,
            0.006,
            at =>
                RatFur.Towards(Ivory, Math.Max(Pale(at, V(-0.08, 0.055, 0.05), V(0.062, 0.056, 0.055)), Muzzle(at, V(0.102, 0.042, 0.098))))
        );
        // The arm is moulded apart from the body, or it would melt into the belly and could have
        // no shade of its own. The darkening starts about 0.023 from the shoulder and stops
        // growing at 0.07.
        m.Moulded(
            new Clay(0.014).Cone(shoulder, elbow, 0.028, 0.019).Cone(elbow, wrist, 0.02, 0.0125),
            0.005,
            // The arm gets darker towards the paw, so that it stands out from the body behind it.
            at => RatFur.Towards(Ink, Math.Clamp((at - shoulder).Length() * 3 - 0.07f, 0, 0.14f))
        );
        var palm = wrist + V(0.002, -0.01, 0.011);
        var paw = new Clay(0.003).Ball(palm, V(0.015, 0.015, 0.01));
        // The angles are in radians below the horizontal, about 20, 52 and 83 degrees, so the
        // fingers fan out from sideways to almost straight down.
        foreach (var down in (double[])[0.35, 0.9, 1.45])
            paw.Cone(palm, palm + V(Math.Cos(down) * 0.028, Math.Sin(down) * -0.028, 0.002), 0.006, 0.0062);
        m.Use(Satin, Pink);
        m.Moulded(paw, 0.003);
        SleepingFace(m);
    }

    /// <summary>
    /// The middle of the head of both rats that lie down. The numbers in SleepingFace are measured
    /// to fit it, so it can't be moved alone.
    /// </summary>
    static readonly Vector3 asleep = V(0.09, 0.068, 0.03);

    /// <summary>Nose, shut eyes, ears and nightcap for the head of a rat that is lying down.</summary>
    static void SleepingFace(MeshBuilder m)
    {
        m.Use(Satin, Pink);
        m.Ball(0.104, 0.06, 0.108, 0.022, 5);
        foreach (var side in BothSides)
        {
            using (m.Tipped(0.09 + side * 0.056, 0.104, 0.018, yaw: side * 12))
            using (m.At(0, 0, 0, scale: 0.8))
                RatEar(m);
            var x = 0.094 + side * 0.025;
            m.Use(Matt, Ink);
            // The middle of each curve is 0.009 lower than its ends, which reads as a lowered lid.
            m.Tube(Curve.Through(4, (x - 0.014, 0.088, 0.077), (x, 0.079, 0.084), (x + 0.014, 0.088, 0.077)), 0.0035, 5);
            foreach (var up in (double[])[-0.012, 0.002, 0.016])
                m.Bar((0.102 + side * 0.02, 0.05, 0.09), (0.102 + side * 0.08, 0.05 + up, 0.085), 0.0016, 4);
        }
        // The scope lasts to the end of the method and tilts whatever follows, so the nightcap has
        // to stay last.
        using var _ = m.Tipped(0.092, 0.108, 0.026, roll: -24);
        m.Use(Satin, Sun);
        m.Lathe(0, 0, 0, [(0.04, 0), (0.035, 0.03), (0.026, 0.062), (0.014, 0.095), (0, 0.125)], 24, exact: true);
        m.Use(Satin, Color.White);
        m.Tube(Curve.Ring(0, 0, 0, 0.038, 20), 0.012, 8, closed: true);
        m.Ball(0, 0.125, 0, 0.042, 6);
    }

    /// <summary>A rat's head: round, with cheeks, and pointed towards the nose.</summary>
    static Clay RatHead(Clay body, Vector3 middle, Vector3 toNose) =>
        body.Ball(middle, V(0.056, 0.049, 0.05), melt: 0.016)
            .Ball(middle + V(-0.034, -0.022, 0.02), 0.024, 0.02)
            .Ball(middle + V(0.034, -0.022, 0.02), 0.024, 0.02)
            .Cone(middle + toNose * 0.4f, middle + toNose, 0.03, 0.012, 0.02);

    /// <summary>
    /// A patch of fixed size for the snout. At 0.036 to the side of its middle the distance counts
    /// as 1, and Pale gives (1.08 - 1) * 6 = 0.48, so the fur is half white there.
    /// </summary>
    static float Muzzle(Vector3 at, Vector3 middle) => Pale(at, middle, V(0.036, 0.022, 0.04));

    /// <summary>How white the fur is at a point: 1 inside an egg shape, falling to 0 just outside it.</summary>
    static float Pale(Vector3 at, Vector3 middle, Vector3 half) => Math.Clamp((1.08f - ((at - middle) / half).Length()) * 6, 0, 1);

    /// <summary>A rat's hand or foot, with its toes towards +z.</summary>
    static void RatPaw(MeshBuilder m)
    {
        var paw = new Clay(0.004).Ball(default, V(0.013, 0.009, 0.015));
        // The outer toes end at 0.017 and the middle one at 0.021, which rounds the front of the
        // paw.
        for (var toe = -1; toe <= 1; toe++)
            paw.Cone(V(toe * 0.007, 0, 0.008), V(toe * 0.011, 0, 0.021 - Math.Abs(toe) * 0.004), 0.005, 0.0055);
        m.Use(Satin, Pink);
        m.Moulded(paw, 0.003);
    }

    /// <summary>A rat's ear: a dish with a rim of fur, open towards +z.</summary>
    static void RatEar(MeshBuilder m)
    {
        // The pitch of 90 turns the lathe's axis from up to forwards, so the dish opens towards
        // +z.
        using var _ = m.Tipped(0, 0, 0, pitch: 90);
        m.Use(Matt, RatFur);
        m.Lathe(
            0,
            0,
            0,
            [(0, -0.01), (0.026, -0.009), (0.04, -0.002), (0.045, 0.006), (0.043, 0.011), (0.038, 0.011), (0.034, 0.006)],
            28,
            exact: true
        );
        m.Use(Satin, Pink);
        // The pink lining starts slightly outside the inner edge of the fur, at 0.035 against
        // 0.034, so no gap shows between them.
        m.Lathe(0, 0, 0, [(0.035, 0.007), (0.024, 0.002), (0, 0)], 28, exact: true);
    }

    /// <summary>The tip of the brush is at the origin.</summary>
    public static void PaintBrush(MeshBuilder m) => PaintBrush(m, "FF4FA8");

    /// <summary>
    /// Only the bristles take the paint. The parts follow one another up the y axis, and the metal
    /// starts at 0.095, a little inside the honey-coloured piece that ends at 0.1.
    /// </summary>
    public static void PaintBrush(MeshBuilder m, Color paint)
    {
        m.Use(Gloss, paint);
        m.Lathe(0, 0, 0, [(0, 0), (0.022, 0.03), (0.028, 0.06)], 10);
        m.Use(Matt, Honey);
        m.Lathe(0, 0.06, 0, [(0.028, 0), (0.018, 0.04)], 10);
        m.Use(Metal, Steel);
        m.Bar((0, 0.095, 0), (0, 0.14, 0), 0.019);
        m.Use(Gloss, Teal);
        m.Lathe(0, 0.14, 0, [(0.018, 0), (0.022, 0.06), (0.009, 0.28), (0, 0.285)], 10);
    }

    public static void Paints(MeshBuilder m)
    {
        m.Use(Satin, Honey);
        m.Puff(0, 0, 0, 0.36, 0.27, 0.02, 2.3, 4);
        foreach (var (i, color) in Toys.Index())
        {
            m.Use(Gloss, color);
            // The blobs go round an ellipse in steps of 0.9 radians. Seven steps make 6.3, a full
            // circle, so an eighth colour would land on the first.
            m.Puff(Math.Sin(i * 0.9 - 1.5) * 0.12, Math.Cos(i * 0.9 - 1.5) * 0.08, 0.012, 0.065, 0.06, 0.03, 2, 2);
        }
    }

    public static void OpenPresent(MeshBuilder m)
    {
        Wrapped(m, 0.28, 0.25);
        m.Use(Matt, "4A1533");
        // The dark panel ends at 0.255, above the ribbons' top of 0.253, and hides where they
        // cross. With the lid off, this makes a solid box look open.
        m.Box(0, 0.246, 0, 0.245, 0.009, 0.245, 0);
    }

    public static void Lid(MeshBuilder m)
    {
        // The lid is 0.02 wider than the box, so it overhangs by 0.01 on each side and clears the
        // ribbons, which stand out by 0.003.
        Wrapped(m, 0.3, 0.045);
        FoodLooks.Bow(m, 0.045, 0.08);
    }

    static void Wrapped(MeshBuilder m, double width, double height)
    {
        m.Use(Gloss, Pink);
        m.Box(0, 0, 0, width, height, width, 0.01);
        m.Use(Gloss, Sun);
        m.Box(0, 0.001, 0, 0.05, height + 0.002, width + 0.006, 0.003);
        m.Box(0, 0.001, 0, width + 0.006, height + 0.002, 0.05, 0.003);
    }

    /// <summary>A crate on a rope, with a sign that she should have read.</summary>
    public static void Crate(MeshBuilder m)
    {
        for (var i = 0; i < 3; i++)
        {
            m.Use(Satin, i == 1 ? "E8A24A" : "F0B05A");
            // The planks are 0.113 apart but 0.105 high. Through the gaps of 0.008 you see the
            // darker box that is drawn next, slightly narrower than the planks.
            m.Box(0, 0.015 + i * 0.113, 0, 0.43, 0.105, 0.43, 0.014);
        }
        m.Use(Satin, "A85A26");
        m.Box(0, 0.02, 0, 0.41, 0.32, 0.41);
        foreach (var y in (ReadOnlySpan<double>)[0, 0.325])
            m.Box(0, y, 0, 0.48, 0.04, 0.48, 0.014);
        foreach (var x in BothSides)
        foreach (var z in BothSides)
        {
            m.Use(Satin, "A85A26");
            m.Box(x * 0.21, 0.02, z * 0.21, 0.055, 0.32, 0.055, 0.014);
            m.Use(Matt, OldLace);
            m.Bar((x * 0.2, 0.36, z * 0.2), (0, 0.54, 0), 0.011, 6);
        }
        // The knot and the long rope take the surface of the last rope in the loop, so no other
        // Use may come between them.
        m.Ball(0, 0.55, 0, 0.05);
        m.Bar((0, 0.55, 0), (0, 1.6, 0), 0.013, 6);

        using (m.Tipped(0, 0.183, 0.225, pitch: 90))
        {
            m.Use(Satin, Tomato);
            m.Puff(0, 0, 0, 0.3, 0.025, 0.3, 2, 9);
            m.Use(Satin, Color.White);
            m.Puff(0, 0.006, 0, 0.255, 0.025, 0.255, 2, 9);
        }
        // The innermost scope works first: the bee is turned, then flattened to a quarter of its
        // depth, then put on the sign. Turning it after flattening would make it stick out at an
        // angle.
        using (m.At(-0.015, 0.165, 0.24))
        using (m.Stretched(0.95, 0.95, 0.25))
        using (m.At(0, 0, 0, yaw: 62))
            EncoreLooks.Bee(m);
    }

    public static void Flap(MeshBuilder m)
    {
        m.Use(Satin, "E8A24A");
        // The flap starts almost at x = 0 and its top is at y = 0, so turning it about the origin
        // swings it like a hinge. At 0.215 it covers half of the crate's 0.43.
        m.Box(0.11, -0.025, 0, 0.215, 0.025, 0.43, 0.01);
        m.Use(Satin, "A85A26");
        m.Box(0.11, -0.035, 0, 0.045, 0.012, 0.4, 0.005);
    }

    public static void Biscuit(MeshBuilder m)
    {
        m.Use(Matt, Honey);
        m.Puff(0, 0.05, 0.03, 0.14, 0.14, 0.03, 2, 3);
        m.Use(Matt, DarkWalnut);
        for (var i = 0; i < 5; i++)
            m.Ball(Math.Sin(i * 1.3) * 0.038, 0.05 + Math.Cos(i * 1.3) * 0.038, 0.04, 0.022, 1);
    }

    public static void OfficeChair(MeshBuilder m)
    {
        OfficeSeat(m);
        OfficeFoot(m);
        m.Use(Metal, Steel);
        // The column is in neither the seat nor the foot, so those two can be used without it.
        // Screw has a bar of the same radius that also ends at 0.4.
        m.Bar((0, 0.08, 0), (0, 0.4, 0), 0.035);
    }

    public static void OfficeSeat(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Puff(0, 0.43, 0.03, 0.6, 0.13, 0.56, 4, 4);
        m.Puff(0, 0.9, -0.25, 0.58, 0.72, 0.13, 3.4, 5);
        m.Use(Metal, Steel);
        m.Tube(Curve.Line((0, 0.38, -0.1), (0, 0.38, -0.33), (0, 0.8, -0.33)), 0.025, 6);
        foreach (var side in BothSides)
            m.Bar((side * 0.28, 0.42, 0), (side * 0.34, 0.73, 0), 0.018, 6);
        m.Use(Satin, Ink);
        foreach (var side in BothSides)
            m.Puff(side * 0.34, 0.74, 0.04, 0.08, 0.05, 0.4, 4, 2);
    }

    /// <summary>The screw on which the seat of the office chair winds itself up. Most of it is under the floor at first.</summary>
    public static void Screw(MeshBuilder m)
    {
        m.Use(Metal, Steel);
        m.Bar((0, -1.9, 0), (0, 0.4, 0), 0.035);
        // The thread makes about 23 turns over 2.28, so one turn is worth a rise of nearly 0.1. It
        // ends at 0.38, just inside the seat's underside at 0.365.
        m.Tube(Line(310, t => V(Math.Sin(t * 145) * 0.042, -1.9 + t * 2.28, Math.Cos(t * 145) * 0.042)), 0.02, 5);
    }

    public static void OfficeFoot(MeshBuilder m)
    {
        for (var i = 0; i < 5; i++)
            using (m.At(0, 0, 0, i * 72))
            {
                m.Use(Metal, Steel);
                m.Bar((0, 0.14, 0), (0, 0.08, 0.36), 0.022, 6);
                m.Use(Satin, Ink);
                // The castor is 0.08 across with its middle at 0.04, so it stands exactly on the
                // floor.
                m.Ball(0, 0.04, 0.36, 0.08, 2);
            }
    }
}
