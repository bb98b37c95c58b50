using Content.Gags;
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>What only the films bring along.</summary>
static partial class Looks
{
    /// <summary>Wide enough for a head and shoulders; 0 is its middle.</summary>
    public static readonly Mesh GoldFrame = Of(
        "Gold frame",
        m =>
        {
            m.Use(Metal, Gilt);
            m.Frame(Curve.Rectangle(-0.31, -0.36, 0.31, 0.36), [(0, 0.01), (0.012, 0.03), (0.035, 0.042), (0.055, 0.03), (0.06, 0)]);
            foreach (var (x, y) in ((int, int)[])[(-1, -1), (1, -1), (1, 1), (-1, 1)])
                m.Puff(x * 0.34, y * 0.39, 0.025, 0.1, 0.1, 0.05, 2, 4);
        }
    );

    /// <summary>Big enough to be smelt from across a room; 0 is where it is held.</summary>
    public static readonly Mesh Flower = Of(
        "Flower",
        m =>
        {
            m.Use(Matt, "4FA040");
            m.Tube(Curve.Through(3, (0, -0.1, 0), (0.01, 0, 0), (0, 0.13, 0)), 0.013, 6);
            m.Puff(0.05, 0.01, 0, 0.1, 0.045, 0.02, 2, 3);
            for (var petal = 0; petal < 9; petal++)
                using (m.Tipped(0, 0.18, 0.01, roll: petal * 40))
                {
                    m.Use(Satin, Color.White);
                    m.Puff(0, 0.075, 0, 0.05, 0.1, 0.025, 2, 3);
                }
            m.Use(Satin, Sun);
            m.Puff(0, 0.18, 0.015, 0.08, 0.08, 0.05, 2, 4);
        }
    );

    /// <summary>It has smelt something.</summary>
    public static readonly Mesh WiltedFlower = Of(
        "Wilted flower",
        m =>
        {
            m.Use(Matt, "8A8A3A");
            m.Tube(Curve.Through(6, (0, -0.1, 0), (0.01, 0.05, 0), (0.05, 0.13, 0), (0.11, 0.11, 0), (0.13, 0.03, 0)), 0.013, 6);
            m.Use(Matt, "CFB98A");
            for (var petal = 0; petal < 7; petal++)
                using (m.Tipped(0.13, 0.01, 0.01, roll: 180 + (petal - 3) * 17))
                    m.Puff(0, 0.085, petal % 2 * 0.015, 0.045, 0.12, 0.02, 2, 3);
            m.Use(Matt, "A8742E");
            m.Puff(0.13, 0.015, 0.015, 0.08, 0.07, 0.05, 2, 4);
        }
    );

    /// <summary>Open; its handle is at 0.</summary>
    public static readonly Mesh Umbrella = Of(
        "Umbrella",
        m =>
        {
            m.Use(Wood, Walnut);
            m.Tube(Curve.Through(4, (0.1, -0.08, 0), (0.08, -0.14, 0), (0.03, -0.14, 0), (0, -0.06, 0), (0, 0.9, 0)), 0.014, 7);
            for (var i = 0; i < 8; i++)
                using (m.At(0, 0.6, 0, i * 45 + 22))
                {
                    m.Use(Satin, i % 2 == 0 ? Tomato : Ivory);
                    foreach (var flipped in (bool[])[false, true])
                        m.Sheet(
                            6,
                            8,
                            (u, v) =>
                            {
                                var angle = (u - 0.5) * Math.PI / 4;
                                var away = 0.66 * Math.Sin(v * Math.PI / 2) * (1 - 0.1 * v * Math.Sin(u * Math.PI));
                                // The lining is smaller all round, or it would show through at the rim.
                                return new Vector3(
                                        (float)(Math.Sin(angle) * away),
                                        (float)(0.32 * Math.Cos(v * Math.PI / 2)),
                                        (float)(Math.Cos(angle) * away)
                                    ) * (flipped ? 0.985f : 1);
                            },
                            flipped: flipped
                        );
                }
        }
    );

