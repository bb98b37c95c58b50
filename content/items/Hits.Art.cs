/*
 * Builds the meshes that the reels in Hits hang on her or throw off her. The reels hand these
 * methods to Prop, and each shape is added to the MeshBuilder that the method receives. A material
 * and colour set with Use hold for the shapes after it, and a frame from Tipped, At or Stretched
 * holds until it is disposed, so the order of calls and the extent of each using matter. Larger
 * shapes reuse smaller ones: the skunk's pupils are hearts, and both slices of toast come from one
 * outline. Nothing is random, so a shape comes out the same each time.
 */
using Content.Pictures;
using static Content.People.Forms;
using static Content.Pictures.Surfaces;

namespace Content.Items;

/// What a hit leaves on her: popcorn and toast, a cake for a hat, a fried egg on each lens of her glasses.
static partial class Hits
{
    /// <summary>Colours of the cake that she wears, and of the pieces that fly off it.</summary>
    const string Frosting = "FF8CC0",
        Sponge = "A8683C";

    /// <summary>Corn before it pops. The bottom of its pan is at the origin.</summary>
    static void Corn(MeshBuilder m)
    {
        m.Use(Gloss, "FFC21E");
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = Math.SinCos(i * 2.4);
            // The square root spreads the grains evenly over the disc instead of crowding them in
            // the middle; the step of 2.4 radians keeps them from lining up in spokes.
            var away = 0.15 * Math.Sqrt(i / 26.0);
            // The heap is a dome: 0.29 high in the middle and about 0.25 at its edge.
            m.Ball(cos * away, 0.29 - away * away * 2, sin * away, 0.05, 2);
        }
    }

    /// <summary>The popped corn: more than the pan can hold.</summary>
    static void Popcorn(MeshBuilder m)
    {
        for (var i = 0; i < 56; i++)
        {
            var (sin, cos) = Math.SinCos(i * 2.4);
            var away = 0.27 * Math.Sqrt(i / 56.0);
            // The pieces reach 0.27 out, against 0.15 for the raw corn, and i % 3 lifts neighbours
            // to different heights so that the heap looks rough. The frame ends with each turn of
            // the loop, so the tilts don't add up.
            using var piece = m.Tipped(cos * away, 0.43 - away * away * 3 + i % 3 * 0.015, sin * away, pitch: i * 50, yaw: i * 77);
            PieceOfPopcorn(m);
        }
    }

    /// <summary>
    /// Four pale lobes, every other one raised by 0.012, around a yellow heart that shows below and
    /// between them. It serves both for the heap in the pan and for the pieces that fly.
    /// </summary>
    static void PieceOfPopcorn(MeshBuilder m)
    {
        m.Use(Satin, "FFFAE8");
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 4);
            m.Ball(cos * 0.024, i % 2 * 0.012, sin * 0.024, 0.052, 2);
        }
        m.Use(Gloss, "FFB81F");
        m.Ball(0, -0.012, 0, 0.046, 2);
        m.Ball(0, 0.028, 0, 0.026, 2);
    }

    /// <summary>A skunk in love, hugging the person beside it. The origin is in its head.</summary>
    static void Skunk(MeshBuilder m)
    {
        Color fur = "3A3350",
            white = "FFFDF4";
        var body = new Clay(0.035)
            .Ball(V(0, 0.005, 0), V(0.1, 0.092, 0.088))
            .Ball(V(-0.058, -0.03, 0.015), V(0.054, 0.042, 0.05))
            .Ball(V(0.058, -0.03, 0.015), V(0.054, 0.042, 0.05))
            .Ball(V(0.004, -0.03, 0.08), V(0.036, 0.028, 0.046))
            .Ball(V(-0.072, 0.088, -0.015), V(0.032, 0.036, 0.018), melt: 0.012)
            .Ball(V(0.072, 0.088, -0.015), V(0.032, 0.036, 0.018), melt: 0.012)
            .Cone(V(-0.005, -0.1, -0.015), V(-0.045, -0.25, -0.02), 0.058, 0.09)
            // One of the skunk's arms goes round her neck, with its fingers spread.
            .Cone(V(0.02, -0.13, 0.03), V(0.1, -0.168, 0.12), 0.032, 0.028, 0.025)
            .Cone(V(0.1, -0.168, 0.12), V(0.2, -0.15, 0.128), 0.028, 0.03, 0.02)
            .Ball(V(0.215, -0.148, 0.134), V(0.034, 0.04, 0.026))
            .Cone(V(0.225, -0.125, 0.14), V(0.262, -0.115, 0.142), 0.014, 0.013, 0.008)
            .Cone(V(0.228, -0.148, 0.142), V(0.27, -0.148, 0.145), 0.014, 0.013, 0.008)
            .Cone(V(0.225, -0.17, 0.14), V(0.26, -0.181, 0.142), 0.014, 0.013, 0.008)
            // One of the skunk's legs goes round her waist; the other hangs down.
            .Ball(V(0.005, -0.285, 0.04), V(0.062, 0.055, 0.06))
            .Cone(V(0.03, -0.3, 0.07), V(0.105, -0.325, 0.115), 0.038, 0.03)
            .Ball(V(0.135, -0.318, 0.125), V(0.046, 0.03, 0.03), melt: 0.02)
            .Cone(V(-0.085, -0.29, 0.02), V(-0.09, -0.37, 0.04), 0.052, 0.032)
            .Ball(V(-0.088, -0.395, 0.065), V(0.033, 0.026, 0.052), melt: 0.02);
        m.Use(Satin, fur);
        m.Moulded(
            body,
            0.006,
            at =>
            {
                // The stripe's half width grows from 0.006 at the origin's height to 0.04 at 0.1
                // above it, with a soft edge 0.008 wide. It stops below -0.02, so the body stays
                // dark.
                var blaze = at.Y > -0.02 ? Smooth(0.004, -0.004, Math.Abs(at.X) - Mix(0.006, 0.04, Smooth(0, 0.1, at.Y))) : 0;
                var muzzle = Smooth(1.06, 0.94, ((at - V(0.004, -0.045, 0.1)) / V(0.042, 0.03, 0.05)).Length());
                // The centre takes its z from the point itself, so depth doesn't count: the bib is
                // an ellipse seen from the front. The test of z keeps it off the back.
                var bib = at.Z > 0 ? Smooth(1.1, 0.9, ((at - V(-0.052, -0.192, at.Z)) / V(0.046, 0.074, 1)).Length()) : 0;
                // The strongest patch wins. Adding them up could go past 1 where two overlap.
                return fur.Towards(white, Math.Max(blaze, Math.Max(muzzle, bib)));
            }
        );
        foreach (var side in BothSides)
        {
            m.Use(Satin, "FF8FB0");
            Lies(side * 0.073, 0.09, 0.036, 0.042, 0.012);
            m.Use(Gloss, white);
            Lies(side * 0.045, 0.022, 0.058, 0.07, 0.03);
            m.Use(Gloss, "FF3D78");
            // An eye is 0.03 deep and centred on the fur, so its front is 0.015 out; at 0.0145 the
            // pupil just breaks through it. Both pupils are moved by +0.006 in x, towards the
            // person being hugged.
            using (m.Tipped(side * 0.045 + 0.006, 0.02, body.FrontAt(side * 0.045, 0.022).Z + 0.0145, yaw: side * 14))
                Heart(m, 0.04);
        }
        m.Use(Gloss, "FF6F9C");
        Lies(0.004, -0.014, 0.034, 0.026, 0.026);
        m.Use(Matt, fur);
        m.Tube(Curve.Through(4, OnIts(-0.022, -0.036), OnIts(0.004, -0.047), OnIts(0.03, -0.036)), 0.0035, 6);
        Plume(m, fur, white);

        // Centres a puff on the front surface of the body, so half its depth stands out. Features
        // keep to the face if the clay is reshaped.
        void Lies(double x, double y, double width, double height, double depth) =>
            m.Puff(x, y, body.FrontAt(x, y).Z, width, height, depth, 2, 7);

        (double, double, double) OnIts(double x, double y) => (x, y, body.FrontAt(x, y).Z);
    }

    /// <summary>The skunk's tail, as large as the rest of it: bushy, with a white heart.</summary>
    static void Plume(MeshBuilder m, Color fur, Color white)
    {
        var along = Curve.Through(
            4,
            (-0.1, -0.29, 0.045),
            (-0.19, -0.3, 0.064),
            (-0.255, -0.2, 0.086),
            (-0.265, -0.07, 0.096),
            (-0.25, 0.05, 0.094),
            (-0.275, 0.15, 0.072),
            (-0.34, 0.2, 0.044),
            (-0.42, 0.195, 0.012)
        );
        Clay tail = new(0.03),
            heart = new(0.03);
        // The third number of each point is the tail's thickness there.
        for (var i = 1; i < along.Length; i++)
        {
            Vector3 a = along[i - 1],
                b = along[i];
            tail.Cone(a with { Z = -0.1f }, b with { Z = -0.1f }, a.Z, b.Z);
            // The white core has 0.54 of the tail's thickness and is moved forward by 0.62 of it.
            // Its front therefore reaches 1.16 times the thickness and shows through the fur,
            // while from behind and at the sides the fur covers it.
            heart.Cone(a with { Z = a.Z * 0.62f - 0.1f }, b with { Z = b.Z * 0.62f - 0.1f }, a.Z * 0.54, b.Z * 0.54);
        }
        m.Use(Satin, fur);
        m.Moulded(tail, 0.008);
        m.Use(Satin, white);
        m.Moulded(heart, 0.008);
    }

    /// <summary>
    /// The hearts lie on the negative x side, away from her face, and lean more the farther out
    /// they are: 18 degrees at x = -0.2.
    /// </summary>
    static void Hearts(MeshBuilder m)
    {
        m.Use(Gloss, "FF3D78");
        foreach (var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(-0.12, 0.05, 0.09), (-0.06, 0.18, 0.15), (-0.2, 0.17, 0.08)])
            using (m.Tipped(x, y, 0, roll: -x * 90))
                Heart(m, size);
    }

    /// <summary>
    /// The outline is exactly as wide as size, and thickness and bevel scale with it. The origin
    /// isn't in the middle: the notch is about 0.16 of size above it and the tip about 0.53 below.
    /// </summary>
    public static void Heart(MeshBuilder m, double size) =>
        m.Plate(
            [
                .. Enumerable
                    .Range(0, 24)
                    .Select(i =>
                    {
                        var t = i * Math.Tau / 24;
                        var up = 13 * Math.Cos(t) - 5 * Math.Cos(2 * t) - 2 * Math.Cos(3 * t) - Math.Cos(4 * t);
                        return (16 * Math.Pow(Math.Sin(t), 3) * size / 32, up * size / 32);
                    }),
            ],
            0,
            size * 0.2,
            size * 0.06,
            hasBack: true
        );

    /// <summary>A slice of toast that stands on its edge.</summary>
    static void Toast(MeshBuilder m) => Bread(m, slice);

    /// <summary>The slice of toast without the corner that she has bitten off.</summary>
    static void BittenToast(MeshBuilder m) =>
        Bread(
            m,
            [
                .. slice[..4],
                .. Enumerable
                    .Range(0, 19)
                    .Select(i =>
                    {
                        // The bite is three teeth wide.
                        var (sin, cos) = Math.SinCos((-96 - i * 5) * Math.PI / 180);
                        // The sine is zero at i = 0, 6, 12 and 18, which makes three scallops. The
                        // arc runs from about (0.09, 0.108) on the right side to (0.002, 0.215) at
                        // the top, and so joins the points of the slice that are kept.
                        var away = 0.098 + 0.018 * Math.Abs(Math.Sin(i * Math.PI / 6));
                        return (0.1 + cos * away, 0.205 + sin * away);
                    }),
                .. slice[11..],
            ]
        );

    /// <summary>
    /// The crust is the full shape. The crumb is smaller but 0.004 thicker on each face, so it
    /// shows inside a brown rim. The butter is on the front only.
    /// </summary>
    static void Bread(MeshBuilder m, (double X, double Y)[] shape)
    {
        m.Use(Satin, "A85F26");
        Slice(1, 0.026, 0.012);
        m.Use(Matt, "F6CE86");
        Slice(0.85, 0.03, 0.005);
        m.Use(Gloss, "FFE14A");
        m.Box(-0.025, 0.05, 0.03, 0.055, 0.05, 0.014, 0.006);

        // Scales the outline about a height of 0.1 rather than the bottom edge. At 0.85 the crumb
        // runs from 0.015 to about 0.196, which leaves crust below as well as above.
        void Slice(double size, double thick, double bevel) =>
            m.Plate([.. shape.Select(at => (at.X * size, at.Y * size + 0.1 * (1 - size)))], -thick, thick, bevel, hasBack: true);
    }

    /// <summary>
    /// Starts at the bottom left and runs anticlockwise. BittenToast replaces points 4 to 10 by
    /// index, so adding, removing or reordering points here moves the bite.
    /// </summary>
    static readonly (double X, double Y)[] slice =
    [
        (-0.068, 0),
        (0.068, 0),
        (0.084, 0.006),
        (0.09, 0.022),
        (0.091, 0.1),
        (0.106, 0.122),
        (0.114, 0.148),
        (0.106, 0.178),
        (0.084, 0.199),
        (0.045, 0.21),
        (0, 0.213),
        (-0.045, 0.21),
        (-0.084, 0.199),
        (-0.106, 0.178),
        (-0.114, 0.148),
        (-0.106, 0.122),
        (-0.091, 0.1),
        (-0.09, 0.022),
        (-0.084, 0.006),
    ];

    /// <summary>A slice of tomato that stands upright, with its pips showing on both sides.</summary>
    static void TomatoSlice(MeshBuilder m)
    {
        using var upright = m.Tipped(0, 0, 0, pitch: 90);
        m.Use(Gloss, "D81E12");
        m.Lathe(0, 0, 0, [(0, -0.014), (0.07, -0.014), (0.08, 0), (0.07, 0.014), (0, 0.014)], 20);
        m.Use(Gloss, "FF8468");
        // The flesh is narrower than the skin but thicker, so it covers both faces and leaves a
        // red rim.
        m.Lathe(0, 0, 0, [(0, -0.017), (0.066, -0.015), (0.066, 0.015), (0, 0.017)], 20);
        for (var i = 0; i < 3; i++)
            using (m.At(0, 0, 0, yaw: i * 120))
            {
                m.Use(Gloss, "E0401E");
                m.Puff(0, 0, 0.036, 0.064, 0.042, 0.042, 2, 4);
                m.Use(Gloss, "FFE68A");
                // The pips are 0.05 long in a pocket 0.042 deep, so they poke out on both faces.
                // The outer two sit 0.006 nearer the middle to follow the pocket's curve.
                for (var seed = -1; seed <= 1; seed++)
                    m.Puff(seed * 0.017, 0, 0.037 - seed * seed * 0.006, 0.009, 0.05, 0.017, 2, 2);
            }
    }

    static void TomatoTop(MeshBuilder m)
    {
        m.Use(Gloss, "E8281A");
        m.Puff(0, 0.035, 0, 0.25, 0.19, 0.25, 2.2, 8);
        // The tomato's stalk and leaves.
        m.Use(Satin, "3E8E2E");
        m.Bar((0, 0.1, 0), (0.02, 0.185, 0), 0.014);
        for (var i = 0; i < 5; i++)
            using (m.Tipped(0, 0.137, 0, pitch: 9, yaw: i * 72))
                m.Puff(0, 0, 0.045, 0.045, 0.022, 0.11, 2, 3);
    }

    /// <summary>
    /// Faces along z, ready to hang in front of a lens. The second puff makes the white sag to
    /// -0.115, and the yolk is thick enough to bulge through it.
    /// </summary>
    static void FriedEgg(MeshBuilder m)
    {
        m.Use(Gloss, "FFFDF4");
        m.Puff(0, 0, 0, 0.16, 0.15, 0.025, 2, 4);
        m.Puff(0.02, -0.06, 0, 0.06, 0.11, 0.022, 2, 3);
        m.Use(Gloss, Yolk);
        m.Puff(0, 0.005, 0, 0.1, 0.1, 0.07, 2, 4);
    }

    /// <summary>
    /// A cap with its opening at the bottom and jagged teeth below the rim. Seven teeth of 0.064
    /// make 0.448, a little more than the rim's 0.415 or so, which leaves no gaps.
    /// </summary>
    static void EggShell(MeshBuilder m)
    {
        m.Use(Satin, "FFFDF4");
        m.Lathe(0, 0, 0, [(0, 0.02), (0.07, 0), (0.062, 0.05), (0.035, 0.09), (0, 0.1)]);
        for (var i = 0; i < 7; i++)
            using (m.At(0, 0, 0, yaw: i * 360 / 7.0))
                m.Plate([(0, -0.04), (0.032, 0.005), (-0.032, 0.005)], 0.06, 0.066, 0.001, hasBack: true);
    }

    static void ChickInAShell(MeshBuilder m)
    {
        // Turned over, the cap becomes a cup with its teeth pointing up, widened to go round the
        // chick. Both frames end here, so the chick itself stays upright and unstretched.
        using (m.Tipped(0, 0.06, 0, pitch: 180))
        using (m.Stretched(1.5, 1, 1.5))
            EggShell(m);
        m.Use(Satin, "FFD21F");
        m.Ball(0, 0.09, 0, 0.16, 4);
        m.Ball(0, 0.19, 0.03, 0.125, 4);
        foreach (var side in BothSides)
        {
            m.Use(Satin, "FFD21F");
            using (m.Tipped(side * 0.1, 0.13, 0, roll: side * 35))
                m.Puff(0, 0, 0, 0.1, 0.04, 0.06, 2, 2);
            m.Use(Gloss, Palette.Ink);
            m.Ball(side * 0.03, 0.205, 0.082, 0.028, 2);
        }
        m.Use(Gloss, "F0601A");
        m.Puff(0, 0.175, 0.1, 0.045, 0.03, 0.06, 2, 2);
    }

    /// <summary>A party horn blown out to its full length. Only its end is still curled.</summary>
    static void PartyHorn(MeshBuilder m)
    {
        m.Use(Gloss, Palette.Tomato);
        m.Bar((0, 0, -0.035), (0, 0, 0.03), 0.0115, 14);
        for (var i = 0; i < 8; i++)
        {
            m.Use(Satin, i % 2 == 0 ? Palette.Sun : Palette.Teal);
            // The horn lies along z with its mouth end near the origin, so Crowns can blow it out
            // by scaling z alone.
            m.Bar((0, 0, i * 0.042 + 0.025), (0, 0, i * 0.042 + 0.067), 0.019, 16);
        }
        m.Use(Satin, Palette.Pink);
        // The curl starts at y = 0, z = 0.36 with the tube's own thickness, where the last stripe
        // ends, and winds inwards for about 1.4 turns.
        m.Tube(
            [
                .. Enumerable
                    .Range(0, 30)
                    .Select(i => (Angle: i / 29.0 * 8.6, Away: 0.052 - i / 29.0 * 0.036))
                    .Select(at => new Vector3(
                        0,
                        (float)(0.052 - Math.Cos(at.Angle) * at.Away),
                        (float)(0.36 + Math.Sin(at.Angle) * at.Away)
                    )),
            ],
            0.019,
            12
        );
    }

    /// <summary>The cake after it has landed on her head: two tiers slide apart, and the icing runs down over her bun.</summary>
    static void CakeHat(MeshBuilder m)
    {
        // The lower tier's icing peaks at 0.155, so the upper tier, set at 0.14, sinks into it and
        // no gap shows despite the opposite tilts.
        Tier(0.225, 0, 0, roll: 7);
        Tier(0.165, 0.03, 0.14, roll: -14);
        using var leans = m.Tipped(0.06, 0.28, 0, roll: -24);
        m.Use(Satin, "7CCBF5");
        m.Bar((0, 0, 0), (0, 0.17, 0), 0.018, 12);
        m.Use(Glow, Palette.Sun);
        m.Puff(0, 0.215, 0, 0.05, 0.1, 0.05, 2, 7);

        void Tier(double radius, double aside, double height, double roll)
        {
            using var askew = m.Tipped(aside, height, 0, roll: roll);
            m.Use(Satin, Sponge);
            // The profile ends at the top of the side, so the sponge is open above; the icing
            // closes it.
            m.Lathe(0, 0, 0, Curve.Soft(3, (0, 0), (radius * 0.9, 0), (radius, 0.03), (radius, 0.11)), 40, exact: true);
            m.Use(Satin, Palette.Ivory);
            m.Tube(Curve.Ring(0, 0.055, 0, radius, 40), 0.012, 8, closed: true);
            m.Use(Icing, Frosting);
            m.Sheet(96, 12, (round, down) => Runs(round * Math.Tau, down, radius), flipped: true, closed: true);
            for (var i = 0; i < 7; i++)
                using (m.At(0, 0, 0, yaw: i * 360 / 7.0 + 20))
                {
                    m.Use(Gloss, i % 2 == 0 ? Palette.Tomato : Palette.Ivory);
                    m.Ball(0, 0.17, radius - 0.035, 0.055, 6);
                }
        }

        // The icing runs from the middle to the rim, over it, and down in tongues with thick ends.
        static Vector3 Runs(double angle, double down, double radius)
        {
            // Seven tongues of uneven spacing and length, from 0 to 1.15. The angle has only whole
            // factors, so the icing meets itself after a full turn; a fractional factor would tear
            // the seam.
            var tongue = Math.Pow(0.5 + 0.5 * Math.Cos(angle * 7 + Math.Sin(angle * 2)), 1.6) * (0.75 + 0.4 * Math.Sin(angle * 3 + 1));
            const double Rim = 0.4;
            // Both branches give a distance of radius * 1.04 and a height of 0.115 at the rim, so
            // there is no step. Beyond it the icing bulges by up to 0.016, and at exactly 1 the
            // edge is pulled in by 0.02: for a radius of 0.225 it ends at 0.214, hidden inside the
            // sponge.
            var (away, height) =
                down < Rim
                    ? (radius * 1.04 * Math.Sin(down / Rim * Math.PI / 2), 0.115 + 0.04 * Math.Cos(down / Rim * Math.PI / 2))
                    : (
                        radius * 1.04 + 0.016 * Math.Sin((down - Rim) / (1 - Rim) * Math.PI) - (down == 1 ? 0.02 : 0),
                        0.115 - (0.035 + 0.13 * tongue) * (down - Rim) / (1 - Rim)
                    );
            return new((float)(Math.Sin(angle) * away), (float)height, (float)(Math.Cos(angle) * away));
        }
    }
}
