using SkiaSharp;

namespace Content.Widgets;

/// <summary>A hollow in the wooden tray for what the player carries. It shines while he is holding the thing that belongs in it.</summary>
sealed class Hollow : Widget
{
    public bool IsChosen;

    public override float Margin => 20;

    protected override int Look => IsChosen ? 1 : 0;

    protected override void Paint(SKCanvas canvas, float width, float height)
    {
        if (IsChosen)
            canvas.Pillow(Brush.Soft("FFE28A", 7), -5, -5, width + 10, height + 10, 26, 2);
        canvas.Pillow(Brush.Fill(Tone.Wood.Light.WithAlpha(0.55f)), 0, 3, width, height, 22, 2);
        using var hole = Brush.Pillow(0, 0, width, height, 22, 2);
        using (var floor = IsChosen ? Brush.Fall(0, height, Tone.Chalk, "FFE9BC") : Brush.Fall(0, height, "8A5029", "9C5F33"))
            canvas.DrawPath(hole, floor);
        canvas.ClipPath(hole, SKClipOperation.Intersect, true);
        using var shade = Brush.Soft(Tone.Wood.Deep.WithAlpha(IsChosen ? 0.25f : 0.8f), 6);
        shade.Style = SKPaintStyle.Stroke;
        shade.StrokeWidth = 14;
        canvas.Translate(0, 2);
        canvas.DrawPath(hole, shade);
    }
}
