using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;
using static ItemName;

namespace Content.Items;

/// <summary>Household things, harmless until a child gets hold of them.</summary>
static class HouseholdLooks
{
    public static readonly (ItemName, Action<MeshBuilder>)[] All =
    [
        (LIPSTICK, Lipstick),
        (CHALK, Chalk),
        (HAIR_COLOR, HairDye),
        (GLUE, Glue),
        (SPRAYPAINT_PINK, SprayCan),
        (MATCH_BOX, Matches),
        (SALT_JAR, Levels.JelloBath.SaltJar),
        (CHILLISAUCE, Levels.HotPizza.Pod),
        (GLITTER, Levels.GlitterDoor.GlitterPot),
        (GHOST_CLEANER, Levels.GhostAndStink.CutOut),
        (NEWS_PAPER, Newspaper),
        (BOOK, Book),
        (PICTURE, Picture),
        (RIGHT_PHOTO, Levels.FosterPictures.Photos),
        (SOFA_COVER, Blanket),
        (SAUCE_PAN, Pan),
        (SOAPBUBBLES, Soap),
        (SLEEPING_PILLS, static m => FoodLooks.Tin(m, Ivory, Paintings.Pills, 0.12)),
        (ITCHPOWDER, static m => FoodLooks.Tin(m, "C93A2C", Paintings.Itch, 0.16)),
        (TALCPOWDER, static m => FoodLooks.Tin(m, "F2F6F4", Paintings.Talc, 0.16)),
        (BLENDER_LID, BlenderLid),
        (RADIO, Boombox),
        (RIGHTCD, static m => Disc(m, Gold)),
        (WRONGCD, static m => Disc(m, "8E929C")),
        (GLOVES, Gloves),
        (BOXCARTON, Carton),
    ];

    static void SprayCan(MeshBuilder m)
    {
        m.Use(Metal, Steel);
        m.Lathe(0, 0, 0, [(0, 0), (0.041, 0), (0.041, 0.17), (0.034, 0.19), (0.014, 0.2), (0, 0.2)], 16);
        m.Use(Gloss, "F0489A");
        m.Lathe(0, 0.012, 0, [(0.042, 0), (0.042, 0.15)], 16);
        m.Use(Gloss, Sun);
        m.Lathe(0, 0.07, 0, [(0.043, 0), (0.043, 0.03)], 16, angle => 1 + 0.02 * Math.Cos(angle * 8));
        m.Use(Gloss, Ivory);
        m.Box(0, 0.2, 0, 0.02, 0.024, 0.024, 0.004);
    }

    static void Lipstick(MeshBuilder m)
    {
        m.Use(Gloss, Soot);
        m.Lathe(0, 0, 0, [(0.016, 0), (0.017, 0.003), (0.017, 0.046)], 14);
        m.Use(Metal, Gold);
        m.Lathe(0, 0.046, 0, [(0.0175, 0), (0.0175, 0.008), (0.0140, 0.010), (0.0140, 0.030)], 14);
        m.Use(Gloss, "E0203A");
        m.Lathe(0, 0.074, 0, [(0.0115, 0), (0.0120, 0.022)], 12);
        // The tip is slanted, like that of a new lipstick.
        m.Sheet(
            12,
            2,
            static (u, v) =>
            {
                var (s, c) = Math.SinCos(u * Math.Tau);
                return new(
                    (float)(c * 0.012 * (1 - v)),
                    (float)(0.096 + (0.011 + 0.011 * s) * (1 - v) + 0.011 * v + 0.003 * Math.Sin(v * 3.1)),
                    (float)(s * 0.012 * (1 - v))
                );
            },
            closed: true,
            flipped: true
        );
        m.Sheet(
            12,
            1,
            static (u, v) =>
            {
                var (s, c) = Math.SinCos(u * Math.Tau);
                return new((float)(c * 0.012), (float)(0.095 + v * (0.012 + 0.011 * s)), (float)(s * 0.012));
            },
            closed: true,
            flipped: true
        );
    }

