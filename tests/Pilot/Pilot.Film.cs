using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tests;

/// Shows what the pilot saw: with PILOT_FILM=FOLDER he plays in a hidden window, and every half second becomes a picture there.
public sealed partial class Pilot
{
    static readonly string? filmFolder = Environment.GetEnvironmentVariable("PILOT_FILM");
    static readonly int filmEvery = int.TryParse(Environment.GetEnvironmentVariable("PILOT_FILM_STEPS"), out var steps) ? steps : 15;
    static GameWindow? filmWindow;
    int filmed;

    static void OpenFilm()
    {
        if (filmFolder == null)
            return;
        Directory.CreateDirectory(filmFolder);
        filmWindow?.Dispose();
        filmWindow = GameWindow.Open("pilot", 1280, 720, isHidden: true);
        Preparation.IsLazy = true;
    }

    void Film()
    {
        if (filmWindow == null || filmed++ % filmEvery != 0)
            return;
        filmWindow.Draw();
        var pixels = GameWindow.Pixels();
        using var picture = new SKBitmap(new SKImageInfo(Screen.Width, Screen.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        Marshal.Copy(pixels, 0, picture.GetPixels(), pixels.Length);
        using var file = File.Create(
            Path.Combine(filmFolder!, FormattableString.Invariant($"{filmed / (float)Time.StepsPerSecond:000.0}.jpg"))
        );
        picture.Encode(file, SKEncodedImageFormat.Jpeg, 88);
    }
}
