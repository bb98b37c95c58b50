/*
 * Draws the frames of a film onto one bitmap, row by row, each with its number and time in the
 * lower left corner. Places works out a rectangle for each frame, and Of sizes the sheet by them
 * and draws by index, so the two lists must keep the same order. The caller owns the bitmap that
 * comes back. At least one frame is needed, because Max throws on an empty list.
 */
using SkiaSharp;

namespace Tests;

/// <summary>Lays frames out in rows. They are labelled only with their number and time, because the pictures must tell the joke.</summary>
static class FilmSheet
{
    /// <summary>
    /// 3 * 646 + 6 = 1944 holds three lying pictures of 640, or five upright ones of 360.
    /// </summary>
    const int LongSide = 640,
        Gap = 6,
        MostWidth = 3 * (LongSide + Gap) + Gap;

    public static SKBitmap Of(List<Shoot.Frame> frames)
    {
        var places = Places(frames);
        var sheet = new SKBitmap((int)places.Max(p => p.Right) + Gap, (int)places.Max(p => p.Bottom) + Gap, isOpaque: true);
        using var canvas = new SKCanvas(sheet);
        using var font = new SKFont(SKTypeface.Default, 14);
        using var ink = new SKPaint { IsAntialias = true, Color = SKColors.White };
        using var plate = new SKPaint { Color = new(0, 0, 0, 170) };
        canvas.Clear(new(24, 20, 28));
        foreach (var (index, frame) in frames.Index())
        {
            var place = places[index];
            using var image = SKImage.FromBitmap(frame.Picture);
            canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            var text = $"{index + 1}   {frame.Seconds:0.0} s";
            canvas.DrawRect(place.Left, place.Bottom - 18, font.MeasureText(text) + 8, 18, plate);
            canvas.DrawText(text, place.Left + 4, place.Bottom - 4, font, ink);
        }
        return sheet;
    }

    static List<SKRect> Places(List<Shoot.Frame> frames)
    {
        List<SKRect> places = [];
        var next = new SKPoint(Gap, Gap);
        foreach (var (picture, _) in frames)
        {
            // Brings the longer side to 640, enlarging small pictures too: 1280 by 720 becomes 640
            // by 360, and 405 by 720 becomes 360 by 640.
            var scale = LongSide / (float)Math.Max(picture.Width, picture.Height);
            var size = new SKSize(MathF.Round(picture.Width * scale), MathF.Round(picture.Height * scale));
            // The new row starts below the lowest picture so far, so rows of mixed heights don't
            // overlap. The first picture always fits, so Max never meets an empty list here.
            if (next.X + size.Width > MostWidth)
                next = new(Gap, places.Max(p => p.Bottom) + Gap);
            places.Add(SKRect.Create(next, size));
            next.X += size.Width + Gap;
        }
        return places;
    }
}