    /// <summary>A box of chalk in three colours, because a single white stick would hardly be visible in a hand.</summary>
    static void Chalk(MeshBuilder m)
    {
        // The back of the carton is higher than its front, so that the chalk shows.
        m.Use(Matt, "2F6B4F");
        m.Box(0, 0, -0.012, 0.086, 0.074, 0.01, 0.004);
        m.Box(0, 0, 0.004, 0.086, 0.05, 0.034, 0.006);
        m.Use(Matt, Sun);
        m.Puff(0, 0.025, 0.0205, 0.06, 0.03, 0.004, 3, 6);
        ReadOnlySpan<(double X, double Length, Color Color)> sticks =
        [
            (-0.03, 0.098, "6CC4F5"),
            (-0.01, 0.112, "FDFBF4"),
            (0.01, 0.096, "FF7FB5"),
            (0.03, 0.106, "FFD84A"),
        ];
        foreach (var (x, length, color) in sticks)
        {
            m.Use(Matt, color);
            m.Lathe(x, 0.02, 0.003, [(0.0098, 0), (0.0098, length - 0.023), (0.008, length - 0.02), (0, length - 0.02)], 12);
        }
    }

    static void HairDye(MeshBuilder m)
    {
        m.Use(Gloss, "F2559A");
        m.Puff(0, 0.075, 0, 0.086, 0.150, 0.054, 5, 5);
        m.Use(Gloss, Ivory);
        m.Lathe(0, 0.146, 0, [(0.020, 0), (0.018, 0.020), (0.007, 0.050), (0.005, 0.066), (0, 0.067)], 12);
        m.Use(Matt, Ivory);
        m.Plate(Curve.Oval(0, 0.072, 0.062, 0.076, 18), 0.024, 0.0285, 0.001, round: true);
        // A lock of hair on the label.
        m.Use(Gloss, "C22E78");
        foreach (var i in (ReadOnlySpan<int>)[-1, 0, 1])
            m.Tube(
                Curve.Through(
                    4,
                    (i * 0.010, 0.100, 0.030),
                    (i * 0.013 + 0.008, 0.082, 0.030),
                    (i * 0.013 - 0.007, 0.064, 0.030),
                    (i * 0.009, 0.046, 0.030)
                ),
                0.0042,
                4
            );
    }

    static void Glue(MeshBuilder m)
    {
        m.Use(Gloss, "1F8FD0");
        m.Lathe(0, 0, 0, [(0.032, 0), (0.036, 0.006), (0.036, 0.010)], 14);
        m.Wrap(Paintings.Glue, 0, 0.010, 0, 0.036, 0.095);
        m.Use(Gloss, "1F8FD0");
        m.Lathe(0, 0.105, 0, [(0.036, 0), (0.016, 0.018)], 14);
        m.Use(Gloss, Tomato);
        m.Lathe(0, 0.122, 0, [(0.018, 0), (0.014, 0.018), (0.005, 0.046), (0, 0.048)], 10);
        m.Use(Gloss, Ivory);
        m.Tube(
            Curve.Through(3, (0.004, 0.164, 0), (0.016, 0.154, 0.004), (0.020, 0.130, 0.008)),
            0.006,
            5,
            swell: static t => 0.6 + 0.7 * t
        );
    }

    static void Matches(MeshBuilder m)
    {
        m.Use(Satin, Tomato);
        m.Box(0, 0, 0, 0.105, 0.030, 0.070, 0.002);
        m.Use(Matt, "5A3A34");
        foreach (var z in BothSides)
            m.Box(0, 0.004, z * 0.0352, 0.100, 0.022, 0.0012, 0);
        m.Use(Matt, Ivory);
        m.Box(0.030, 0.004, 0, 0.100, 0.021, 0.062, 0.001);
        m.Use(Glow, Sun);
        using (m.Tipped(-0.004, 0.0302, 0, pitch: -90))
            m.Plate([(0, 0.024), (-0.013, 0.004), (-0.010, -0.016), (0.010, -0.016), (0.013, 0.004)], 0, 0.001, 0);
        for (var i = 0; i < 6; i++)
        {
            m.Use(RawWood, Honey);
            m.Box(0.078, 0.027, -0.025 + i * 0.010, 0.060, 0.004, 0.004, 0);
            m.Use(Gloss, Tomato);
            m.Ball(0.108, 0.029, -0.025 + i * 0.010, 0.009, 2);
        }
    }

