using Content.Pictures;

namespace Content.HouseParts;

/// <summary>The skies over the house for everything but a fine morning.</summary>
static class Skies
{
    public static readonly Material Winter = Overcast("winter sky", "5F8CCB", "BCCDE8", "CCD6EA"),
        Rainy = Overcast("rainy sky", "5E6C8A", "A3B0C4", "8794AE"),
        FineWinter = Overcast("fine winter sky", "2F92E6", "CDEBF5", "FFFFFF", clear: 0.55),
        Night = new("Night sky") { Picture = Drawn.Single("night sky", 2048, 1024, Stars, samples: 1) };

    static Material Overcast(string name, Color above, Color rim, Color clouds, double clear = 0.38) =>
        new(name) { Picture = Drawn.Single(name, 1024, 512, (u, v) => Clouded(u, v, above, rim, clouds, clear), samples: 1) };

    static Color Clouded(double u, double v, Color above, Color rim, Color clouds, double clear)
    {
        var height = (float)Math.Clamp(1 - 2 * v, 0, 1);
        var cloud = (float)Math.Clamp((Noise.Cloud(u, v, 10, 18, 4, 3) - clear) * 4, 0, 1);
        return rim.Towards(above, MathF.Pow(height, 0.45f)).Towards(clouds, cloud * MathF.Min(1, height * 7) * 0.85f);
    }

    static Color Stars(double u, double v)
    {
        var color = Clouded(u, v, "141438", "5B3F86", "3D3268", 0.52);

        // The sky is a grid, and some of its cells have a star in them.
        const int Columns = 220;
        double x = u * Columns,
            y = v * Columns / 2;
        float Dice(int seed) => (float)Noise.At((int)x, (int)y, seed);
        var off = new Vector2((float)(x % 1) - 0.2f - 0.6f * Dice(0), (float)(y % 1) - 0.2f - 0.6f * Dice(1));
        if (v < 0.45 && Dice(2) > 0.86f)
            color = color.Towards("FFF6D8", Math.Clamp(1.4f - off.Length() * 11, 0, 1));

        // The moon is far too large. From the street it can be seen beside the roof.
        Vector2 moon = new((float)(((u + 0.43) % 1 - 0.5) * 2 * 0.9), (float)(v - 0.345));
        var away = moon.Length() / 0.029f;
        Color face = ((Color)"FFF0BE").Towards("DDC58E", (float)Math.Clamp((Noise.Cloud(u, v, 130, 70, 2, 5) - 0.5) * 6, 0, 1));
        return color.Towards("B9A4D8", 0.7f / (1 + away * away * 0.5f)).Towards(face, Math.Clamp((1 - away) * 30, 0, 1));
    }
}
