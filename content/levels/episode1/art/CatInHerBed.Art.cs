/*
 * Builds the meshes for a quarrel over a bed: the trap and the potion, the cat under the quilt,
 * the fight in a cloud of dust, and the bedding and basket that follow. The methods are
 * independent of each other and add to the MeshBuilder they are given, with Use setting the
 * surface for the shapes after it. Cloth is made by functions that turn two fractions from 0 to 1
 * into a point, and basketwork by closed tubes. Fur, dust and PawPrint are shared between models.
 */
using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class CatInHerBed
{
    static readonly Color fur = Palette.CatsFur;

    static void Potion(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, "F0489A");
        m.Lathe(0, 0, 0, [(0, 0), (0.07, 0), (0.11, 0.05), (0.115, 0.11), (0.08, 0.17)]);
        m.Use(Surfaces.Gloss, "DDF1FA");
        // The neck starts with the radius and height at which the body ends, 0.08 at 0.17. The
        // cork starts at 0.27, a little below the rim at 0.28, so that it sits in the neck.
        m.Lathe(0, 0.17, 0, [(0.08, 0), (0.035, 0.04), (0.035, 0.1), (0.045, 0.11)]);
        m.Use(Surfaces.Matt, Palette.Oak);
        m.Lathe(0, 0.27, 0, [(0.03, 0), (0.038, 0.05), (0, 0.05)]);
    }

    static void Plank(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Soot);
        // The dark patch is 0.03 wider than the plank on every side and is drawn before the tilt,
        // so it stays flat on the floor. The tilt of 7 degrees moves the ends of the plank by
        // about 0.06, which brings one down to the patch and lifts the other.
        m.Box(0, 0.012, 0, 1.06, 0.006, 0.36);
        using var warped = m.Tipped(0, 0.07, 0, roll: 7);
        m.Use(Surfaces.RawWood, Palette.Cream);
        m.Box(0, 0, 0, 1, 0.03, 0.3);
        m.Use(Surfaces.Metal, Palette.Iron);
        foreach (var z in (ReadOnlySpan<double>)[-0.08, 0.08])
        {
            m.Bar((0.42, 0, z), (0.44, 0.11, z), 0.007);
            m.Puff(0.44, 0.11, z, 0.04, 0.012, 0.04, 2, 2);
        }
    }

    /// <summary>The shape of a cat under the quilt. Only its tail sticks out.</summary>
    static void Lump(MeshBuilder m)
    {
        m.Use(Surfaces.Quilt);
        m.Puff(0, 0, 0, 0.72, 0.2, 0.8, 2, 4);
        m.Puff(0, 0.03, 0, 0.6, 0.6, 0.72, 2, 5);
    }

    static void TailOfTheLump(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, fur);
        // The tail begins inside the larger puff of Lump, so its root is hidden as long as both
        // models are placed at the same point.
        m.Tube(Curve.Through(4, (0.1, 0.05, -0.25), (0.2, 0.16, -0.42), (0.22, 0.4, -0.4), (0.16, 0.52, -0.48), (0.08, 0.5, -0.52)), 0.035);
    }

    /// <summary>A ball of dust with a boot, a fist, a tail and a paw sticking out of it.</summary>
    static void Brawl(MeshBuilder m)
    {
        for (var i = 0; i < 40; i++)
        {
            // The height falls evenly from 1 to -0.95, and away is the radius of a ball at that
            // height, so the puffs form a shell. The divisor has to be 20.0: with whole numbers
            // the height would take only two values.
            var rise = 1 - i / 20.0;
            var away = 0.45 * Math.Sqrt(1 - rise * rise);
            m.Use(dust, i % 3 == 0 ? "DDD6E2" : Color.White);
            // Steps of 2.4 radians, close to the golden angle, keep the puffs from lining up in
            // columns.
            m.Ball(Math.Sin(i * 2.4) * away, rise * 0.42, Math.Cos(i * 2.4) * away, m.Between(0.36, 0.52));
        }
        Limb(-50, "8FC6DE", 0.04, "2E2438", (0.26, 0.12));
        Limb(125, "8FC6DE", 0.04, "2E2438", (0.26, 0.12));
        Limb(35, Palette.Mustard, 0.045, Palette.HerSkin, (0.15, 0.16));
        Limb(-105, fur, 0.045, Palette.Ivory, (0.14, 0.13));
        Limb(82, fur, 0.045, Palette.Ivory, (0.14, 0.13));

        // The cat looks out of the dust, and is enjoying itself.
        using var head = m.Tipped(-0.12, 0.2, 0.62, roll: 14);
        // The head's frame stays open to the end of the method. The limbs have to be drawn before
        // it, or they would be moved and tilted with the head.
        m.Use(Surfaces.Matt, fur);
        m.Puff(0, 0, 0, 0.38, 0.3, 0.26, 2, 4);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Matt, fur);
            m.Lathe(side * 0.11, 0.09, 0, [(0.07, 0), (0, 0.17)], 8);
            m.Use(Surfaces.Gloss, Palette.Sun);
            m.Puff(side * 0.075, 0.03, 0.11, 0.1, 0.08, 0.04, 2, 3);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Puff(side * 0.07, 0.03, 0.128, 0.02, 0.065, 0.015, 2, 2);
            m.Bar((side * 0.02, 0.06, 0.135), (side * 0.13, 0.1, 0.1), 0.011);
        }
        m.Use(Surfaces.Gloss, Color.White);
        m.Puff(0, -0.07, 0.11, 0.16, 0.06, 0.04, 2, 3);

        void Limb(double roll, Color sleeve, double radius, Color end, (double Width, double Height) size)
        {
            // The limb points up and is rolled about the middle of the cloud. It starts 0.4 out,
            // where the dust hides its open end.
            using var turned = m.Tipped(0, 0, 0.2, roll: roll);
            m.Use(Surfaces.Matt, sleeve);
            m.Tube(Curve.Through(3, (0, 0.4, 0), (0.07, 0.72, 0), (0, 0.95, 0)), radius);
            m.Use(Surfaces.Satin, end);
            // Whatever its width, the end starts 0.07 on one side of the limb and takes the rest
            // on the other. A boot of 0.26 reaches from -0.07 to 0.19, which gives it a toe.
            m.Puff(size.Width / 2 - 0.07, 0.98, 0, size.Width, size.Height, 0.11, 2.4, 3);
        }
    }

    static readonly Material dust = new("Dust of a brawl") { Roughness = 1, Glow = 0.25f };

    /// <summary>Her duvet after the fight: plain, white and as fat as a cloud.</summary>
    static void Duvet(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "FFFFFF");
        m.Sheet(
            40,
            24,
            (across, along) =>
            {
                // The angle runs from -90 to 90 degrees across the bed. Its sine is nearly flat at
                // the sides, so more of the columns fall where the cloth turns down.
                var angle = (across - 0.5) * Math.PI;
                // The high powers keep drop and ends near 0 until close to the border, so the top
                // stays level and then falls steeply. The puffs are 0 along the seams: four rows
                // along the bed, with seams at 1/6, 1/2 and 5/6 across it.
                double drop = Math.Pow(Math.Abs(Math.Sin(angle)), 12),
                    ends = Math.Pow(Math.Abs(along * 2 - 1), 8),
                    puffs = Math.Abs(Math.Sin(along * Math.PI * 4)) * Math.Abs(Math.Cos(across * Math.PI * 3));
                // The power is taken of the absolute value and the sign put back, because a
                // negative number to the power 0.8 is NaN. The duvet lies 0.1 off centre, from x =
                // -1.05 to 0.85.
                return new(
                    (float)(-0.1 + 0.95 * Math.Sign(angle) * Math.Pow(Math.Abs(Math.Sin(angle)), 0.8)),
                    (float)(0.08 + 0.05 * puffs - 0.46 * drop - 0.1 * ends),
                    (float)(-0.66 + along * 1.5)
                );
            },
            flipped: true
        );
    }

    /// <summary>A fat pillow behind the cat's back, and a blanket up to its chest.</summary>
    static void Covers(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "FFFFFF");
        using (m.Tipped(0, 0.38, -0.3, pitch: -14))
            m.Puff(0, 0, 0, 1.15, 0.75, 0.36, 3.4, 10);
        m.Use(Surfaces.Matt, "B4E4D4");
        var fall = Curve.Through(5, (0, 0.2, 0.1), (0, 0.21, 0.2), (0, 0.12, 0.31), (0, -0.02, 0.31), (0, -0.36, 0.22));
        m.Sheet(
            28,
            fall.Length - 1,
            (across, along) =>
            {
                var aside = across * 2 - 1;
                // The sheet has one row fewer than the curve has points, so each row edge meets
                // exactly one point. Rounding absorbs the small error of the fraction.
                var at = fall[(int)Math.Round(along * (fall.Length - 1))];
                // The cube leaves the middle alone and pulls down the sides: 0.125 halfway out, 1
                // at the edge. There a point above -0.02 drops to -0.02, and lower ones keep their
                // height.
                var sinks = Math.Pow(Math.Abs(aside), 3);
                return new(
                    (float)(aside * 0.62),
                    (float)(at.Y - sinks * Math.Max(0, at.Y + 0.02) + 0.02 * Math.Abs(Math.Sin(across * Math.PI * 5))),
                    (float)(at.Z - 0.1 * sinks)
                );
            },
            flipped: true
        );
        m.Use(Surfaces.Matt, "FFFFFF");
        // The roll lies over the upper end of the blanket and hides its bare edge. Its ends are at
        // 0.62, the half width used above.
        m.Tube(Curve.Through(7, (-0.62, 0, 0.02), (-0.45, 0.12, 0.06), (0, 0.2, 0.12), (0.45, 0.12, 0.06), (0.62, 0, 0.02)), 0.07, 10);
    }

    /// <summary>The cat's blanket. It fills the basket up to her chest when she sits in it, but is too short to cover her legs.</summary>
    static void Blanket(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "D8405C");
        m.Puff(0, 0.3, 0, 0.76, 0.54, 0.74, 2.4, 12);
        // The folds run along her legs.
        m.Puff(0, 0.412, 0.36, 0.52, 0.3, 0.76, 3, 22, at => at * (1 + 0.07f * MathF.Cos(at.X * 48)));
        m.Use(Surfaces.Matt, "A3213F");
        m.Tube(
            Curve.Through(7, (-0.37, 0.34, -0.1), (-0.32, 0.46, -0.06), (0, 0.58, 0), (0.32, 0.46, -0.06), (0.37, 0.34, -0.1)),
            0.04,
            10
        );
        // The prints lie close to the top of the part over her legs, at 0.412 + 0.3 / 2 = 0.562.
        // If that part changes height, they have to follow or they sink in or float.
        PawPrint(m, -0.09, 0.565, 0.28);
        PawPrint(m, 0.08, 0.555, 0.42);
        PawPrint(m, -0.07, 0.555, 0.57);
    }

    static void PawPrint(MeshBuilder m, double x, double y, double z)
    {
        m.Use(Surfaces.Matt, "FFE9D2");
        m.Puff(x, y, z, 0.085, 0.03, 0.07, 2, 4);
        // Four toes, at -1.5, -0.5, 0.5 and 1.5. The square sets the outer two 0.024 further back
        // than the inner two, in an arc that points to -z.
        for (var toe = -1.5; toe < 2; toe++)
            m.Puff(x + toe * 0.034, y, z - 0.07 + 0.012 * toe * toe, 0.028, 0.03, 0.045, 2, 3);
    }

    /// <summary>The cat's basket, made for nobody else: the front is low, so that the cat can look out.</summary>
    static void Basket(MeshBuilder m)
    {
        const int Rows = 5,
            Round = 144;
        for (var row = 0; row < Rows; row++)
        {
            var odd = row % 2;
            m.Use(Surfaces.Satin, odd == 0 ? "EDB766" : "C98638");
            // A row has 18 bulges, so 144 points give 8 to a bulge. Odd rows are shifted by half a
            // bulge, which makes the rows look woven.
            m.Tube(
                Around(0.34 + row * 0.016, (0.045 + row * 0.058, 0.04 + row * 0.044)),
                0.04,
                7,
                closed: true,
                swell: along => 1 + 0.22 * Math.Cos(along * Math.Tau * 18 + odd * Math.PI)
            );
        }
        // The rim is a plait.
        foreach (var strand in (ReadOnlySpan<double>)[0, Math.PI])
        {
            m.Use(Surfaces.Satin, strand == 0 ? "F3C67C" : "D89A48");
            m.Tube(Around(0.42, (0.335, 0.255), strand), 0.036, 7, closed: true);
        }
        m.Use(Surfaces.Satin, "D8405C");
        m.Puff(0, 0.09, 0, 0.7, 0.16, 0.7, 2.6, 10);
        m.Puff(0, 0.2, -0.12, 0.62, 0.3, 0.38, 2.4, 10);
        PawPrint(m, 0, 0.345, -0.08);

        static Vector3[] Around(double radius, (double Back, double Front) height, double? strand = null)
        {
            var line = new Vector3[Round];
            for (var i = 0; i < Round; i++)
            {
                // The height blends from back to front: low is 1 at angle 0, the front, only 0.125
                // at the sides and 0 at the back, so the dip is narrow. The 11 twists must stay a
                // whole number for the strand to meet its start. A strand of null means a plain
                // row without winding, which is not the same as 0, the first strand of the plait.
                double angle = i * Math.Tau / Round,
                    low = Math.Pow((1 + Math.Cos(angle)) / 2, 3),
                    twist = angle * 11 + (strand ?? 0),
                    wound = strand == null ? 0 : 0.022,
                    away = radius + wound * Math.Cos(twist);
                line[i] = new(
                    (float)(Math.Sin(angle) * away),
                    (float)(height.Back + (height.Front - height.Back) * low + wound * Math.Sin(twist)),
                    (float)(Math.Cos(angle) * away)
                );
            }
            return line;
        }
    }

    /// <summary>Her hair after the fight: two tufts that stand up like a cat's ears.</summary>
    static void Ruffled(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.HerHair);
        foreach (var side in BothSides)
            using (m.Tipped(side * 0.085, 0.25, 0.03, roll: side * -24))
                m.Lathe(0, 0, 0, [(0.062, -0.03), (0.058, 0.02), (0.036, 0.08), (0.012, 0.135), (0, 0.145)], 16);
    }

    static void Feathers(MeshBuilder m)
    {
        m.Use(dust, Color.White);
        // Place and pitch come from the builder's Between, while the yaw steps by 47 degrees, so
        // that neighbours in the loop don't point the same way.
        for (var i = 0; i < 46; i++)
            using (m.Tipped(m.Between(-0.8, 0.8), 0.03, m.Between(-0.6, 0.9), m.Between(-25, 25), i * 47))
                m.Puff(0, 0, 0, 0.05, 0.015, 0.16, 2, 2);
    }
}