    static void Newspaper(MeshBuilder m)
    {
        m.Use(Matt, Ivory);
        for (var i = 0; i < 3; i++)
            m.Box(i * 0.002, i * 0.008, 0, 0.215, 0.0075, 0.295, 0.003);
        m.Use(Paintings.Material);
        using (m.Tipped(0.004, 0.0242, 0, pitch: -90))
            m.Picture(0, 0, 0, 0.205, 0.285, Paintings.Newspaper);
        m.Use(Gloss, Tomato);
        m.Box(0.002, -0.0005, 0.045, 0.224, 0.0262, 0.012, 0.003);
    }

    static void Book(MeshBuilder m)
    {
        m.Use(Satin, "7B2F4A");
        m.Box(0, 0, 0, 0.200, 0.008, 0.270, 0.003);
        m.Box(0, 0.060, 0, 0.200, 0.008, 0.270, 0.003);
        m.Box(-0.098, 0, 0, 0.012, 0.068, 0.270, 0.005);
        m.Use(Matt, Cream);
        m.Box(0.002, 0.008, 0, 0.186, 0.052, 0.256, 0.001);
        m.Use(Metal, Gold);
        foreach (var x in BothSides)
        foreach (var z in BothSides)
            m.Box(x * 0.082, 0.0605, z * 0.117, 0.034, 0.009, 0.034, 0.002);
        using (m.Tipped(0, 0.068, 0, pitch: -90))
        {
            m.Frame(Curve.Oval(0, 0, 0.078, 0.110, 18), [(0, 0), (0.002, 0.003), (0.008, 0.003), (0.010, 0)], round: true);
            m.Plate([(0, 0.036), (-0.022, 0), (0, -0.036), (0.022, 0)], 0, 0.002, 0.001);
        }
        m.Use(Fabric, Sun);
        m.Box(0.01, 0.034, 0.150, 0.016, 0.002, 0.050, 0);
    }

    static void Picture(MeshBuilder m)
    {
        using (m.Tipped(0, 0.245, 0, pitch: -6))
        {
            Levels.LittleVorlaArt.Canvas(m, 0.30);
            m.Use(Metal, Gilt);
            m.Frame(
                Curve.Rectangle(-0.15, -0.1875, 0.15, 0.1875),
                [(0, 0.008), (0.006, 0.018), (0.020, 0.022), (0.036, 0.032), (0.046, 0.024), (0.050, -0.010)]
            );
            m.Use(RawWood, Pine);
            m.Plate(Curve.Rectangle(-0.17, -0.207, 0.17, 0.207), -0.012, 0.004, 0, hasBack: true);
        }
    }

    static void Blanket(MeshBuilder m)
    {
        for (var i = 0; i < 4; i++)
        {
            m.Use(Fabric, i % 2 == 0 ? SkyBlue : Color.White);
            m.Box(i * 0.002, i * 0.030, 0, 0.40, 0.0305, 0.30, 0.014);
        }
        m.Use(Fabric, "2F7FD8");
        m.Box(0.006, 0.12, 0.08, 0.37, 0.002, 0.07);
        m.Use(Fabric, Pink);
        m.Box(0.006, 0.121, 0.08, 0.37, 0.002, 0.024);
        m.Use(Fabric, SkyBlue);
        for (var i = 0; i < 12; i++)
            m.Box(-0.185 + i * 0.0336, 0.088, 0.160, 0.012, 0.010, 0.034, 0.003);
    }

