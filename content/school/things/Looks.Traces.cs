using Content.Gags;
using Content.Pictures;
using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>What the big pranks leave behind. For anything worn on a head, the origin is the tip of the nose.</summary>
static partial class Looks
{
    const double HeadMiddle = -0.145;

    /// <summary>More popcorn than an oven holds: it swells out of the door and hangs down.</summary>
    public static readonly Mesh Popcorn = Of(
        "Popcorn",
        m =>
        {
            for (var i = 0; i < 64; i++)
            {
                double turn = i * 2.4,
                    wide = 0.26 * Math.Sqrt(i / 64.0),
                    x = wide * Math.Cos(turn) * 1.1,
                    y = 0.2 + wide * Math.Sin(turn) * 0.8,
                    z = 0.12 - wide * wide * 1.6 + i % 3 * 0.02;
                m.Use(Satin, i % 4 == 0 ? "FFD76A" : "FFF6DC");
                m.Ball(x, y, z, 0.062, 2);
                m.Ball(x + 0.03, y + 0.024, z + 0.014, 0.05, 2);
                m.Ball(x - 0.024, y + 0.026, z + 0.012, 0.046, 2);
            }
        }
    );

    /// <summary>Ketchup: a swirl on the hair, a clown's nose and a moustache. No drips, so nobody takes it for a wound.</summary>
    public static readonly Mesh Sauce = Of("Sauce", Squirted);

    /// <summary>Ketchup on the face only. A swirl on top would hide a child's hair.</summary>
    public static readonly Mesh SauceMoustache = Of("Sauce moustache", ClownsFace);

    static void Squirted(MeshBuilder m)
    {
        ClownsFace(m);
        // The swirl of ketchup gets thinner towards its tip, because an even roll would look like a sausage.
        m.Tube([.. Enumerable.Range(0, 60).Select(i => Swirl(i / 59f))], 0.046, 8, swell: t => Math.Min(0.2 + t * 12, 1.05 - t * 0.85));
        static Vector3 Swirl(float t) =>
            new(MathF.Sin(t * 20) * 0.1f * (1 - t), 0.15f + t * 0.19f, -0.05f - MathF.Cos(t * 20) * 0.1f * (1 - t));
    }

    static void ClownsFace(MeshBuilder m)
    {
        m.Use(Gloss, "E01A0C");
        m.Ball(0, 0, 0.04, 0.06, 4);
        foreach (var side in BothSides)
            m.Tube(
                Curve.Through(
                    4,
                    (0, -0.035, 0.02),
                    (side * 0.045, -0.028, 0.012),
                    (side * 0.095, -0.045, -0.005),
                    (side * 0.13, -0.03, -0.015),
                    (side * 0.12, -0.005, -0.01)
                ),
                0.015,
                6,
                swell: t => 1.1 - t * 0.7
            );
    }

    /// <summary>A carton of chips, which lands on her after she has been hit with ketchup.</summary>
    public static readonly Mesh Chips = Of(
        "Chips",
        m =>
        {
            m.Use(Satin, "FFD95A");
            for (var i = 0; i < 15; i++)
                using (m.Tipped((i % 5 - 2) * 0.034, 0.15, (i / 5 - 1) * 0.035, pitch: (i / 5 - 1) * 9, roll: (2 - i % 5) * 7))
                    m.Box(0, 0.02, 0, 0.028, 0.13 + i * 7 % 4 * 0.016, 0.028, 0.004);
            m.Use(Satin, Tomato);
            m.Puff(0, 0.075, 0, 0.2, 0.17, 0.13, 7, 5);
            m.Use(Satin, "FFF6E6");
            m.Puff(0, 0.07, 0, 0.206, 0.05, 0.136, 7, 5);
        }
    );

