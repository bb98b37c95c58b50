/*
 * Fills a rounded window with a glow that is palest in the centre, then lays 16 faint white rays
 * over it. The clip comes first, since both the glow and the rays are drawn larger than the
 * window.
 */
using SkiaSharp;

namespace Content.Widgets;

/// <summary>Rays from the centre of a rounded window, which make the thing in front of them look like a prize.</summary>
sealed class Sunburst : Widget
{
    public Tone Tone = Tone.Honey;

    public Sunburst() => TakesPointer = false;

    protected override int Look => Tone.GetHashCode();

    protected override void Paint(SKCanvas canvas, float width, float height)
    {
        const int Count = 16;
        using var window = Brush.Pillow(0, 0, width, height, 30, 0);
        canvas.ClipPath(window, SKClipOperation.Intersect, true);
        canvas.Translate(width / 2, height / 2);
        // A corner is at most about 0.71 of the longer side away from the centre, so the glow
        // spans the whole window.
        var reach = MathF.Max(width, height) * 0.7f;
        using var light = new SKPaint();
        light.Shade(
            SKShader.CreateRadialGradient(
                default,
                reach,
                [Tone.Light.Towards(Color.White, 0.6f).ToSkia(), Tone.Face.Towards(Tone.Light, 0.25f).ToSkia()],
                SKShaderTileMode.Clamp
            )
        );
        canvas.DrawPaint(light);
        using var ray = Brush.Fill(Color.White.WithAlpha(0.24f));
        // Rays start 22.5 degrees apart and are about 10.6 wide, so the gaps are slightly wider.
        // Their round ends, at twice the reach, fall outside the window.
        for (var i = 0; i < Count; i++)
            canvas.DrawArc(new(-reach * 2, -reach * 2, reach * 2, reach * 2), i * 360f / Count, 170f / Count, true, ray);
    }
}
