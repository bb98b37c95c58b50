using SkiaSharp;

namespace Content.Gags;

/// <summary>
/// The particles of all liquids, clouds, flames and sparks: few, large and drawn by hand. The effects of every mode are made of them.
/// </summary>
static class Specks
{
    // -- liquids

    /// <summary>A stream that breaks up into drops, as from a tap, an emptied bucket or weeping eyes.</summary>
    public static Particles Jet(Color color, float speed, float spread, float life, float across)
    {
        var jet = Drops(color, 30, speed, spread, life, across);
        // The stream gets thinner as it speeds up.
        jet.Size = across * 1.15f;
        jet.EndSize = across * 0.7f;
        jet.Strand = Particles.Jet;
        jet.Holds = 0.5f;
        return jet;
    }

    /// <summary>Long drops that taper and fall.</summary>
    public static Particles Drops(Color color, float rate, float speed, float spread, float life, float across) =>
        new()
        {
            Picture = drop,
            StrandPicture = stream,
            Glossy = true,
            Stretch = 0.3f,
            Color = color,
            EndColor = color,
            Rate = rate,
            Speed = speed,
            Spread = spread,
            Life = life,
            Size = across,
            EndSize = across * 0.8f,
            Gravity = 8,
        };

    /// <summary>A splash: tongues of liquid that shoot up all at once, stretch, and break.</summary>
    public static Particles Tongues(Color color, int count, float speed, float spread, float life, float across)
    {
        const int Pieces = 6;
        var tongues = Once(count * Pieces, Drops(color, 0, speed, spread, life, across));
        tongues.Strand = Pieces;
        tongues.Holds = 0.75f;
        // The tongues are short and thick, because long ones would look like noodles.
        tongues.Drag = 3.2f;
        return tongues;
    }

    // -- things that float in the air

    /// <summary>A few round puffs that swell up and shrink away.</summary>
    public static Particles Puffs(
        Color color,
        float rate,
        float speed,
        float spread,
        float life,
        float first,
        float last,
        float drag = 0,
        float area = 0
    ) =>
        new()
        {
            Picture = puff,
            Glossy = true,
            Swells = true,
            Color = color,
            EndColor = color,
            Rate = rate,
            Speed = speed,
            Spread = spread,
            Life = life,
            Size = first,
            EndSize = last,
            Drag = drag,
            Gravity = -drag * 0.35f,
            Area = new(area, 0, area),
        };

    /// <summary>Tongues of fire with a pale centre.</summary>
    public static Particles Flames(Color color, float rate, float speed, float life, float first, float last, float area = 0)
    {
        var flames = Puffs(color, rate, speed, 12, life, first, last, area: area);
        flames.Picture = flame;
        flames.Stretch = 0.35f;
        flames.EndColor = color.Towards("E5301C", 0.7f);
        return flames;
    }

    public static Particles Floating(Picture picture, Color color, float rate, float speed, float life, float across, float area)
    {
        var specks = Puffs(color, rate, speed, 30, life, across * 0.6f, across * 1.4f, area: area);
        specks.Picture = picture;
        specks.Glossy = false;
        return specks;
    }

    /// <summary>Streaks of light.</summary>
    public static Particles Sparks(Color color, int count, float speed, float across)
    {
        var sparks = Once(count, Drops(color, 0, speed, 170, 0.45f, across));
        sparks.Stretch = 0.9f;
        sparks.Gravity = 3;
        sparks.Drag = 3;
        sparks.EndSize = 0;
        return sparks;
    }

    public static Particles Once(int count, Particles specks)
    {
        specks.Rate = 0;
        specks.Burst = count;
        specks.Loops = false;
        specks.Duration = 0.1f;
        return specks;
    }

    // -- pictures of the particles. In glossy ones, the red channel is the colour's brightness, and the green channel is white shine

    /// The head of the drop is at the top. Its centre is slightly transparent, and light gathers at the bottom.
    static readonly Picture drop = Drawn(
        "Drop",
        canvas =>
        {
            using var outline = SKPath.ParseSvgPathData("M64 2C94 2 116 24 116 52C116 86 76 92 64 126C52 92 12 86 12 52C12 24 34 2 64 2Z");
            canvas.ClipPath(outline, antialias: true);
            canvas.DrawColor(Gloss(0.96f).WithAlpha(0.8f).ToSkia());
            // Darkens the rim softly, as if it curved away, instead of drawing an outline.
            using SKPaint rim = Brush.Soft(Gloss(0.68f), 7),
                light = Brush.Soft(Gloss(1, 0.55f), 7),
                shine = Brush.Soft(Gloss(1, 1), 1.5f);
            (rim.Style, rim.StrokeWidth) = (SKPaintStyle.Stroke, 13);
            canvas.DrawPath(outline, rim);
            canvas.Svg(light, "M64 92C44 88 32 74 30 62C44 78 84 78 98 62C96 74 84 88 64 92Z");
            canvas.DrawOval(44, 33, 12, 15, shine);
        }
    );

