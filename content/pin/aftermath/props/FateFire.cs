using SkiaSharp;

namespace PullTheString;

/// <summary>The fire in the jokes after a lost pin puzzle.
/// It is painted rather than made of clay, because flames have no solid surface.</summary>
static class FateFire
{
    const string Tall =
            "M0 0C-70 4-150-40-146-128-142-180-106-206-112-268-82-246-66-220-62-190-52-246-58-312 4-424 4-356 44-330 62-254 74-274 80-298 76-330 120-282 152-216 146-138 138-44 74 4 0 0z",
        Jet =
            "M-10 0C-20-70-92-126-106-232-88-212-74-206-60-206-82-272-70-326-96-396-44-362-24-318-14-284-6-350 12-396 52-448 48-388 70-338 62-274 78-296 90-316 94-346 128-288 120-218 98-168 80-118 24-74 10 0z";

    /// <summary>Burning hair; the fire starts at the bottom of the picture.</summary>
    public static readonly Picture OnHair =
            new(
                "fate fire on hair",
                400,
                500,
                static canvas =>
                {
                    canvas.Translate(200, 470);
                    Blaze(canvas, Tall);
                    Sparks(canvas, (-92, -330, 9), (96, -380, 11), (52, -430, 6));
                }
            ),
        /// <summary>A low, wide fire, as on a stove.</summary>
        UnderPan =
            new(
                "fate fire under a pan",
                512,
                256,
                static canvas =>
                {
                    foreach (var (x, size) in ((float, float)[])[(-150, 0.5f), (150, 0.52f), (-76, 0.42f), (80, 0.4f), (0, 0.36f)])
                    {
                        canvas.Save();
                        canvas.Translate(256 + x, 246 - MathF.Abs(x) * 0.1f);
                        canvas.Scale(x < 0 ? -size : size, size);
                        Blaze(canvas, Tall);
                        canvas.Restore();
                    }
                }
            ),
        /// <summary>Fire out of a mouth at the lower right corner.</summary>
        Breath =
            new(
                "fate fire from a mouth",
                512,
                512,
                static canvas =>
                {
                    canvas.Translate(470, 440);
                    canvas.RotateDegrees(-58);
                    canvas.Scale(1, 1.05f);
                    Blaze(canvas, Jet);
                    Sparks(canvas, (-120, -330, 9), (112, -390, 10), (-10, -440, 7));
                }
            );

    /// <summary>Flames that rise from the origin: red at the tips, and white at the root.</summary>
    static void Blaze(SKCanvas canvas, string outline)
    {
        using var flame = SKPath.ParseSvgPathData(outline);
        using (var glow = Brush.Soft(((Color)"FFA030").WithAlpha(0.5f), 16))
            canvas.DrawPath(flame, glow);
        foreach (
            var (wide, high, tip, root, blur) in ((float, float, Color, Color, float)[])
                [
                    (1, 1, "E8341E", "FF8A24", 1.2f),
                    (0.76f, 0.8f, "FF6A1E", "FFB02E", 3),
                    (0.52f, 0.58f, "FFA62A", "FFE060", 4),
                    (0.28f, 0.36f, "FFE36A", "FFFFF0", 5),
                ]
        )
        {
            canvas.Save();
            canvas.Scale(wide, high);
            using (var paint = Brush.Fall(-430, -40, tip, root))
            using (paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur))
                canvas.DrawPath(flame, paint);
            canvas.Restore();
        }
    }

    static void Sparks(SKCanvas canvas, params ReadOnlySpan<(float X, float Y, float Size)> sparks)
    {
        foreach (var (x, y, size) in sparks)
        {
            using var spark = Brush.Soft("FF9A2A", 2);
            canvas.DrawOval(x, y, size * 0.7f, size, spark);
        }
    }
}
