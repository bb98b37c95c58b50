using SkiaSharp;

namespace Content.Widgets;

/// <summary>A soft dusk over buttons that must wait; they can't be clicked through it.</summary>
sealed class Veil : Widget
{
    public override float Margin => 30;

    protected override int Look => 0;

    protected override void Paint(SKCanvas canvas, float width, float height) =>
        canvas.Pillow(Brush.Soft(Tone.Night.WithAlpha(0.55f), 9), 0, 0, width, height, 46, 2);
}
