using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

public static class Painting
{
    static readonly ConditionalWeakTable<Picture, Lazy<SKImage>> images = [];

    public static SKColor ToSkia(this Color color) => new(Byte(color.R), Byte(color.G), Byte(color.B), Byte(color.A));

    static byte Byte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);

    /// <summary>Loads a picture's pixels in advance, so that painting it later is quick.</summary>
    public static void Prepare(Picture picture) => Image(picture);

    static SKImage Image(Picture picture) => images.GetValue(picture, static picture => new(() => Copy(picture))).Value;

    /// <summary>Frees the images of posters and stickers, which add up to a hundred
    /// megabytes. Those that the next scene needs are loaded again.</summary>
    /// <remarks>Other threads may keep painting: no image is freed while it is being used.</remarks>
    public static void GiveUpImages()
    {
        var old = images.Select(entry => entry.Value).ToList();
        images.Clear();
        foreach (var image in old)
            if (image.IsValueCreated)
                lock (image.Value)
                    image.Value.Dispose();
    }

    /// <summary>Paints with an image, which can't be freed in the meantime. If it has just been freed, it is loaded again.</summary>
    static void With(Picture picture, Action<SKImage> paint)
    {
        while (true)
        {
            var image = Image(picture);
            lock (image)
                if (image.Handle != 0)
                {
                    paint(image);
                    return;
                }
        }
    }

    static unsafe SKImage Copy(Picture picture)
    {
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        // Premultiplied, because otherwise scaling down would mix the colour of
        // transparent pixels into the edges and leave dark specks there.
        using var image = new SKBitmap(info.WithAlphaType(SKAlphaType.Premul));
        fixed (byte* pixels = picture.Pixels)
        {
            using var given = new SKPixmap(info, (nint)pixels, info.RowBytes);
            given.ReadPixels(image.Info, image.GetPixels(), image.RowBytes);
        }
        picture.DropPixels();
        image.SetImmutable();
        return SKImage.FromBitmap(image);
    }

    /// <summary>Paints a text into part of a widget, just as a separate label would show it there.</summary>
    public static void Text(SKCanvas canvas, Label text, SKRect into)
    {
        canvas.Save();
        canvas.Translate(into.Left, into.Top);
        text.Paint(canvas, into.Width, into.Height);
        canvas.Restore();
    }

    public static void Picture(SKCanvas canvas, Picture picture, SKRect into, SKPaint? paint = null)
    {
        if (picture.Draw == null)
        {
            var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
            With(picture, image => canvas.DrawImage(image, into, smooth, paint));
            return;
        }
        if (paint == null)
            canvas.Save();
        else
            canvas.SaveLayer(paint);
        canvas.Translate(into.Left, into.Top);
        canvas.Scale(into.Width / picture.Width, into.Height / picture.Height);
        picture.Draw(canvas);
        canvas.Restore();
    }

    /// <summary>Paints a panel's picture, stretching only its centre.</summary>
    public static void Panel(SKCanvas canvas, Picture picture, SKRectI middle, SKRect into) =>
        With(picture, image => canvas.DrawImageNinePatch(image, middle, into, SKFilterMode.Linear));
}
