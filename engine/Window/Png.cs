using SkiaSharp;

namespace Engine;

public static class Png
{
    public static void Write(SKBitmap picture, string path)
    {
        using var file = File.Create(path);
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }
}
