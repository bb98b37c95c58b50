using SkiaSharp;

namespace Engine;

/// <summary>Saves pictures as files, for developers and tests.</summary>
public static class Png
{
    public static void Write(SKBitmap picture, string path)
    {
        using var file = File.Create(path);
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }
}