    /// <summary>A clothes peg on the nose, which shows how bad the smell is.</summary>
    public static readonly Mesh Peg = Of(
        "Peg",
        m =>
        {
            using var _ = m.Tipped(0, 0.005, 0.01, pitch: -20, roll: 64);
            foreach (var side in BothSides)
            {
                m.Use(Satin, "2F9BFF");
                m.Tube(Curve.Line((side * 0.016, 0.02, 0), (side * 0.014, -0.035, 0), (side * 0.034, -0.115, 0)), 0.0135, 6);
            }
            m.Use(Gloss, "D8DEE8");
            m.Tube(Curve.Ring(0, -0.035, 0, 0.03, 14), 0.007, 5, closed: true);
        }
    );

    /// <summary>Pencils stuck in a classmate's hair. Now he looks like his teacher.</summary>
    public static readonly Mesh PencilsInHair = Of(
        "Pencils in hair",
        m =>
        {
            // None of them is blue, because the school's walls are.
            Color[] colors = [Tomato, Sun, Lime, "F0508A"];
            for (var i = 0; i < 7; i++)
                using (m.Tipped(0, 0, HeadMiddle, roll: i * 24 - 72))
                using (m.Tipped(0, 0.24, i % 2 * 0.04, roll: 90))
                using (m.At(0, 0, 0, scale: 1.5))
                    Pencil(m, colors[i % 4]);
        }
    );

    /// <summary>None of the paints is red or pink, which would look like blood or skin.</summary>
    public static readonly Color[] PaintColors = ["A24FF0", "2F9BFF", "4FD040", "18C8D8"];

    public static readonly Mesh[] Paints = [.. PaintColors.Select((color, i) => Poured($"Paint {i}", color))];

    /// <summary>The paint that is left on a classmate's head once he has shaken off the rest.</summary>
    public static readonly Mesh[] PaintLeft = [.. PaintColors.Select((color, i) => Poured($"Paint left {i}", color))];

    /// <summary>The remains of a sandcastle on a head, with the starfish that lived in it.</summary>
    public static readonly Mesh Sanded = Of(
        "Sanded",
        m =>
        {
            m.Use(Machines.Sand, Machines.WetSand);
            m.Moulded(
                Cap([(-140, 0.04), (-95, 0.1), (-60, 0.05), (-20, -0.015), (25, -0.02), (62, 0.07), (100, 0.12), (150, 0.05)]),
                0.017
            );
            using (m.Tipped(-0.09, 0.17, HeadMiddle + 0.12, pitch: -28, yaw: -25))
                Starfish(m);
        }
    );

    /// <summary>Soft stuff on a head, with drops that run down to the given lengths below the brow.</summary>
    static Clay Cap((double Yaw, double Length)[] drops)
    {
        var cap = new Clay(0.035)
            .Ball(V(0, 0.135, HeadMiddle), V(0.168, 0.075, 0.166))
            .Ball(V(0.02, 0.2, HeadMiddle + 0.06), V(0.085, 0.045, 0.075));
        foreach (var (yaw, length) in drops)
        {
            var (sin, cos) = Math.SinCos(yaw * Math.PI / 180);
            cap.Drips(V(sin * 0.158, 0.13, HeadMiddle + cos * 0.156), 0.04 + length, 0.02);
        }
        return cap;
    }

    static void Drip(MeshBuilder m, double x, double y, double z, double length)
    {
        // A trickle is broad at the top, and ends in a fat drop.
        m.Lathe(
            x,
            y - length - 0.025,
            z,
            [(0, 0), (0.013, 0.004), (0.02, 0.018), (0.017, 0.034), (0.013, 0.05), (0.016, length), (0.02, length + 0.03)],
            10
        );
    }

    /// <summary>Paint on the hair, running down in drops.</summary>
    static Mesh Poured(string name, Color color) =>
        Of(
            name,
            m =>
            {
                m.Use(Gloss, color);
                m.Lathe(
                    0,
                    0.11,
                    HeadMiddle,
                    [
                        (0.14, -0.006),
                        (0.16, -0.008),
                        (0.172, 0.006),
                        (0.172, 0.022),
                        (0.16, 0.046),
                        (0.135, 0.085),
                        (0.08, 0.118),
                        (0, 0.128),
                    ],
                    42,
                    a => 1 + 0.07 * Math.Sin(a * 7)
                );
                for (var i = 0; i < 7; i++)
                    using (m.At(0, 0, HeadMiddle, i * 51 + 13))
                        Drip(m, 0, 0.125, 0.157, 0.03 + i * 3 % 7 * 0.022);
            }
        );

