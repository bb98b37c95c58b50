using SkiaSharp;

namespace Content.Widgets;

/// <summary>A strip of paper, stuck on with two pieces of striped tape.</summary>
sealed class Strip : Widget
{
    public bool HasTapes = true;
    public Color Tape = "F7C64A";

    /// <summary>How far the paper sticks out on each side of its rectangle, so that a wrapped text keeps clear of the edges.</summary>
    public float Sides;

    public Strip() => TakesPointer = false;

    public override float Margin => 40 + Sides;

    /// A strip around an empty text isn't drawn.
    bool IsEmpty => Object?.Get<Label>() is { Text: "" };

    protected override int Look => HashCode.Combine(HasTapes, Tape, IsEmpty, Sides);

    protected override void Paint(SKCanvas canvas, float width, float height)
    {
        if (IsEmpty)
            return;
        canvas.Translate(-Sides, 0);
        width += 2 * Sides;
        var corner = height * 0.3f;
        canvas.Pillow(Brush.Soft(Tone.Ink.WithAlpha(0.4f), 7), 3, 8, width - 6, height, corner, 2);
        canvas.Pillow(Brush.Fill("E6C9A2"), 0, 5, width, height, corner, 2);
        canvas.Pillow(Brush.Fall(0, height, Tone.Chalk, "FFF1DB"), 0, 0, width, height, corner, 2);
        if (!HasTapes)
            return;
        // On a tall card, longer pieces of tape would reach under the text.
        var length = Math.Min(height, 120);
        Stick(canvas, length * 0.08f, length * 0.16f, length, -24);
        Stick(canvas, width - length * 0.08f, length * 0.16f, length, 28);
    }

    /// <summary>A torn piece of tape, centred on a point.</summary>
    void Stick(SKCanvas canvas, float x, float y, float length, float degrees)
    {
        const int Teeth = 5;
        var half = length / 2;
        var thick = length * 0.36f;
        using var shape = new SKPath();
        shape.MoveTo(-half, -thick / 2);
        for (var i = 0; i <= Teeth * 2; i++)
            shape.LineTo(half + (i % 2 == 1 ? 5 : 0), thick * (i / (Teeth * 2f) - 0.5f));
        for (var i = 0; i <= Teeth * 2; i++)
            shape.LineTo(-half - (i % 2 == 1 ? 5 : 0), thick * (0.5f - i / (Teeth * 2f)));
        shape.Close();

        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        using (var shadow = Brush.Soft(Tone.Ink.WithAlpha(0.22f), 3))
        {
            canvas.Translate(0, 3);
            canvas.DrawPath(shape, shadow);
            canvas.Translate(0, -3);
        }
        using (var fill = Brush.Fill(Tape.WithAlpha(0.9f)))
            canvas.DrawPath(shape, fill);
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        using (var stripe = Brush.Line(Color.White with { A = 0.35f }, 7))
            for (var i = -length; i < length; i += 22)
                canvas.DrawLine(i, thick, i + thick * 1.2f, -thick, stripe);
        canvas.Restore();
    }
}