    static void Pan(MeshBuilder m)
    {
        m.Use(Metal, Copper);
        m.Lathe(
            0,
            0,
            0.05,
            [(0, 0), (0.100, 0), (0.112, 0.008), (0.118, 0.095), (0.123, 0.098), (0.113, 0.096), (0.106, 0.014), (0, 0.012)],
            20
        );
        m.Use(Wood, DarkWalnut);
        m.Tube(Curve.Line((0, 0.080, -0.070), (0, 0.092, -0.18), (0, 0.098, -0.28)), 0.016, 8, swell: static t => 0.8 + 0.35 * t);
        m.Use(Metal, Brass);
        m.Tube(Curve.Ring(0, 0.099, -0.298, 0.014, 10), 0.004, 4, closed: true);
    }

    static void Soap(MeshBuilder m)
    {
        m.Use(Gloss, "2F8FE0");
        m.Lathe(0, 0, 0, [(0.034, 0), (0.040, 0.006), (0.042, 0.080), (0.030, 0.105), (0.022, 0.112)], 16);
        m.Use(Gloss, Pink);
        m.Lathe(0, 0.110, 0, [(0.026, 0), (0.026, 0.026), (0, 0.028)], 14);
        m.Lathe(0, 0.030, 0, [(0.0425, 0), (0.0430, 0.036)], 16, exact: true);
        m.Tube(Curve.Ring(0, 0.176, 0, 0.022, 14), 0.0045, 5, closed: true);
        m.Bar((0, 0.136, 0), (0, 0.156, 0), 0.004, 4);
        m.Use(Gloss, "E6FAFF");
        foreach (
            var (x, y, z, size) in (ReadOnlySpan<(double, double, double, double)>)
                [(0.050, 0.150, 0.02, 0.036), (0.034, 0.195, -0.01, 0.024), (-0.048, 0.170, 0.012, 0.028), (-0.020, 0.215, 0.016, 0.018)]
        )
            m.Ball(x, y, z, size, 3);
    }

    static void BlenderLid(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Lathe(0, 0, 0, [(0.060, 0), (0.066, 0.004), (0.068, 0.026), (0.050, 0.034), (0.030, 0.038)], 20);
        m.Use(Gloss, Ivory);
        m.Lathe(0, 0.036, 0, [(0.028, 0), (0.030, 0.022), (0.024, 0.030), (0, 0.032)], 16);
        m.Use(Gloss, Tomato);
        m.Box(0.072, 0.008, 0, 0.024, 0.014, 0.030, 0.004);
    }

    static void Boombox(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Box(0, 0, 0, 0.44, 0.22, 0.11, 0.022);
        foreach (var x in (ReadOnlySpan<double>)[-0.135, 0.135])
        {
            m.Use(Metal, Steel);
            m.Frame(Curve.Oval(x, 0.105, 0.135, 0.135, 20), [(0, 0.054), (0, 0.064), (0.010, 0.064), (0.014, 0.054)], round: true);
            m.Use(Matt, Soot);
            m.Plate(Curve.Oval(x, 0.105, 0.135, 0.135, 20), 0.05, 0.058, 0.001, round: true);
            m.Use(Gloss, Sun);
            using (m.Tipped(x, 0.105, 0.058, pitch: 90))
                m.Lathe(0, 0, 0, [(0.034, 0), (0.020, 0.012), (0, 0.014)], 14);
        }
        m.Use(Satin, Ivory);
        m.Box(0, 0.060, 0.054, 0.110, 0.090, 0.008, 0.004, Faces.Back);
        m.Use(Gloss, "2E3A44");
        m.Box(0, 0.076, 0.062, 0.086, 0.056, 0.002, 0, Faces.Back);
        for (var i = 0; i < 5; i++)
        {
            m.Use(Gloss, Palette.Toys[i]);
            m.Box(-0.056 + i * 0.028, 0.212, 0.020, 0.022, 0.018, 0.026, 0.004);
        }
        m.Use(Satin, Soot);
        m.Tube(
            Curve.Through(4, (-0.19, 0.20, -0.01), (-0.18, 0.285, -0.01), (0, 0.295, -0.01), (0.18, 0.285, -0.01), (0.19, 0.20, -0.01)),
            0.012,
            7
        );
        m.Use(Metal, Steel);
        m.Bar((0.17, 0.21, -0.035), (0.30, 0.42, -0.035), 0.003, 4);
    }

