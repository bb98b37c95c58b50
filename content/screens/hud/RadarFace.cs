/*
 * Paints the dial once around its centre, which is moved to 0,0 first. Later shapes cover earlier
 * ones, so the ground comes first and the player's arrowhead last.
 */
using SkiaSharp;

namespace Content.Screens;

/// <summary>The dial of the radar: rings, what he can see, and he himself in the middle.</summary>
static class RadarFace
{
    public static readonly Picture Picture = new("radar", 200, 200, Draw);

    static void Draw(SKCanvas canvas)
    {
        canvas.Translate(100, 100);
        Disc(Brush.Fill(Tone.Mint.Deep.WithAlpha(0.82f)), 96);
        // Skia counts degrees clockwise from the right, so 76 degrees from -128 are centred on
        // -90, straight up, where the arrowhead points.
        using (var view = Brush.Fill(Tone.Mint.Light.WithAlpha(0.3f)))
            canvas.DrawArc(new(-96, -96, 96, 96), -128, 76, true, view);
        Disc(Brush.Line(Tone.Mint.Light.WithAlpha(0.5f), 1.5f), 32);
        Disc(Brush.Line(Tone.Mint.Light.WithAlpha(0.5f), 1.5f), 64);
        // Reaches from 92 to 99, and so covers the rim of the ground at 96.
        Disc(Brush.Line(Tone.Edge, 7), 95.5f);
        using var he = SKPath.ParseSvgPathData("M0-9 7 7 0 3-7 7z");
        using var paint = Brush.Line(Tone.Honey.Light, 3);
        paint.Style = SKPaintStyle.StrokeAndFill;
        canvas.DrawPath(he, paint);

        void Disc(SKPaint paint, float radius)
        {
            using (paint)
                canvas.DrawCircle(0, 0, radius, paint);
        }
    }
}
