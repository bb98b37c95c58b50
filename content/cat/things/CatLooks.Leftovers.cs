/*
 * Draws the marks that thrown things leave on heads, the broken china, trophies and food, and the
 * balloon with its string. A method writes its shapes into the MeshBuilder it is given: Use picks
 * the surface and colour for the shapes that follow, and a transform holds until its using ends.
 * Soft shapes such as cream and milk are first built up in a Clay, which is then moulded into the
 * mesh. Small parts are shared: Splinter makes the shards, VaseShard rings the broken vase, and
 * CakePlate and Cherry go into the cake.
 */
using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.CatMode;

/// <summary>What the cat's throws leave on people's heads, and what the teacher holds at the end of a level.</summary>
static partial class CatLooks
{
    // -- left on her head by a throw; the origin is the head bone

    /// <summary>A mug stuck on her bun, which has knocked the mug's bottom out.</summary>
    public static void MugOnBun(MeshBuilder m)
    {
        const double Wide = 0.172,
            Thick = 0.018;
        // Heights of the broken edge at 13 places round the mug. They are kept as memory and not
        // as a span because the lambdas below reach them through Height, and a lambda can't
        // capture a span.
        ReadOnlyMemory<double> jags = new[] { 0.19, 0.13, 0.2, 0.16, 0.09, 0.18, 0.14, 0.21, 0.12, 0.2, 0.21, 0.2, 0.15 };
        using var _ = m.Tipped(0.01, 0.335, -0.065, pitch: 4, roll: 9);
        m.Use(Gloss, Tomato);
        // The mug is upside down: its smooth rim is at y = 0 and the torn edge on top. Three walls
        // make up the china: the glaze outside, the broken edge from radius 0.172 in to 0.154, and
        // the lining. They share Height, so they meet without a gap.
        Wall((u, v) => Round(u, Wide, v * Height(u)));
        using (m.At(0, 0, 0, yaw: 200))
        using (m.At(0.055, -0.045, 0, scale: 1.4))
            MugHandle(m);
        m.Tube(Curve.Ring(0, 0, 0, Wide - Thick / 2, 40), Thick * 0.7, 7, closed: true);
        m.Use(Gloss, Ivory);
        // White china under the glaze.
        Wall((u, v) => Round(u, Wide - v * Thick, Height(u)));
        Wall((u, v) => Round(u, Wide - Thick, v * Height(u)));
        // The dots alternate between heights 0.045 and 0.08. As nine is odd, the first and the
        // last are neighbours at the same height.
        for (var i = 0; i < 9; i++)
            using (m.At(0, 0.045 + i % 2 * 0.035, 0, yaw: i * 40 + 12))
                m.Puff(0, 0, Wide - 0.002, 0.05, 0.05, 0.012, 2, 5);

        // Runs in straight lines from jag to jag, for u from 0 to 1. At u = 0.5, at is 6.5,
        // halfway between 0.14 and 0.21, which gives 0.175. The modulo wraps u = 1 back to the
        // first jag, so the wall closes where it began.
        double Height(double u)
        {
            var at = u * jags.Length;
            var (from, to) = (jags.Span[(int)at % jags.Length], jags.Span[((int)at + 1) % jags.Length]);
            return from + (to - from) * (at - (int)at);
        }

        static Vector3 Round(double u, double away, double y) => V(Math.Sin(u * Math.Tau) * away, y, Math.Cos(u * Math.Tau) * away);

        void Wall(Func<double, double, Vector3> shape)
        {
            // 78 columns are six for each of the 13 jags, so tips and notches fall on the borders
            // between columns; change both numbers together. The flipped sheet shows the wall from
            // its other side.
            foreach (var flipped in (ReadOnlySpan<bool>)[false, true])
                m.Sheet(78, 2, shape, flipped: flipped);
        }
    }

