using SkiaSharp;

namespace Engine;

/// <summary>Something painted on a canvas at the final pixel size. It is painted anew only when what it shows or its size changed.</summary>
public abstract class Widget : Component
{
    public Color Color = Color.White;

    /// <summary>Stops the pointer, so that nothing behind it is pressed.</summary>
    public bool TakesPointer = true;

    /// <summary>How far the paint reaches over the widget's edge (shadows, key caps), in canvas units.</summary>
    public virtual float Margin => 0;

    /// <summary>Everything the picture depends on but the size; the painted picture is kept while it stays the same.</summary>
    protected internal abstract int Look { get; }

    /// <summary>Paints from the upper left corner; <paramref name="width"/> and <paramref name="height"/> are canvas units, already scaled to pixels.</summary>
    protected internal abstract void Paint(SKCanvas canvas, float width, float height);
}

/// <summary>A pointer event on a widget or on one of its parents.</summary>
public interface IPointerTarget
{
    void PointerDown() { }
    void PointerUp() { }
    void PointerClicked() { }
    void PointerEntered() { }
    void PointerLeft() { }
}
