using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>A painted widget, stored on a page in the graphics card's memory.</summary>
sealed class Sprite
{
    public required Place On;

    /// <summary>The top left corner of the picture, in pixels from the widget's own top left corner.</summary>
    public required Vector2 From;

    /// <summary>The scale and rotation from the widget's units to pixels when it was painted.</summary>
    public required Turned As;

    public double UsedAt;

    public bool IsEmpty => On.Width == 0;

    /// <summary>True if the sprite's place on the page has been freed, so that the widget has to be painted again.</summary>
    public bool IsGone;
}

/// <summary>Everything that a painted picture depends on. Widgets with equal keys share one picture.</summary>
readonly record struct SpriteKey(Type Kind, int Look, Vector2 Size, Turned As);

/// <summary>How a widget's units become pixels: how far one unit to the right, and one unit down, move across the window.</summary>
readonly record struct Turned(Vector2 Right, Vector2 Down)
{
    const float Fine = 2048;

    public Turned(in Matrix3x2 toPixel)
        : this(Rounded(new(toPixel.M11, toPixel.M12)), Rounded(new(-toPixel.M21, -toPixel.M22))) { }

    public static Turned Upright(float scale) => new(Rounded(new(scale, 0)), Rounded(new(0, scale)));

    /// Rounds off tiny differences, so that equal scales compare as equal.
    static Vector2 Rounded(Vector2 v) => new(MathF.Round(v.X * Fine) / Fine, MathF.Round(v.Y * Fine) / Fine);

    public bool IsUpright => Right.Y == 0 && Down.X == 0;

    public Vector2 Apply(Vector2 units) => Right * units.X + Down * units.Y;

    public Matrix3x2 Matrix => new(Right.X, Right.Y, Down.X, Down.Y, 0, 0);
}

/// <summary>The pixels of a widget before they are copied to the graphics card.</summary>
sealed class Painted
{
    const int PixelsOfABand = 80_000;

    public uint[] Pixels = [];
    public int Width,
        Height;
    public Vector2 From;

    /// <summary>Paints a widget at its final size, and cuts off the edges that stayed transparent.</summary>
    public static Painted Of(Action<SKCanvas> paint, Vector2 size, float margin, Turned turned)
    {
        Vector2 low = new(float.MaxValue),
            high = new(float.MinValue);
        foreach (
            var corner in (ReadOnlySpan<Vector2>)
                [new(-margin), new(size.X + margin, -margin), new(-margin, size.Y + margin), size + new Vector2(margin)]
        )
        {
            low = Vector2.Min(low, turned.Apply(corner));
            high = Vector2.Max(high, turned.Apply(corner));
        }
        int left = (int)MathF.Floor(low.X) - 1,
            top = (int)MathF.Floor(low.Y) - 1;
        int width = Math.Clamp((int)MathF.Ceiling(high.X) + 1 - left, 1, 8192),
            height = Math.Clamp((int)MathF.Ceiling(high.Y) + 1 - top, 1, 8192);

        using var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var recorder = new SKPictureRecorder();
        var recording = recorder.BeginRecording(new(0, 0, width, height));
        recording.SetMatrix(new SKMatrix(turned.Right.X, turned.Down.X, -left, turned.Right.Y, turned.Down.Y, -top, 0, 0, 1));
        paint(recording);
        using var strokes = recorder.EndRecording();
        // Uses several cores, because a large widget with a soft shadow would take a single core longer than one frame.
        var bands = Math.Clamp(width * height / PixelsOfABand, 1, Environment.ProcessorCount);
        Parallel.For(0, bands, band => PaintRows(strokes, bitmap, height * band / bands, height * (band + 1) / bands));
        return Trimmed(MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()), width, height, new(left, top));
    }

    static void PaintRows(SKPicture strokes, SKBitmap bitmap, int from, int to)
    {
        using var rows = SKSurface.Create(
            bitmap.Info.WithSize(bitmap.Width, to - from),
            bitmap.GetPixels() + from * bitmap.RowBytes,
            bitmap.RowBytes
        );
        rows.Canvas.Clear(SKColors.Transparent);
        rows.Canvas.Translate(0, -from);
        rows.Canvas.DrawPicture(strokes);
    }

    static Painted Trimmed(ReadOnlySpan<uint> all, int width, int height, Vector2 from)
    {
        int top = 0,
            bottom = height,
            left = width,
            right = 0;
        while (top < height && Row(all, top).ContainsAnyExcept(0u) == false)
            top++;
        while (bottom > top && Row(all, bottom - 1).ContainsAnyExcept(0u) == false)
            bottom--;
        for (var y = top; y < bottom; y++)
        {
            left = Math.Min(left, Row(all, y).IndexOfAnyExcept(0u) is >= 0 and var first ? first : width);
            right = Math.Max(right, Row(all, y).LastIndexOfAnyExcept(0u) + 1);
        }
        if (right <= left)
            return new();

        // A transparent border keeps the neighbours on the page from bleeding into the picture's smooth edges.
        left = Math.Max(0, left - 1);
        top = Math.Max(0, top - 1);
        right = Math.Min(width, right + 1);
        bottom = Math.Min(height, bottom + 1);
        var made = new Painted
        {
            Width = right - left,
            Height = bottom - top,
            From = from + new Vector2(left, top),
        };
        made.Pixels = new uint[made.Width * made.Height];
        for (var y = 0; y < made.Height; y++)
            Row(all, top + y).Slice(left, made.Width).CopyTo(made.Pixels.AsSpan(y * made.Width));
        return made;

        ReadOnlySpan<uint> Row(ReadOnlySpan<uint> pixels, int y) => pixels.Slice(y * width, width);
    }
}
