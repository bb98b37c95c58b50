/*
 * Paints a rounded glass panel from back to front: a surround, a vertical blend of two colours,
 * then a gleam and an inner shadow.
 */
using SkiaSharp;

namespace Content.Puzzles;

/// <summary>The glass of a device: sunk into its casing, with a gleam across one corner.</summary>
sealed class Pane : Widget
{
    public Color Above,
        Below;

    /// <summary>
    /// The surround reaches 12 units below the bounds (16 - 4), within this margin.
    /// </summary>
    public override float Margin => 14;

    protected override int Look => HashCode.Combine(Above, Below);

    protected override void Paint(SKCanvas canvas, float width, float height)
    {
        var corner = MathF.Min(34, height * 0.22f);
        // Lies 4 units lower than the dark shape painted over it, so a pale lip shows along the
        // bottom.
        canvas.Pillow(Brush.Fill(Color.White with { A = 0.35f }), -8, -4, width + 16, height + 16, corner + 8, 1);
        canvas.Pillow(Brush.Fill(Tone.Night), -8, -8, width + 16, height + 16, corner + 8, 1);
        using var glass = Brush.Pillow(0, 0, width, height, corner, 1);
        using (var fill = Brush.Fall(0, height, Above, Below))
            canvas.DrawPath(glass, fill);
        // Comes after the surround, which it would cut away. It also hides the outer half of the
        // shadow's stroke.
        canvas.ClipPath(glass, SKClipOperation.Intersect, true);
        canvas.Svg(Brush.Fill(Color.White with { A = 0.09f }), $"M0 0H{width * 0.42f}L{width * 0.12f} {height}H0z");
        using var shade = Brush.Soft(Tone.Night.WithAlpha(0.35f), 7);
        shade.Style = SKPaintStyle.Stroke;
        shade.StrokeWidth = 12;
        canvas.DrawPath(glass, shade);
    }
}
