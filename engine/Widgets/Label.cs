using SkiaSharp;

namespace Engine;

public enum TextAlign { Left, Center, Right }

/// <summary>Text, with marks such as &lt;b&gt;, &lt;i&gt;, &lt;size=30&gt; and &lt;color=#DA4A3A&gt; inside it.</summary>
public class Label : Widget
{
    public string Text = "";
    public float Size = 36;
    public TextAlign Align = TextAlign.Center;
    public bool IsBold = true, Wraps = true;

    /// <summary>Drawn round the letters; clear means none.</summary>
    public Color Outline = Color.Clear;

    /// <summary>How many letters are shown, for typing texts; below 0 all.</summary>
    public int Shown = -1;

    protected internal override int Look => throw new NotImplementedException();
    protected internal override void Paint(SKCanvas canvas, float width, float height) => throw new NotImplementedException();
}
