using SkiaSharp;

namespace Content.Widgets;

/// <summary>The white border of a photo; the picture itself is behind it.</summary>
sealed class Photo : Widget
{
    public float Border = 15;

    /// <summary>Colours of the paper at the top and at the foot.</summary>
    public (Color Top, Color Foot) Paper = (Tone.Chalk, "FFEFD6");

    public Photo() => TakesPointer = false;

    public override float Margin => Border + 26;

    protected override int Look => HashCode.Combine(Border, Paper);

    protected override void Paint(SKCanvas canvas, float width, float height)
    {
        using var hole = Brush.Pillow(0, 0, width, height, 22, 0);
        using var outside = Brush.Pillow(-Border, -Border, width + Border * 2, height + Border * 2, 34, 2);
        canvas.Save();
        canvas.ClipPath(hole, SKClipOperation.Difference, true);
        canvas.Pillow(
            Brush.Soft(Tone.Ink.WithAlpha(0.45f), 9),
            -Border + 3,
            -Border + 12,
            width + Border * 2 - 6,
            height + Border * 2,
            34,
            2
        );
        using (var paper = Brush.Fall(-Border, height + Border, Paper.Top, Paper.Foot))
            canvas.DrawPath(outside, paper);
        using (var fold = Brush.Line("C79A7259", 2))
            canvas.DrawPath(outside, fold);
        canvas.Restore();
        // The picture lies a little deeper than the paper.
        canvas.Save();
        canvas.ClipPath(hole, SKClipOperation.Intersect, true);
        using (var shade = Brush.Soft(Tone.Ink.WithAlpha(0.5f), 4))
        {
            shade.Style = SKPaintStyle.Stroke;
            shade.StrokeWidth = 7;
            canvas.DrawPath(hole, shade);
        }
        canvas.Restore();
    }
}
