/*
 * Draws the furniture, food, tools and costume parts of the cat's films as meshes. A method works
 * in its own small space, often with the origin at the grip, the head bone or the floor, and
 * leaves it to the caller to place the result. Surfaces set through Use last until the next Use,
 * and transforms last until their using ends, so the order of the lines matters. Larger props are
 * put together from smaller ones, such as PawPrint, Ham, Broomstick and Plaster, and the spoilt
 * cake borrows its plate and cherry from the whole one.
 */
using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.CatMode;

/// <summary>The props of the cat's films: furniture, things in her hand, and things that stick to people.</summary>
static partial class CatLooks
{
    // -- furniture and food

    /// <summary>A box with a hole in the front, for the cat to look out of.</summary>
    public static void CardboardBox(MeshBuilder m)
    {
        m.Use(Matt, cardboard);
        // These are the open flaps of the lid, hinged at the upper side edges. Multiplying by side
        // turns the angle round, so that both lean outwards.
        foreach (var side in BothSides)
            using (m.Tipped(side * 0.3, 0.51, 0, roll: side * -52))
                m.Box(0, 0, 0, 0.012, 0.2, 0.58);
        m.Box(0, 0, 0, 0.6, 0.012, 0.6);
        m.Box(0, 0.5, 0, 0.6, 0.014, 0.6);
        m.Box(0, 0, -0.3, 0.6, 0.51, 0.014);
        // Four boards frame the hole in the front: this one above, one below and two beside it.
        // What stays open is 0.4 wide and 0.29 high, from 0.17 to 0.46.
        m.Box(0, 0.46, 0.3, 0.6, 0.05, 0.014);
        m.Box(0, 0, 0.3, 0.6, 0.17, 0.014);
        foreach (var side in BothSides)
        {
            m.Box(side * 0.3, 0, 0, 0.014, 0.51, 0.6);
            m.Box(side * 0.25, 0.17, 0.3, 0.1, 0.29, 0.014);
        }
        m.Use(Satin, "F2DDB0");
        m.Box(0, 0.513, 0, 0.08, 0.004, 0.62);
        m.Use(Matt, Plum);
        // A print is drawn lying down: the pitch stands it up with its toes on top, and the yaw of
        // 180 turns its upper side outwards. The outer faces of the walls are at 0.307, so 0.308
        // puts the print just on the surface.
        foreach (var yaw in (int[])[90, 270])
            using (m.At(0, 0, 0, yaw))
            using (m.Tipped(0, 0.25, 0.308, pitch: -90, yaw: 180))
                PawPrint(m, 1.6);
        using (m.Tipped(0, 0.08, 0.308, pitch: -90, yaw: 180))
            PawPrint(m, 0.8);
    }

    /// <summary>A paw print on the floor, with the toes pointing forwards.</summary>
    public static void PawPrint(MeshBuilder m, double size)
    {
        // The scale takes in thickness and spacing as well as width. No surface is set here, so
        // the caller has to choose one first.
        using var _ = m.At(0, 0, 0, scale: size);
        m.Puff(0, 0, -0.015, 0.075, 0.006, 0.06, 2, 3);
        foreach (var (x, z) in new[] { (-0.048, 0.025), (-0.018, 0.048), (0.018, 0.048), (0.048, 0.025) })
            m.Puff(x, 0, z, 0.027, 0.006, 0.035, 2, 2);
    }

    public static void Track(MeshBuilder m)
    {
        m.Use(Shining, "12A8A0");
        // The stretch comes on top of the print's own scale: a thickness of 0.006 becomes 0.006 *
        // 1.5 * 2.5 = 0.0225, and the print grows longer but not wider.
        using (m.Stretched(1, 2.5, 1.3))
            PawPrint(m, 1.5);
    }

    public static void Pouffe(MeshBuilder m)
    {
        m.Use(Fabric, Teal);
        m.Puff(0, 0.175, 0, 0.46, 0.25, 0.46, 4);
        m.Use(Satin, Gold);
        m.Puff(0, 0.17, 0, 0.475, 0.025, 0.475, 4);
        m.Use(Wood, Walnut);
        foreach (var x in (double[])[-0.15, 0.15])
        foreach (var z in (double[])[-0.15, 0.15])
            m.Lathe(x, 0, z, [(0.018, 0), (0.032, 0.09)], 10);
    }

