using Content.HouseParts;
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>What the big pranks leave. Of those that are worn on a head, 0 is the tip of the nose.</summary>
static partial class Looks
{
    const double HeadMiddle = -0.145;

    /// <summary>Smudges in the face, and hair that stands on end.</summary>
    public static readonly Mesh Singed = Of(
        "Singed",
        m =>
        {
            m.Use(Matt, "55505C");
            foreach (
                var (pitch, yaw, size) in ((double, double, double)[])
                    [(20, 42, 0.075), (24, -38, 0.06), (-34, -18, 0.07), (-30, 30, 0.045), (8, -60, 0.05)]
            )
                using (m.Tipped(0, 0, HeadMiddle, pitch, yaw))
                    m.Puff(0, 0, 0.135, size * 1.7, size * 1.1, 0.045, 2, 4);
            for (var i = 0; i < 34; i++)
            {
                using var _ = m.Tipped(0, 0.04, HeadMiddle - 0.03, -90 + Math.Sqrt(i) * 12, i * 137.5);
                m.Use(Matt, i % 3 == 0 ? "77727E" : "34303A");
                m.Tube(
                    [new(0, 0, 0.12f), new(0.025f, 0, 0.21f), new(-0.025f, 0, 0.27f), new(0.015f, 0, 0.36f + i % 3 * 0.03f)],
                    0.022,
                    4,
                    swell: t => 1.1 - t
                );
            }
        }
    );

    /// <summary>Squiggles as on a hot dog, under the upturned bottle: nothing drips, so that nobody takes it for a wound.</summary>
    public static readonly Mesh KetchupGoo = Of(
        "Ketchup goo",
        m =>
        {
            foreach (var (color, pitch) in ((Color, float)[])[("FF5A1E", -42), ("FFD21E", -20), ("FF5A1E", 22)])
            {
                m.Use(Gloss, color);
                m.Tube([.. Enumerable.Range(0, 41).Select(i => OnHead(pitch + 7 * MathF.Sin(i * 0.8f), i * 3.5f - 70))], 0.012, 5);
            }
            Lump(m, "FF5A1E", 0, 0.17, -0.08, 0.22, 0.09, 0.2);
            using (m.Tipped(0.13, 0.47, -0.03, roll: 158))
                Squeezy(m, "F0401E", Ivory);

            static Vector3 OnHead(float pitch, float yaw) =>
                Vector3.Transform(new(0, 0, 0.155f), Turn.Of(pitch, yaw)) + new Vector3(0, 0, (float)HeadMiddle);
        }
    );

    /// <summary>Snippets all over a head, and streamers that hang from it.</summary>
    public static readonly Mesh Festooned = Of(
        "Festooned",
        m =>
        {
            for (var i = 0; i < 90; i++)
                using (m.Tipped(0, 0, HeadMiddle, Math.Asin((i + 0.5) / 55 - 1) * 180 / Math.PI, i * 137.5))
                    Block(m, Palette.Toys[i % 5], 0, 0, i < 40 ? 0.19 : 0.155, 0.034, 0.026, 0.006);
            for (var i = 0; i < 8; i++)
            {
                using var _ = m.At(0, 0.17, HeadMiddle, 55 + i * 36);
                m.Use(Satin, Palette.Toys[i % 5]);
                m.Tube(
                    [
                        .. Enumerable
                            .Range(0, 30)
                            .Select(k => new Vector3(
                                MathF.Sin(k) * 0.03f,
                                -k * k * 0.0006f,
                                MathF.Sqrt(k) * 0.055f + MathF.Cos(k) * 0.03f
                            )),
                    ],
                    0.012,
                    4
                );
            }
        }
    );

    public static readonly Mesh[] Paints =
    [
        Poured("Purple paint", "A24FF0"),
        Poured("Blue paint", "2F9BFF"),
        Poured("Green paint", "4FD040"),
        Poured("Pink paint", "FF7FD0"),
    ];

    public static readonly Mesh Sanded = Poured("Sanded", "E8BE6A", hasBottle: false);

