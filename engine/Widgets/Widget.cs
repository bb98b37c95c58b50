using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Something painted on a canvas at the final pixel size. It is painted
/// again only if its size or what it shows has changed.</summary>
public abstract class Widget : Component
{
    public Color Color = Color.White;

    /// <summary>True if the widget stops the pointer, so that nothing behind it is pressed.</summary>
    public bool TakesPointer = true;

    /// <summary>How far the paint reaches over the widget's edge (shadows, key caps), in canvas units.</summary>
    public virtual float Margin => 0;

    /// <summary>Everything that the picture depends on, except the size. The painted
    /// picture is kept as long as this stays the same.</summary>
    protected internal abstract int Look { get; }

    /// <summary>Paints from the upper left corner; <paramref name="width"/> and <paramref
    /// name="height"/> are canvas units, already scaled to pixels.</summary>
    /// <remarks>Several widgets are painted at once, each on a thread of its own, so only read what several threads may read.</remarks>
    protected internal abstract void Paint(SKCanvas canvas, float width, float height);

    /// <summary>Colours the painted picture when it is drawn, so that fades and tints need no new painting.</summary>
    protected virtual Color Tint => Color;

    /// <summary>
    /// Called on the main thread before the widget is painted: the place to fetch pictures that have to be rendered first.
    /// </summary>
    protected internal virtual void Prepare() { }

    Blended tint;

    internal virtual void NoteStep()
    {
        var now = Tint;
        tint.Note(new(now.R, now.G, now.B, now.A));
    }

    internal Vector4 TintAt(float share) => tint.At(share);

    /// <summary>True for a plain area of one colour, or with a picture that a camera draws. Such a widget needs no painting.</summary>
    internal virtual bool IsPlain => false;

    internal virtual Texture? Live => null;

    /// <summary>Draws only parts of the painted picture, for bars that fill and texts that
    /// are typed. Returns false if all of it should be drawn.</summary>
    internal virtual bool DrawParts(in WidgetLayer.Cut cut, Vector2 size, float share) => false;

    /// <summary>What the widget was last drawn with.</summary>
    internal struct LastDrawn
    {
        public Sprite? Sprite;
        public SpriteKey Key;
        public Turned Turned;
        public int RestsFor;
    }

    internal LastDrawn Drawn;
}