    /// <summary>A stool on which the cat sits at table height. The top of the seat is at the origin.</summary>
    public static void Stool(MeshBuilder m)
    {
        m.Use(Fabric, Teal);
        m.Puff(0, -0.035, 0, 0.32, 0.07, 0.32, 4);
        m.Use(Satin, Gold);
        m.Puff(0, -0.065, 0, 0.3, 0.025, 0.3, 4);
        m.Use(Wood, Walnut);
        for (var i = 0; i < 4; i++)
        {
            // The half step puts the legs at 45, 135, 225 and 315 degrees. They splay from 0.1 to
            // 0.15 on the way down.
            var (x, z) = Math.SinCos((i + 0.5) * Math.PI / 2);
            m.Bar((x * 0.1, -0.07, z * 0.1), (x * 0.15, -0.52, z * 0.15), 0.014);
        }
    }

    public static void DogBasket(MeshBuilder m)
    {
        m.Use(Fabric, Teal);
        m.Puff(0, 0.02, 0, 0.9, 0.05, 0.72, 2.6);
        m.Use(RawWood, Honey);
        // Two rolls leave a gap at the front of the basket. The lower one runs from 0.7 to 5.58
        // radians, which leaves 0.7 open on either side of straight ahead; the upper one starts
        // 0.1 later, ends 0.1 sooner, and lies 5 cm higher and a little further out.
        for (var i = 0; i < 2; i++)
            m.Tube(
                [
                    .. Enumerable
                        .Range(0, 17)
                        .Select(k => 0.7 + i * 0.1 + k * (4.88 - i * 0.2) / 16)
                        .Select(a => new Vector3(
                            (float)Math.Sin(a) * (0.46f + i * 0.015f),
                            0.03f + i * 0.05f,
                            (float)Math.Cos(a) * (0.37f + i * 0.015f)
                        )),
                ],
                0.03
            );
    }

    /// <summary>A still life that covers her portrait in the living room while the cat's mode is played.</summary>
    public static void HamInOils(MeshBuilder m)
    {
        m.Use(Matt, Bottle);
        m.Box(0, -0.49, 0.016, 0.78, 0.98, 0.006);
        m.Use(Matt, Porcelain);
        m.Puff(0, -0.17, 0.02, 0.66, 0.14, 0.006, 2, 4);
        // Squashed to 6 percent of its depth, the ham is 0.24 * 0.06 = 0.014 thick and passes for
        // paint.
        using (m.Tipped(0.03, -0.14, 0.022, roll: 15))
        using (m.Stretched(1.1, 1.2, 0.06))
            Ham(m);
    }

    public static void Bowl(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        // The profile climbs the outside and comes down inside to the middle. There is no
        // underside, so the bowl has to stand on something.
        m.Lathe(0, 0, 0, [(0.16, 0), (0.13, 0.08), (0.115, 0.08), (0.1, 0.025), (0, 0.02)]);
    }

    /// <summary>A ham with its bone sticking out at both ends.</summary>
    public static void Ham(MeshBuilder m)
    {
        m.Use(Gloss, "B8642E");
        m.Puff(0, 0.11, 0, 0.34, 0.24, 0.24, 2.6);
        m.Use(Satin, Ivory);
        m.Bar((-0.25, 0.11, 0), (0.25, 0.11, 0), 0.028);
        // The knobs sit 3 cm above and below the bone's axis, which is at 0.11, and overlap, so
        // they look like the ends of a bone.
        foreach (var x in (double[])[-0.26, 0.26])
        foreach (var y in (double[])[0.08, 0.14])
            m.Ball(x, y, 0, 0.075);
    }

    public static void Pea(MeshBuilder m)
    {
        m.Use(Gloss, Lime);
        m.Ball(0, 0.035, 0, 0.07);
    }

    // -- held or worn

    /// <summary>An inflatable bat, like a beach toy: it squeaks, and hurts nothing but pride.</summary>
    public static void Bat(MeshBuilder m)
    {
        m.Use(Gloss, SkyBlue);
        // The swell grows with the square of the way: the radius is 0.026 at the grip, 0.045
        // halfway and 0.1 at the far end, which the rounded cap then covers.
        m.Tube(
            Curve.Line((0, -0.1, 0), (0, 0.1, 0), (0, 0.3, 0), (0, 0.5, 0), (0, 0.68, 0)),
            0.1,
            20,
            swell: along => 0.26 + 0.74 * along * along
        );
        m.Use(Gloss, Sun);
        m.Ball(0, -0.1, 0, 0.085, 4);
        m.Puff(0, 0.68, 0, 0.212, 0.25, 0.212, 2.2, 8);
    }

