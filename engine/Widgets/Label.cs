using System.Numerics;
using SkiaSharp;

namespace Engine;

public enum TextAlign
{
    Left,
    Center,
    Right,
}

/// <summary>Text, which can contain tags such as &lt;b&gt;, &lt;i&gt;, &lt;size=30&gt; and &lt;color=#DA4A3A&gt;.</summary>
public class Label : Widget
{
    [Authored]
    string text = "";

    /// <summary>Setting a new text shows all of it at once, even if the previous one was still being typed out.</summary>
    public string Text
    {
        get => text;
        set
        {
            text = value;
            Shown = -1;
        }
    }

    public float Size = 36;
    public TextAlign Align = TextAlign.Center;

    /// <summary>Where the lines go if the rectangle is taller than the text: 0 at the top, 1 at the bottom.</summary>
    public float Height = 0.5f;

    public bool IsBold = true,
        Wraps = true;

    /// <summary>True if the text shrinks to fit into its rectangle.</summary>
    public bool Shrinks = true;

    /// <summary>The smallest size to which the text can shrink, as a fraction of its normal size.</summary>
    public float Smallest = 0.55f;

    /// <summary>The distance from one line to the next; 0 derives it from the text size.</summary>
    public float LineHeight;

    /// <summary>The colour of the outline, which is a little thicker below the letters; clear means no outline.</summary>
    public Color Outline = Color.Clear;

    /// <summary>The width of the outline as a fraction of the text size.</summary>
    public float OutlineWidth = 0.085f;

    /// <summary>How much the letters are thickened, as a fraction of the text size. If below 0, <see cref="IsBold"/> decides.</summary>
    public float Weight = -1;

    /// <summary>The colour at the bottom of the letters, which the main colour fades into; clear means no fade.</summary>
    public Color Foot = Color.Clear;

    /// <summary>How much each letter is turned and shifted; 1 looks like stickers put on by a child.</summary>
    public float Dance;

    /// <summary>How many letters are shown, for texts that are being typed out. If below 0, all are.</summary>
    public int Shown = -1;

    TextBlock? block;
    (int Look, Vector2 Room) blockIs;

    public Label() => TakesPointer = false;

    public override float Margin => MathF.Ceiling(Size * (0.12f + (Outline.A > 0 ? OutlineWidth * 1.4f : 0) + 0.05f * Dance));

    protected internal override int Look
    {
        get
        {
            var look = new HashCode();
            look.Add(Text);
            look.Add(Color with { A = 1 });
            look.Add(Outline);
            look.Add(Foot);
            look.Add(HashCode.Combine(Size, Align, Height, IsBold, Wraps, Shrinks, Smallest));
            look.Add(HashCode.Combine(LineHeight, OutlineWidth, Weight, Dance));
            return look.ToHashCode();
        }
    }

    /// <summary>The letters are painted in their own colour, so drawing only has to fade them.</summary>
    protected override Color Tint => Color.White with { A = Color.A };

    /// <summary>The width of the text if it is all on one line, in canvas units.</summary>
    public float TextWidth => TextBlock.Measure(Text, Size, Spacing).X;

    /// <summary>True if the whole text fits into its rectangle, shrunk if necessary.</summary>
    public bool Fits => Get<Rect>()!.Size is var room && HasRoom(Set(room.X, room.Y), Size, room.X, room.Y);

    static bool HasRoom(TextBlock text, float size, float width, float height) =>
        text.Size.X <= width + 0.5f && text.Size.Y <= MathF.Max(height, size * TextBlock.LineHeight) + 0.5f;

    /// Heavy letters need a little more space between them.
    float Spacing => Heaviness > 0.05f ? 0.02f : 0;

    float Heaviness =>
        Weight >= 0 ? Weight
        : IsBold ? 0.05f
        : 0.02f;

    /// <summary>Lays out the text at the largest size that fits.</summary>
    internal TextBlock Set(float width, float height)
    {
        var wanted = (Look, new Vector2(width, height));
        if (block != null && blockIs == wanted)
            return block;
        for (var size = Size; ; size *= 0.94f)
        {
            block = new(Text, size, Wraps ? width : float.PositiveInfinity, Align, Spacing, LineHeight * size / Size);
            if (!Shrinks || size < Size * Smallest || HasRoom(block, size, width, height))
                break;
        }
        blockIs = wanted;
        return block;
    }

