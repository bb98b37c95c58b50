using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;
using static ItemName;

namespace Content.Items;

/// <summary>Traps, toys and animals: everything that is meant to surprise her.</summary>
static class PrankLooks
{
    public static readonly (ItemName, Action<MeshBuilder>)[] All =
    [
        (BEAR_TRAP, BearTrap),
        (MOUSETRAP, MouseTrap),
        (NEEDLE, Levels.PinOnTheCouch.Pin),
        (STINKBOMB, StinkBomb),
        (BURGLAR_ALARM, AlarmClock),
        (GIFTBOX, Present),
        (DRUM, Drum),
        (DRESS, Doll),
        (LIZARD, Lizard),
        (FROZEN_SNAKE, Snake),
        (CAT, Cat),
        (GOLD_COIN, Coin),
        (Flag, Pennant),
    ];

    static readonly Color jawIron = "5E6A86";

    static void BearTrap(MeshBuilder m)
    {
        BearTrapPlate(m);
        BearTrapJaw(m, -1);
        BearTrapJaw(m, 1);
    }

    /// <summary>
    /// One jaw of the open trap: half a ring with teeth that point up, lying to the front (1) or back (-1).
    /// The jaw shuts by turning about the trap's x axis.
    /// </summary>
    public static void BearTrapJaw(MeshBuilder m, double side)
    {
        const double Radius = 0.21;
        var jaw = new Vector3[13];
        for (var i = 0; i < jaw.Length; i++)
        {
            var (s, c) = Math.SinCos(i * Math.PI / 12);
            jaw[i] = new((float)(c * Radius), (float)(0.035 + 0.030 * s), (float)(side * s * Radius));
        }
        m.Use(Satin, jawIron);
        m.Tube(jaw, 0.02, 8);
        m.Use(Gloss, Ivory);
        // The teeth of one jaw fit between those of the other.
        for (var i = side > 0 ? 1 : 2; i < 12; i += 2)
            using (m.Tipped(jaw[i].X, jaw[i].Y, jaw[i].Z))
                m.Lathe(0, 0, 0, [(0.026, 0), (0.024, 0.035), (0.016, 0.056), (0, 0.064)], 8, exact: true);
    }

    public static void BearTrapPlate(MeshBuilder m)
    {
        m.Use(Metal, Iron);
        m.Box(0, 0, 0, 0.62, 0.022, 0.055, 0.006);
        m.Box(0, 0, 0, 0.055, 0.022, 0.44, 0.006);
        m.Use(Metal, Steel);
        foreach (var side in BothSides)
            m.Tube(
                Curve.Through(
                    4,
                    (side * 0.22, 0.030, -0.02),
                    (side * 0.29, 0.055, -0.02),
                    (side * 0.315, 0.030, 0),
                    (side * 0.29, 0.010, 0.02),
                    (side * 0.22, 0.030, 0.02)
                ),
                0.012,
                6
            );
        m.Use(Gloss, Tomato);
        m.Lathe(0, 0.022, 0, [(0.080, 0), (0.080, 0.012), (0, 0.014)], 16);
        m.Use(Matt, "D39A52");
        m.Lathe(
            0.005,
            0.036,
            0,
            [(0.040, 0), (0.045, 0.008), (0.040, 0.016), (0, 0.018)],
            14,
            static a => 1 + 0.05 * Math.Cos(a * 14),
            exact: true
        );
        m.Use(Matt, "5A3018");
        for (var i = 0; i < 5; i++)
            m.Ball(Math.Cos(i * 1.257) * 0.022 + 0.005, 0.053, Math.Sin(i * 1.257) * 0.022, 0.009, 1);
        m.Use(Metal, Iron);
        for (var i = 0; i < 5; i++)
            using (m.Tipped(0.34 + i * 0.034, 0.010, i % 2 * 0.012, roll: i % 2 * 90))
                m.Tube(Curve.Ring(0, 0, 0, 0.020, 8, 0.012), 0.005, 4, closed: true);
    }

