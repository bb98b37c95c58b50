using Content.Gags;
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>What only the films bring along.</summary>
static partial class Looks
{
    /// <summary>The last one of the hive. Its feet are at 0.</summary>
    public static readonly Mesh Bee = Of(
        "Bee",
        m =>
        {
            using (m.At(0, 0.035, 0, yaw: -35))
                Insect(m, Sun, 0.1);
        }
    );

    /// <summary>What it leaves; 0 is the tip of the nose as it was.</summary>
    public static readonly Mesh StungNose = Of(
        "Stung nose",
        m =>
        {
            Lump(m, "F0402E", 0, -0.02, 0.045, 0.125, 0.12, 0.13);
            Lump(m, "FFB0A0", -0.025, 0.012, 0.098, 0.032, 0.022, 0.014);
        }
    );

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
                using (m.At(0, 0.6, 0, i * 45))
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
                                return new(
                                    (float)(Math.Sin(angle) * away),
                                    (float)(0.32 * Math.Cos(v * Math.PI / 2) + (flipped ? -0.004 : 0)),
                                    (float)(Math.Cos(angle) * away)
                                );
                            },
                            flipped: flipped
                        );
                }
        }
    );

    public static readonly Mesh Strawberry = Of(
        "Strawberry",
        m =>
        {
            m.Use(Gloss, "E8281E");
            m.Lathe(0, -0.05, 0, [(0, 0), (0.025, 0.02), (0.046, 0.06), (0.04, 0.09), (0, 0.1)], 14);
            m.Use(Matt, Lime);
            for (var i = 0; i < 5; i++)
                using (m.Tipped(0, 0.05, 0, yaw: i * 72, pitch: 10))
                    m.Puff(0, 0, 0.025, 0.025, 0.01, 0.05, 2, 2);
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

    /// <summary>Round a belly.</summary>
    public static readonly Mesh SwimRing = Of(
        "Swim ring",
        m =>
        {
            for (var i = 0; i < 10; i++)
            {
                m.Use(Gloss, i % 2 == 0 ? Tomato : Ivory);
                m.Tube(
                    [
                        .. Enumerable
                            .Range(0, 7)
                            .Select(k => (i + k / 6f) * MathF.Tau / 10)
                            .Select(angle => new Vector3(MathF.Sin(angle) * 0.2f, 0, MathF.Cos(angle) * 0.2f)),
                    ],
                    0.075,
                    12
                );
            }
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
