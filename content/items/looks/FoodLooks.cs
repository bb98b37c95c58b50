/*
 * Builds the meshes of food and drink in code, from measures in metres with the foot of a thing
 * near y = 0. The table pairs an item's name with the method that draws it, and shared shapes such
 * as the bottle and the shaker take a colour and a label to serve several items. A drawing method
 * picks a material with Use and then adds shapes, which take that material until the next Use, so
 * the order of calls matters. The bitten cake isn't in the table but is public, as are the bow,
 * the tin and the label wrap, so other classes may depend on their measures.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;
using static ItemName;

namespace Content.Items;

/// <summary>What can be eaten, drunk or thrown.</summary>
static class FoodLooks
{
    public static readonly (ItemName, Action<MeshBuilder>)[] All =
    [
        (ENERGY_DRINK, Can),
        (TOMATO, Tomato_),
        (EGG, Egg),
        (CAKE, Cake),
        (SWEETBOX, SweetBox),
        (SUGAR_CUBE, SugarCube),
        (SALT, static m => Shaker(m, "3E6FB5", Paintings.Salt)),
        (PEPPER, static m => Shaker(m, "3A363E", null)),
        (VINEGAR, static m => Bottle(m, "8A5A34", Sun, isFull: true)),
        (EMPTY_BOTTLE, static m => Bottle(m, "A9DCE6", Cream, isFull: false)),
        (WATER_BOTTLE, static m => Bottle(m, SkyBlue, Tomato, isFull: true)),
        (BrownCookies_Winter, Biscuits),
        (JELLO, Jelly),
        (COFFECUP, Coffee),
        (FISHFOOD, static m => Tin(m, "F2A83A", Paintings.FishFood, 0.15)),
    ];

    static void Can(MeshBuilder m)
    {
        m.Use(Metal, Steel);
        m.Lathe(0, 0, 0, [(0.030, 0), (0.038, 0.008), (0.038, 0.010)], 16);
        m.Lathe(0, 0.126, 0, [(0.038, 0), (0.031, 0.010), (0.033, 0.014), (0.029, 0.012), (0, 0.010)], 16);
        // The label is the can's side, with no metal behind it. It runs from 0.010 to 0.127, so it
        // meets the base and overlaps the lid, which starts at 0.126.
        m.Wrap(Paintings.Soda, 0, 0.010, 0, 0.0385, 0.117);
        // Wrap has switched to the material of the labels, so steel must be picked again for the
        // ring on the lid.
        m.Use(Metal, Steel);
        m.Puff(0.006, 0.141, 0, 0.026, 0.004, 0.016, 3, 2);
    }

    /// <summary>
    /// The underscore keeps this name apart from the imported colour Tomato, which a method of the
    /// same name would hide from the rest of the class.
    /// </summary>
    static void Tomato_(MeshBuilder m)
    {
        m.Use(Gloss, "E23A2A");
        // The cosine swells and shrinks the fruit by 3.5 % five times round, which gives it ribs.
        // The exponential presses a hollow 0.012 deep into the top around the stalk; it fades to
        // about 0.005 at 0.024 from the axis.
        m.Puff(
            0,
            0.045,
            0,
            0.118,
            0.094,
            0.118,
            2.3,
            6,
            static p =>
                p * (1 + 0.035f * MathF.Cos(MathF.Atan2(p.Z, p.X) * 5))
                - new Vector3(0, p.Y > 0 ? 0.012f * MathF.Exp(-(p.X * p.X + p.Z * p.Z) / 0.0006f) : 0, 0)
        );
        m.Use(Surfaces.Leaf, "5E9A3A");
        for (var i = 0; i < 5; i++)
        {
            var (s, c) = Math.SinCos(i * Math.Tau / 5);
            // A leaf runs outwards along (c, s) with v and sideways along (-s, c) with u. The sine
            // sets its width: about 0.007 at the stalk, 0.024 near the middle and 0.001 at the
            // tip.
            m.Sheet(
                2,
                3,
                (u, v) =>
                    new(
                        (float)(c * v * 0.046 - s * (u - 0.5) * 0.024 * Math.Sin(v * 2.8 + 0.3)),
                        (float)(0.086 + 0.010 * Math.Sin(v * 3.2)),
                        (float)(s * v * 0.046 + c * (u - 0.5) * 0.024 * Math.Sin(v * 2.8 + 0.3))
                    )
            );
        }
        m.Bar((0, 0.080, 0), (0.008, 0.108, 0.004), 0.005, 5);
    }

    static void Egg(MeshBuilder m)
    {
        m.Use(Gloss, "FFF0DA");
        // The tilt holds for this one shape. The profile is widest below half its height, which
        // makes the lower end the blunt one.
        using (m.Tipped(-0.016, 0.004, 0, roll: -28))
            m.Lathe(
                0,
                0,
                0,
                Curve.Soft(4, (0, 0), (0.020, 0.004), (0.033, 0.020), (0.034, 0.040), (0.027, 0.066), (0.014, 0.086), (0, 0.094)),
                32,
                exact: true
            );
    }

    /// <summary>
    /// A round cake looks right with 22 sides. The bite needs 120, because its tooth marks are
    /// finer than so coarse a rim could follow.
    /// </summary>
    static void Cake(MeshBuilder m) => Cake(m, sides: 22, left: null);

    /// <summary>A cake with a bite out of its front, taken by somebody with a large mouth.</summary>
    public static void BittenCake(MeshBuilder m) =>
        Cake(
            m,
            sides: 120,
            static angle =>
            {
                // The bite is a circle whose centre lies this far from the cake's axis, beyond the
                // rim, towards positive z.
                const double Away = 0.24;
                // Brings the angle from the middle of the bite into the range -π to π, so that the
                // test for its width works on both sides.
                var off = Math.IEEERemainder(angle - Math.PI / 2, Math.Tau);
                // The radius of the bite, with a scallop 0.008 deep every 15 degrees for the
                // teeth.
                var teeth = 0.187 + 0.008 * Math.Abs(Math.Sin(off * 12));
                var beside = Away * Math.Sin(off);
                // Finds where a ray from the axis first meets the bite's circle, as a share of the
                // rim's 0.152. Straight ahead that is (0.24 - 0.187) / 0.152, or about 0.35. The
                // second test keeps the root from going negative. The first is needed behind the
                // cake, where the ray's line also crosses the circle, but at a negative distance.
                return Math.Abs(off) > 1.2 || Math.Abs(beside) > teeth
                    ? 1
                    : Math.Min(1, (Away * Math.Cos(off) - Math.Sqrt(teeth * teeth - beside * beside)) / 0.152);
            }
        );

    /// <param name="left">How much of the cake is left at a given angle, from 0 for nothing to 1 for everything up to the rim.</param>
    static void Cake(MeshBuilder m, int sides, Func<double, double>? left)
    {
        // The plate is drawn without the bite, so it stays whole under either cake.
        m.Use(Gloss, Porcelain);
        m.Lathe(0, 0, 0, [(0, 0), (0.10, 0), (0.19, 0.010), (0.20, 0.016), (0.10, 0.010), (0, 0.010)], 22);
        m.Use(Matt, "A8683C");
        m.Lathe(0, 0.012, 0, [(0.150, 0), (0.152, 0.10)], sides, left);
        m.Use(Gloss, Ivory);
        m.Lathe(0, 0.055, 0, [(0.1525, 0), (0.156, 0.006), (0.1525, 0.014)], sides, left, exact: true);
        // Icing with drips.
        m.Use(Gloss, Pink);
        m.Sheet(
            sides * 2,
            3,
            (u, v) =>
            {
                var (s, c) = Math.SinCos(u * Math.Tau);
                // Eleven drips, from 0.016 to 0.050 long. The cube makes them narrow with wide
                // gaps, and the inner sine shifts them so that they aren't evenly spaced.
                var drip = 0.016 + 0.034 * Math.Pow(0.5 + 0.5 * Math.Cos(u * Math.Tau * 11 + Math.Sin(u * 19)), 3);
                var share = left?.Invoke(u * Math.Tau) ?? 1;
                // Where the cake is bitten, the icing ends in a short, even edge instead of drips.
                if (share < 1)
                    drip = 0.012;
                // Up to v = 0.4 the sheet is a flat ring on top; after that it hangs down the
                // side. Both parts shrink with the share that is left, to follow the bite.
                var out_ = (v < 0.4 ? 0.140 + v * 0.05 : 0.1605) * share;
                return new((float)(c * out_), (float)(v < 0.4 ? 0.122 : 0.120 - (v - 0.4) / 0.6 * drip), (float)(s * out_));
            },
            closed: true
        );
        // Fills the middle of the top. It starts at 0.142, just under the ring's inner edge at
        // 0.140, so no gap shows.
        m.Lathe(0, 0.121, 0, [(0.142, 0), (0, 0.004)], sides, left);
        for (var i = 0; i < 8; i++)
        {
            // Leaves out cream and cherry where the rim is gone. For the bitten cake that drops i
            // = 1, 2 and 3, at shares of about 0.6, 0.35 and 0.6. For the whole cake the
            // comparison with null is false, so all eight stay.
            if (left?.Invoke(i * Math.Tau / 8) < 1)
                continue;
            var (s, c) = Math.SinCos(i * Math.Tau / 8);
            m.Use(Gloss, Ivory);
            m.Lathe(
                c * 0.118,
                0.120,
                s * 0.118,
                [(0.022, 0), (0.024, 0.010), (0.012, 0.026), (0, 0.036)],
                9,
                static a => 1 + 0.14 * Math.Cos(a * 5)
            );
            m.Use(Gloss, "D8263A");
            m.Ball(c * 0.118, 0.160, s * 0.118, 0.024, 3);
        }
        // The candle stands on the axis, which the bite doesn't reach.
        m.Use(Gloss, SkyBlue);
        m.Lathe(0, 0.122, 0, [(0.010, 0), (0.010, 0.090), (0, 0.092)], 8);
        m.Use(Glow, "FFD87A");
        m.Lathe(0, 0.216, 0, [(0, 0), (0.011, 0.014), (0.006, 0.034), (0, 0.050)], 8);
    }

    static void SweetBox(MeshBuilder m)
    {
        m.Use(Gloss, Teal);
        m.Box(0, 0, 0, 0.22, 0.060, 0.16, 0.008);
        m.Use(Gloss, Pink);
        m.Box(0, 0.058, 0, 0.232, 0.022, 0.172, 0.008);
        m.Use(Gloss, Sun);
        // The ribbons are boxes through the whole present, 0.003 longer than the lid and 0.0025
        // higher than its top at 0.080, so just a thin layer of them shows.
        m.Box(0, 0.0005, 0, 0.028, 0.082, 0.175, 0.003);
        m.Box(0, 0.0005, 0, 0.235, 0.082, 0.028, 0.003);
        Bow(m, 0.082, 0.055);
    }

    /// <summary>A ribbon bow at height <paramref name="y"/>.</summary>
    public static void Bow(MeshBuilder m, double y, double size)
    {
        foreach (var side in BothSides)
        {
            // The loop leaves the middle and comes back to it; the knot, added last, covers where
            // the ends meet.
            m.Tube(
                Curve.Through(
                    4,
                    (0, y, 0),
                    (side * size * 0.7, y + size * 0.65, size * 0.15),
                    (side * size * 1.25, y + size * 0.45, 0),
                    (side * size * 0.8, y + size * 0.08, -size * 0.1),
                    (0, y + 0.004, 0)
                ),
                size * 0.16,
                6
            );
            m.Tube(
                Curve.Through(3, (0, y, 0), (side * size * 0.5, y + 0.004, size * 0.5), (side * size * 0.8, y + 0.002, size * 1.0)),
                size * 0.11,
                5
            );
        }
        m.Ball(0, y + size * 0.12, 0, size * 0.5, 3);
    }

    static void SugarCube(MeshBuilder m)
    {
        m.Use(Matt, "FFFDF6");
        m.Box(0, 0, 0, 0.048, 0.048, 0.048, 0.005);
        // The grains stay within 0.02 of the middle, clear of the cube's edge at 0.024.
        for (var i = 0; i < 14; i++)
            m.Ball(m.Between(-0.02, 0.02), 0.0485, m.Between(-0.02, 0.02), 0.005, 1);
        m.Use(Satin, Pink);
        m.Box(0, 0.006, 0, 0.0495, 0.020, 0.0495, 0.004);
    }

    static void Shaker(MeshBuilder m, Color color, Vector4? label)
    {
        m.Use(Gloss, color);
        m.Lathe(0, 0, 0, [(0.034, 0), (0.037, 0.006), (0.032, 0.090)], 14);
        // Without a label the shaker stays plain, as for pepper. The last radius is smaller
        // because the body narrows towards the top.
        if (label is { } part)
            m.Wrap(part, 0, 0.014, 0, 0.0375, 0.066, 0.0345);
        m.Use(Metal, Steel);
        m.Lathe(0, 0.090, 0, [(0.034, 0), (0.035, 0.014), (0.022, 0.034), (0, 0.040)], 14);
        m.Use(Matt, Soot);
        // 1.257 is about a fifth of a full turn, so the holes form an even ring. Their height
        // matches the slope of the cap at that radius.
        for (var i = 0; i < 5; i++)
            m.Ball(Math.Cos(i * 1.257) * 0.012, 0.1265, Math.Sin(i * 1.257) * 0.012, 0.005, 1);
    }

    static void Bottle(MeshBuilder m, Color color, Color cap, bool isFull)
    {
        m.Use(Gloss, color);
        m.Lathe(0, 0, 0, [(0.036, 0), (0.043, 0.008), (0.043, 0.130), (0.036, 0.155), (0.016, 0.190), (0.016, 0.225)], 16);
        m.Use(Gloss, cap);
        m.Lathe(0, 0.222, 0, [(0.020, 0), (0.020, 0.022), (0, 0.024)], 12);
        m.Use(Matt, Ivory);
        // The label stands 0.0006 proud of the glass, and the waves a little further out, so that
        // neither sinks into the surface below.
        if (isFull)
            m.Lathe(0, 0.040, 0, [(0.0436, 0), (0.0436, 0.065)], 16, exact: true);
        // The colour decides the picture: sky blue gets waves, another full bottle gets a round
        // spot front and back, and the empty one gets nothing. Giving the water bottle another
        // colour would therefore change its label too.
        if (color == SkyBlue)
        {
            // Waves on the label.
            m.Use(Matt, "2D7FC4");
            for (var i = 0; i < 2; i++)
                m.Lathe(0, 0.056 + i * 0.024, 0, [(0.0440, 0), (0.0440, 0.008)], 16, exact: true);
        }
        else if (isFull)
        {
            m.Use(Gloss, "7A3A24");
            foreach (var z in BothSides)
                m.Puff(0, 0.072, z * 0.0425, 0.036, 0.036, 0.008, 2.2, 3);
        }
    }

    static void Biscuits(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Lathe(0, 0, 0, Curve.Soft(3, (0.065, 0), (0.098, 0.05), (0.098, 0.11), (0.075, 0.155)), 18);
        m.Use(Matt, Ivory);
        // Three stars, a third of a turn apart. The outer turn goes round the jar, the inner one
        // moves to its surface and crosses three bars into six points. A bar starts at -0.022,
        // half its length, so that it turns about its middle.
        for (var i = 0; i < 3; i++)
            using (m.Tipped(0, 0.085, 0, yaw: i * 120))
                for (var arm = 0; arm < 3; arm++)
                    using (m.Tipped(0, 0, 0.0985, roll: arm * 60))
                        m.Box(0, -0.022, 0, 0.007, 0.044, 0.005, 0.001);
        m.Use(Matt, "B87A40");
        for (var i = 0; i < 5; i++)
            using (m.Tipped(Math.Cos(i * 1.4) * 0.036, 0.165, Math.Sin(i * 1.4) * 0.036, pitch: 50 + i * 14, yaw: i * 80))
                m.Lathe(0, 0, 0, [(0.034, 0), (0.038, 0.006), (0.034, 0.013), (0, 0.015)], 12);
        m.Use(Gloss, Ivory);
        m.Lathe(0, 0.152, 0, [(0.078, 0), (0.082, 0.008), (0.074, 0.012)], 18);
    }

    static void Jelly(MeshBuilder m)
    {
        m.Use(Gloss, Porcelain);
        m.Lathe(0, 0, 0, [(0.09, 0), (0.165, 0.010), (0.172, 0.016), (0.09, 0.010), (0, 0.010)], 20);
        m.Use(Gloss, "6FD04A");
        // Eight flutes need many sides: 64 gives eight to a flute.
        m.Lathe(
            0,
            0.012,
            0,
            Curve.Soft(4, (0.135, 0), (0.132, 0.030), (0.110, 0.095), (0.085, 0.125), (0.040, 0.140), (0, 0.138)),
            64,
            static a => 1 + 0.06 * Math.Cos(a * 8),
            exact: true
        );
    }

    static void Coffee(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        // The profile climbs the outside, turns over the lip and goes a little way down inside.
        // The coffee's surface at 0.082 closes the cup, so it has no inner floor.
        m.Lathe(0, 0, 0, [(0.040, 0), (0.044, 0.006), (0.048, 0.095), (0.044, 0.096), (0.042, 0.080)], 16);
        m.Tube(Curve.Through(4, (0.046, 0.080, 0), (0.080, 0.078, 0), (0.080, 0.028, 0), (0.044, 0.024, 0)), 0.008, 6);
        m.Use(Gloss, "5A3018");
        m.Lathe(0, 0.082, 0, [(0.043, 0), (0, 0.001)], 14);
        m.Use(Matt, Ivory);
        // Two wisps of steam. The swell makes them thickest near the middle and thin at the top.
        foreach (var (x, z) in (ReadOnlySpan<(double, double)>)[(-0.012, 0.004), (0.014, -0.006)])
            m.Tube(
                Curve.Through(4, (x, 0.095, z), (x + 0.012, 0.120, z), (x - 0.010, 0.145, z), (x + 0.008, 0.172, z)),
                0.006,
                5,
                swell: static t => Math.Sin(0.4 + t * 2.6)
            );
    }

    /// <summary>A tin with a label all round.</summary>
    public static void Tin(MeshBuilder m, Color color, Vector4 label, double height)
    {
        // The label is the side between base and lid, so the height must be more than 0.024. The
        // lid rises 0.018 above the given height: a tin of 0.15 ends at 0.168.
        m.Use(Gloss, color);
        m.Lathe(0, 0, 0, [(0.044, 0), (0.047, 0.005), (0.047, 0.012)], 16);
        m.Lathe(0, height - 0.012, 0, [(0.047, 0), (0.050, 0.004), (0.050, 0.020), (0.012, 0.030), (0, 0.030)], 16);
        m.Wrap(label, 0, 0.012, 0, 0.047, height - 0.024);
    }

    /// <summary>Wraps a label round a thing. <paramref name="label"/> is its part of the one picture that holds all labels.</summary>
    public static void Wrap(this MeshBuilder m, Vector4 label, double x, double y, double z, double radius, double height, double top = 0)
    {
        // This material stays in use afterwards, so callers must pick their own again before they
        // add more shapes.
        m.Use(Paintings.Material);
        m.Wrapped(x, y, z, radius, height, label, top);
    }
}