    /// <summary>A broom for sweeping up the broken china, which is a job for whoever broke it.</summary>
    public static void Broom(MeshBuilder m)
    {
        // The stick ends at 0.52, inside the straw and under the band, so the joint is hidden.
        Broomstick(m);
        m.Use(Matt, Mustard);
        // In C#, -3 % 2 is -1, so odd tufts with a negative number move 1.6 cm back and those with
        // a positive one as far forward, while even ones stay in line. The roll fans them out from
        // 22 to -22 degrees.
        for (var tuft = -4; tuft <= 4; tuft++)
            using (m.Tipped(tuft * 0.014, 0.5, tuft % 2 * 0.016, roll: tuft * -5.5))
                m.Puff(0, 0.2, 0, 0.062, 0.42, 0.1, 3, 4);
        m.Use(Gloss, Teal);
        m.Puff(0, 0.52, 0, 0.17, 0.1, 0.14, 3, 4);
    }

    public static void Broomstick(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Bar((0, -0.12, 0), (0, 0.52, 0), 0.024, 10);
        m.Ball(0, -0.12, 0, 0.07);
    }

    /// <summary>The straw of the broom as a wig, upside down over her bun: a fringe in front, and long straw round the rest.</summary>
    public static void StrawWig(MeshBuilder m)
    {
        const int Tufts = 22;
        for (var tuft = 0; tuft < Tufts; tuft++)
        {
            // The half step makes the two sides mirror each other, with no tuft dead in front: the
            // first is at 8.2 degrees and the last at 351.8. fromFront is the shorter way round,
            // 8.2 for both.
            var angle = (tuft + 0.5) / Tufts * 360;
            var fromFront = Math.Min(angle, 360 - angle);
            // Within 50 degrees of the front the straw ends high, as a fringe: 8.2 degrees gives
            // 0.285. Elsewhere it hangs down to -0.03, -0.005 or 0.02 in turn, which makes the hem
            // ragged.
            var end = fromFront < 50 ? 0.29 - fromFront * 0.0006 : -0.03 + tuft % 3 * 0.025;
            m.Use(Matt, tuft % 2 == 0 ? Mustard : Mustard.Towards(Ivory, 0.25f));
            // Min holds the swell at 0.92 for the last fifth of a tuft. Without it the sine would
            // fall to 0 and the ends would thin to 0.6.
            using (m.At(0, 0, -0.03, yaw: angle))
                m.Tube(
                    Curve.Through(4, (0, 0.64, 0.03), (0, 0.58, 0.14), (0, 0.44, 0.195), (0, (0.44 + end) / 2, 0.2), (0, end, 0.225)),
                    0.036,
                    7,
                    swell: way => 0.6 + 0.55 * Math.Sin(Math.PI * Math.Min(0.8, way))
                );
        }
        m.Use(Gloss, Teal);
        m.Puff(0, 0.65, -0.03, 0.19, 0.11, 0.19, 3, 4);
        m.Use(Gloss, Tomato);
        m.Bar((0, 0.68, -0.03), (0, 0.79, -0.03), 0.024, 10);
    }

    public static void Lasso(MeshBuilder m)
    {
        m.Use(Matt, OldLace);
        m.Bar((0, 0, 0), (0.1, 0.3, 0), 0.012);
        // The loop's centre is one radius, 0.3, away from the end of the handle, so the rope meets
        // the handle at (0.1, 0.3, 0).
        m.Tube(Curve.Ring(0.4, 0.3, 0, 0.3, 20), 0.012, closed: true);
    }

    public static void SelfieStick(MeshBuilder m)
    {
        m.Use(Metal, Steel);
        m.Bar((0, -0.05, 0), (0, 0.45, 0.1), 0.011);
        m.Use(Gloss, Pink);
        m.Box(0, 0.45, 0.1, 0.11, 0.2, 0.02, 0.008);
        m.Use(Gloss, Soot);
        // The screen is as thick as the case but set 2 mm forward, so it shows on the front; the
        // lens and the lamp are on the other side.
        m.Box(0, 0.465, 0.102, 0.09, 0.17, 0.02);
        m.Puff(0, 0.6, 0.088, 0.05, 0.05, 0.016, 2.4, 5);
        m.Use(Glow, Color.White);
        m.Ball(0.034, 0.6, 0.089, 0.016, 3);
    }