    /// <summary>The bear trap after it has snapped shut on her boot, like a set of false teeth.</summary>
    public static void BearTrapShut(MeshBuilder m)
    {
        using var fromHerAnkle = m.At(0, -0.02, 0.13, yaw: 180);
        foreach (var side in BothSides)
            using (m.Tipped(0, side * 0.045, -0.1, pitch: -side * 15))
            {
                m.Use(Satin, jawIron);
                m.Tube(Enumerable.Range(0, 13).Select(i => Bow(i / 12.0, 0)).ToArray(), 0.03, 8);
                m.Use(Gloss, Ivory);
                // The teeth are few, and as blunt as milk teeth: the trap pinches, but never cuts.
                for (var i = side > 0 ? 1 : 2; i < 10; i += 2)
                    m.Tube([Bow(i / 10.0, 0), Bow(i / 10.0, -side * 0.075)], 0.036, 8, swell: along => 1 - along * 0.55);
            }
        m.Use(Satin, Iron);
        m.Bar((-0.15, 0, -0.1), (0.15, 0, -0.1), 0.045);
        m.Use(Satin, jawIron);
        for (var link = 0; link < 5; link++)
            using (m.Tipped(0.15, -0.05 - link * 0.07, -0.1, pitch: 90, roll: link % 2 * 90))
                m.Tube(Curve.Ring(0, 0, 0, 0.04, 8), 0.01, 5, closed: true);

        static Vector3 Bow(double share, double up) =>
            new((float)Math.Cos(share * Math.PI) * 0.12f, (float)up, (float)Math.Sin(share * Math.PI) * 0.3f);
    }

    static void MouseTrap(MeshBuilder m)
    {
        MouseTrapBoard(m);
        m.Use(Metal, Steel);
        m.Tube(Curve.Line((-0.040, 0.024, 0.002), (-0.040, 0.026, -0.088), (0.040, 0.026, -0.088), (0.040, 0.024, 0.002)), 0.0045, 5);
        m.Bar((0.012, 0.026, -0.096), (0.004, 0.026, 0.048), 0.0028, 4);
        using (m.At(0, 0.022, 0.052))
            Cheese(m);
    }

    /// <summary>Just the wire bow of a mousetrap, which reaches forward from its hinge.</summary>
    public static void MouseTrapBow(MeshBuilder m)
    {
        m.Use(Gloss, Iron);
        m.Tube(Curve.Line((-0.047, 0, 0), (-0.047, 0, 0.088), (0.047, 0, 0.088), (0.047, 0, 0)), 0.01, 8);
    }

    public static void MouseTrapBoard(MeshBuilder m)
    {
        m.Use(RawWood, "E9C184");
        m.Box(0, 0, 0, 0.11, 0.018, 0.22, 0.005);
        // The spring is wound round both ends of the bow. Between the two coils there is room for whatever gets caught.
        m.Use(Gloss, Iron);
        foreach (var side in BothSides)
            for (var i = 0; i < 3; i++)
                using (m.Tipped(side * (0.03 + i * 0.009), 0.027, 0.004, roll: 90))
                    m.Tube(Curve.Ring(0, 0, 0, 0.011, 8), 0.0038, 5, closed: true);
        m.Use(Metal, Copper);
        m.Box(0, 0.018, 0.052, 0.040, 0.004, 0.036, 0.001);
    }

    static void Cheese(MeshBuilder m)
    {
        m.Use(Satin, Sun);
        m.Plate([(-0.022, 0), (0.022, 0), (0.018, 0.026), (-0.010, 0.030)], -0.014, 0.014, 0.003, hasBack: true);
        m.Use(Matt, "D99A20");
        m.Ball(0.004, 0.014, 0.014, 0.009, 1);
        m.Ball(-0.009, 0.008, 0.014, 0.007, 1);
    }