    static void Disc(MeshBuilder m, Color color)
    {
        using (m.Tipped(0, 0.078, 0, pitch: -12))
        {
            m.Use(Metal, color);
            m.Frame(
                Curve.Oval(0, 0, 0.034, 0.034, 26),
                [(0, -0.002), (0, 0.002), (0.058, 0.002), (0.060, 0), (0.058, -0.002), (0, -0.002)],
                round: true
            );
            m.Use(Gloss, color == Gold ? Tomato : "5A5E68");
            m.Frame(Curve.Oval(0, 0, 0.034, 0.034, 20), [(0, 0.0022), (0, 0.0028), (0.020, 0.0028), (0.020, 0.0022)], round: true);
        }
    }

    static void Gloves(MeshBuilder m)
    {
        foreach (var (x, yaw) in (ReadOnlySpan<(double, double)>)[(-0.062, 12), (0.062, -10)])
            using (m.At(x, 0, 0, yaw))
            {
                m.Use(Satin, "FFE93A");
                m.Puff(0, 0.018, 0, 0.092, 0.034, 0.110, 4, 4);
                for (var i = 0; i < 4; i++)
                    m.Tube(
                        Curve.Line((-0.033 + i * 0.022, 0.018, 0.04), (-0.038 + i * 0.0255, 0.018, 0.100 + (i is 1 or 2 ? 0.014 : 0))),
                        0.0125,
                        7
                    );
                m.Tube(Curve.Line((Math.Sign(x) * 0.036, 0.018, 0), (Math.Sign(x) * 0.066, 0.018, 0.040)), 0.0135, 7);
                m.Tube(Curve.Line((0, 0.018, -0.045), (0, 0.018, -0.115)), 0.034, 10, swell: static t => 1 + 0.16 * t);
                m.Use(Gloss, Tomato);
                m.Tube(Curve.Line((0, 0.018, -0.108), (0, 0.018, -0.122)), 0.042, 10);
            }
    }

    static void Carton(MeshBuilder m)
    {
        m.Use(Matt, "C99A62");
        m.Box(0, 0, 0, 0.56, 0.42, 0.46, 0.004, Faces.Top);
        m.Use(Matt, "8A6238");
        m.Floor(-0.276, -0.226, 0.276, 0.226, 0.34);
        m.Use(Matt, "D6AA72");
        foreach (var side in BothSides)
        {
            using (m.Tipped(side * 0.278, 0.42, 0, roll: side * -32))
                m.Box(side * 0.115, 0, 0, 0.23, 0.006, 0.455, 0.001);
            using (m.Tipped(0, 0.42, side * 0.228, pitch: side * 24))
                m.Box(0, 0, side * 0.10, 0.55, 0.006, 0.20, 0.001);
        }
        m.Use(Gloss, "E9D8A8");
        m.Box(0, 0.001, 0, 0.06, 0.42, 0.463, 0);
        m.Use(Matt, Tomato);
        foreach (var x in (ReadOnlySpan<double>)[-0.16, -0.10])
            m.Plate(
                [
                    (x - 0.022, 0.20),
                    (x - 0.008, 0.20),
                    (x - 0.008, 0.12),
                    (x + 0.008, 0.12),
                    (x + 0.008, 0.20),
                    (x + 0.022, 0.20),
                    (x, 0.235),
                ],
                0.229,
                0.2315,
                0
            );
    }
}