    public static void WateringCan(MeshBuilder m)
    {
        m.Use(Satin, Teal);
        m.Lathe(0, -0.1, 0.13, [(0.09, 0), (0.08, 0.18), (0, 0.18)]);
        m.Bar((0, -0.06, 0.2), (0, 0.08, 0.4), 0.015);
        // Both ends of the handle are sunk into the can, whose wall is nearer the origin than they
        // are, so no joint shows.
        m.Tube(Curve.Through(3, (0, 0.06, 0.06), (0, 0.04, 0), (0, -0.04, 0), (0, -0.07, 0.05)), 0.01);
    }

    public static void ClawMarks(MeshBuilder m)
    {
        m.Use(Matt, "E8628C");
        // A stroke bulges about 1 cm outwards in the middle, to follow a rounded surface, and
        // swells from 0.3 of its radius at the ends to 1.3 there.
        foreach (var x in (double[])[-0.02, 0, 0.02])
            m.Tube(
                Curve.Through(2, (x + 0.016, 0.05, 0), (x, 0, 0.01), (x - 0.016, -0.05, -0.004)),
                0.0065,
                5,
                swell: t => 0.3 + Math.Sin(t * Math.PI)
            );
    }

    /// <summary>A saucepan worn upside down as a helmet. Its rim is at the origin.</summary>
    public static void Saucepan(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Lathe(0, 0, 0, [(0.118, 0), (0.118, 0.12), (0.105, 0.135), (0, 0.138)], 32);
        m.Use(Gloss, Ivory);
        // The lining's profile runs the opposite way to the outside's, from the centre to the rim,
        // so that it faces inwards. The ring below covers the 8 mm between the two at the rim.
        m.Lathe(0, 0, 0, [(0, 0.125), (0.11, 0.12), (0.11, 0)], 32);
        m.Tube(Curve.Ring(0, 0.002, 0, 0.116, 32), 0.008, 6, closed: true);
        m.Use(Gloss, Soot);
        m.Tube(Curve.Through(3, (-0.115, 0.025, 0), (-0.18, 0.03, 0), (-0.27, 0.045, 0)), 0.013, 8);
    }

    /// <summary>Her hair after the cat has styled it into a pair of cat's ears. The origin is the head bone.</summary>
    public static void HairInEars(MeshBuilder m)
    {
        foreach (var side in BothSides)
            using (m.Tipped(side * 0.105, 0.235, 0.035, roll: side * -24))
            using (m.Stretched(1, 1, 0.5))
            {
                m.Use(Satin, HerHair);
                m.Lathe(0, -0.02, 0, Curve.Soft(3, (0.07, 0), (0.068, 0.05), (0.045, 0.12), (0.012, 0.19), (0, 0.2)), 20);
                m.Use(Satin, "E4A0B4");
                // Before the squash the inner ear reaches 0.05 + 0.036 = 0.086 forwards and the
                // hair 0.07. Halved, that leaves the pink 8 mm in front of the hair.
                m.Lathe(0, 0, 0.05, Curve.Soft(3, (0.036, 0), (0.036, 0.035), (0.022, 0.09), (0, 0.14)), 16);
            }
    }

    /// <summary>A halo on a wire, for any head. The origin is the head bone.</summary>
    public static void Halo(MeshBuilder m)
    {
        m.Use(Satin, Color.White);
        // The wire ends at z = -0.065, inside the back of the ring, whose radius is 0.068.
        m.Tube(Curve.Through(4, (0, 0.06, -0.05), (0, 0.12, -0.08), (0, 0.175, -0.065)), 0.004, 6);
        m.Use(Gloss, "FFC21E");
        m.Tube(Curve.Ring(0, 0.175, 0, 0.068, 32), 0.0115, 10, closed: true);
    }

