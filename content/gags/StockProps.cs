using Content.Pictures;
using static Content.People.Forms;

namespace Content.Gags;

/// <summary>Shapes that several punchlines use.</summary>
static class StockProps
{
    /// <summary>White material with words on it, for a flag or a label that can be seen from both sides.</summary>
    public static Material Written(string name, Action<Sketch> words) =>
        new(name)
        {
            TwoSided = true,
            Picture = new(
                name,
                512,
                320,
                canvas =>
                {
                    canvas.Clear(SkiaSharp.SKColors.White);
                    words(new(canvas));
                }
            ),
        };

    /// <summary>A musical note, in the current material.</summary>
    public static void Quaver(MeshBuilder m)
    {
        m.Puff(0, 0, 0, 0.11, 0.08, 0.07, 2, 3);
        m.Tube(Curve.Line((-0.045, 0, 0), (-0.045, 0.22, 0)), 0.012);
        m.Tube(Curve.Through(3, (-0.045, 0.22, 0), (-0.1, 0.17, 0), (-0.11, 0.1, 0)), 0.016);
    }

    /// <summary>Balloons on strings that meet at the origin.</summary>
    public static void Balloons(MeshBuilder m)
    {
        ReadOnlySpan<(double X, double Y, double Z, string Color)> all =
        [
            (0, 0.72, 0, "E8402E"),
            (0.21, 0.6, 0.04, "FFC82E"),
            (-0.2, 0.58, 0.06, "3F9FE8"),
            (0.07, 0.5, 0.2, "6CC24A"),
            (-0.06, 0.52, -0.2, "B06AE0"),
        ];
        foreach (var (x, y, z, color) in all)
        {
            m.Use(Surfaces.Satin, Palette.Ivory);
            m.Bar((0, 0, 0), (x, y - 0.15, z), 0.005);
            m.Use(Surfaces.Gloss, color);
            m.Puff(x, y, z, 0.25, 0.3, 0.25, 2, 8);
            m.Puff(x, y - 0.155, z, 0.05, 0.03, 0.05, 2, 2);
        }
    }