    /// <summary>A banana peel on the floor. Nobody sees it in time.</summary>
    public static readonly Mesh PeelOnTheFloor = Of(
        "Peel on the floor",
        m =>
        {
            m.Use(Satin, "FFD83A");
            for (var i = 0; i < 4; i++)
                using (m.At(0, 0, 0, 20 + i * 90))
                    m.Tube(
                        Curve.Through(4, (0, 0.12, 0), (0, 0.11, 0.06), (0, 0.04, 0.15), (0, 0.02, 0.24)),
                        0.035,
                        6,
                        swell: t => 0.4 + 0.7 * Math.Sin(t * Math.PI)
                    );
            Lump(m, Bark, 0, 0.14, 0, 0.035, 0.06, 0.035);
        }
    );

    public static readonly Mesh Peel = Of(
        "Peel",
        m =>
        {
            m.Use(Satin, "FFD83A");
            for (var i = 0; i < 4; i++)
                using (m.At(0, 0, HeadMiddle, 40 + i * 90))
                    m.Tube(
                        Curve.Through(4, (0, 0.34, 0), (0, 0.24, 0.06), (0, 0.19, 0.17), (0, 0.06, 0.22)),
                        0.04,
                        6,
                        swell: t => 0.4 + 0.7 * Math.Sin(t * Math.PI)
                    );
            Lump(m, Bark, 0, 0.36, HeadMiddle, 0.035, 0.06, 0.035);
        }
    );

    /// <summary>Chalk is a cool white, because a warm one would look like skin.</summary>
    public static readonly Color Chalk = "DCE8FF";

    /// <summary>Enough chalk to cover somebody completely, because a green jacket with white blotches would look like a cow.</summary>
    public const float AllOver = 1.6f;

    /// <summary>The chalk sponge, which has stayed on top of the head.</summary>
    public static readonly Mesh Chalked = Of("Chalked", SpongeOnHead),
        Powdered = Of("Powdered", SpongeOnHead);

    static void SpongeOnHead(MeshBuilder m)
    {
        using (m.Tipped(0.02, 0.16, -0.05, pitch: 22, roll: 12))
            Sponge(m);
    }

    /// <summary>Drops that hang from brow, nose and chin.</summary>
    public static readonly Mesh WaterGoo = Of(
        "Dripping",
        m =>
        {
            m.Use(Gloss, "7CD0FA");
            foreach (
                var (x, y, z) in ((double, double, double)[])
                    [(-0.1, 0.12, -0.02), (0.03, 0.14, 0), (0.12, 0.06, -0.03), (0, -0.06, 0.05), (-0.1, -0.09, -0.03), (0.05, -0.2, -0.03)]
            )
                m.Lathe(x, y - 0.03, z, [(0, 0), (0.014, 0.005), (0.018, 0.018), (0.01, 0.04), (0, 0.062)], 8);
        }
    );

    /// <summary>A dart. Its sucker is at the origin, and the rest sticks out along z.</summary>
    public static readonly Mesh Dart = Of(
        "Dart",
        m =>
        {
            using var _ = m.Tipped(0, 0, 0, pitch: 90);
            Turned(m, Tomato, (0, 0), (0.046, 0), (0.04, 0.018), (0.012, 0.04));
            Turned(m, Sun, (0.012, 0.035), (0.012, 0.05), (0.02, 0.055), (0.02, 0.2), (0, 0.2));
            Block(m, SkyBlue, 0, 0.16, 0, 0.1, 0.07, 0.008);
            Block(m, SkyBlue, 0, 0.16, 0, 0.008, 0.07, 0.1);
        }
    );