    /// Folds of falling water, which holds together in places and thins out in others. The picture repeats without a seam.
    static readonly Picture stream = new(
        "Speck Stream",
        128,
        128,
        canvas =>
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Svg(Brush.Fill(Gloss(0.64f)), "M6 0C16 24 0 44 4 68C8 92 14 104 6 128H122C112 104 126 88 123 64C120 40 112 24 122 0Z");
            using SKPaint heart = Brush.Fill(Gloss(0.97f).WithAlpha(0.76f));
            heart.BlendMode = SKBlendMode.Src;
            canvas.Svg(heart, "M18 0C28 24 12 46 16 68C20 90 26 106 18 128H110C100 104 114 86 111 64C108 42 100 24 110 0Z");
            canvas.Svg(
                Brush.Fill(Gloss(1, 0.95f)),
                "M34 8C42 26 28 42 31 62C34 70 40 66 40 58C39 42 50 28 44 10C42 4 34 2 34 8ZM36 92C42 98 40 108 37 114C32 108 32 98 36 92Z"
            );
            canvas.Svg(Brush.Fill(Gloss(0.8f)), "M84 0C76 30 94 56 84 92C80 110 82 120 84 128H92C88 112 92 100 95 86C101 54 84 34 92 0Z");
            canvas.Svg(Brush.Fill(Gloss(1, 0.5f)), "M64 48C60 66 70 84 64 104C58 94 54 64 64 48Z");
        }
    )
    {
        Repeats = true,
    };

    /// Balls of several sizes that melt into each other, lit from above.
    static readonly Picture puff = Drawn(
        "Puff",
        canvas =>
        {
            const int Size = 128;
            const float Soft = 7,
                Edge = 9;
            ReadOnlySpan<(float X, float Y, float Radius)> lobes =
            [
                (62, 66, 43),
                (31, 52, 25),
                (62, 33, 28),
                (97, 50, 27),
                (95, 86, 27),
                (48, 96, 26),
                (24, 79, 20),
            ];
            Span<float> heights = stackalloc float[Size * Size];
            using var pixels = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Unpremul));
            for (var i = 0; i < heights.Length; i++)
            {
                var sum = 1e-6f;
                foreach (var (x, y, radius) in lobes)
                    if (radius * radius - new Vector2(i % Size - x, i / Size - y).LengthSquared() is > 0 and var inside)
                        sum += MathF.Exp(MathF.Sqrt(inside) / Soft);
                heights[i] = MathF.Max(0, MathF.Log(sum) * Soft);
            }
            for (var i = Size; i < heights.Length - Size; i++)
            {
                var slope = Vector3.Normalize(new(heights[i - 1] - heights[i + 1], heights[i - Size] - heights[i + Size], 2));
                var shade = 0.85f + 0.13f * Vector3.Dot(slope, new(-0.35f, -0.75f, 0.55f));
                var dense = Math.Clamp(heights[i] / Edge / 2, 0, 1);
                pixels.SetPixel(
                    i % Size,
                    i / Size,
                    Gloss(MathF.Min(1, shade), MathF.Max(0, shade - 0.9f)).WithAlpha(dense * dense * 0.9f).ToSkia()
                );
            }
            canvas.DrawBitmap(pixels, 0, 0);
        }
    );

    static readonly Picture flame = Drawn(
        "Flame",
        canvas =>
        {
            // Soft edges, so that many flames melt into one fire.
            canvas.Svg(
                Brush.Soft(Gloss(0.86f), 2),
                "M70 8C74 36 108 50 106 84C104 108 86 120 64 120C40 120 22 108 22 84C22 66 36 58 38 42C48 50 50 58 50 66C62 54 70 32 70 8Z"
            );
            canvas.Svg(
                Brush.Soft(Gloss(1, 0.2f), 5),
                "M72 42C76 60 94 66 93 86C92 104 80 112 64 112C46 112 34 102 34 86C34 76 42 70 45 62C50 68 52 74 52 80C62 72 72 58 72 42Z"
            );
            canvas.Svg(
                Brush.Soft(Gloss(1, 0.6f), 6),
                "M66 70C72 82 82 86 80 96C78 106 72 110 64 110C54 110 48 104 48 96C48 88 60 84 66 70Z"
            );
        }
    );

    public static readonly Picture Bubble = Drawn(
        "Bubble",
        canvas =>
        {
            using SKPaint skin = Brush.Fill(((Color)"CFEFFF").WithAlpha(0.28f)),
                shade = Brush.Line(((Color)"8FC8EE").WithAlpha(0.8f), 9),
                rim = Brush.Line(Color.White, 5);
            canvas.DrawCircle(64, 64, 56, skin);
            canvas.DrawCircle(64, 64, 53, shade);
            canvas.DrawCircle(64, 64, 58, rim);
            canvas.Svg(Brush.Line(Color.White, 9), "M30 52C32 42 38 34 46 30M92 88L88 92");
        }
    );

    public static readonly Picture Star = Drawn(
        "Star",
        canvas => canvas.Svg(Brush.Fill(Color.White), "M64 2L80 44 126 48 90 78 102 122 64 98 26 122 38 78 2 48 48 44Z")
    );

    /// A twinkle has four points, so that nobody mistakes it for a star to collect.
    public static readonly Picture Twinkle = Drawn(
        "Twinkle",
        canvas => canvas.Svg(Brush.Fill(Color.White), "M64 2Q72 56 126 64 72 72 64 126 56 72 2 64 56 56 64 2Z")
    );

    public static readonly Picture Zed = Drawn(
        "Zed",
        canvas =>
        {
            canvas.Svg(Brush.Line(Tone.Plum.Deep, 30), "M34 28H94L34 100H94");
            canvas.Svg(Brush.Line(Tone.Edge, 17), "M34 28H94L34 100H94");
        }
    );

    static Color Gloss(float shade, float shine = 0) => new(shade, shine, 0);

    static Picture Drawn(string name, Action<SKCanvas> draw) => new($"Speck {name}", 128, 128, draw);
}