    /// <summary>The same one, closed; the tip is 0.82 from the hand.</summary>
    public static readonly Mesh FoldedUmbrella = Of(
        "Folded umbrella",
        m =>
        {
            m.Use(Wood, Walnut);
            m.Tube(Curve.Through(4, (0.1, -0.08, 0), (0.08, -0.14, 0), (0.03, -0.14, 0), (0, -0.06, 0), (0, 0.82, 0)), 0.014, 7);
            for (var i = 0; i < 8; i++)
                using (m.At(0, 0, 0, i * 45))
                {
                    m.Use(Satin, i % 2 == 0 ? Tomato : Ivory);
                    m.Tube(Curve.Through(4, (0, 0.1, 0.062), (0, 0.2, 0.05), (0, 0.74, 0.012)), 0.026, 7, swell: t => 1.1 - t * 0.7);
                }
        }
    );

    /// <summary>On which a ball hangs from the ceiling.</summary>
    public static readonly Mesh Wire = Of(
        "Wire",
        m =>
        {
            m.Use(Metal, Iron);
            m.Bar((0, 0.1, 0), (0, 1.5, 0), 0.006, 6);
        }
    );

    public static readonly Mesh Strawberry = Of(
        "Strawberry",
        m =>
        {
            m.Use(Gloss, "E8281E");
            m.Lathe(0, -0.05, 0, [(0, 0), (0.025, 0.02), (0.046, 0.06), (0.04, 0.09), (0, 0.1)], 14);
            Greens(m);
        }
    );

    /// <summary>What nobody eats of it.</summary>
    public static readonly Mesh StrawberryGreens = Of("Strawberry greens", Greens);

    static void Greens(MeshBuilder m)
    {
        m.Use(Matt, Lime);
        for (var i = 0; i < 5; i++)
            using (m.Tipped(0, 0.05, 0, yaw: i * 72, pitch: 10))
                m.Puff(0, 0, 0.025, 0.025, 0.01, 0.05, 2, 2);
        m.Bar((0, 0.05, 0), (0.008, 0.085, 0), 0.005, 5);
    }

    /// <summary>From her chin to her ankles.</summary>
    public static readonly Mesh Sausage = Of(
        "Sausage",
        m =>
        {
            m.Use(Gloss, "D8552E");
            m.Lathe(
                0,
                0.14,
                0,
                [(0, 0), (0.11, 0.03), (0.19, 0.12), (0.225, 0.28), (0.225, 1.14), (0.19, 1.3), (0.11, 1.39), (0, 1.42)],
                28
            );
        }
    );

    /// <summary>Half of one, as long as she is.</summary>
    public static readonly Mesh Bun = Of(
        "Bun",
        m =>
        {
            m.Use(Satin, "DE9C4C");
            m.Puff(0, 0.78, 0, 0.36, 1.42, 0.52, 2.6, 8);
            m.Use(Matt, "F8E4B4");
            m.Puff(0, 0.78, 0.03, 0.3, 1.3, 0.5, 2.6, 8);
        }
    );

    /// <summary>In a wavy line, from her chest down.</summary>
    public static readonly Mesh Mustard = Of(
        "Mustard",
        m =>
        {
            m.Use(Gloss, "FFC81E");
            m.Tube([.. Enumerable.Range(0, 50).Select(i => new Vector3(MathF.Sin(i * 0.62f) * 0.1f, 0.42f + i * 0.0175f, 0))], 0.028, 8);
        }
    );

    /// <summary>0 is the hand that holds it.</summary>
    public static readonly Mesh Fork = Of(
        "Fork",
        m =>
        {
            m.Use(Metal, Steel);
            m.Bar((0, -0.12, 0), (0, 0.2, 0), 0.014, 7);
            m.Bar((-0.05, 0.2, 0), (0.05, 0.2, 0), 0.014, 7);
            for (var i = -1; i <= 1; i++)
                m.Bar((i * 0.048, 0.2, 0), (i * 0.048, 0.34, 0), 0.011, 6);
        }
    );

    public static readonly Mesh HoneyJar = Of(
        "Honey jar",
        m =>
        {
            Turned(m, "FFB52E", (0, 0), (0.075, 0), (0.085, 0.03), (0.085, 0.13), (0.07, 0.16));
            Turned(m, "FFF4DC", (0.072, 0.155), (0.078, 0.16), (0.078, 0.185), (0.066, 0.185), (0.064, 0.16), (0, 0.155));
            Turned(m, Ivory, (0.087, 0.045), (0.087, 0.11));
        }
    );

