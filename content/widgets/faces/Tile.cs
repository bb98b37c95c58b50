using SkiaSharp;

namespace Content.Widgets;

/// <summary>
/// A thick tile of clay with a paper edge: every button, card and badge.
/// As a button it sinks while it is held and glows under the pointer.
/// </summary>
sealed class Tile : Widget
{
    public Tone Tone = Tone.Honey;

    /// <summary>How much of the tile's side can be seen below its face.</summary>
    public float Lip = 12;

    /// <summary>Width of the paper edge around the tile.</summary>
    public float Rim = 7;

    /// <summary>The radius of the tile's corners; if 0, it depends on the height.</summary>
    public float Corner = 0;

    public override float Margin => Rim + Lip + 24;

    (Tone Tone, bool Held, bool Glows) Now
    {
        get
        {
            var button = Object?.Get<Button>();
            return (
                button is { IsUsable: false } ? Tone.Locked : Tone,
                button is { IsHeld: true },
                button is { IsUsable: true, IsPointedAt: true }
            );
        }
    }

    protected override int Look => HashCode.Combine(Now, Lip, Rim, Corner);

    protected override void Paint(SKCanvas canvas, float width, float height)
    {
        var (tone, held, glows) = Now;
        var corner = Corner > 0 ? Corner : height / 3;
        var swell = MathF.Min(4, height * 0.03f);
        // The button's object has sunk with everything on it; side and rim stay where they are.
        var sunk = held ? Object.Get<Button>()!.Sinks : 0;
        var foot = height + Lip - sunk;

        canvas.Pillow(Brush.Soft(Tone.Ink.WithAlpha(0.42f), 9), 2, 12 - sunk, width - 4, height + Lip - 2, corner, swell);
        if (glows)
            canvas.Pillow(Brush.Soft("FFE28A", 9), -Rim - 3, -Rim - 3, width + Rim * 2 + 6, foot + Rim * 2 + 6, corner + Rim, swell);
        if (Rim > 0)
        {
            PaintRim(Brush.Fall(-Rim, foot + Rim, Tone.Chalk, "FFEED2"));
            PaintRim(Brush.Line(new Color(0.78f, 0.6f, 0.45f, 0.35f), 1.5f));
        }
        canvas.Pillow(
            Brush.Fall(height - corner, foot, tone.Lip, (tone.Lip * 0.86f) with { A = 1 }),
            0,
            Lip - sunk,
            width,
            height,
            corner,
            swell
        );
        Face(canvas, tone, width, height, corner, swell);

        void PaintRim(SKPaint paint) => canvas.Pillow(paint, -Rim, -Rim, width + Rim * 2, foot + Rim * 2, corner + Rim, swell);
    }

    /// <summary>Light on the upper edge, shade on the lower one, and a dash and a dot of gloss.</summary>
    static void Face(SKCanvas canvas, Tone tone, float width, float height, float corner, float swell)
    {
        using var face = Brush.Pillow(0, 0, width, height, corner, swell);
        using (var paint = Brush.Fall(0, height, tone.Light, tone.Face, 0.62f))
            canvas.DrawPath(face, paint);
        canvas.Save();
        canvas.ClipPath(face, SKClipOperation.Intersect, true);
        using (var light = Brush.Soft(Color.White, 2.2f))
        {
            light.Style = SKPaintStyle.Stroke;
            light.StrokeWidth = 7;
            light.Shade(Brush.Falling(0, height * 0.6f, Color.White with { A = 0.7f }, Color.Clear));
            canvas.Translate(0, 3.5f);
            canvas.DrawPath(face, light);
            canvas.Translate(0, -3.5f);
        }
        using (var shade = Brush.Soft(Color.White, 4))
        {
            shade.Style = SKPaintStyle.Stroke;
            shade.StrokeWidth = 11;
            shade.Shade(Brush.Falling(height * 0.35f, height, tone.Lip.WithAlpha(0), tone.Lip.WithAlpha(0.6f)));
            canvas.DrawPath(face, shade);
        }
        if (height > 50)
        {
            using var gloss = Brush.Line(Color.White with { A = 0.75f }, MathF.Min(9, height * 0.075f));
            float left = corner * 0.62f + 4,
                end = left + MathF.Min(22, width * 0.08f),
                top = MathF.Min(corner * 0.42f, height * 0.2f);
            canvas.DrawLine(left, top, end, top - 2, gloss);
            canvas.DrawPoint(end + 17, top - 2.5f, gloss);
        }
        canvas.Restore();
    }
}