    /// <summary>Three scratches on each cheek that look like a cat's whiskers.</summary>
    public static void Whiskers(MeshBuilder m)
    {
        m.Use(Matt, "E23E6C");
        // The scratches of a cheek start 1.2 cm apart and end 3.4 cm apart, which fans them out
        // like whiskers. side mirrors the points as well as the place and the yaw.
        foreach (var side in BothSides)
            using (m.At(side * 0.072, -0.055, -0.038, side * 40))
                for (var i = -1; i < 2; i++)
                    m.Tube(
                        Curve.Through(
                            3,
                            (side * -0.03, i * 0.012, 0.004),
                            (side * 0.012, i * 0.02, 0.008),
                            (side * 0.06, i * 0.034 + 0.004, -0.014)
                        ),
                        0.0062,
                        5,
                        swell: t => 0.35 + Math.Sin(t * Math.PI)
                    );
    }

    /// <summary>A white flag whose stick is held at the origin.</summary>
    public static void WhiteFlag(MeshBuilder m)
    {
        m.Use(Satin, Honey);
        m.Bar((0, -0.1, 0), (0, 0.5, 0), 0.014);
        m.Use(Satin, Color.White);
        // At u = 0 the sine is 0, which keeps that edge of the cloth on the stick; 7 radians make
        // a little more than one wave. The flipped sheet gives the flag its other side.
        foreach (var flipped in (bool[])[false, true])
            m.Sheet(12, 2, (u, v) => new((float)u * 0.4f, 0.49f - (float)v * 0.27f, MathF.Sin((float)u * 7) * 0.025f), flipped: flipped);
    }

    public static void Plaster(MeshBuilder m)
    {
        m.Use(Matt, Ivory);
        foreach (var roll in (int[])[-35, 35])
            using (m.Tipped(0, 0, 0, roll: roll))
                m.Puff(0, 0, 0, 0.11, 0.03, 0.012, 5, 2);
    }

    /// <summary>A bump between a cat's ears, with a plaster on it.</summary>
    public static void Bump(MeshBuilder m)
    {
        m.Use(Satin, "F08C9E");
        m.Lathe(0, 0, 0, Curve.Soft(4, (0.052, 0), (0.062, 0.04), (0.056, 0.085), (0.032, 0.118), (0, 0.128)), 24);
        using (m.Tipped(0, 0.055, 0.06, pitch: -8))
            Plaster(m);
    }

    /// <summary>A ham on a stick, to grill over a fire that is 0.4 m above the grip.</summary>
    public static void HamOnAStick(MeshBuilder m)
    {
        m.Use(Matt, "8A5A34");
        m.Bar((0, -0.16, 0), (0, 0.5, 0), 0.013);
        // Puts the middle of the ham at 0.33 + 0.11 = 0.44, near the fire, and hides the end of
        // the stick, at 0.5, inside the meat.
        using var _ = m.At(0, 0.33, 0);
        Ham(m);
    }

    /// <summary>An iron standing on its soleplate, with the tip pointing ahead.</summary>
    public static void FlatIron(MeshBuilder m)
    {
        // The outlines lie in x and y, with the thickness in z. The tilt turns z upwards and -y
        // forwards, so the tip at y = -0.235 points ahead. It must end with this block, because
        // the handle and the flex are given in upright coordinates.
        using (m.Tipped(0, 0, 0, pitch: -90))
        {
            m.Use(Metal, Steel);
            m.Plate([.. Sole(1)], 0, 0.03, 0.008, hasBack: true);
            m.Use(Gloss, "17A8B8");
            m.Plate([.. Sole(0.86)], 0.03, 0.1, 0.03);
        }
        m.Use(Gloss, Soot);
        m.Tube(Curve.Through(4, (0, 0.08, 0.13), (0, 0.2, 0.12), (0, 0.215, 0), (0, 0.2, -0.11), (0, 0.08, -0.1)), 0.024, 7);
        m.Use(Gloss, Sun);
        m.Puff(0, 0.115, 0.07, 0.06, 0.03, 0.06, 3, 3);
        m.Use(Satin, Tomato);
        m.Tube(Curve.Through(4, (0, 0.17, -0.12), (0.03, 0.2, -0.2), (0.1, 0.1, -0.24), (0.16, 0.02, -0.2)), 0.009, 5);

        // The points go from one corner of the heel round the tip to the other corner, and the
        // straight heel closes the outline. size shrinks it about the origin, so the body at 0.86
        // stands back from the edge of the soleplate.
        static IEnumerable<(double, double)> Sole(double size) =>
            new (double X, double Y)[]
            {
                (-0.115, 0.15),
                (-0.125, 0.05),
                (-0.115, -0.05),
                (-0.075, -0.15),
                (0, -0.235),
                (0.075, -0.15),
                (0.115, -0.05),
                (0.125, 0.05),
                (0.115, 0.15),
            }.Select(at => (at.X * size, at.Y * size));
    }

