/*
 * Paints a page in layers, each covering part of the one before: shadow, cover, a sheet beneath,
 * then the paper with its lines and holes. The cover reaches beyond the widget's rectangle by
 * Border, so the content's size is that of the paper.
 */
using SkiaSharp;

namespace Content.Widgets;

/// <summary>A ruled page of a child's exercise book on its coloured cover.</summary>
sealed class Page : Widget
{
    public Tone Cover = Tone.Plum;
    public bool HasHoles;

    /// <summary>Distance from one ruled line to the next; 0 for blank paper.</summary>
    public float Ruled = 58;

    const float Border = 16,
        Corner = 44;

    public override float Margin => 80;

    protected override int Look => HashCode.Combine(Cover, HasHoles, Ruled);

    protected override void Paint(SKCanvas canvas, float width, float height)
    {
        float wide = width + Border * 2,
            high = height + Border * 2;
        canvas.Pillow(Brush.Soft(Tone.Ink.WithAlpha(0.45f), 18), 4, 24, width - 8, height, Corner, 4);
        canvas.Pillow(Brush.Fill(Cover.Lip), -Border, -Border + 14, wide, high, Corner + 14, 4);
        canvas.Pillow(Brush.Fall(-Border, height, Cover.Light, Cover.Face, 0.25f), -Border, -Border, wide, high, Corner + 14, 4);
        // Set in by 1.5, half the line's width, so the bright line stays within the cover.
        canvas.Pillow(Brush.Line(Color.White with { A = 0.35f }, 3), -Border + 1.5f, -Border + 1.5f, wide - 3, high - 3, Corner + 13, 4);
        canvas.Pillow(Brush.Soft(Cover.Deep.WithAlpha(0.55f), 4), 0, 4, width, height, Corner, 3);
        canvas.Pillow(Brush.Fill("EBCFA6"), 8, 8, width - 8, height - 4, Corner, 2);

        // Ends 2 short of the right side and 4 short of the foot, so a rim of the darker sheet
        // beneath can be seen there.
        using var paper = Brush.Pillow(0, 0, width - 2, height - 4, Corner, 2);
        using (var fill = Brush.Fall(0, height, Tone.Edge, "FFF1DB"))
            canvas.DrawPath(paper, fill);
        canvas.Save();
        canvas.ClipPath(paper, SKClipOperation.Intersect, true);
        // The test also keeps the loop from running forever, as a step of 0 would never reach the
        // end. With 58 and a height of 480, lines run from 116 to 406; the top stays free for a
        // heading.
        if (Ruled > 0)
        {
            using var line = Brush.Line("8FC9D657", 2.5f);
            for (var y = Ruled * 2; y < height - 20; y += Ruled)
                canvas.DrawLine(-5, y, width + 5, y, line);
        }
        // Holes lie at 14, 38, 62 and 86 percent of the height, the same distance from top and
        // foot.
        if (HasHoles)
            for (var i = 0; i < 4; i++)
                Hole(canvas, 34, height * (0.14f + 0.24f * i));
        canvas.Restore();
    }

    /// <summary>
    /// The smaller, lowered dot in the cover's colour leaves a dark crescent above it, which makes
    /// the hole look deep.
    /// </summary>
    void Hole(SKCanvas canvas, float x, float y)
    {
        Dot(Cover.Lip, 0, 13);
        Dot(Cover.Deep.WithAlpha(0.5f), -3, 13);
        Dot(Cover.Face, 3, 11);

        void Dot(Color color, float lower, float radius)
        {
            using var paint = Brush.Fill(color);
            canvas.DrawCircle(x, y + lower, radius, paint);
        }
    }
}