    /// <summary>A dunce's cap that is wide enough for her bun.</summary>
    public static void DuncesCap(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Sun);
        m.Lathe(0, 0, 0, [(0.17, 0), (0.21, 0.05), (0.19, 0.25), (0, 0.8)], 24, exact: true);
        m.Use(Surfaces.Satin, Palette.Tomato);
        m.Ball(0, 0.8, 0, 0.08);
        m.Tube(Curve.Line((0.06, 0.08, 0.205), (0.06, 0.3, 0.17)), 0.018);
        m.Tube(
            Curve.Through(4, (0.06, 0.08, 0.205), (-0.04, 0.1, 0.205), (-0.08, 0.19, 0.185), (-0.04, 0.28, 0.18), (0.06, 0.3, 0.17)),
            0.018
        );
    }

    /// <summary>A nightcap that covers her head, bun and all, with a tip that hangs down.</summary>
    public static void Nightcap(MeshBuilder m)
    {
        (double X, double Y, double Z)[] way =
        [
            (0, 0, -0.01),
            (0, 0.16, -0.04),
            (0, 0.32, -0.06),
            (-0.08, 0.46, -0.06),
            (-0.22, 0.47, -0.04),
            (-0.32, 0.34, 0),
            (-0.34, 0.2, 0.02),
        ];
        m.Use(Surfaces.Fabric, Palette.SkyBlue);
        m.Tube(Curve.Through(4, way), 0.2, 16, swell: along => along < 0.25 ? 0.8 + along : Math.Max(0.1, 1.05 - (along - 0.25) * 1.7));
        m.Use(Surfaces.Fabric, Palette.Ivory);
        m.Tube(Curve.Ring(0, 0.01, 0, 0.155, 20), 0.035, closed: true);
        m.Ball(-0.34, 0.16, 0.02, 0.13, 3);
        m.Use(Surfaces.Fabric, Palette.Sun);
        for (var i = 0; i < 9; i++)
            using (m.At(0, 0.13 + i % 2 * 0.1, -0.04, yaw: i * 40))
                m.Puff(0, 0, 0.2, 0.055, 0.055, 0.025, 2, 2);
    }

    /// <summary>Cloth draped round a person, in folds that get deeper towards the hem.</summary>
    public static void HangsInFolds(MeshBuilder m, (double Radius, double Height)[] profile, double open = 0)
    {
        var line = Curve.Through(3, [.. profile.Select(point => (point.Radius, point.Height, 0.0))]);
        m.Sheet(
            54,
            line.Length - 1,
            (u, v) =>
            {
                var angle = open + u * (Math.Tau - 2 * open);
                var at = line[(int)Math.Round(v * (line.Length - 1))];
                var away = at.X * (1 + 0.13 * v * v * Math.Cos(angle * 9));
                return V(Math.Sin(angle) * away, at.Y + 0.04 * v * v * v * Math.Cos(angle * 9), Math.Cos(angle) * away);
            },
            flipped: true
        );
    }

    /// <summary>
    /// The face of a ghost that is really the teacher under a cloth:
    /// two hollow eyes, a mouth, and her own nose and glasses, which have come through.
    /// The origin is between her eyes, inside her head.
    /// </summary>
    /// <param name="front">Metres from the origin forwards to the cloth.</param>
    public static void GhostlyFace(MeshBuilder m, double front)
    {
        foreach (var side in BothSides)
        {
            using var eye = m.At(0, 0, 0, yaw: side * 21);
            m.Use(Surfaces.Matt, Palette.Ink);
            m.Puff(0, 0, front, 0.15, 0.21, 0.04, 2, 3);
            m.Use(Surfaces.Gloss, Palette.HerRed);
            m.Tube(
                Curve.Closed(4, (-0.105, 0, front + 0.01), (0, 0.125, front + 0.01), (0.105, 0, front + 0.01), (0, -0.125, front + 0.04)),
                0.013,
                closed: true
            );
        }
        m.Use(Surfaces.Matt, Palette.Ink);
        m.Puff(0, -0.34, front + 0.05, 0.15, 0.23, 0.06, 2, 3);
        m.Use(Surfaces.Matt, Color.White);
        m.Puff(0, -0.14, front + 0.03, 0.06, 0.06, 0.17, 2, 3);
    }

    static readonly Material shaft = new("Shaft of light")
    {
        Kind = SurfaceKind.Painted,
        TwoSided = true,
        Picture = new(
            "Shaft of light",
            64,
            64,
            static () =>
            {
                var pixels = new byte[64 * 64 * 4];
                for (var i = 0; i < 64 * 64; i++)
                {
                    float aside = MathF.Sin((i % 64 + 0.5f) / 64 * MathF.PI),
                        left = 1 - (i / 64 + 0.5f) / 64;
                    pixels.AsSpan(i * 4, 3).Fill(255);
                    pixels[i * 4 + 3] = (byte)(150 * MathF.Sqrt(aside) * aside * left);
                }
                return pixels;
            }
        ),
    };

    /// <summary>A beam of light along +y, with soft sides, that fades towards its end.</summary>
    public static void Shaft(this MeshBuilder m, Color color, double length, double from, double to)
    {
        m.Use(shaft, color);
        // Two crossed sheets, so that one of them always faces the camera.
        foreach (var turn in (ReadOnlySpan<int>)[0, 90])
            using (m.At(0, 0, 0, yaw: turn))
                m.Sheet(1, 6, (u, v) => V((u * 2 - 1) * (from + (to - from) * v), v * length, 0));
    }

    static readonly Material lightning = new("Lightning") { Kind = SurfaceKind.Flat };
    static readonly Vector2[] zigzag =
    [
        new(0, 0),
        new(0.1f, 0.26f),
        new(-0.07f, 0.34f),
        new(0.07f, 0.6f),
        new(-0.05f, 0.67f),
        new(0.02f, 1),
    ];

    /// <summary>A bolt of lightning along +y, white inside. Because it glows, its rim looks much lighter than `color`.</summary>
    public static void Lightning(this MeshBuilder m, Color color, double length, double width)
    {
        var way = Array.ConvertAll(zigzag, at => at * (float)length);
        Zigzag(color, width, 0.004);
        Zigzag("FFF4C0", width * 0.36, 0.008);

        void Zigzag(Color shade, double wide, double deep)
        {
            m.Use(lightning, shade);
            m.Plate([.. Edge(1, wide), .. Edge(-1, wide).Reverse()], -deep, deep, 0, hasBack: true);
        }

        // Both edges share the last corner, which is the point of the bolt.
        IEnumerable<(double, double)> Edge(int side, double wide) =>
            Enumerable
                .Range(0, way.Length - (side > 0 ? 0 : 1))
                .Select(i =>
                {
                    Vector2 before = Across(Math.Max(i, 1)),
                        after = Across(Math.Min(i + 1, way.Length - 1));
                    var away = (before + after) / MathF.Max(0.6f, 1 + Vector2.Dot(before, after));
                    var at = way[i] + away * (float)(side * wide / 2 * Math.Min(1, (i + 0.2) * 0.8) * (1 - i / (way.Length - 1.0)));
                    return ((double)at.X, (double)at.Y);
                });

        Vector2 Across(int i)
        {
            var step = Vector2.Normalize(way[i] - way[i - 1]);
            return new(step.Y, -step.X);
        }
    }

    /// <summary>Her glasses, for somebody who has come to look like her.</summary>
    public static void HerGlasses(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "DA2E28");
        foreach (var side in BothSides)
        {
            using (m.Tipped(side * 0.05, 0.052, 0.078, pitch: 90))
                m.Tube(Curve.Ring(0, 0, 0, 0.046, 18), 0.0085, closed: true);
            m.Bar((side * 0.092, 0.07, 0.078), (side * 0.125, 0.095, 0.07), 0.008);
        }
        m.Bar((-0.012, 0.056, 0.08), (0.012, 0.056, 0.08), 0.007);
    }

    /// <summary>A cherry, for the nose of somebody who has become a dessert.</summary>
    public static void Cherry(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "E0202C");
        m.Ball(0, 0, 0, 0.085, 5);
    }

    /// <summary>The print of a kiss, with bare lines where the folds of her lips were.</summary>
    public static readonly Material Lipstick = new("Kiss")
    {
        Picture = new(
            "Kiss",
            512,
            384,
            static canvas =>
            {
                canvas.Scale(2);
                using var lips = SkiaSharp.SKPath.ParseSvgPathData(
                    "M8 90Q62 34 100 34Q118 36 128 50Q138 36 156 34Q194 34 248 90Q188 80 128 91Q68 80 8 90ZM26 106Q76 98 128 106Q180 98 230 106Q192 166 128 168Q64 166 26 106Z"
                );
                using var red = Widgets.Brush.Fill("DE2A56");
                canvas.DrawPath(lips, red);
                using var bare = Widgets.Brush.Line(Color.White, 2.6f);
                bare.BlendMode = SkiaSharp.SKBlendMode.Clear;
                for (var i = -5; i <= 5; i++)
                {
                    float x = 128 + i * 17,
                        length = i % 2 == 0 ? 26 : 40;
                    canvas.DrawLine(x, 92, x + i * 2, 92 - length * 0.8f, bare);
                    canvas.DrawLine(x, 100, x + i * 2, 100 + length, bare);
                }
            }
        ),
        Kind = SurfaceKind.CutOut,
        TwoSided = true,
    };

    /// <summary>Puckered lips that stick out of her face, worn on her head while she kisses.</summary>
    public static void Pout(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.HerSkin);
        m.Moulded(new Clay(0.01).Cone(V(0, -0.008, -0.06), V(0, 0, 0.045), 0.055, 0.022, 0), 0.004);
        var lips = new Clay(0.006);
        foreach (var side in BothSides)
            lips.Ball(V(side * 0.011, 0.0125, 0.06), V(0.02, 0.0145, 0.022));
        lips.Ball(V(0, -0.014, 0.058), V(0.026, 0.0155, 0.022), melt: 0.002);
        m.Use(Surfaces.Satin, "C42A40");
        m.Moulded(lips, 0.0025);
    }

    /// <summary>A heart, for somebody who has just fallen in love.</summary>
    public static void Heart(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Tomato);
        // Some points of the curve are left out near the tip, where it is too thin to be rounded.
        var outline = Enumerable
            .Range(0, 36)
            .Where(i => i == 18 || Math.Abs(i - 18) > 3)
            .Select(i => i * Math.Tau / 36)
            .Select(t =>
                (
                    0.012 * 16 * Math.Pow(Math.Sin(-t), 3),
                    0.012 * (13 * Math.Cos(t) - 5 * Math.Cos(2 * t) - 2 * Math.Cos(3 * t) - Math.Cos(4 * t))
                )
            );
        m.Plate([.. outline], -0.04, 0.04, 0.025, hasBack: true);
    }

    /// <summary>A baby's dummy, with the ring in front.</summary>
    public static void Dummy(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "4FB8F0");
        m.Puff(0, 0, 0, 0.12, 0.09, 0.03, 2, 7);
        m.Use(Surfaces.Gloss, "E8A24A");
        m.Puff(0, 0, -0.025, 0.03, 0.028, 0.03, 2, 4);
        m.Use(Surfaces.Gloss, Palette.Sun);
        m.Ball(0, 0, 0.02, 0.035, 5);
        using (m.Tipped(0, -0.035, 0.035, pitch: 90))
            m.Tube(Curve.Ring(0, 0, 0, 0.035, 26), 0.008, 10, closed: true);
    }

    /// <summary>A mirror in a golden frame. Its origin is where a hand holds it.</summary>
    public static void HandMirror(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Sun);
        m.Lathe(0, -0.09, 0, Curve.Soft(4, (0, 0), (0.026, 0.012), (0.014, 0.05), (0.02, 0.13), (0.013, 0.17)), 14);
        using (m.Tipped(0, 0.24, 0, pitch: 90))
        using (m.Stretched(1, 1, 1.16))
            m.Tube(Curve.Ring(0, 0, 0, 0.15, 32), 0.022, 10, closed: true);
        m.Puff(0, 0.24, -0.012, 0.29, 0.33, 0.02, 2, 12);
        m.Use(Surfaces.Gloss, "BFE6F8");
        m.Puff(0, 0.24, 0, 0.28, 0.32, 0.02, 2, 12);
        m.Use(Surfaces.Glow, Color.White);
        foreach (var (x, length) in (ReadOnlySpan<(double, double)>)[(0.07, 0.09), (0.095, 0.05)])
            m.Bar((x - length / 3, 0.2 - length / 2, 0.009), (x + length / 3, 0.2 + length / 2, 0.009), 0.005, 8);
    }

    public static void Fork(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Steel);
        m.Bar((0, -0.12, 0), (0, 0.2, 0), 0.013);
        m.Puff(0, 0.225, 0, 0.11, 0.06, 0.025, 2.4, 4);
        for (var tine = -1; tine <= 1; tine++)
            m.Bar((tine * 0.042, 0.23, 0), (tine * 0.042, 0.36, 0), 0.0095);
    }

    public static void Daisy(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Moss);
        m.Bar((0, 0, 0), (0, 0.5, 0), 0.012);
        m.Use(Surfaces.Matt, Palette.Sun);
        m.Puff(0, 0.54, 0.02, 0.1, 0.1, 0.05, 2, 3);
        m.Use(Surfaces.Matt, Palette.Ivory);
        for (var petal = 0; petal < 8; petal++)
            using (m.Tipped(0, 0.54, 0.01, roll: petal * 45))
                m.Puff(0, 0.095, 0, 0.06, 0.11, 0.02, 2, 3);
    }
}
