using SkiaSharp;

namespace Content.Widgets;

/// <summary>A key cap on a button, which shows the key that presses the button.</summary>
sealed class KeyCap : Widget
{
    /// <summary>Shown in place of the button's key, for things that aren't buttons.</summary>
    public string? Says;

    string Cap => Says ?? InParents<Button>()?.Key.Cap() ?? "";

    public KeyCap() => TakesPointer = false;

    public override float Margin => 16;

    /// <summary>The width that a cap of this height needs for its text.</summary>
    public static float WidthOf(string text, float height) =>
        MathF.Max(height, new Label { Text = text, Size = height * 0.54f }.TextWidth + height * 0.55f);

    protected override int Look => Cap.GetHashCode();

    protected override void Paint(SKCanvas canvas, float width, float height)
    {
        if (Cap == "")
            return;
        float lip = height * 0.16f,
            corner = height * 0.27f;
        canvas.Pillow(Brush.Soft(Tone.Ink.WithAlpha(0.45f), 4), 0, 5, width, height + lip, corner, 1);
        canvas.Pillow(Brush.Fill("4A2A45"), -2.5f, -2.5f, width + 5, height + lip + 5, height * 0.32f, 1);
        canvas.Pillow(Brush.Fill("C9A9B9"), 0, lip, width, height, corner, 1);
        canvas.Pillow(Brush.Fall(0, height, Color.White, "FBEBDD"), 0, 0, width, height, corner, 1);
        Painting.Text(
            canvas,
            new()
            {
                Text = Cap,
                Size = height * 0.54f,
                Color = Tone.Ink,
            },
            new(0, 0, width, height)
        );
    }
}
