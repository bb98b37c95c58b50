using SkiaSharp;

namespace Content.Widgets;

/// <summary>The disc on a slider. It glows while the pointer is over the slider, or the arrow keys move it.</summary>
sealed class Knob : Widget
{
    public override float Margin => 20;

    bool Glows => Object?.Parent?.Get<Slider>() is { IsUsable: true, IsPointedAt: true };

    protected override int Look => HashCode.Combine(Glows);

    protected override void Paint(SKCanvas canvas, float width, float height)
    {
        if (Glows)
            using (var glow = Brush.Soft("FFB01E", 7))
                canvas.DrawCircle(width / 2, height / 2, width * 0.5f + 5, glow);
        Painting.Picture(canvas, Round.Disc, new(0, 0, width, height));
    }
}