    /// <summary>A plate worn like a ruff, because her head has gone through it.</summary>
    public static void PlateAsRuff(MeshBuilder m)
    {
        using var _ = m.Tipped(0, -0.06, 0.01, pitch: 24, roll: 8);
        m.Use(Gloss, Porcelain);
        // The profile starts and ends at radius 0.05, which leaves the hole for her neck. It runs
        // outwards along the underside and comes back 1 cm higher.
        m.Lathe(0, 0, 0, [(0.05, -0.01), (0.16, -0.01), (0.25, 0.025), (0.25, 0.035), (0.16, 0), (0.05, 0)]);
        m.Use(Gloss, delft);
        m.Tube(Curve.Ring(0, 0.03, 0, 0.245, 24), 0.012, 5, closed: true);
        m.Tube(Curve.Ring(0, 0, 0, 0.16, 24), 0.006, 5, closed: true);
    }

    public static void GlassOnNose(MeshBuilder m)
    {
        using var _ = m.Tipped(0, 0.08, 0.37, pitch: -82);
        // The scale works inside the tilt. Being declared second, it is disposed first, so the
        // transforms are undone in reverse order.
        using var smaller = m.At(0, 0, 0, scale: 0.8);
        Glass(m);
    }

    public static void VaseOnBun(MeshBuilder m)
    {
        using var _ = m.Tipped(0, 0.26, -0.04, pitch: -8);
        VaseNeck(m);
    }

    public static void Tangle(MeshBuilder m)
    {
        m.Use(Matt, "F06A9A");
        // Remainders scatter the tilts but give the same tangle at every build: ring 1 gets pitch
        // 37 - 20 = 17 and roll 53 - 30 = 23. Rings 4 and 5, at heights 0.14 and 0.05, are wider,
        // as they pass above and below the nose.
        for (var i = 0; i < 7; i++)
            using (m.Tipped(0, 0.5 - i * 0.09, -0.01, pitch: i * 37 % 40 - 20, roll: i * 53 % 60 - 30))
                m.Tube(Curve.Ring(0, 0, 0, i is 4 or 5 ? 0.19 : 0.155, 18), 0.015, 5, closed: true);
        m.Tube(Curve.Through(4, (0.13, 0.2, 0.08), (0.2, 0.05, 0.12), (0.16, -0.1, 0.16), (0.22, -0.25, 0.18)), 0.015, 5);
    }

    /// <summary>Wool round a dog's muzzle. Reins would go well with it.</summary>
    public static void Bridle(MeshBuilder m)
    {
        m.Use(Matt, "F06A9A");
        // Pitches of 84, 90 and 96 stand the rings upright round a muzzle that points ahead, and
        // fan them a little.
        for (var i = 0; i < 3; i++)
            using (m.Tipped(0, 0.1, 0.1 + i * 0.03, pitch: 84 + i * 6))
                m.Tube(Curve.Ring(0, 0, 0, 0.103, 18), 0.017, 6, closed: true);
    }

    /// <summary>A cactus planted in her bun, with some of its prickles in her nose.</summary>
    public static void CactusInHair(MeshBuilder m)
    {
        using (m.At(0, 0.3, -0.02, scale: 1.2))
            Cactus(m);
        m.Use(Satin, Leaves[2]);
        // The prickles spread from -66 to 66 degrees, and their pitch alternates between 35 and
        // 60.
        for (var i = 0; i < 7; i++)
            using (m.Tipped(0, 0.095, 0.19, pitch: 35 + i % 2 * 25, roll: i * 22 - 66))
                m.Bar((0, 0.01, 0), (0, 0.075, 0), 0.003, 4);
    }

    public static void PageOnBrow(MeshBuilder m)
    {
        using var _ = m.Tipped(0.03, 0.3, 0.13, pitch: 65, roll: 14);
        Page(m);
    }

