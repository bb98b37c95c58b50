using System.Numerics;
using System.Text;

namespace Engine;

/// <summary>A text laid out in lines, with the position of each letter from the top left corner of the text; y points downwards.</summary>
sealed class TextBlock
{
    public readonly record struct Letter(Glyph Glyph, Vector2 At, float Size, TextMarks Marks, int Line);

    /// <param name="Height">The distance from this line to the next.</param>
    public readonly record struct Line(int First, int Count, float Left, float Width, float Baseline, float Height);

    public const float LineHeight = 1.22f,
        Ascent = 0.92f;

    public readonly List<Letter> Letters = [];
    public readonly List<Line> Lines = [];
    public Vector2 Size { get; private set; }

    /// <param name="width">The width at which lines break; infinite for no line breaks.</param>
    /// <param name="lineHeight">The distance between two baselines; 0 derives it from the size of the letters.</param>
    public TextBlock(string text, float size, float width, TextAlign align, float spacing = 0, float lineHeight = 0)
    {
        var marked = MarkedText.Read(text);
        var first = 0;
        var word = 0;
        var x = 0f;
        foreach (var (sign, marks) in marked)
        {
            if (sign == '\n')
            {
                End(Letters.Count);
                continue;
            }
            var own = size * marks.Scale(size);
            var glyph = Glyph.Of(sign);
            if (Letters.Count > first)
                x -= Letters[^1].Glyph.Overlap(glyph) * own;
            if (sign == ' ')
                word = Letters.Count + 1;
            else if (x + glyph.Advance * own > width + 0.01f && word > first)
            {
                // The word that didn't fit begins the next line.
                var start = word;
                var moved = word < Letters.Count ? Letters[word].At.X : x;
                var rest = x - moved;
                End(start);
                for (var i = start; i < Letters.Count; i++)
                    Letters[i] = Letters[i] with { At = Letters[i].At - new Vector2(moved, 0), Line = Lines.Count };
                x = rest;
            }
            Letters.Add(new(glyph, new(x, 0), own, marks, Lines.Count));
            x += glyph.Advance * own + spacing * size;
        }
        End(Letters.Count);

        var widest = 0f;
        foreach (var line in Lines)
            widest = MathF.Max(widest, line.Width);
        Size = new(widest, Lines[^1].Baseline + Lines[^1].Height * (1 - Ascent / LineHeight));
        var room = float.IsFinite(width) ? width : widest;
        for (var i = 0; i < Lines.Count; i++)
        {
            var left =
                (room - Lines[i].Width)
                * (
                    align == TextAlign.Left ? 0
                    : align == TextAlign.Right ? 1
                    : 0.5f
                );
            Lines[i] = Lines[i] with { Left = left };
        }
        for (var i = 0; i < Letters.Count; i++)
        {
            var line = Lines[Letters[i].Line];
            Letters[i] = Letters[i] with { At = new(Letters[i].At.X + line.Left, line.Baseline) };
        }

        void End(int end)
        {
            var largest = 0f;
            var lineWidth = 0f;
            for (var i = first; i < end; i++)
            {
                largest = MathF.Max(largest, Letters[i].Size);
                if (Letters[i].Glyph != Glyph.Of(' '))
                    lineWidth = Letters[i].At.X + Letters[i].Glyph.Advance * Letters[i].Size;
            }
            if (end == first)
                largest = size;
            var height = lineHeight > 0 ? lineHeight : largest * LineHeight;
            var above = Lines.Count == 0 ? 0 : Lines[^1].Baseline + Lines[^1].Height * (1 - Ascent / LineHeight);
            var baseline = lineHeight > 0 && Lines.Count > 0 ? Lines[^1].Baseline + lineHeight : above + largest * Ascent;
            Lines.Add(new(first, end - first, 0, lineWidth, baseline, height));
            first = end;
            word = end;
            x = 0;
        }
    }

    /// <summary>Returns the size of a text without line breaks.</summary>
    public static Vector2 Measure(string text, float size, float spacing = 0) =>
        new TextBlock(text, size, float.PositiveInfinity, TextAlign.Left, spacing).Size;
}

/// <summary>The style that the tags around a letter ask for.</summary>
readonly record struct TextMarks(bool Bold, bool Italic, float Size, Color? Color)
{
    public float Scale(float plain) => Size > 0 ? Size / plain : 1;
}

/// <summary>Separates a text from its tags, such as &lt;b&gt;, &lt;i&gt;, &lt;size=30&gt; and &lt;color=#DA4A3A&gt;.</summary>
static class MarkedText
{
    public static List<(int Sign, TextMarks Marks)> Read(string text)
    {
        var signs = new List<(int, TextMarks)>(text.Length);
        var open = new List<(string Name, TextMarks Before)>();
        var marks = new TextMarks();
        for (var i = 0; i < text.Length; )
        {
            if (text[i] == '<' && text.IndexOf('>', i) is > 0 and var end && Apply(text[(i + 1)..end], open, ref marks))
            {
                i = end + 1;
                continue;
            }
            if (
                Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out var length) == System.Buffers.OperationStatus.Done
                && rune.Value != '\r'
            )
                signs.Add((rune.Value, marks));
            i += length;
        }
        return signs;
    }

    /// <summary>Applies a tag such as "b" or "/size". Returns false if it isn't a tag, so that it stays in the text.</summary>
    static bool Apply(string mark, List<(string Name, TextMarks Before)> open, ref TextMarks marks)
    {
        if (mark.StartsWith('/'))
        {
            var at = open.FindLastIndex(o => o.Name == mark[1..]);
            if (at < 0)
                return mark is "/b" or "/i" or "/size" or "/color";
            marks = open[at].Before;
            open.RemoveRange(at, open.Count - at);
            return true;
        }
        var (name, value) = mark.Split('=', 2) is [var n, var v] ? (n, v.Trim('"')) : (mark, "");
        TextMarks? next = name switch
        {
            "b" => marks with { Bold = true },
            "i" => marks with { Italic = true },
            "size" when float.TryParse(value, out var size) && size > 0 => marks with { Size = size },
            "color" when Color.Parse(value) is { } color => marks with { Color = color },
            _ => null,
        };
        if (next == null)
            return false;
        open.Add((name, marks));
        marks = next.Value;
        return true;
    }
}
