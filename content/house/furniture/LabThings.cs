using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Her laboratory, and what she hides behind it.</summary>
static class LabThings
{
    /// <summary>A long bench with five slots for cards.</summary>
    public static readonly Piece Bench = new(
        "LabBench",
        m =>
        {
            m.Use(Satin, "8FA8A4");
            m.Box(0, 0, 0.34, 3.1, 0.84, 0.62, 0.010, Faces.Back | Faces.Bottom);
            using (m.At(0, 0, 0.65))
                m.Panels(-1.5, 1.5, 0.08, 0.80);
            m.Use(Gloss, Ivory);
            m.Box(0, 0.84, 0.35, 3.2, 0.05, 0.72, 0.012, Faces.Back);
            m.Use(Satin, Iron);
            m.Box(0.55, 0.89, 0.12, 1.5, 0.22, 0.10, 0.010, Faces.Back);
            for (var i = 0; i < 5; i++)
            {
                m.Use(Matt, Soot);
                m.Box(0.0 + i * 0.275, 0.95, 0.17, 0.16, 0.020, 0.003, 0, Faces.Back);
                m.Use(Glow, i < 2 ? Lime : Tomato);
                m.Ball(0.0 + i * 0.275, 1.05, 0.172, 0.026, 2);
            }
            ReadOnlySpan<(double X, string Color, double Size)> flasks =
            [
                (-1.35, "8CC63F", 1),
                (-1.12, "F78FB3", 0.75),
                (-0.90, "5DB9EC", 1.15),
                (-0.62, "F2762B", 0.8),
            ];
            foreach (var (x, color, size) in flasks)
            {
                m.Use(Glow, ((Color)color).Towards(Ivory, 0.15f) * 0.82f);
                m.Lathe(
                    x,
                    0.89,
                    0.32,
                    [(0.05 * size, 0), (0.085 * size, 0.02), (0.080 * size, 0.07 * size), (0.050 * size, 0.13 * size)],
                    14
                );
                m.Use(Gloss, "D6E8EC");
                m.Lathe(
                    x,
                    0.89 + 0.13 * size,
                    0.32,
                    [(0.050 * size, 0), (0.020 * size, 0.06 * size), (0.020 * size, 0.13 * size), (0.028 * size, 0.14 * size)],
                    12
                );
            }
            m.Use(Gloss, "D6E8EC");
            m.Tube(
                Curve.Through(6, (-0.90, 1.20, 0.32), (-0.86, 1.36, 0.32), (-0.74, 1.30, 0.32), (-0.66, 1.40, 0.32), (-0.62, 1.12, 0.32)),
                0.010,
                6
            );
        }
    )
    {
        Solids = [new(3.2, 0.9, 0.72, 0.36)],
        Top = (1.3, 0.89, 0.45),
    };

    /// <summary>A cabinet with reels and lamps, and a small green screen.</summary>
    public static readonly Piece Computer = new(
        "LabComputer",
        m =>
        {
            m.Use(Satin, "F2DDB0");
            m.Box(0, 0, 0.32, 1.25, 1.95, 0.58, 0.020, Faces.Back | Faces.Bottom);
            m.Use(Satin, DarkPlum);
            m.Box(0, 1.30, 0.61, 1.12, 0.54, 0.012, 0.006, Faces.Back);
            foreach (var x in (ReadOnlySpan<double>)[-0.28, 0.28])
                using (m.Tipped(x, 1.57, 0.62, pitch: 90))
                {
                    m.Use(Metal, Steel);
                    m.Lathe(0, 0, 0, [(0.20, 0), (0.20, 0.014), (0.185, 0.018), (0.06, 0.018), (0.05, 0.030), (0, 0.030)], 18);
                    m.Use(Matt, Soot);
                    for (var i = 0; i < 3; i++)
                    {
                        var (s, c) = Math.SinCos(i * Math.Tau / 3);
                        m.Lathe(c * 0.12, 0.0185, s * 0.12, [(0.040, 0), (0, 0.001)], 10, exact: true);
                    }
                }
            m.Use(Satin, OldLace);
            m.Box(-0.20, 0.78, 0.62, 0.66, 0.46, 0.05, 0.020, Faces.Back);
            m.Use(Paintings.Lit);
            m.Picture(-0.20, 1.01, 0.648, 0.54, 0.34, Paintings.Screen);
            for (var i = 0; i < 12; i++)
            {
                m.Use(
                    Glow,
                    (i * 5 % 7) switch
                    {
                        0 or 3 => Tomato,
                        1 or 5 => Lime,
                        _ => Sun,
                    }
                );
                m.Box(0.28 + i % 3 * 0.11, 0.84 + i / 3 * 0.10, 0.612, 0.05, 0.035, 0.008, 0.002, Faces.Back);
            }
            m.Use(Satin, Terracotta);
            m.Box(0, 0.66, 0.72, 1.05, 0.05, 0.26, 0.010);
            m.Use(Gloss, Ivory);
            for (var row = 0; row < 3; row++)
            for (var i = 0; i < 11; i++)
                m.Box(-0.40 + i * 0.072, 0.71, 0.66 + row * 0.062, 0.055, 0.016, 0.046, 0.005, Faces.Bottom);
            m.Use(Matt, Soot);
            m.Box(0.46, 0.712, 0.74, 0.03, 0.004, 0.012, 0);
        }
    )
    {
        Solids = [new(1.26, 1.95, 0.62, 0.31), new(0, 0.6, 0.72, 1.05, 0.12, 0.28)],
        Top = (0.42, 0.72, 0.74),
    };

