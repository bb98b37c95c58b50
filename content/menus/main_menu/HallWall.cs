using SkiaSharp;

namespace Content.Menus;

/// <summary>The hall behind the main menu, not blurred as behind the other menus. A wider or taller window shows more of it.</summary>
sealed class HallWall : Widget
{
    protected override int Look => 0;

    protected override void Paint(SKCanvas canvas, float width, float height)
    {
        canvas.Translate(width / 2, height / 2);
        canvas.Scale(MathF.Max(1, MathF.Max(width / Hall.Width, height / Hall.Height)));
        Hall.Draw(canvas);
    }
}