    static void StinkBomb(MeshBuilder m)
    {
        m.Use(Gloss, "7CC23A");
        m.Puff(0, 0.055, 0, 0.11, 0.11, 0.11, 2, 5);
        m.Use(Matt, "4C7A22");
        foreach (var x in (ReadOnlySpan<double>)[-0.018, 0.018])
            m.Ball(x, 0.066, 0.048, 0.016, 2);
        m.Tube(Curve.Through(3, (-0.020, 0.040, 0.050), (0, 0.046, 0.055), (0.020, 0.040, 0.050)), 0.0035, 4);
        m.Use(Matt, Soot);
        m.Lathe(0, 0.106, 0, [(0.018, 0), (0.018, 0.014), (0, 0.015)], 10);
        m.Use(Fabric, Honey);
        m.Tube(Curve.Through(4, (0, 0.118, 0), (0.006, 0.142, 0), (0.024, 0.152, 0.004), (0.036, 0.146, 0.006)), 0.005, 5);
        m.Use(Matt, "B8E07A");
        foreach (
            var (x, y, size) in (ReadOnlySpan<(double, double, double)>)
                [(0.062, 0.10, 0.030), (0.078, 0.128, 0.020), (-0.064, 0.095, 0.026), (-0.080, 0.122, 0.017)]
        )
            m.Ball(x, y, 0, size, 2);
    }

    static void AlarmClock(MeshBuilder m)
    {
        m.Use(Gloss, Teal);
        using (m.Tipped(0, 0.095, -0.030, pitch: 90))
            m.Lathe(0, 0, 0, [(0, 0), (0.062, 0.002), (0.074, 0.014), (0.074, 0.050), (0.068, 0.060)], 20);
        m.Use(Paintings.Material);
        m.OvalPicture(0, 0.095, 0.0305, 0.132, 0.132, Paintings.Clock, 18);
        m.Use(Metal, Brass);
        m.Frame(Curve.Oval(0, 0.095, 0.130, 0.130, 20), [(0, 0.029), (0, 0.036), (0.008, 0.037), (0.012, 0.026)], round: true);
        foreach (var side in BothSides)
        {
            using (m.Tipped(side * 0.046, 0.158, 0, roll: side * -28))
                m.Lathe(0, 0, 0, [(0.034, 0), (0.032, 0.012), (0.018, 0.026), (0, 0.030)], 12);
            m.Bar((side * 0.040, 0.036, 0), (side * 0.062, 0, 0), 0.008, 6);
        }
        m.Bar((0, 0.165, 0), (0, 0.198, 0), 0.004, 4);
        m.Use(Gloss, Tomato);
        m.Ball(0, 0.200, 0, 0.020, 2);
    }

    static void Present(MeshBuilder m)
    {
        m.Use(Gloss, "7A4FB8");
        m.Box(0, 0, 0, 0.36, 0.26, 0.36, 0.012);
        m.Box(0, 0.245, 0, 0.385, 0.055, 0.385, 0.012);
        m.Use(Gloss, Sun);
        m.Box(0, 0.0005, 0, 0.055, 0.302, 0.390, 0.004);
        m.Box(0, 0.0005, 0, 0.390, 0.302, 0.055, 0.004);
        FoodLooks.Bow(m, 0.302, 0.105);
        m.Use(Matt, Ivory);
        foreach (var x in (ReadOnlySpan<double>)[-0.12, 0.12])
        foreach (var y in (ReadOnlySpan<double>)[0.06, 0.17])
        foreach (var yaw in (ReadOnlySpan<double>)[0, 90, 180, 270])
            using (m.At(0, 0, 0, yaw))
                m.Plate(Curve.Oval(x + (y > 0.1 ? -0.03 : 0.03) * Math.Sign(x), y, 0.030, 0.030, 8), 0.179, 0.1812, 0, round: true);
    }

    static void Drum(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Lathe(0, 0.025, 0, [(0.165, 0), (0.165, 0.21)], 22, exact: true);
        m.Use(Gloss, Ivory);
        for (var i = 0; i < 10; i++)
        {
            double a = i * Math.Tau / 10,
                b = (i + 0.5) * Math.Tau / 10,
                c = (i + 1) * Math.Tau / 10;
            m.Tube(
                Curve.Line(
                    (Math.Cos(a) * 0.169, 0.225, Math.Sin(a) * 0.169),
                    (Math.Cos(b) * 0.169, 0.040, Math.Sin(b) * 0.169),
                    (Math.Cos(c) * 0.169, 0.225, Math.Sin(c) * 0.169)
                ),
                0.0045,
                4,
                capped: false
            );
        }
        m.Use(Gloss, Sun);
        foreach (var y in (ReadOnlySpan<double>)[0, 0.215])
            m.Lathe(0, y, 0, [(0.168, 0), (0.178, 0.004), (0.178, 0.036), (0.168, 0.040)], 22);
        m.Use(Matt, "FBF1DC");
        m.Lathe(0, 0.250, 0, [(0.168, 0), (0, 0.002)], 20);
        m.Use(Wood, Honey);
        foreach (var (x, yaw) in (ReadOnlySpan<(double, double)>)[(-0.02, 28), (0.03, -20)])
            using (m.At(x, 0.262, 0, yaw))
            {
                m.Bar((0, 0, -0.16), (0, 0, 0.13), 0.008, 6);
                m.Ball(0, 0, 0.14, 0.030, 3);
            }
    }