    /// <summary>It lies in a slot of the bench.</summary>
    public static readonly Piece PunchedCard = new(
        "Punched card",
        m =>
        {
            m.Use(Matt, Sun);
            using (m.Tipped(0, 0, 0, pitch: -12))
                m.Box(0, 0, 0.06, 0.14, 0.004, 0.14, 0);
        }
    );

    /// <summary>Large and bright, since it lies in a dark place.</summary>
    public static readonly Piece KeyCard = new(
        "KeyCard",
        m =>
        {
            m.Use(Glow, Mustard * 0.8f);
            m.Box(0, 0.2, 0, 0.3, 0.19, 0.012, 0.005);
            m.Use(Glow, Plum);
            m.Box(0, 0.33, 0, 0.302, 0.035, 0.014, 0);
            m.Box(-0.08, 0.23, 0, 0.07, 0.07, 0.014, 0);
        }
    )
    {
        IsLoose = true,
    };

    public static readonly Piece CardReader = new(
        "CardReader",
        m =>
        {
            m.Use(Satin, Iron);
            m.Box(0, -0.13, 0.025, 0.18, 0.26, 0.05, 0.01, Faces.Back);
            m.Use(Glow, Sun);
            m.Box(0, -0.09, 0.05, 0.12, 0.075, 0.004, 0, Faces.Back);
            m.Use(Glow, Tomato);
            m.Ball(0, 0.06, 0.05, 0.05, 2);
        }
    );

    /// <summary>Covers the reader's red one.</summary>
    public static readonly Piece ReaderLamp = new(
        "Reader lamp",
        m =>
        {
            m.Use(Glow, Lime);
            m.Ball(0, 0.06, 0.05, 0.06, 2);
        }
    );

    public static readonly Piece FuseBox = new(
        "FuseBox",
        m =>
        {
            m.Use(Satin, Iron);
            m.Box(0, 0, 0.05, 0.46, 0.58, 0.10, 0.010, Faces.Back);
            m.Use(Satin, Mustard);
            m.Plate([(-0.09, 0.36), (0.09, 0.36), (0, 0.52)], 0.09, 0.104, 0.002);
            m.Use(Matt, Soot);
            m.Box(0, 0.405, 0.104, 0.012, 0.06, 0.001, 0, Faces.Back);
            m.Use(Metal, Copper);
            m.Tube(Curve.Line((-0.14, 0.58, 0.05), (-0.14, 1.60, 0.05)), 0.018, 6);
            m.Use(Gloss, Tomato);
            m.Bar((0.12, 0.12, 0.10), (0.12, 0.24, 0.18), 0.014, 6);
            m.Ball(0.12, 0.25, 0.185, 0.05);
        }
    )
    {
        Top = (0, 0.3, 0.12),
    };

    /// <summary>Bars from floor to ceiling; the door is a part of its own.</summary>
    public static readonly Piece Cell = new(
        "Cell",
        m =>
        {
            m.Use(Metal, Iron);
            for (var i = 0; i <= 14; i++)
            {
                if (i is > 4 and < 10)
                    continue;
                m.Bar((-1.05 + i * 0.15, 0, 0), (-1.05 + i * 0.15, 2.96, 0), 0.016, 6);
            }
            foreach (var y in (ReadOnlySpan<double>)[0.06, 2.10, 2.90])
                m.Box(0, y, 0, 2.14, 0.05, 0.05, 0.006);
            for (var i = 5; i < 10; i++)
                m.Bar((-1.05 + i * 0.15, 2.12, 0), (-1.05 + i * 0.15, 2.96, 0), 0.016, 6);
            foreach (var x in (ReadOnlySpan<double>)[-0.40, 0.40])
                m.Box(x, 0, 0, 0.06, 2.12, 0.06, 0.006);
            m.Use(RawWood, Oak);
            m.Box(0.55, 0.40, -1.1, 0.80, 0.05, 0.42, 0.006);
            foreach (var x in (ReadOnlySpan<double>)[0.22, 0.88])
                m.Box(x, 0, -1.1, 0.05, 0.40, 0.36, 0.005);
        }
    )
    {
        Solids = [new(-0.73, 0, 0, 0.66, 2.96, 0.06), new(0.73, 0, 0, 0.66, 2.96, 0.06)],
    };