    /// <summary>It hangs in hair that stands on end; 0 is the tip of the nose.</summary>
    public static readonly Mesh PopcornInHair = Of(
        "Popcorn in hair",
        m =>
        {
            for (var i = 0; i < 26; i++)
                using (m.Tipped(0, 0.04, HeadMiddle - 0.03, -90 + Math.Sqrt(i) * 13, i * 137.5))
                    Kernel(m, i, 0, 0, 0.3 + i % 3 * 0.03);
        }
    );

    /// <summary>0 is the palm.</summary>
    public static readonly Mesh PopcornInHand = Of(
        "Popcorn in hand",
        m =>
        {
            for (var i = 0; i < 5; i++)
                Kernel(m, i, Math.Sin(i * 1.3) * 0.03, i % 3 * 0.022, Math.Cos(i * 1.3) * 0.03);
        }
    );

    static void Kernel(MeshBuilder m, int number, double x, double y, double z)
    {
        m.Use(Satin, number % 4 == 0 ? "FFD76A" : "FFF6DC");
        m.Ball(x, y, z, 0.036, 2);
        m.Ball(x + 0.024, y + 0.018, z + 0.01, 0.03, 2);
        m.Ball(x - 0.02, y + 0.02, z + 0.008, 0.028, 2);
    }

    /// <summary>What the oven was meant for.</summary>
    public static readonly Mesh PopcornBag = Of(
        "Popcorn bag",
        m =>
        {
            for (var i = 0; i < 10; i++)
                using (m.At(0, 0, 0, i * 36))
                {
                    m.Use(Satin, i % 2 == 0 ? Tomato : Ivory);
                    m.Sheet(
                        2,
                        2,
                        (u, v) =>
                        {
                            var angle = (0.5 - u) * Math.PI / 5;
                            var away = 0.085 + v * 0.03;
                            return new((float)(Math.Sin(angle) * away), (float)v * 0.24f, (float)(Math.Cos(angle) * away));
                        }
                    );
                }
            for (var i = 0; i < 20; i++)
                Kernel(m, i, Math.Sin(i * 2.4) * 0.024 * Math.Sqrt(i), 0.27 - i * 0.002, Math.Cos(i * 2.4) * 0.024 * Math.Sqrt(i));
        }
    );

    /// <summary>The largest of them all.</summary>
    public static readonly Mesh SoapBubble = Of(
        "Soap bubble",
        m =>
        {
            // A clear ball would hide whoever is behind it: its rim is what one sees of a bubble.
            m.Use(Glow, "E4F8FF");
            m.Tube(People.Forms.RingAcross(default, Vector3.UnitZ, 0.15, 28), 0.0055, 6, closed: true);
            m.Use(Glow, "8FD8FF");
            m.Tube(People.Forms.RingAcross(default, Vector3.UnitZ, 0.138, 28), 0.005, 6, closed: true);
            m.Use(Glow, Color.White);
            using (m.Tipped(0, 0, 0, pitch: -35, yaw: 30))
                m.Puff(0, 0, 0.13, 0.07, 0.04, 0.012, 2, 4);
            using (m.Tipped(0, 0, 0, pitch: 30, yaw: -32))
                m.Puff(0, 0, 0.13, 0.03, 0.02, 0.01, 2, 3);
        }
    );

    /// <summary>It sticks to a hand at 0, and to all that the hand was on.</summary>
    public static readonly Mesh GlueStrings = Of(
        "Glue strings",
        m =>
        {
            Lump(m, Color.White, 0, 0, 0, 0.12, 0.1, 0.12);
            m.Use(Gloss, Color.White);
            foreach (var (x, y) in ((double, double)[])[(-0.04, -0.16), (0.01, -0.24), (0.05, -0.13)])
            {
                m.Tube(Curve.Line((x, 0, 0), (x, y, 0)), 0.016, 6, swell: t => 1.2 - t * 0.7);
                m.Puff(x, y, 0, 0.034, 0.05, 0.034, 2, 3);
            }
        }
    );

