using SkiaSharp;

namespace Content.Menus;

/// <summary>A dashed line from level to level; where a row ends, it swings round to the next.</summary>
sealed class PencilLine : Widget
{
    /// <summary>The points of the line, measured from the widget's centre, with y pointing up.</summary>
    public Vector2[] Through = [];

    public PencilLine() => TakesPointer = false;

    protected override int Look => HashCode.Combine(Through.Length, Through.LastOrDefault());

    protected override void Paint(SKCanvas canvas, float width, float height)
    {
        const float Swing = 170;
        canvas.Translate(width / 2, height / 2);
        canvas.Scale(1, -1);
        using var line = new SKPath();
        foreach (var (from, to) in Through.Zip(Through.Skip(1)))
        {
            var aside = from.X == to.X ? MathF.Sign(from.X) * Swing : 0;
            line.MoveTo(from.X, from.Y);
            line.CubicTo(from.X + aside, from.Y, to.X + aside, to.Y, to.X, to.Y);
        }
        using var pencil = Brush.Line(Tone.Wood.Light, 7);
        using var dashes = SKPathEffect.CreateDash([6, 20], 0);
        pencil.PathEffect = dashes;
        canvas.DrawPath(line, pencil);
    }
}
