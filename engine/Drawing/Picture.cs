using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A drawn or computed picture. Its pixels are made when first needed, so that headless play never pays for them.</summary>
public class Picture : Asset
{
    readonly Func<byte[]> make;
    Lazy<byte[]> pixels;

    /// <param name="make">Returns width x height x 4 bytes: red, green, blue, alpha (not premultiplied), top row first.</param>
    public Picture(string name, int width, int height, Func<byte[]> make)
    {
        Name = name;
        Width = width;
        Height = height;
        this.make = make;
        pixels = new(make);
    }

    /// <summary>A picture made of shapes. Widgets paint it again at every size, so it is always sharp.</summary>
    /// <param name="draw">Draws on a canvas of width x height units.</param>
    public Picture(string name, int width, int height, Action<SKCanvas> draw)
        : this(name, width, height, () => Rasterize(width, height, draw)) => Draw = draw;

    public int Width { get; }
    public int Height { get; }
    internal bool IsLarge => Width * Height > 600 * 600;
    public byte[] Pixels => pixels.Value;

    /// <summary>Draws the picture; null if it isn't made of shapes.</summary>
    public Action<SKCanvas>? Draw { get; }

    /// <summary>True for tiles; other pictures end at their edges.</summary>
    public bool Repeats { get; init; }

    static byte[] Rasterize(int width, int height, Action<SKCanvas> draw)
    {
        using var painted = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(painted);
        canvas.Clear(SKColors.Transparent);
        draw(canvas);
        var pixels = new byte[width * height * 4];
        using var image = SKImage.FromBitmap(painted);
        unsafe
        {
            fixed (byte* into = pixels)
                image.ReadPixels(new(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul), (nint)into, width * 4, 0, 0);
        }
        return pixels;
    }

    /// <summary>
    /// Frees the pixels, because the graphics card or a widget has a copy of them now. If they are needed again, they are made again.
    /// </summary>
    internal void DropPixels() => pixels = new(make);

    /// <summary>The average light that the picture reflects (its colours squared), and its average alpha.</summary>
    internal (Vector3 Light, float Alpha) Average => average ??= MakeAverage();
    (Vector3, float)? average;

    (Vector3, float) MakeAverage()
    {
        var light = Vector3.Zero;
        var alpha = 0f;
        // A few thousand pixels are enough for an average.
        var step = Math.Max(1, Width * Height / 4096);
        for (var i = 0; i < Width * Height; i += step)
        {
            var color = new Vector3(Pixels[i * 4], Pixels[i * 4 + 1], Pixels[i * 4 + 2]) / 255;
            var share = Pixels[i * 4 + 3] / 255f;
            light += color * color * share;
            alpha += share;
        }
        return (light / MathF.Max(alpha, 1), alpha * step / (Width * Height));
    }
}

/// <summary>A picture that is drawn by a camera, to be shown on widgets and models.</summary>
public sealed class RenderPicture(int width, int height) : Picture("drawn", width, height, () => new byte[width * height * 4])
{
    /// <summary>What the camera drew last, or null if it hasn't drawn yet.</summary>
    internal Texture? Drawn { get; set; }

    public bool WasDrawn => Drawn != null;
}