    /// <summary>A doll with Dame Vorla's bun and glasses.</summary>
    static void Doll(MeshBuilder m)
    {
        m.Use(Fabric, HerSkin);
        m.Ball(0, 0.215, 0, 0.1, 5);
        m.Bar((0, 0.212, 0.04), (0, 0.204, 0.068), 0.007, 6);
        m.Use(Fabric, HerHair);
        m.Puff(0, 0.24, -0.012, 0.108, 0.07, 0.096, 2.2, 4);
        m.Puff(0, 0.3, -0.012, 0.085, 0.07, 0.08, 2, 4);
        m.Use(Matt, "BB3A44");
        m.Tube(Curve.Through(3, (-0.016, 0.182, 0.036), (0, 0.189, 0.044), (0.016, 0.182, 0.036)), 0.003, 4);
        foreach (var side in BothSides)
        {
            m.Use(Fabric, "2F7F7B");
            m.Tube(Curve.Line((side * 0.02, 0.155, 0), (side * 0.09, 0.15, 0.01)), 0.014, 7);
            m.Use(Fabric, HerSkin);
            m.Ball(side * 0.1, 0.15, 0.01, 0.032);
            m.Use(Fabric, Sun);
            m.Bar((side * 0.022, 0.05, 0), (side * 0.026, 0.01, 0), 0.011, 7);
            m.Bar((side * 0.06, 0.335, 0.01), (side * -0.055, 0.285, 0.01), 0.004, 5);
            m.Use(Gloss, Soot);
            m.Puff(side * 0.026, 0.01, 0.012, 0.03, 0.022, 0.052, 3, 2);
            m.Ball(side * 0.021, 0.221, 0.044, 0.016, 2);
            m.Use(Gloss, Tomato);
            using (m.Tipped(side * 0.023, 0.221, 0.05, pitch: 90))
                m.Tube(Curve.Ring(0, 0, 0, 0.021, 12), 0.004, 5, closed: true);
        }
        m.Use(Fabric, "2F7F7B");
        m.Puff(0, 0.14, 0, 0.062, 0.07, 0.05, 2.6, 3);
        m.Use(Fabric, "70405F");
        m.Lathe(0, 0.04, 0, [(0, 0), (0.07, 0), (0.05, 0.045), (0.026, 0.08)], 16);
        m.Use(Fabric, Gold);
        m.Lathe(0, 0.039, 0, [(0.072, 0), (0.069, 0.009)], 16);
    }

    static void Lizard(MeshBuilder m)
    {
        m.Use(Gloss, "5FC23A");
        m.Tube(
            Curve.Through(
                5,
                (0, 0.028, 0.085),
                (0.010, 0.030, 0.030),
                (-0.008, 0.026, -0.030),
                (0.016, 0.014, -0.085),
                (-0.014, 0.008, -0.135),
                (0.020, 0.006, -0.170)
            ),
            0.024,
            8,
            swell: static t => t < 0.45 ? 0.8 + 0.5 * t : 1.03 * (1 - (t - 0.45) / 0.55) + 0.12
        );
        m.Puff(0, 0.036, 0.108, 0.048, 0.034, 0.062, 2.6, 4);
        foreach (var side in BothSides)
        {
            foreach (var z in (ReadOnlySpan<double>)[0.055, -0.040])
            {
                m.Use(Gloss, "5FC23A");
                m.Tube(
                    Curve.Through(3, (side * 0.014, 0.024, z), (side * 0.048, 0.026, z + 0.010), (side * 0.060, 0.006, z + 0.020)),
                    0.0075,
                    5
                );
                for (var toe = -1; toe <= 1; toe++)
                    m.Bar((side * 0.060, 0.005, z + 0.020), (side * 0.076, 0.003, z + 0.022 + toe * 0.012), 0.0035, 4);
            }
            m.Use(Gloss, Sun);
            m.Ball(side * 0.017, 0.054, 0.116, 0.019, 3);
            m.Use(Gloss, Soot);
            m.Ball(side * 0.020, 0.057, 0.122, 0.009, 2);
        }
        m.Use(Gloss, Sun);
        for (var i = 0; i < 7; i++)
            m.Ball(Math.Sin(i * 0.9) * 0.006, 0.050 - i * 0.0035, 0.070 - i * 0.022, 0.013 - i * 0.0007, 1);
        m.Use(Gloss, Tomato);
        m.Bar((0, 0.030, 0.136), (0, 0.026, 0.158), 0.003, 4);
    }

