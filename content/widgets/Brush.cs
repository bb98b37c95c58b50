using SkiaSharp;

namespace Content.Widgets;

/// <summary>The paints and outlines that all widgets are drawn with.</summary>
static class Brush
{
    public static SKPaint Fill(Color color) => new() { IsAntialias = true, Color = color.ToSkia() };

    /// <summary>A colour with a soft edge, for shadows and glows.</summary>
    public static SKPaint Soft(Color color, float blur)
    {
        var paint = Fill(color);
        paint.Blur(blur);
        return paint;
    }

    public static SKPaint Line(Color color, float width) =>
        new()
        {
            IsAntialias = true,
            Color = color.ToSkia(),
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };

    /// <summary>A gradient from one colour at the top to another at the bottom.</summary>
    /// <param name="ends">How far down the lower colour is reached, from 0 to 1.</param>
    public static SKPaint Fall(float top, float bottom, Color above, Color below, float ends = 1)
    {
        var paint = new SKPaint { IsAntialias = true };
        paint.Shade(Falling(top, bottom, above, below, ends));
        return paint;
    }

    public static SKShader Falling(float top, float bottom, Color above, Color below, float ends = 1) =>
        SKShader.CreateLinearGradient(new(0, top), new(0, bottom), [above.ToSkia(), below.ToSkia()], [0, ends], SKShaderTileMode.Clamp);

    // Once a shader or filter has been assigned to a paint, the paint keeps it alive.
    // Until then, a `using` block keeps the garbage collector from freeing it.

    /// <summary>Gives the paint its colours from a shader, and disposes of the shader.</summary>
    public static void Shade(this SKPaint paint, SKShader shader)
    {
        using (shader)
            paint.Shader = shader;
    }

    /// <summary>Makes the paint draw through a filter, and disposes of the filter.</summary>
    public static void Filter(this SKPaint paint, SKImageFilter filter)
    {
        using (filter)
            paint.ImageFilter = filter;
    }

    public static void Blur(this SKPaint paint, float blur)
    {
        using var edge = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        paint.MaskFilter = edge;
    }

    /// <summary>The outline of all widgets: a rectangle with round corners whose sides swell a little, like a pillow.</summary>
    public static SKPath Pillow(float left, float top, float width, float height, float corner, float swell = 3)
    {
        // The corners are more pointed than a circle's arc, so that small ones still look square.
        const float Roundness = 2 / 2.35f;
        const int Steps = 12;
        var half = new Vector2(width, height) / 2;
        corner = MathF.Min(corner, MathF.Min(half.X, half.Y));
        var path = new SKPath();
        for (var quarter = 0; quarter < 4; quarter++)
        {
            var side = new Vector2(quarter < 2 ? 1 : -1, quarter is 1 or 2 ? 1 : -1);
            for (var i = 0; i <= Steps; i++)
            {
                var (sin, cos) = MathF.SinCos((quarter % 2 == 0 ? Steps - i : i) * MathF.PI / 2 / Steps);
                Add(
                    side
                        * (
                            half
                            - new Vector2(corner)
                            + corner * new Vector2(MathF.Pow(MathF.Max(0, cos), Roundness), MathF.Pow(MathF.Max(0, sin), Roundness))
                        )
                );
            }
            // The straight side to the next corner.
            var across = quarter % 2 == 1;
            for (var i = 1; i < Steps; i++)
            {
                var along = 1 - 2f * i / Steps;
                Add(
                    across
                        ? new(side.X * (half.X - corner) * along, side.Y * half.Y)
                        : new(side.X * half.X, side.Y * (half.Y - corner) * along)
                );
            }
        }
        path.Close();
        return path;

        void Add(Vector2 at)
        {
            var share = at / half;
            var x = left + half.X + at.X + swell * share.X * (1 - share.Y * share.Y);
            var y = top + half.Y + at.Y + swell * share.Y * (1 - share.X * share.X);
            if (path.PointCount == 0)
                path.MoveTo(x, y);
            else
                path.LineTo(x, y);
        }
    }

    public static void Pillow(
        this SKCanvas canvas,
        SKPaint paint,
        float left,
        float top,
        float width,
        float height,
        float corner,
        float swell = 3
    )
    {
        using (paint)
        using (var path = Pillow(left, top, width, height, corner, swell))
            canvas.DrawPath(path, paint);
    }

    /// <summary>Draws an outline, and disposes of the paint.</summary>
    public static void Svg(this SKCanvas canvas, SKPaint paint, string outline)
    {
        using (paint)
            canvas.Outline(outline, paint);
    }

    /// <summary>Draws an outline, but doesn't dispose of the paint.</summary>
    public static void Outline(this SKCanvas canvas, string outline, SKPaint paint)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        canvas.DrawPath(path, paint);
    }
}
