using System.Collections.Concurrent;
using SkiaSharp;

namespace Content.Widgets;

/// <summary>Makes stickers out of pictures, with a paper edge all around and a shadow below.</summary>
static class CutOut
{
    /// <summary>The fraction of the picture that is left free on each side, for edge and shadow.</summary>
    const float Room = 0.06f;

    static readonly ConcurrentDictionary<(Picture, float), Picture> made = [];

    /// <param name="edge">As a fraction of the picture's width.</param>
    public static Picture Sticker(this Picture picture, float edge = 0.028f) =>
        made.GetOrAdd(
            (picture, edge),
            _ =>
                Composed(
                    $"sticker of {picture.Name} {edge}",
                    picture.Width,
                    picture.Height,
                    canvas =>
                    {
                        var inner = SKRect.Create(picture.Width, picture.Height);
                        inner.Inflate(-picture.Width * Room, -picture.Height * Room);
                        canvas.Edged(picture, inner, (Tone.Edge, edge * picture.Width));
                    }
                )
        );

    /// <summary>
    /// A picture that is painted once for each build of the program and kept on disk under its name.
    /// It can contain pictures of models.
    /// </summary>
    public static Picture Composed(string name, int width, int height, Action<SKCanvas> paint) =>
        new(
            name,
            width,
            height,
            () =>
                Prepared.Get(
                    name.Replace(":", ""),
                    $"{Preparation.Program} {width} {height}",
                    () => new Picture(name, width, height, paint).Pixels,
                    static (to, pixels) => to.WriteAll(pixels),
                    static from => from.ReadAll<byte>()
                )
        );

    /// <summary>Paints a picture with edges around it, the outermost first.</summary>
    public static void Edged(this SKCanvas canvas, Picture picture, SKRect into, params ReadOnlySpan<(Color Color, float Width)> edges)
    {
        var width = edges[0].Width;
        using (var grown = Grown(Tone.Ink, width))
        using (var shadow = new SKPaint())
        {
            shadow.Filter(
                SKImageFilter.CreateDropShadowOnly(0, width * 0.6f, width * 0.4f, width * 0.4f, Tone.Ink.WithAlpha(0.4f).ToSkia(), grown)
            );
            Painting.Picture(canvas, picture, into, shadow);
        }
        foreach (var edge in edges)
        {
            using var paint = new SKPaint();
            paint.Filter(Grown(edge.Color, edge.Width));
            Painting.Picture(canvas, picture, into, paint);
        }
        Painting.Picture(canvas, picture, into);
    }

    /// <summary>Paints the shape of a picture in one colour.</summary>
    public static void Silhouette(this SKCanvas canvas, Picture picture, SKRect into, Color color, float blur)
    {
        using var paint = new SKPaint();
        paint.Filter(SKImageFilter.CreateDropShadowOnly(0, 0, blur, blur, color.ToSkia()));
        Painting.Picture(canvas, picture, into, paint);
    }

    /// <summary>
    /// Makes a shape larger and rounds its corners, by blurring it and then making everything solid that isn't almost clear.
    /// </summary>
    static SKImageFilter Grown(Color color, float by)
    {
        const float Steep = 16,
            Cut = 0.05f;
        // csharpier-ignore
        using var cut = SKColorFilter.CreateColorMatrix(
        [
            0, 0, 0, 0, color.R,
            0, 0, 0, 0, color.G,
            0, 0, 0, 0, color.B,
            0, 0, 0, Steep, -Steep * Cut,
        ]);
        using var blur = SKImageFilter.CreateBlur(by / 1.45f, by / 1.45f);
        return SKImageFilter.CreateColorFilter(cut, blur);
    }
}
