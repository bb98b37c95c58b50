/*
 * Turns a colour function into the bytes of a picture, four per pixel in the order red, green,
 * blue, alpha, with the top row first. `Pattern` and `Single` only wrap the work in a delegate;
 * `Pixels` then hands `Prepared.Get` a key, a way to paint, and a way to write and read the
 * result. `Likeness` samples the function for the key, and `Paint` calls it for the real pixels.
 * `Paint` works on many rows at once, so a colour function must not change shared state.
 */
using System.Security.Cryptography;

namespace Content.Pictures;

/// <summary>Makes pictures from functions that give a colour for each point.</summary>
static class Drawn
{
    /// <summary>Returns the colour of a point: `u` runs from left (0) to right (1), `v` from top (0) to bottom (1).</summary>
    public delegate Color Function(double u, double v);

    /// <summary>
    /// The picture is marked as repeating, so the function should give matching colours at opposite
    /// edges. With `samples` at 2, it is called four times per pixel.
    /// </summary>
    public static Picture Pattern(string name, int width, int height, Function paint, int samples = 2) =>
        new(name, width, height, () => Pixels(name, width, height, paint, samples)) { Repeats = true };

    public static Picture Single(string name, int width, int height, Function paint, int samples = 2) =>
        new(name, width, height, () => Pixels(name, width, height, paint, samples));

    /// <summary>
    /// Size and sample count belong in the key because `Likeness` takes no sample count and gives
    /// the same text for, say, 64 by 64 and 128 by 128 pixels.
    /// </summary>
    static byte[] Pixels(string name, int width, int height, Function paint, int samples) =>
        Prepared.Get(
            $"pictures/{name}",
            $"{width} {height} {samples} {Likeness(paint, width * height)}",
            () => Paint(width, height, paint, samples),
            static (writer, pixels) =>
            {
                writer.Write(pixels.Length);
                writer.Write(pixels);
            },
            reader =>
            {
                var length = reader.ReadInt32();
                if (length != width * height * 4)
                    throw new InvalidDataException($"it has the wrong size, {length} bytes");
                // `ReadBytes` returns a shorter array when the data ends early instead of
                // throwing, so the length must be checked again.
                var pixels = reader.ReadBytes(length);
                return pixels.Length == length ? pixels : throw new InvalidDataException("it ends too early");
            }
        );

    static byte[] Paint(int width, int height, Function paint, int samples)
    {
        var pixels = new byte[width * height * 4];
        // Each row writes only its own stretch of `pixels`, so the threads need no lock.
        Parallel.For(
            0,
            height,
            y =>
            {
                Preparation.GoOn();
                for (var x = 0; x < width; x++)
                {
                    float r = 0,
                        g = 0,
                        b = 0,
                        a = 0;
                    for (var sample = 0; sample < samples * samples; sample++)
                    {
                        // The samples sit at the centres of a small grid inside the pixel. With 2
                        // by 2, sample 3 lies at 0.75 of the pixel both ways.
                        var color = paint(
                            (x + (sample % samples + 0.5) / samples) / width,
                            (y + (sample / samples + 0.5) / samples) / height
                        );
                        // Colour is not weighted by alpha, so even a clear point adds its colour
                        // to the pixel.
                        r += color.R;
                        g += color.G;
                        b += color.B;
                        a += color.A;
                    }
                    var at = (y * width + x) * 4;
                    pixels[at] = Byte(r);
                    pixels[at + 1] = Byte(g);
                    pixels[at + 2] = Byte(b);
                    pixels[at + 3] = Byte(a);
                }
            }
        );
        return pixels;

        // Adding a half rounds to the nearest value: a sum of 2 over four samples gives 127.5 +
        // 0.5, so 128.
        byte Byte(float sum) => (byte)(Math.Clamp(sum / (samples * samples), 0, 1) * 255 + 0.5f);
    }

    /// <summary>
    /// Identifies a cached picture by its colours at scattered points, so that it
    /// is painted again when its function changes.
    /// </summary>
    static string Likeness(Function paint, int size)
    {
        // One point per 256 pixels, within limits: 512 by 512 gives 1024 points, and 64 by 64
        // would give 16 but gets 500.
        var points = Math.Clamp(size / 256, 500, 16000);
        var seen = new byte[points * 4];
        for (var i = 0; i < points; i++)
        {
            // Multiples of these two fractions, taken modulo 1, spread evenly over the square
            // without forming rows. They are the same on each run, so an unchanged function gives
            // the same text.
            var color = paint(i * 0.754877666 % 1, i * 0.569840291 % 1);
            seen[i * 4] = Byte(color.R);
            seen[i * 4 + 1] = Byte(color.G);
            seen[i * 4 + 2] = Byte(color.B);
            seen[i * 4 + 3] = Byte(color.A);
        }
        return Convert.ToHexString(SHA256.HashData(seen));

        static byte Byte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255);
    }
}