    public static readonly Piece CellDoor = new(
        "Cell door",
        m =>
        {
            m.Use(Metal, Iron);
            foreach (var y in (ReadOnlySpan<double>)[0.10, 1.0, 1.98])
                m.Box(0.36, y, 0, 0.72, 0.045, 0.035, 0.005);
            for (var i = 0; i <= 5; i++)
                m.Bar((0.02 + i * 0.136, 0.08, 0), (0.02 + i * 0.136, 2.04, 0), 0.015, 6);
            m.Box(0.64, 0.96, 0.02, 0.12, 0.16, 0.05, 0.006);
        }
    );

    /// <summary>What the lock is for: gold shoes, a cup, and a ball of mirrors.</summary>
    public static readonly Piece Trophies = new(
        "Trophies",
        m =>
        {
            m.Use(Fabric, Plum);
            m.Box(0, 0, 0.22, 1.2, 0.82, 0.44, 0.010, Faces.Back | Faces.Bottom);
            m.Use(Fabric, Gold);
            m.Box(0, 0.78, 0.22, 1.24, 0.05, 0.48, 0.010, Faces.Back);
            m.Use(Metal, Brass);
            m.Lathe(
                0,
                0.83,
                0.22,
                [(0.09, 0), (0.09, 0.05), (0.03, 0.08), (0.022, 0.16), (0.09, 0.24), (0.125, 0.40), (0.13, 0.42), (0.11, 0.40), (0, 0.26)],
                18
            );
            foreach (var x in BothSides)
                m.Tube(
                    Curve.Through(4, (x * 0.11, 1.20, 0.22), (x * 0.19, 1.20, 0.22), (x * 0.17, 1.08, 0.22), (x * 0.07, 1.05, 0.22)),
                    0.010,
                    6
                );
            foreach (var x in (ReadOnlySpan<double>)[0.34, 0.46])
            {
                m.Use(Metal, Gold);
                m.Puff(x, 0.885, 0.20, 0.075, 0.05, 0.20, 3, 4, static p => p with { Y = p.Y + MathF.Max(0, -p.Z) * 0.5f });
                m.Bar((x, 0.83, 0.125), (x, 0.92, 0.125), 0.009, 5);
            }
            m.Use(Fabric, Pink);
            m.Tube(Curve.Through(5, (-0.52, 0.86, 0.16), (-0.42, 0.87, 0.30), (-0.32, 0.86, 0.18), (-0.24, 0.87, 0.32)), 0.032, 7);
        }
    )
    {
        Solids = [new(1.24, 0.84, 0.48, 0.24)],
        Top = (-0.3, 0.83, 0.2),
    };

    public static readonly Piece MirrorBall = new(
        "Mirror ball",
        m =>
        {
            m.Use(Metal, Steel);
            m.Bar((0, 0, 0), (0, -0.42, 0), 0.005, 4);
            for (var row = 1; row < 9; row++)
            for (var i = 0; i < 14; i++)
            {
                m.Use(
                    Mirror,
                    (row + i) % 5 == 0 ? "F2C8DA"
                        : (row * 3 + i) % 4 == 0 ? "C6E2F4"
                        : "E8EEF2"
                );
                double angle = i * Math.Tau / 14,
                    up = row * Math.PI / 9 - Math.PI / 2;
                using (
                    m.Tipped(
                        Math.Sin(angle) * Math.Cos(up) * 0.17,
                        -0.59 + Math.Sin(up) * 0.17,
                        Math.Cos(angle) * Math.Cos(up) * 0.17,
                        pitch: -up * 180 / Math.PI,
                        yaw: angle * 180 / Math.PI
                    )
                )
                    m.Wall(-0.037 * Math.Cos(up), 0.037 * Math.Cos(up), -0.028, 0.028, []);
            }
            m.Use(Matt, Soot);
            m.Ball(0, -0.59, 0, 0.325, 5);
        }
    )
    {
        Bulb = (-0.95, 1.1),
    };
}