    static void Snake(MeshBuilder m)
    {
        Color green = "4CC23A";
        var coil = new Vector3[34];
        for (var i = 0; i < coil.Length; i++)
        {
            double turn = i * 0.42,
                reach = 0.125 - i * 0.0024;
            coil[i] = new((float)(Math.Cos(turn) * reach), (float)(0.020 + i * 0.0024), (float)(Math.Sin(turn) * reach));
        }
        for (var i = 0; i < 11; i++)
        {
            m.Use(Gloss, i % 2 == 0 ? green : Sun);
            m.Tube(coil[(i * 3)..(i * 3 + 4)], 0.019, 8, capped: i is 0 or 10);
        }
        m.Use(Gloss, green);
        m.Tube(Curve.Through(3, (coil[^1].X, coil[^1].Y, coil[^1].Z), (0.03, 0.150, 0.01), (0.02, 0.195, 0.045)), 0.018, 8);
        m.Puff(0.018, 0.205, 0.068, 0.054, 0.038, 0.074, 2.8, 4);
        foreach (var x in (ReadOnlySpan<double>)[-0.016, 0.016])
        {
            m.Use(Gloss, Ivory);
            m.Ball(0.018 + x, 0.222, 0.080, 0.020, 3);
            m.Use(Gloss, Soot);
            m.Ball(0.018 + x, 0.225, 0.087, 0.010, 2);
        }
        m.Use(Gloss, Tomato);
        foreach (var x in (ReadOnlySpan<double>)[-0.008, 0.008])
            m.Tube(Curve.Line((0.018, 0.196, 0.102), (0.018, 0.192, 0.122), (0.018 + x, 0.190, 0.138)), 0.003, 4);
    }