    /// <summary>A string from her belt down to a cat's paw.</summary>
    public static void KiteString(MeshBuilder m)
    {
        m.Use(Satin, Color.White);
        m.Tube(Curve.Through(6, (0, 1.92, 0.05), (0.3, 1.5, 0.22), (0.8, 1.26, 0.34), (0.83, 1.1, 0.36)), 0.013);
    }

    /// <summary>A kite's tail that flutters from her feet in the wind.</summary>
    public static void KiteTail(MeshBuilder m)
    {
        var way = Curve.Through(6, (-0.93, 1.23, 0), (-1.04, 1.21, 0), (-1.17, 1.1, 0), (-1.3, 1.18, 0), (-1.46, 1.06, 0));
        m.Use(Satin, Color.White);
        m.Tube(way, 0.013);
        ReadOnlySpan<Color> colors = ["FF5CA8", "FFD23E", "35B6E8"];
        for (var i = 0; i < 3; i++)
        {
            m.Use(Satin, colors[i]);
            // Multiplying before dividing matters in whole numbers: with 25 points the bows would
            // be at 8, 16 and 24, the last being the end of the tail, whereas (i + 1) / 3 would
            // come to 0, 0 and 1.
            var at = way[(i + 1) * (way.Length - 1) / 3];
            // Two triangles, point to point, make a bow. The bows are turned by 30, 5 and -20
            // degrees, so that they seem to flutter.
            foreach (var side in (ReadOnlySpan<int>)[90, 270])
                using (m.Tipped(at.X, at.Y, at.Z, roll: side + 30 - i * 25))
                    m.Plate([(0, -0.01), (0.08, 0.15), (-0.08, 0.15)], -0.01, 0.01, 0.004, hasBack: true);
        }
    }

    /// <summary>Reins from the wool on a dog's muzzle to the paws of its rider, which are at x = ±0.07, y = 0.6 and z = 0.08.</summary>
    public static void Reins(MeshBuilder m)
    {
        // The colour has to match Bridle and Tangle, as it is the same wool.
        m.Use(Matt, "F06A9A");
        foreach (var side in BothSides)
            m.Tube(Curve.Through(5, (side * 0.07, 0.6, 0.08), (side * 0.125, 0.45, 0.25), (side * 0.068, 0.3, 0.425)), 0.013, 6);
    }

    /// <summary>Cream that turns the cat into a sundae, with a swirl between its ears.</summary>
    public static void CreamOnMuzzle(MeshBuilder m)
    {
        var cream = new Clay(0.03).Ball(V(0, 0.155, 0.055), V(0.165, 0.05, 0.13));
        // The front of the cream is rounded, so a drip starts further back the further it is from
        // the middle: z is 0.174 at x = 0.015 and 0.118 at x = -0.13.
        foreach (
            var (x, length) in (ReadOnlySpan<(double, double)>)[(-0.13, 0.1), (-0.07, 0.03), (0.015, 0.065), (0.085, 0.035), (0.135, 0.12)]
        )
            cream.Drips(V(x, 0.145, 0.175 - x * x * 3.4), length, 0.021);
        m.Use(Icing, "FF9CC4");
        m.Moulded(cream, 0.012);
        m.Use(Icing, Ivory);
        // 19 radians are about three turns. The factor 1 - t draws the spiral in to a point while
        // it climbs from 0.185 to 0.335, and its radius shrinks from 0.046 to 0.018.
        m.Tube(
            Line(54, t => V(Math.Sin(t * 19) * 0.1 * (1 - t), 0.185 + t * 0.15, 0.03 + Math.Cos(t * 19) * 0.085 * (1 - t))),
            0.04,
            10,
            swell: t => 1.15 - t * 0.7
        );
    }

