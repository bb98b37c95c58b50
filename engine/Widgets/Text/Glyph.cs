using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>A letter of the game's own typeface. A round pen draws it along the lines in
/// Letters.txt, and its shape decides how close its neighbours come.</summary>
/// <remarks>All lengths are for a text size of 1; y points downwards from the baseline.</remarks>
sealed class Glyph
{
    const float Unit = 1000,
        Pen = 0.106f;

    // The white space beside a letter: how much a straight edge gets, how much less a hollow
    // edge gets (as a fraction of the hollow's depth), and the greatest depth that counts.
    const float Beside = 0.079f,
        OwnShare = 0.62f,
        Deepest = 0.15f;

    // How far two letters with a gap between them, as in "To", move together: the widest gap that counts, and how much of it is closed.
    const float MostOverlap = 0.12f,
        OverlapShare = 0.45f;

    // The rows in which a letter's shape is measured.
    const float Top = -0.8f,
        Row = 0.025f;
    const int Rows = 40;

    static readonly Dictionary<int, string> lines = ReadLines();
    static readonly ConcurrentDictionary<int, Glyph> known = [];

    readonly SKPath shape;

    /// How far from each edge the ink begins, row by row; infinite in rows without ink.
    readonly float[] left = new float[Rows],
        right = new float[Rows];

    Glyph(SKPath shape, float advance)
    {
        this.shape = shape;
        Advance = advance;
    }

    Glyph(string line)
    {
        using var way = SKPath.ParseSvgPathData(line);
        using var pen = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = Pen * Unit,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        shape = pen.GetFillPath(way)!;
        var size = SKMatrix.CreateScaleTranslation(1 / Unit, 1 / Unit, 0, -Pen / 2);
        shape.Transform(size);
        way.Transform(size);
        var ink = Measure(way);
        var (before, after) = (White(left), White(right));
        shape.Transform(SKMatrix.CreateTranslation(before - ink.Left, 0));
        Advance = before + ink.Width + after;
    }

    /// <summary>The distance from the start of this letter to the start of the next.</summary>
    public float Advance { get; }

    public static Glyph Of(int sign) =>
        known.GetOrAdd(
            sign,
            static sign =>
                sign == ' ' ? new(new SKPath(), 0.25f)
                : lines.TryGetValue(sign, out var line) ? new(line)
                : Borrowed(sign) ?? Of('?')
        );

    /// <summary>Returns the letter's outline at this size, or null for a space.</summary>
    public SKPath? Outline(float size)
    {
        if (shape.IsEmpty)
            return null;
        var outline = new SKPath(shape);
        outline.Transform(SKMatrix.CreateScale(size, size));
        return outline;
    }

    /// <summary>Returns how much closer the next letter moves than <see cref="Advance"/> says.</summary>
    public float Overlap(Glyph next)
    {
        var room = MostOverlap;
        for (var row = 0; row < Rows; row++)
            room = MathF.Min(room, right[row] + next.left[row]);
        return room * OverlapShare;
    }

    /// Finds where the ink begins and ends in each row. The pen leaves a disc at each point of its path.
    SKRect Measure(SKPath way)
    {
        const float Step = 0.01f;
        const float Radius = Pen / 2;
        Array.Fill(left, float.PositiveInfinity);
        Array.Fill(right, float.NegativeInfinity);
        using var measure = new SKPathMeasure(way);
        do for (var at = 0f; at <= measure.Length; at += Step)
        {
            var point = measure.GetPosition(at);
            for (var row = 0; row < Rows; row++)
            {
                var away = Top + (row + 0.5f) * Row - point.Y;
                if (MathF.Abs(away) > Radius)
                    continue;
                var reach = MathF.Sqrt(Radius * Radius - away * away);
                left[row] = MathF.Min(left[row], point.X - reach);
                right[row] = MathF.Max(right[row], point.X + reach);
            }
        }
        while (measure.NextContour());

        var ink = new SKRect(left.Min(), 0, right.Max(), 0);
        for (var row = 0; row < Rows; row++)
        {
            left[row] -= ink.Left;
            right[row] = ink.Right - right[row];
        }
        return ink;
    }

    static float White(float[] edge)
    {
        var own = edge.Where(float.IsFinite).Average(depth => MathF.Min(depth, Deepest));
        return Beside - own * OwnShare;
    }

    /// Takes a character that the game itself never uses, such as one in a player's name, from the system's fonts.
    static Glyph? Borrowed(int sign)
    {
        const float Drawn = 128;
        using var face = SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, null, sign);
        if (face == null)
            return null;
        using var font = new SKFont(face, Drawn) { Hinting = SKFontHinting.None, LinearMetrics = true };
        var id = face.GetGlyph(sign);
        var shape = font.GetGlyphPath(id) ?? new();
        shape.Transform(SKMatrix.CreateScale(1 / Drawn, 1 / Drawn));
        return new(shape, font.GetGlyphWidths([id])[0] / Drawn);
    }

    static Dictionary<int, string> ReadLines()
    {
        using var file = new StreamReader(typeof(Glyph).Assembly.GetManifestResourceStream("Letters.txt")!);
        return file.ReadToEnd()
            .Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Where(line => !line.StartsWith("--"))
            .ToDictionary(line => (int)line[0], line => line[2..]);
    }
}
