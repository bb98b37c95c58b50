using SkiaSharp;

namespace Content.Menus;

/// <summary>One compartment of a cupboard: dark boards at the back, and the plank that things stand on.</summary>
sealed class Shelf : Widget
{
    /// <summary>Distance from the foot of the compartment to the top of the plank.</summary>
    public const float Plank = 100;

    public Shelf() => TakesPointer = false;

    public override float Margin => 24;

    protected override int Look => 0;

    protected override void Paint(SKCanvas canvas, float width, float height)
    {
        using var hole = Brush.Pillow(0, 0, width, height, 22, 0);
        canvas.Pillow(Brush.Fill(Tone.Wood.Light.WithAlpha(0.6f)), 0, 3, width, height, 22, 0);
        canvas.Save();
        canvas.ClipPath(hole, SKClipOperation.Intersect, true);
        using (var back = Brush.Fall(0, height, "5E3222", "84502F"))
            canvas.DrawPaint(back);
        using (var gap = Brush.Line("3E1E1666", 3))
            for (var x = width / 8; x < width - 10; x += width / 8)
                canvas.DrawLine(x, 0, x, height, gap);
        using (var shade = Brush.Fall(0, 60, "2E1218A0", "2E121800"))
            canvas.DrawRect(0, 0, width, 60, shade);
        using (var shade = Brush.Fall(height - Plank + 30, height - 30, "2E121890", "2E121800"))
            canvas.DrawRect(0, height - Plank + 30, width, Plank, shade);
        canvas.Restore();
        canvas.Pillow(Brush.Fill(Tone.Wood.Lip), -10, height - Plank + 8, width + 20, 32, 12, 0);
        canvas.Pillow(Brush.Fall(height - Plank, height - Plank + 32, "EDB778", "C98A4B"), -10, height - Plank, width + 20, 32, 12, 0);
    }
}
