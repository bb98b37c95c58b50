using SkiaSharp;

namespace Content.Widgets;

/// <summary>Shorthand for drawings around a centre, such as the dial of a safe.</summary>
static class Strokes
{
    /// <summary>A square picture that is drawn with the origin in its centre.</summary>
    public static Picture Centred(string name, int size, Action<SKCanvas> draw) =>
        new(
            name,
            size,
            size,
            canvas =>
            {
                canvas.Save();
                canvas.Translate(size / 2f, size / 2f);
                draw(canvas);
                canvas.Restore();
            }
        );

    /// <summary>Draws a disc and disposes of the paint.</summary>
    public static void Disc(this SKCanvas canvas, SKPaint paint, float radius, float x = 0, float y = 0)
    {
        using (paint)
            canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>A disc with a shadow and a bright upper edge.</summary>
    public static void Boss(this SKCanvas canvas, Tone tone, float radius, float x = 0, float y = 0)
    {
        canvas.Disc(Brush.Soft(Tone.Ink.WithAlpha(0.45f), radius * 0.05f + 1), radius, x, y + radius * 0.06f + 1);
        canvas.Disc(Brush.Fall(y - radius, y + radius, tone.Light, tone.Lip), radius, x, y);
        canvas.Disc(
            Brush.Fall(y - radius, y + radius, tone.Face.Towards(tone.Light, 0.5f), tone.Face),
            radius - MathF.Min(9, radius * 0.2f),
            x,
            y
        );
    }

    public static void Write(this SKCanvas canvas, string text, float size, Color color, float x, float y) =>
        Painting.Text(
            canvas,
            new()
            {
                Text = text,
                Size = size,
                Color = color,
                Wraps = false,
                Shrinks = false,
            },
            SKRect.Create(x - 500, y - size, 1000, size * 2)
        );

    /// <summary>Draws the same thing <paramref name="times"/> times, turned clockwise by a step each time.</summary>
    public static void Around(this SKCanvas canvas, int times, float step, Action<int> draw, float from = 0)
    {
        for (var i = 0; i < times; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(from + i * step);
            draw(i);
            canvas.Restore();
        }
    }
}