    /// <summary>The five darts of a salvo, none of them in front of her eyes.</summary>
    public static SceneObject Darts(SceneObject face) =>
        face.Together(
            "Darts",
            default,
            all =>
                [
                    all.Thing(Dart, new(0.02f, 0.13f, -0.02f), new(-25, -25, 0)),
                    all.Thing(Dart, new(0.1f, -0.06f, -0.04f), new(10, 65, 0)),
                    all.Thing(Dart, new(-0.07f, 0.33f, -0.1f), new(-25, -60, 0)),
                    all.Thing(Dart, new(-0.1f, -0.06f, -0.04f), new(10, -65, 0)),
                    all.Thing(Dart, new(0.1f, 0.2f, -0.08f), new(-30, 65, 0)),
                ]
        );

    /// <summary>A mirror ball's chain and its shafts of light; the origin is the ball's centre.</summary>
    public static readonly Mesh Beams = Of(
        "Beams",
        m =>
        {
            m.Use(Metal, Steel);
            m.Bar((0, 0.1, 0), (0, 1.1, 0), 0.008, 5);
            for (var i = 0; i < 10; i++)
            {
                using var _ = m.Tipped(0, 0, 0, pitch: 100 + i % 3 * 16, yaw: i * 36);
                m.Shaft(Palette.Toys[i % 5], 2, 0.03, 0.26);
            }
        }
    );

    /// <summary>A wig and a beard of foam.</summary>
    public static readonly Mesh Lathered = Of(
        "Lathered",
        m =>
        {
            var lather = new Clay(0.03);
            for (var i = 0; i < 22; i++)
                lather.Ball(
                    new Vector3(0, 0.03f, (float)HeadMiddle)
                        + Vector3.Transform(Vector3.UnitZ * 0.2f, Turn.Of(-90 + MathF.Sqrt(i) * 12, i * 137.5f)),
                    0.058 + i * 3 % 4 * 0.007
                );
            for (var i = -3; i <= 3; i++)
                lather.Ball(new(i * 0.04f, -0.16f + i * i * 0.009f, -0.03f - i * i * 0.006f), new Vector3(0.04f, 0.05f, 0.04f));
            Gags.TraceLooks.Whipped(m, lather);
        }
    );

    public static readonly Mesh WhiteFlag = Of(
        "White flag",
        m =>
        {
            using (m.At(0, 0, 0, scale: 1.3))
                CatMode.CatLooks.WhiteFlag(m);
        }
    );

    /// <summary>Lightning all round a body; the origin is its chest.</summary>
    public static readonly Mesh Bolts = Of(
        "Bolts",
        m =>
        {
            for (var i = 0; i < 12; i++)
            {
                using var _ = m.Tipped(0, 0, 0, 0, i % 3 * 50 - 50, i * 30 + 10);
                using var away = m.At(0, 0.38, 0);
                m.Lightning(i % 2 == 0 ? "8A4A00" : "0E5CA0", 0.6, 0.11);
            }
        }
    );

    /// <summary>What each mess on a head leaves on the wearer's face and clothes, and how much of them is covered.</summary>
    public static readonly Dictionary<Mesh, (Clinging Kind, Color Color, float Covers)> Coatings = new([
        .. Paints.Zip(PaintColors, (paint, color) => KeyValuePair.Create(paint, (Clinging.Splashes, color, 0.66f))),
        .. PaintLeft.Zip(PaintColors, (paint, color) => KeyValuePair.Create(paint, (Clinging.Splashes, color, 0.4f))),
    ])
    {
        [Chalked] = (Clinging.Dust, Chalk, 0.9f),
        [Powdered] = (Clinging.Dust, Chalk, AllOver),
        [Sanded] = (Clinging.Dust, "E8BE6A", 0.65f),
        [WaterGoo] = (Clinging.Water, Color.White, 0.6f),
    };
}
