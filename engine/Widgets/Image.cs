using System.Numerics;
using SkiaSharp;

namespace Engine;

public enum FillKind
{
    None,
    Across,
    Up,
    Round,
}

/// <summary>Shows a tinted picture, in full or in part. Without a picture it is a plain area.</summary>
public class Image : Widget
{
    [Authored]
    float fill = 1;
    Blended drawnFill;

    public Picture? Picture;

    /// <summary>The direction in which the picture fills up: from left to right, from the bottom up, or clockwise from the top.</summary>
    public FillKind Fill;

    /// <summary>True if the picture fills the rectangle even if that distorts it.</summary>
    public bool Stretches;

    /// <summary>The left, top, right and bottom borders of a panel's picture, which keep their size while the centre stretches.</summary>
    public Vector4 Borders;

    /// <summary>The fraction of the picture that is shown, kept between 0 and 1.</summary>
    public float FillAmount
    {
        get => fill;
        set => fill = Math.Clamp(value, 0, 1);
    }

    /// <summary>Resizes the widget to the size of its picture.</summary>
    public void SetNativeSize()
    {
        if (Picture != null && Get<Rect>() is { } rect)
            rect.SizeDelta = new(Picture.Width, Picture.Height);
    }

    /// <summary>The picture currently shown, which can be a different one while a button is held.</summary>
    public Picture? ShownPicture => Object?.Get<Button>() is { IsHeld: true, HeldPicture: { } held } ? held : Picture;

    protected internal override int Look => HashCode.Combine(ShownPicture, Stretches, Borders);

    protected internal override void Prepare()
    {
        if (ShownPicture is { Draw: null } picture)
            Painting.Prepare(picture);
    }

    protected internal override void Paint(SKCanvas canvas, float width, float height)
    {
        if (ShownPicture is not { } picture)
            return;
        if (Borders != default)
            PaintPanel(canvas, picture, width, height);
        else if (Stretches)
            Painting.Picture(canvas, picture, new(0, 0, width, height));
        else
        {
            var scale = MathF.Min(width / picture.Width, height / picture.Height);
            float w = picture.Width * scale,
                h = picture.Height * scale;
            Painting.Picture(canvas, picture, SKRect.Create((width - w) / 2, (height - h) / 2, w, h));
        }
    }

    void PaintPanel(SKCanvas canvas, Picture picture, float width, float height)
    {
        var middle = new SKRectI((int)Borders.X, (int)Borders.Y, picture.Width - (int)Borders.Z, picture.Height - (int)Borders.W);
        Painting.Panel(canvas, picture, middle, new(0, 0, width, height));
    }

    internal override bool IsPlain => ShownPicture is null or RenderPicture;

    /// <summary>A picture drawn by a camera is shown directly, without being painted.</summary>
    internal override Texture? Live => ShownPicture is RenderPicture drawn ? Textures.Of(drawn) : null;

    internal override void NoteStep()
    {
        base.NoteStep();
        drawnFill.Note(new(fill));
    }

    internal override bool DrawParts(in WidgetLayer.Cut cut, Vector2 size, float share)
    {
        var filled = drawnFill.At(share).X;
        if (Fill == FillKind.None || filled >= 1)
            return false;
        if (Fill == FillKind.Across)
            cut.Units(new(float.NegativeInfinity), new(size.X * filled, float.PositiveInfinity));
        else if (Fill == FillKind.Up)
            cut.Units(new(float.NegativeInfinity, size.Y * (1 - filled)), new(float.PositiveInfinity));
        else
            Slice(cut, size, filled);
        return true;
    }

    /// <summary>Draws a slice of a round picture, clockwise from the top.</summary>
    static void Slice(in WidgetLayer.Cut cut, Vector2 size, float filled)
    {
        const int pieces = 32;
        for (var i = 0; i < MathF.Ceiling(filled * pieces); i++)
            cut.Wedge(size / 2, Hand(i / (float)pieces), Hand(MathF.Min((i + 1f) / pieces, filled)));

        static Vector2 Hand(float at)
        {
            var (sin, cos) = MathF.SinCos(at * MathF.Tau);
            return new(sin, -cos);
        }
    }
}
