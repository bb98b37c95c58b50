/*
 * Paints a rounded bar from the back to the front: a soft shadow and a paper rim if HasEdge is
 * set, then the dark filling.
 */
using SkiaSharp;

namespace Content.Widgets;

/// <summary>A dark capsule with a paper edge, for counters and bars.</summary>
sealed class Capsule : Widget
{
    public Color Fill = "4E2B4B";
    public bool HasEdge = true;

    public override float Margin => 24;

    protected override int Look => HashCode.Combine(Fill, HasEdge);

    protected override void Paint(SKCanvas canvas, float width, float height)
    {
        // Just under half the shorter side, so the ends look round: 28.8 for a height of 60.
        var corner = MathF.Min(width, height) * 0.48f;
        if (HasEdge)
        {
            canvas.Pillow(Brush.Soft(Tone.Ink.WithAlpha(0.35f), 6), 2, 7, width - 4, height, corner, 1);
            canvas.Pillow(Brush.Fall(-5, height + 5, Tone.Chalk, "FFEED2"), -5, -5, width + 10, height + 10, corner + 5, 1);
        }
        // The upper colour is a darker Fill, with A set to 1 so that dimming can't make it
        // see-through.
        canvas.Pillow(Brush.Fall(0, height, (Fill * 0.78f) with { A = 1 }, Fill), 0, 0, width, height, corner, 1);
    }
}
