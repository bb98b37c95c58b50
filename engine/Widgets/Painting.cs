using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>What every painter of widgets needs.</summary>
public static class Painting
{
    static readonly ConditionalWeakTable<Picture, Lazy<SKImage>> images = [];

    public static SKColor ToSkia(this Color color) => new(Byte(color.R), Byte(color.G), Byte(color.B), Byte(color.A));

    static byte Byte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);

    /// <summary>The pixels of a picture, ready to be painted.</summary>
    public static SKImage Image(Picture picture) => images.GetValue(picture, static picture => new(() => Copy(picture))).Value;

    /// <summary>Posters and stickers add up to a hundred megabytes; those that the next scene shows are read again.</summary>
    internal static void GiveUpImages()
    {
        foreach (var (_, image) in images)
            if (image.IsValueCreated)
                image.Value.Dispose();
        images.Clear();
    }

    static unsafe SKImage Copy(Picture picture)
    {
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        // Premultiplied, or each edge would get dark specks where a smaller size mixes it with the colour of nothing.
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

    /// <summary>Paints a text into a part of a widget, as a label of its own would show it there.</summary>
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
            canvas.DrawImage(Image(picture), into, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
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
}