    /// <summary>All that is left of a castle.</summary>
    public static readonly Mesh CastleFlag = Of(
        "Castle flag",
        m =>
        {
            m.Use(Wood, Honey);
            m.Bar((0, -0.06, 0), (0, 0.26, 0), 0.011, 6);
            m.Use(Satin, Tomato);
            m.Plate([(0.005, 0.12), (0.2, 0.19), (0.005, 0.26)], -0.006, 0.006, 0.002, hasBack: true);
        }
    );

    /// <summary>For the top of a cake.</summary>
    public static readonly Mesh Candles = Of(
        "Candles",
        m =>
        {
            foreach (var (i, at) in Ring(6).Index())
            {
                m.Use(Satin, Palette.Toys[i % 5]);
                m.Bar((at.X, 0, at.Z), (at.X, 0.12, at.Z), 0.013, 7);
            }
        }
    );

    public static readonly Mesh CandleFlames = Of(
        "Candle flames",
        m =>
        {
            foreach (var at in Ring(6))
            {
                m.Use(Glow, "FF7A10");
                m.Lathe(at.X, 0.12, at.Z, [(0, 0), (0.022, 0.022), (0.016, 0.05), (0, 0.1)], 10);
            }
        }
    );

    static Vector3[] Ring(int count) =>
        [
            .. Enumerable
                .Range(0, count)
                .Select(i => new Vector3(MathF.Sin(i * MathF.Tau / count), 0, MathF.Cos(i * MathF.Tau / count)) * 0.1f),
        ];

    /// <summary>On which a sign hangs from a neck; 0 is the sign's middle.</summary>
    public static readonly Mesh Cord = Of(
        "Cord",
        m =>
        {
            m.Use(Matt, Tomato);
            foreach (var side in (int[])[-1, 1])
                m.Bar((side * 0.27, 0.16, 0.01), (side * 0.09, 0.42, -0.1), 0.014, 6);
        }
    );

    /// <summary>Who has no white flag gives what he has.</summary>
    public static readonly Mesh Underpants = Of(
        "Underpants",
        m =>
        {
            m.Use(Satin, Honey);
            m.Bar((0, -0.08, 0), (0, 0.72, 0), 0.014, 5);
            // Wide old-fashioned ones, with frills.
            foreach (var x in (double[])[0.15, 0.36])
            {
                m.Use(Matt, Color.White);
                m.Lathe(x, 0.26, 0, [(0, 0.03), (0.07, 0.03), (0.12, 0.1), (0.135, 0.2), (0.125, 0.3), (0.105, 0.38)], 20, exact: true);
                m.Use(Satin, "FF7FB8");
                m.Lathe(x, 0.25, 0, [(0.1, 0), (0.075, 0.05)], 36, a => 1 + 0.1 * Math.Sin(a * 9), exact: true);
                foreach (var side in (int[])[-1, 1])
                foreach (var (aside, y) in ((double, double)[])[(-0.05, 0.56), (0.045, 0.5), (-0.04, 0.41)])
                    m.Puff(x + aside, y, side * 0.118, 0.05, 0.05, 0.02, 2, 3);
            }
            m.Puff(0.255, 0.64, 0, 0.46, 0.06, 0.23, 4, 4);
        }
    );

    /// <summary>What a sign is held up on; 0 is the hand.</summary>
    public static readonly Mesh Stick = Of(
        "Stick",
        m =>
        {
            m.Use(Wood, Honey);
            m.Bar((0, -0.08, 0), (0, 0.25, 0), 0.014, 6);
        }
    );

    /// <summary>0 is the tip of the nose.</summary>
    public static readonly Mesh Shades = Of(
        "Shades",
        m =>
        {
            m.Use(Gloss, Soot);
            foreach (var side in (int[])[-1, 1])
            {
                using (m.At(side * 0.066, 0.022, 0.016, side * 14))
                    m.Puff(0, 0, 0, 0.118, 0.092, 0.03, 2.8, 4);
                m.Bar((side * 0.11, 0.035, 0.005), (side * 0.165, 0.03, -0.14), 0.009, 5);
            }
            m.Bar((-0.03, 0.035, 0.022), (0.03, 0.035, 0.022), 0.01, 5);
        }
    );
}