    /// <summary>A sitting cat that looks as if it had planned all this.</summary>
    static void Cat(MeshBuilder m)
    {
        Color fur = "8F81A8",
            belly = "FBEBD0",
            stripe = "675A80";
        m.Use(Fabric, fur);
        m.Puff(
            0,
            0.130,
            -0.030,
            0.200,
            0.250,
            0.230,
            2.3,
            6,
            static p =>
                p with
                {
                    X = p.X * (1 - 1.3f * MathF.Max(0, p.Y)),
                    Z = p.Z * (1 - 1.2f * MathF.Max(0, p.Y)) + MathF.Max(0, p.Y) * 0.30f,
                }
        );
        m.Puff(0, 0.305, 0.030, 0.170, 0.145, 0.150, 2.3, 6);
        m.Tube(Curve.Through(5, (0.05, 0.030, -0.130), (0.16, 0.026, -0.10), (0.175, 0.028, 0.01), (0.12, 0.032, 0.085)), 0.024, 8);
        m.Use(Fabric, belly);
        m.Puff(0, 0.145, 0.052, 0.110, 0.170, 0.070, 2.3, 4);
        m.Puff(0, 0.285, 0.094, 0.076, 0.050, 0.050, 2.3, 4);
        foreach (var side in BothSides)
        {
            m.Use(Fabric, fur);
            m.Tube(Curve.Line((side * 0.045, 0.150, 0.070), (side * 0.045, 0.030, 0.095)), 0.025, 8);
            m.Puff(side * 0.090, 0.060, 0.020, 0.070, 0.115, 0.140, 2.4, 4);
            m.Use(Fabric, belly);
            m.Puff(side * 0.045, 0.018, 0.108, 0.052, 0.036, 0.064, 2.6, 3);
            m.Use(Fabric, fur);
            using (m.Tipped(side * 0.052, 0.360, 0.020, roll: side * -14))
                m.Lathe(0, 0, 0, [(0.032, 0), (0.022, 0.032), (0, 0.062)], 7, exact: true);
            m.Use(Fabric, Pink);
            using (m.Tipped(side * 0.052, 0.360, 0.032, roll: side * -14))
                m.Lathe(0, 0.004, 0, [(0.020, 0), (0, 0.042)], 5, exact: true);
            m.Use(Gloss, Lime);
            m.Puff(side * 0.036, 0.322, 0.096, 0.038, 0.030, 0.022, 2.2, 4);
            m.Use(Gloss, Soot);
            m.Puff(side * 0.036, 0.322, 0.106, 0.011, 0.026, 0.008, 2.2, 3);
            m.Use(Matt, Ivory);
            foreach (var y in (ReadOnlySpan<double>)[-0.008, 0.010])
                m.Bar((side * 0.030, 0.288, 0.112), (side * 0.105, 0.288 + y, 0.100), 0.0014, 3);
        }
        m.Use(Gloss, "D8607A");
        m.Puff(0, 0.298, 0.120, 0.018, 0.012, 0.010, 2.4, 2);
        m.Use(Fabric, stripe);
        for (var i = -1; i <= 1; i++)
            m.Puff(i * 0.026, 0.368 - Math.Abs(i) * 0.004, 0.040, 0.012, 0.014, 0.060, 2.4, 2);
        for (var i = 0; i < 3; i++)
            m.Puff(0, 0.165 - i * 0.050 + 0.04, -0.118 - i * 0.012, 0.110 + i * 0.016, 0.016, 0.050, 2.4, 3);
        m.Use(Gloss, Tomato);
        m.Tube(Curve.Ring(0, 0.232, 0.020, 0.064, 16), 0.010, 6, closed: true);
        m.Use(Metal, Gold);
        m.Ball(0, 0.218, 0.090, 0.026, 3);
    }

    static void Coin(MeshBuilder m)
    {
        m.Use(Metal, Sun);
        using (m.Tipped(0, 0.055, -0.006, pitch: 90))
        {
            m.Lathe(
                0,
                0,
                0,
                [
                    (0, 0.002),
                    (0.040, 0.002),
                    (0.044, 0),
                    (0.053, 0),
                    (0.055, 0.003),
                    (0.055, 0.010),
                    (0.053, 0.013),
                    (0.044, 0.013),
                    (0.040, 0.011),
                    (0, 0.011),
                ],
                24
            );
        }
        m.Use(Metal, Gilt);
        foreach (var yaw in (ReadOnlySpan<double>)[0, 180])
            using (m.At(0, 0.055, 0, yaw))
            {
                var star = new (double, double)[10];
                for (var i = 0; i < 10; i++)
                {
                    var (s, c) = Math.SinCos(i * Math.Tau / 10);
                    var reach = i % 2 == 0 ? 0.030 : 0.013;
                    star[i] = (-s * reach, c * reach);
                }
                m.Plate(star, 0.004, 0.0085, 0.002);
            }
    }

    static void Pennant(MeshBuilder m)
    {
        m.Use(Satin, Ivory);
        m.Lathe(0, 0, 0, [(0.075, 0), (0.070, 0.014), (0.014, 0.024), (0.012, 0.46)], 12);
        m.Use(Metal, Gold);
        m.Ball(0, 0.472, 0, 0.036, 3);
        m.Use(Drape, Tomato);
        m.Sheet(
            8,
            4,
            static (u, v) =>
                new(
                    (float)(0.012 + u * 0.27),
                    (float)(0.440 - v * 0.170 * (1 - u * 0.92) - u * 0.078),
                    (float)(0.020 * Math.Sin(u * 7) * u)
                )
        );
        m.Use(Drape, Sun);
        m.Sheet(
            2,
            4,
            static (u, v) =>
                new(
                    (float)(0.010 + u * 0.034),
                    (float)(0.444 - v * 0.176 + u * 0.004 * (v * 2 - 1)),
                    (float)(0.020 * Math.Sin(u * 0.9) * u + 0.002)
                )
        );
    }
}