    /// <summary>Cream and icing round the eyes, and the cherry on the nose.</summary>
    public static readonly Mesh Creamed = Of(
        "Creamed",
        m =>
        {
            for (var i = 0; i < 9; i++)
                Lump(
                    m,
                    i % 3 == 0 ? "FFD23E" : "FF7FB8",
                    Math.Sin(i * 0.72) * 0.155,
                    Math.Cos(i * 0.72) * 0.175,
                    -0.055,
                    0.11,
                    0.09 + i % 2 * 0.05,
                    0.08
                );
            m.Use(Satin, Color.White);
            for (var i = 0; i < 11; i++)
                m.Ball(Math.Sin(i * Math.Tau / 11) * 0.115, Math.Cos(i * Math.Tau / 11) * 0.13 - 0.01, -0.02, 0.085 + i % 3 * 0.012, 4);
            m.Use(Gloss, Tomato);
            m.Ball(0, -0.02, 0.06, 0.06, 4);
        }
    );

    /// <summary>A blot on the hair that runs down in drops, and blots on cheek and chest.</summary>
    static Mesh Poured(string name, Color color, bool hasBottle = true) =>
        Of(
            name,
            m =>
            {
                m.Use(Gloss, color);
                m.Lathe(0, 0.11, HeadMiddle, [(0.17, 0), (0.15, 0.06), (0.09, 0.11), (0, 0.125)], 28, a => 1 + 0.14 * Math.Sin(a * 7));
                for (var i = 0; i < 7; i++)
                {
                    using var _ = m.At(0, 0, HeadMiddle, i * 51);
                    var end = 0.04 - i % 3 * 0.06;
                    m.Bar((0, 0.13, 0.16), (0, end, 0.17), 0.015, 5);
                    m.Ball(0, end, 0.17, 0.05, 4);
                }
                foreach (
                    var (x, y, z, size) in ((double, double, double, double)[])
                        [(0.085, -0.06, -0.025, 0.07), (-0.04, -0.31, -0.05, 0.14), (0.07, -0.42, -0.05, 0.1), (-0.1, -0.23, -0.12, 0.1)]
                )
                    m.Puff(x, y, z, size, size, 0.05, 2, 4);
                if (hasBottle)
                    using (m.Tipped(0.13, 0.5, -0.08, roll: 158))
                        Squeezy(m, color, Sun);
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

    public static readonly Mesh Chalked = Poured("Chalked", Color.White, hasBottle: false);

    /// <summary>Plus, times and equals swim round a head.</summary>
    public static readonly Mesh Sums = Of(
        "Sums",
        m =>
        {
            foreach (var (i, (x, y, tilt)) in new[] { (-0.34, 0.02, 0), (-0.28, 0.26, 45), (0.28, 0.26, 5), (0.35, 0.02, 40) }.Index())
            {
                using var _ = m.Tipped(x, y, -0.08, roll: tilt);
                m.Use(Glow, Palette.Toys[i]);
                m.Bar((-0.075, 0, 0), (0.075, 0, 0), 0.018);
                m.Bar(i == 2 ? (-0.075, 0.06, 0) : (0, -0.075, 0), i == 2 ? (0.075, 0.06, 0) : (0, 0.075, 0), 0.018);
            }
        }
    );

    public static readonly Mesh Darts = Of(
        "Darts",
        m =>
        {
            foreach (var (pitch, yaw) in ((double, double)[])[(-35, 10), (-20, -50), (15, 55), (-55, 70), (20, -45)])
            {
                using var _ = m.Tipped(0, 0, HeadMiddle, pitch, yaw);
                m.Use(Gloss, Orange);
                m.Puff(0, 0, 0.13, 0.07, 0.07, 0.04, 2, 4);
                m.Use(Satin, SkyBlue);
                m.Bar((0, 0, 0.13), (0, 0, 0.36), 0.02);
            }
        }
    );

    public static readonly Mesh ConfettiCarpet = Of(
        "Confetti carpet",
        m =>
        {
            for (var i = 0; i < 420; i++)
                using (m.At(Math.Sin(i * 2.4) * 0.075 * Math.Sqrt(i), 0, Math.Cos(i * 2.4) * 0.09 * Math.Sqrt(i), i * 47))
                {
                    m.Use(Satin, Palette.Toys[i % 5]);
                    m.Floor(-0.045, -0.028, 0.045, 0.028);
                }
        }
    );

    public static readonly Mesh PartyHat = Of(
        "Party hat",
        m =>
        {
            Turned(m, Sun, (0.11, 0), (0.075, 0.1));
            Turned(m, Pink, (0.075, 0.1), (0.04, 0.2));
            Turned(m, SkyBlue, (0.04, 0.2), (0, 0.31));
            Lump(m, Tomato, 0, 0.31, 0, 0.07, 0.07, 0.07);
        }
    );

    /// <summary>A wig and a beard of foam.</summary>
    public static readonly Mesh Lathered = Of(
        "Lathered",
        m =>
        {
            for (var i = 0; i < 22; i++)
                using (m.Tipped(0, 0.03, HeadMiddle, -90 + Math.Sqrt(i) * 12, i * 137.5))
                    Lump(m, "F4FBFF", 0, 0, 0.2, 0.13, 0.13, 0.15);
            for (var i = -3; i <= 3; i++)
                Lump(m, "F4FBFF", i * 0.04, -0.16 + i * i * 0.009, -0.03 - i * i * 0.006, 0.08, 0.1, 0.08);
        }
    );

    public static readonly Mesh FoamHeap = Of(
        "Foam heap",
        m =>
        {
            m.Use(Satin, Color.White);
            for (var i = 0; i < 44; i++)
                m.Ball(
                    Math.Sin(i * 2.4) * 0.07 * Math.Sqrt(i),
                    0.17 - i * 0.0035,
                    Math.Cos(i * 2.4) * 0.07 * Math.Sqrt(i),
                    0.12 + i * 7 % 5 * 0.035,
                    5
                );
        }
    );

    public static readonly Mesh SandHeap = Of(
        "Sand heap",
        m =>
        {
            m.Use(Plaster, "E8BE6A");
            m.Lathe(0, 0, 0, [(0.62, 0), (0.45, 0.12), (0.27, 0.36), (0.12, 0.45), (0, 0.45)], 18, a => 1 + 0.06 * Math.Sin(a * 5));
        }
    );

    public static readonly Mesh CanHeap = Of(
        "Can heap",
        m =>
        {
            for (var i = 0; i < 46; i++)
                using (
                    m.Tipped(
                        Math.Sin(i * 2.4) * (0.16 + i * 0.011),
                        Math.Max(0.05, 0.3 - i * 0.008),
                        Math.Cos(i * 2.4) * (0.16 + i * 0.011),
                        50 + i % 4 * 20,
                        i * 83
                    )
                )
                {
                    Turned(m, Palette.Toys[i % 5], (0, 0), (0.055, 0), (0.055, 0.17));
                    Turned(m, Steel, (0.055, 0.17), (0.046, 0.19), (0, 0.185));
                    Turned(m, Ivory, (0.056, 0.06), (0.056, 0.1));
                }
        }
    );

    public static readonly Mesh WhiteFlag = Of(
        "White flag",
        m =>
        {
            m.Use(Satin, Honey);
            m.Bar((0, -0.08, 0), (0, 0.7, 0), 0.014, 5);
            m.Use(Matt, Color.White);
            m.Plate([(0, 0.38), (0.22, 0.34), (0.46, 0.4), (0.46, 0.7), (0.22, 0.65), (0, 0.69)], -0.005, 0.005, 0.002, hasBack: true);
        }
    );

    /// <summary>Lightning all round a body; 0 is its chest.</summary>
    public static readonly Mesh Bolts = Of(
        "Bolts",
        m =>
        {
            for (var i = 0; i < 12; i++)
            {
                using var _ = m.Tipped(0, 0, 0, 0, i % 3 * 50 - 50, i * 30 + 10);
                m.Use(Glow, i % 2 == 0 ? "FFE94A" : "6FE0FF");
                m.Tube([new(0, 0.4f, 0), new(0.08f, 0.58f, 0), new(-0.07f, 0.64f, 0), new(0.04f, 0.95f, 0)], 0.028, 4, swell: t => 1.1 - t);
            }
        }
    );
}
