using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Something painted on a canvas at the final pixel size. It is repainted
/// only if its size or its content has changed.</summary>
public abstract class Widget : Component
{
    public Color Color = Color.White;

    /// <summary>True if the widget blocks the pointer, so that nothing behind it can be pressed.</summary>
    public bool TakesPointer = true;

    /// <summary>How far the paint extends beyond the widget's edge (shadows, key caps), in canvas units.</summary>
    public virtual float Margin => 0;

    /// <summary>A hash of everything that the picture depends on, except the size. The painted
    /// picture is kept as long as this stays the same.</summary>
    protected internal abstract int Look { get; }

    /// <summary>Paints from the top left corner; <paramref name="width"/> and <paramref
    /// name="height"/> are in canvas units, which the canvas already scales to pixels.</summary>
    /// <remarks>Several widgets are painted at the same time on different threads, so read only what is thread-safe.</remarks>
    protected internal abstract void Paint(SKCanvas canvas, float width, float height);

    /// <summary>Colours the painted picture when it is drawn, so that fades and tints need no repainting.</summary>
    protected virtual Color Tint => Color;

    /// <summary>
    /// Called on the main thread before the widget is painted. Override this to get pictures that must be rendered first.
    /// </summary>
    protected internal virtual void Prepare() { }

    Blended tint;

    internal virtual void NoteStep()
    {
        var now = Tint;
        tint.Note(new(now.R, now.G, now.B, now.A));
    }

    internal Vector4 TintAt(float share) => tint.At(share);

    /// <summary>True for a plain area of one colour, or one with a picture drawn by a camera. Such a widget needs no painting.</summary>
    internal virtual bool IsPlain => false;

    internal virtual Texture? Live => null;

    /// <summary>Draws only parts of the painted picture, for bars that fill up and texts that
    /// are being typed out. Returns false if all of it should be drawn.</summary>
    internal virtual bool DrawParts(in WidgetLayer.Cut cut, Vector2 size, float share) => false;

    internal struct LastDrawn
    {
        public Sprite? Sprite;
        public SpriteKey Key;
        public Turned Turned;
        public int RestsFor;
    }

    internal LastDrawn Drawn;
}