    /// <summary>A cake with the print of her face in it.</summary>
    public static void SpoiltCake(MeshBuilder m)
    {
        CakePlate(m);
        // The cuts come last, so that they go through the crumbs as well. The flat one is at
        // 0.004, the height of the plate's top, and CutBall presses in the hollow that her face
        // has left.
        var left = new Clay(0.02)
            .Ball(V(0, 0.035, 0), V(0.165, 0.05, 0.16))
            .Ball(V(-0.1, 0.075, -0.07), 0.045)
            .Ball(V(0.02, 0.08, -0.12), 0.05)
            .Ball(V(0.115, 0.07, -0.04), 0.042)
            .Ball(V(-0.13, 0.035, 0.06), 0.036)
            .Ball(V(0.12, 0.025, 0.08), 0.04)
            .Cone(V(0.05, 0.03, 0.13), V(0.065, 0.0, 0.19), 0.03, 0.016)
            .Cone(V(-0.07, 0.03, 0.13), V(-0.085, 0.005, 0.175), 0.026, 0.014)
            .Cut(V(0, 0.004, 0), -Vector3.UnitY)
            .CutBall(V(0, 0.11, 0.03), V(0.112, 0.08, 0.118), 0.012);
        // No colour is given, because the function below paints by height: pink up to 0.035,
        // turning to cream by about 0.052.
        m.Use(Satin);
        m.Moulded(left, 0.011, at => Pink.Towards("FFF6E4", Math.Clamp((at.Y - 0.035f) * 60, 0, 1)));
        // From here the origin is the centre of CutBall's hollow; move the two together.
        using (m.At(0, 0.11, 0.03))
        {
            m.Use(Matt, "FFA6C8");
            // Stretches a bowl of radius 1 to the shape of the hollow. It is 3 to 4 mm smaller
            // than the cut, so that it lies in front of the clay and not behind it.
            using (m.Stretched(0.108, 0.077, 0.114))
                m.Lathe(0, 0, 0, Curve.Soft(3, (0, -1), (0.6, -0.8), (0.92, -0.39)), 32, inside: true);
            m.Use(Matt, "C8407C");
            foreach (var side in BothSides)
                m.Tube(
                    Line(20, t => Print(side * 0.038 + Math.Sin(t * Math.Tau) * 0.027, -0.025 + Math.Cos(t * Math.Tau) * 0.022)),
                    0.006,
                    6,
                    closed: true
                );
            m.Tube([Print(0, -0.01), Print(0, 0.02)], 0.011, 8);
            // The corners of the mouth are at z = 0.0425 and its middle at 0.06, further from the
            // eyes, which makes it a smile.
            m.Tube(Line(8, t => Print((t - 0.5) * 0.07, 0.06 - Math.Pow(t - 0.5, 2) * 0.07)), 0.0075, 6);
        }
        using var _ = m.Tipped(0.125, 0.075, -0.03, roll: -35);
        Cherry(m);

        // Finds the height of a point on the floor of the hollow, a little above the lining: the
        // middle gives -0.075, where the lining is at -0.077. x and z must stay inside an ellipse
        // of 0.108 by 0.114, as the root of a negative number would give NaN.
        static Vector3 Print(double x, double z) => V(x, -0.075 * Math.Sqrt(1 - Math.Pow(x / 0.108, 2) - Math.Pow(z / 0.114, 2)), z);
    }

    /// <summary>The cat's dinner bowl, marked with a paw print.</summary>
    public static void CatsBowl(MeshBuilder m)
    {
        m.Use(Gloss, Teal);
        m.Lathe(0, 0, 0, [(0, 0), (0.13, 0), (0.16, 0.1), (0.145, 0.1), (0.13, 0.07)], 24);
        m.Use(Gloss, "B98548");
        // The bowl is about 0.1325 in radius at this height, so the edge of the food is hidden in
        // the wall.
        m.Lathe(0, 0.075, 0, [(0.135, 0), (0, 0.001)]);
        m.Use(Gloss, Ivory);
        m.Tube(Curve.Ring(0, 0.1, 0, 0.152, 24), 0.01, 5, closed: true);
        using (m.Tipped(0, 0.052, 0.158, pitch: -90, yaw: 180))
            PawPrint(m, 0.85);
    }

    public static void Pin(MeshBuilder m)
    {
        m.Use(Metal, Steel);
        // Thins evenly from 1.1 to 0.1 of the radius, so the point is fine but still has some
        // width.
        m.Tube(Curve.Line((0, 0, 0), (0, 0.3, 0)), 0.012, 6, swell: along => 1.1 - along);
        m.Use(Gloss, Tomato);
        m.Ball(0, -0.02, 0, 0.09, 4);
    }
}