    /// <summary>What a cake leaves on her: icing over her bun, which makes a cupcake of it, and blots on her cheeks.</summary>
    public static void CreamOnHer(MeshBuilder m)
    {
        var bun = V(0, 0.455, -0.07);
        // The direction of the cut points at what is taken away, so the ball loses its lower part
        // and keeps a cap with a sloping edge. The drips must come after the cut, or it would take
        // them off too.
        var icing = new Clay(0.03).Ball(bun, V(0.15, 0.13, 0.142)).Cut(bun + V(0, 0.015, 0), V(0.2, -1, 0), 0.02);
        ReadOnlySpan<double> lengths = [0.05, 0.1, 0.03, 0.075, 0.04, 0.09, 0.03, 0.06, 0.1];
        for (var i = 0; i < lengths.Length; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / lengths.Length);
            // The starting height follows the slope of the cut, so a drip begins about 1.5 cm
            // above the edge: 0.06 against 0.043 on one side, 0 against -0.013 on the other. The
            // result can be dropped because the call changes the clay itself.
            icing.Drips(bun + V(sin * 0.142, 0.03 + sin * 0.03, cos * 0.136), lengths[i], 0.027);
        }
        m.Use(Icing, "FF8CBE");
        m.Moulded(icing, 0.01);
        // The first blot is at cheek height, the second on the other side, near the brow. Both
        // drips start inside their blot, so the two run into one.
        var blots = new Clay(0.02)
            .Ball(V(0.078, 0.085, 0.115), V(0.03, 0.024, 0.022))
            .Drips(V(0.086, 0.075, 0.11), 0.04, 0.013)
            .Ball(V(-0.065, 0.27, 0.115), V(0.05, 0.03, 0.026))
            .Drips(V(-0.085, 0.26, 0.1), 0.05, 0.015);
        m.Use(Icing, Ivory);
        m.Moulded(blots, 0.008);
    }

    public static readonly Color Milk = "FFFDF6";

    /// <summary>Milk flying out of a mug. The mug's rim is at the origin.</summary>
    public static void SpiltMilk(MeshBuilder m)
    {
        // The stem starts 3 cm below the rim, so that no gap shows at the mouth of the mug, and
        // forks at 0.07 into two thinner arms. The balls are drops beyond the ends of these.
        var wave = new Clay(0.04)
            .Cone(V(0, -0.03, 0), V(0.01, 0.07, 0), 0.07, 0.06)
            .Cone(V(0.02, 0.07, 0), V(0.05, 0.2, 0.02), 0.045, 0.02)
            .Cone(V(-0.02, 0.07, 0), V(-0.06, 0.15, -0.02), 0.04, 0.018)
            .Ball(V(0.08, 0.27, 0.02), 0.024)
            .Ball(V(-0.03, 0.24, 0), 0.018);
        m.Use(Gloss, Milk);
        m.Moulded(wave, 0.01);
    }

    /// <summary>A milk moustache, with a drop on the nose, one on the chin, and some milk on her left cheek.</summary>
    public static void MilkMoustache(MeshBuilder m)
    {
        var spots = new Clay(0.02);
        // The two cones of a side share a point at 0.04 and a radius of 0.017, so there is no step
        // where they meet. The inner ends are 8 mm off the middle and 19 mm in radius, so the
        // halves overlap there.
        Both(
            (_, sign) =>
                spots
                    .Cone(V(sign * 0.008, 0.062, 0.122), V(sign * 0.04, 0.052, 0.108), 0.019, 0.017)
                    .Cone(V(sign * 0.04, 0.052, 0.108), V(sign * 0.066, 0.072, 0.106), 0.017, 0.007)
        );
        spots.Ball(V(0, 0.112, 0.228), V(0.02, 0.016, 0.018));
        spots.Ball(V(0, -0.03, 0.092), V(0.028, 0.018, 0.014)).Drips(V(0, -0.03, 0.1), 0.04, 0.011);
        OnCheek(spots, -1);
        m.Use(Gloss, Milk);
        m.Moulded(spots, 0.007);
    }

    /// <summary>Milk on her right cheek.</summary>
    public static void MilkOnCheek(MeshBuilder m)
    {
        m.Use(Gloss, Milk);
        m.Moulded(OnCheek(new(0.02), 1), 0.007);
    }

    /// <summary>
    /// Takes 1 for her right cheek and -1 for her left, as side mirrors x. It adds to the clay it
    /// is given, which may be new or already hold other spots.
    /// </summary>
    static Clay OnCheek(Clay spots, int side) =>
        spots
            .Ball(V(side * 0.1, 0.095, 0.07), V(0.028, 0.034, 0.034))
            .Drips(V(side * 0.1, 0.08, 0.06), 0.08, 0.013)
            .Drips(V(side * 0.088, 0.08, 0.085), 0.045, 0.012);

    /// <summary>A cat's tongue, stuck right out, with a groove along it. Its root is at the origin.</summary>
    public static void Tongue(MeshBuilder m)
    {
        const double Wide = 0.046,
            Thick = 0.021;
        Color pink = "F2708A",
            groove = "C8486A";
        var way = Curve.Through(8, (0, 0, -0.03), (0, -0.014, 0.05), (0, -0.004, 0.12), (0, 0.04, 0.18), (0, 0.1, 0.205));
        m.Use(Gloss, pink);
        // The sheet has a row for each point of the curve, so that Skin can find its point by
        // index. The paint uses the same Groove as the shape, which keeps the dark line in the
        // dip.
        m.Sheet(32, way.Length - 1, Skin, closed: true, paint: (around, along) => pink.Towards(groove, (float)Groove(around, along)));

        Vector3 Skin(double around, double along)
        {
            // Rounding guards against a product that falls just short of a whole number. The
            // direction comes from the neighbours on both sides; at the ends the clamped index
            // leaves one neighbour and the point itself.
            var i = (int)Math.Round(along * (way.Length - 1));
            var ahead = Vector3.Normalize(way[Math.Min(i + 1, way.Length - 1)] - way[Math.Max(i - 1, 0)]);
            var (sin, cos) = Math.SinCos(around * Math.Tau);
            // The tongue is broadest just past its middle, and round at its tip.
            var size = (0.75 + 0.4 * Math.Sin(along * Math.PI * 0.8)) * Math.Sqrt(1 - Math.Pow(along, 3.5));
            // The curve stays at x = 0, so the cross product has length 1 and stands at right
            // angles to the curve: a stretch that runs straight along z gives (0, 1, 0). The
            // groove takes up to 45 percent off the thickness.
            var up = Vector3.Cross(ahead, Vector3.UnitX) * (float)(cos * size * Thick * (1 - 0.45 * Groove(around, along)));
            return way[i] + up + Vector3.UnitX * (float)(sin * size * Wide);
        }

        // Reaches 1 where the sine is 0, along the middle of the top and of the underside, and has
        // dropped to 0.37 where the sine is 0.16. It keeps its full depth up to along = 0.68 and
        // is gone from 0.85 on, before the tip.
        static double Groove(double around, double along) =>
            Math.Exp(-Math.Pow(Math.Sin(around * Math.Tau) / 0.16, 2)) * Math.Clamp((0.85 - along) * 6, 0, 1);
    }

    // -- in her hands at the end of a level

    /// <summary>Half of a china plate, with a blue rim and half a rose.</summary>
    public static void HalfPlate(MeshBuilder m)
    {
        m.Use(Gloss, Porcelain);
        // The outline goes down the round side and climbs back along the zigzag of the break, so
        // the points must stay in this order.
        m.Plate([.. Arc(0.17), (0.026, -0.12), (-0.022, -0.06), (0, 0), (0.022, 0.06), (-0.026, 0.12)], -0.008, 0.008, hasBack: true);
        m.Tube([.. Arc(0.118).Select(at => new Vector3((float)at.X, (float)at.Y, 0.007f))], 0.007);
        m.Use(Gloss, delft);
        m.Tube([.. Arc(0.17).Select(at => new Vector3((float)at.X, (float)at.Y, 0))], 0.012);
        // Turns of 15 to 165 degrees keep the dots on the half that exists. At 0.143 they lie
        // about midway between the inner ring and the rim.
        for (var i = 0; i < 6; i++)
            using (m.Tipped(0, 0, 0.008, roll: 15 + i * 30))
                m.Puff(0, 0.143, 0, 0.03, 0.016, 0.006, 2, 2);
        m.Use(Gloss, Pink);
        for (var i = 0; i < 5; i++)
            using (m.Tipped(-0.066, 0, 0.01, roll: i * 72))
                m.Puff(0, 0.022, 0, 0.032, 0.036, 0.01, 2, 3);
        m.Use(Gloss, Sun);
        m.Puff(-0.066, 0, 0.014, 0.022, 0.022, 0.012, 2, 3);
        m.Use(Gloss, Leaves[1]);
        foreach (var side in BothSides)
            m.Puff(-0.062, side * 0.06, 0.008, 0.022, 0.044, 0.008, 2, 3);

        // Gives points from (0, radius) over (-radius, 0) to (0, -radius). Fifteen points have 14
        // steps between them, hence the division by 14.
        static IEnumerable<(double X, double Y)> Arc(double radius) =>
            Enumerable.Range(0, 15).Select(i => (Math.Sin(i * Math.PI / 14) * -radius, Math.Cos(i * Math.PI / 14) * radius));
    }

    public static void PlateShard(MeshBuilder m)
    {
        Splinter(m, Porcelain);
        m.Use(Gloss, delft);
        m.Tube(Curve.Through(3, (-0.052, -0.03, 0.004), (0, -0.04, 0.004), (0.055, -0.026, 0.004)), 0.011, 6);
        foreach (var x in (ReadOnlySpan<double>)[-0.028, 0, 0.028])
            m.Puff(x, -0.022, 0.009, 0.012, 0.01, 0.005, 2, 2);
        m.Use(Gloss, Pink);
        m.Puff(-0.004, 0.016, 0.009, 0.032, 0.028, 0.007, 2, 3);
        m.Use(Gloss, Sun);
        m.Puff(-0.004, 0.016, 0.012, 0.012, 0.012, 0.007, 2, 3);
    }

    public static void MugShard(MeshBuilder m)
    {
        Splinter(m, Tomato);
        m.Use(Gloss, Ivory);
        m.Puff(0.01, -0.005, 0.009, 0.03, 0.03, 0.006, 2, 3);
    }

    public static void VaseShard(MeshBuilder m) => Splinter(m, delft);

    /// <summary>A shard of the vase, lying on the floor.</summary>
    public static void LyingVaseShard(MeshBuilder m)
    {
        // The tilt turns the glazed front upwards. The back is 0.009 behind the origin, so this
        // lift lays it on the floor.
        using (m.Tipped(0, 0.009, 0, pitch: -90))
            VaseShard(m);
    }

    /// <summary>A splinter of white china, glazed on the front.</summary>
    static void Splinter(MeshBuilder m, Color glaze)
    {
        (double X, double Y)[] shape =
        [
            (-0.055, -0.032),
            (0, -0.043),
            (0.058, -0.028),
            (0.034, 0.008),
            (0.04, 0.03),
            (-0.012, 0.062),
            (-0.03, 0.02),
        ];
        m.Use(Gloss, Porcelain);
        m.Plate(shape, -0.009, 0.003, 0.002, hasBack: true);
        m.Use(Gloss, glaze);
        // At 94 percent the glaze leaves a rim of white china bare. It starts at 0.003, where the
        // china ends, so it needs no back of its own. Its colour stays in use for what the caller
        // draws next.
        m.Plate([.. shape.Select(at => (at.X * 0.94, at.Y * 0.94))], 0.003, 0.008, 0.003);
    }

    /// <summary>Only the foot of the vase is still standing.</summary>
    public static void BrokenVase(MeshBuilder m)
    {
        m.Use(Gloss, delft);
        m.Lathe(0, 0, 0, Curve.Soft(3, (0.08, 0), (0.12, 0.03), (0.165, 0.1)), 20);
        m.Use(Gloss, Porcelain);
        // Starts at the point where the outside ended, which closes the lip, and ends in a floor
        // at 0.03.
        m.Lathe(0, 0, 0, [(0.165, 0.1), (0.152, 0.1), (0.11, 0.035), (0, 0.03)], 20);
        // 51.4 degrees is about a seventh of a turn. i * 3 % 4 gives 0, 3, 2, 1, 0, 3, 2, so the
        // scales run between 0.8 and 1.4 and neighbours differ in size.
        for (var i = 0; i < 7; i++)
            using (m.At(0, 0.115, 0, i * 51.4))
            using (m.Tipped(0, 0, 0.166, pitch: 12, roll: i % 2 * 14 - 7))
            using (m.At(0, 0, 0, scale: 0.8 + i * 3 % 4 * 0.2))
                VaseShard(m);
        m.Use(Satin, Leaves[0]);
        m.Tube(Curve.Through(3, (-0.02, 0.08, 0), (0.03, 0.2, 0.05), (0.14, 0.2, 0.14), (0.19, 0.1, 0.2)), 0.009);
        m.Use(Satin, Sun);
        m.Puff(0.195, 0.06, 0.21, 0.09, 0.1, 0.09, 2, 3);
    }

    public static void PartyHat(MeshBuilder m)
    {
        for (var i = 0; i < 4; i++)
        {
            m.Use(Satin, i % 2 == 0 ? Sun : Teal);
            // A band ends at the radius with which the next one begins: 0.1 to 0.075, then 0.075
            // to 0.05, down to 0 at height 0.28, where the pompom hides the tip.
            m.Lathe(0, i * 0.07, 0, [(0.1 - i * 0.025, 0), (0.075 - i * 0.025, 0.07)]);
        }
        m.Use(Matt, Pink);
        m.Ball(0, 0.29, 0, 0.07);
    }

    public static void Heart(MeshBuilder m)
    {
        m.Use(Gloss, "F23A78");
        m.Plate(HeartShape.Whole(0.152), -0.016, 0.016, 0.013, hasBack: true, round: true);
        m.Use(Gloss, "FFC0D6");
        using (m.Tipped(-0.036, 0.028, 0.016, roll: 35))
            m.Puff(0, 0, 0, 0.016, 0.034, 0.006, 2, 3);
    }

    /// <summary>
    /// The parts at the top are measured down from this height, so a change stretches the shaft
    /// alone. Below 0.48 the shaft's profile would turn back on itself.
    /// </summary>
    public const float PillarHeight = 1.12f;

    /// <summary>A marble pillar, for things that are too good for a shelf.</summary>
    public static void Pillar(MeshBuilder m)
    {
        m.Use(Satin, Ivory);
        m.Lathe(0, 0, 0, [(0.27, 0), (0.27, 0.07), (0.22, 0.12), (0.15, 0.18), (0.14, PillarHeight - 0.3), (0.2, PillarHeight - 0.2)], 24);
        using (m.Stretched(1, 1, 0.72))
            m.Lathe(0, PillarHeight, 0, [(0.2, -0.14), (0.37, -0.085), (0.385, -0.06), (0.385, -0.02), (0.37, 0), (0, 0)], 36);
        m.Use(Metal, Gold);
        m.Tube(Curve.Ring(0, PillarHeight - 0.14, 0, 0.2, 20), 0.018, 5, closed: true);
    }

    public static void VaseNeck(MeshBuilder m)
    {
        m.Use(Gloss, delft);
        // Seven lobes vary the radius by 6 percent either way. Fourteen segments are just enough
        // for a ridge and a furrow per lobe, so keep the two numbers in step.
        m.Lathe(
            0,
            0,
            0,
            Curve.Soft(3, (0.17, 0), (0.235, 0.13), (0.22, 0.27), (0.08, 0.38), (0.075, 0.43), (0.11, 0.48)),
            14,
            angle => 1 + 0.06 * Math.Cos(angle * 7),
            exact: true
        );
        m.Use(Metal, Gold);
        m.Tube(Curve.Ring(0, 0.48, 0, 0.11, 20), 0.012, 5, closed: true);
        m.Use(Satin, Leaves[0]);
        m.Tube(Curve.Through(3, (0, 0.4, 0), (0.02, 0.58, 0.02), (0.14, 0.62, 0.06), (0.22, 0.52, 0.1)), 0.009);
        m.Use(Satin, Sun);
        m.Puff(0.23, 0.47, 0.1, 0.09, 0.12, 0.09, 2, 3);
    }

    public static void Balloon(MeshBuilder m)
    {
        m.Use(Gloss, Color.White);
        m.Lathe(0, -0.22, 0, Curve.Soft(3, (0.022, 0), (0.012, 0.025), (0.1, 0.11), (0.165, 0.25), (0.125, 0.38), (0, 0.43)));
    }

    /// <summary>A bubble of chewing gum, in front of the lips that blow it.</summary>
    public static void Bubble(MeshBuilder m)
    {
        m.Use(Gloss, "FF8CC4");
        // The profile is half a circle, from the lowest point to the highest. With its centre at
        // 0.155 and a radius of 0.165, the bubble reaches back to z = -0.01, in between the lips.
        m.Lathe(
            0,
            0,
            0.155,
            [.. Enumerable.Range(0, 31).Select(i => (Math.Sin(i * Math.PI / 30) * 0.165, Math.Cos(i * Math.PI / 30) * -0.165))],
            52
        );
        m.Use(Gloss, "FF5CA8");
        m.Tube(Curve.Line((0, 0, -0.02), (0, 0, 0.01)), 0.028, 10);
    }

    /// <summary>The balloon's string, a metre long.</summary>
    public static void String(MeshBuilder m)
    {
        m.Use(Matt, Ivory);
        // Both ends are at x = z = 0, so a stretch in y alone fits the string to a balloon's
        // height.
        m.Tube(Curve.Through(3, (0, 0, 0), (0.015, 0.3, 0), (-0.015, 0.65, 0.01), (0, 1, 0)), 0.004, 4);
    }

    static void CakePlate(MeshBuilder m)
    {
        m.Use(Gloss, Porcelain);
        // The plate's top is at 0.004, a little above the origin where a cake begins, so no gap
        // shows between them.
        m.Lathe(0, -0.008, 0, [(0, 0), (0.12, 0), (0.185, 0.012), (0, 0.012)]);
        m.Use(Gloss, delft);
        m.Tube(Curve.Ring(0, -0.008, 0, 0.1, 18), 0.006, 5, closed: true);
    }

    public static void Cake(MeshBuilder m)
    {
        CakePlate(m);
        m.Use(Satin, Pink);
        m.Lathe(0, 0, 0, [(0, 0), (0.16, 0), (0.16, 0.11), (0, 0.11)]);
        m.Use(Satin, Ivory);
        m.Puff(0, 0.115, 0, 0.33, 0.05, 0.33, 2, 5);
        // 0.785 is an eighth of a turn in radians. Neighbouring dollops are 0.096 apart and 0.1
        // across at this scale, so they touch. Dollop sets no surface and takes the ivory from
        // above, so it must come before the cherry, which sets its own.
        for (var i = 0; i < 8; i++)
            using (m.At(Math.Sin(i * 0.785) * 0.125, 0.115, Math.Cos(i * 0.785) * 0.125, i * 45, 0.5))
                Dollop(m);
        using (m.At(0, 0.135, 0))
            Cherry(m);
    }

    /// <summary>Cream from a piping bag, 20 cm across.</summary>
    static void Dollop(MeshBuilder m) =>
        m.Lathe(
            0,
            0,
            0,
            Curve.Soft(2, (0.08, 0), (0.1, 0.03), (0.075, 0.065), (0.07, 0.08), (0.04, 0.11), (0.012, 0.15), (0, 0.155)),
            18,
            angle => 1 + 0.09 * Math.Cos(angle * 6)
        );

    public static void Cherry(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Ball(0, 0.035, 0, 0.08, 4);
        m.Use(Satin, Leaves[0]);
        m.Tube(Curve.Through(2, (0, 0.07, 0), (0.01, 0.11, 0), (0.035, 0.14, 0)), 0.005);
    }
}