    /// <summary>The top left corner of the laid-out text within the widget.</summary>
    internal Vector2 Corner(TextBlock text, float width, float height)
    {
        var over = Wraps
            ? 0
            : (width - text.Size.X)
                * (
                    Align == TextAlign.Left ? 0
                    : Align == TextAlign.Right ? 1
                    : 0.5f
                );
        return new(over, (height - text.Size.Y) * Height);
    }

    /// <summary>A text that is being typed out shows its finished lines, and the current line up to the last typed letter.</summary>
    internal override bool DrawParts(in WidgetLayer.Cut cut, Vector2 size, float share)
    {
        if (Shown < 0)
            return false;
        var text = Set(size.X, size.Y);
        var corner = Corner(text, size.X, size.Y);
        foreach (var line in text.Lines)
        {
            var letters = Math.Min(line.Count, Shown - line.First);
            if (letters <= 0)
                break;
            var last = text.Letters[line.First + letters - 1];
            var right = letters == line.Count ? float.PositiveInfinity : corner.X + last.At.X + last.Glyph.Advance * last.Size;
            var top = corner.Y + line.Baseline - line.Height * (TextBlock.Ascent / TextBlock.LineHeight);
            cut.Units(new(float.NegativeInfinity, top), new(right, top + line.Height));
        }
        return true;
    }

    protected internal override void Paint(SKCanvas canvas, float width, float height)
    {
        var text = Set(width, height);
        var corner = Corner(text, width, height);
        canvas.Translate(corner.X, corner.Y);

        if (Outline.A > 0)
        {
            using var all = Letters(text, static _ => true);
            var size = text.Letters.Count == 0 ? Size : text.Letters.Max(l => l.Size);
            using var line = new SKPaint
            {
                IsAntialias = true,
                Color = Outline.ToSkia(),
                Style = SKPaintStyle.StrokeAndFill,
                StrokeJoin = SKStrokeJoin.Round,
                StrokeWidth = size * (OutlineWidth * 2 + Heaviness),
            };
            canvas.Save();
            canvas.Translate(0, size * 0.055f);
            canvas.DrawPath(all, line);
            canvas.Restore();
            canvas.DrawPath(all, line);
        }

        foreach (var marks in text.Letters.Select(l => l.Marks).Distinct())
        {
            using var letters = Letters(text, l => l.Marks == marks);
            var color = marks.Color ?? Color with { A = 1 };
            var size = Size * marks.Scale(Size);
            using var paint = new SKPaint
            {
                IsAntialias = true,
                Color = color.ToSkia(),
                Style = SKPaintStyle.StrokeAndFill,
                StrokeJoin = SKStrokeJoin.Round,
                StrokeWidth = size * (Heaviness + (marks.Bold ? 0.03f : 0)),
            };
            using var fall =
                Foot.A > 0 && marks.Color == null
                    ? SKShader.CreateLinearGradient(
                        new(0, text.Lines[0].Baseline - size * 0.72f),
                        new(0, text.Lines[^1].Baseline),
                        [color.ToSkia(), Foot.ToSkia()],
                        SKShaderTileMode.Clamp
                    )
                    : null;
            paint.Shader = fall;
            canvas.DrawPath(letters, paint);
        }
    }

    SKPath Letters(TextBlock text, Func<TextBlock.Letter, bool> which)
    {
        var path = new SKPath();
        for (var i = 0; i < text.Letters.Count; i++)
        {
            var letter = text.Letters[i];
            if (!which(letter) || letter.Glyph.Outline(letter.Size) is not { } outline)
                continue;
            var place = SKMatrix.CreateTranslation(letter.At.X, letter.At.Y);
            if (letter.Marks.Italic)
                place = place.PreConcat(SKMatrix.CreateSkew(-0.2f, 0));
            if (Dance > 0)
                place = place.PreConcat(Step(i, letter));
            path.AddPath(outline, in place);
            outline.Dispose();
        }
        return path;
    }

    SKMatrix Step(int index, TextBlock.Letter letter)
    {
        var turn = MathF.Sin((index + 1) * 2.4f) * 3.2f * Dance;
        var shift = MathF.Sin((index + 1) * 1.9f + 0.6f) * 0.035f * Dance * letter.Size;
        var middle = new SKPoint(letter.Glyph.Advance * letter.Size / 2, -letter.Size * 0.35f);
        return SKMatrix.CreateTranslation(0, shift).PreConcat(SKMatrix.CreateRotationDegrees(turn, middle.X, middle.Y));
    }
}
