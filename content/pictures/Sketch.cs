using SkiaSharp;

namespace Content.Pictures;

/// <summary>Draws like a child: flat colours within a fat outline. Shapes are given as SVG paths.</summary>
readonly struct Sketch(SKCanvas canvas, float outline = 6)
{
    public Sketch Shape(string path, Color color)
    {
        using var shape = SKPath.ParseSvgPathData(path);
        using var fill = Brush.Fill(color);
        canvas.DrawPath(shape, fill);
        return Line(path, Palette.Ink, outline);
    }

    public Sketch Oval(int x, int y, int width, int height, Color color) =>
        Shape($"M{x - width} {y}a{width} {height} 0 1 0 {2 * width} 0a{width} {height} 0 1 0 {-2 * width} 0Z", color);

    public Sketch Line(string path, Color color, float width)
    {
        using var line = SKPath.ParseSvgPathData(path);
        using var brush = Brush.Line(color, width);
        canvas.DrawPath(line, brush);
        return this;
    }

    /// <summary>A coloured line with an outline of its own: an arm, a letter.</summary>
    public Sketch Limb(string path, Color color, float width) => Line(path, Palette.Ink, width + 2 * outline).Line(path, color, width);

    public Sketch Write(string text, int x, int y, int height, Color color) => Line(Lettering.Path(text, x, y, height), color, height / 5f);
}
