using SkiaSharp;

namespace Content.Widgets;

/// <summary>
/// A paper border over the edge of a picture that a camera draws. Without it, the edge would be jagged when the picture hangs askew.
/// </summary>
sealed class Mount : Widget
{
    const float Line = 8;

    public Mount() => TakesPointer = false;

    public override float Margin => Line;

    protected override int Look => 0;

    protected override void Paint(SKCanvas canvas, float width, float height)
    {
        using var paper = Brush.Line(Tone.Cream.Light, Line);
        canvas.DrawRect(0, 0, width, height, paper);
    }
}
