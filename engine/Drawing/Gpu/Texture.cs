using System.Numerics;

namespace Engine;

/// <summary>
/// The kind of picture a shader reads. An "even" width or height is a power of two.
/// Some drivers compile the shader again for each kind, which takes time.
/// </summary>
readonly record struct TextureKind(bool HasEvenWidth, bool HasEvenHeight, bool Repeats, bool IsDrawn)
{
    public static TextureKind Of(Picture? picture) =>
        picture == null
            ? new(true, true, false, false)
            : new(
                BitOperations.IsPow2(picture.Width),
                BitOperations.IsPow2(picture.Height),
                picture.Repeats,
                picture is RenderPicture { WasDrawn: true }
            );
}

/// <summary>A picture on the graphics card.</summary>
sealed unsafe class Texture : IDisposable
{
    public readonly uint Id;
    public readonly int Width,
        Height;
    readonly int format;

    /// <param name="format">How the pixels are stored: <see cref="Gl.Rgba8"/>, <see
    /// cref="Gl.Rgba16"/>, <see cref="Gl.Rgba16F"/> or <see cref="Gl.Depth24"/>.</param>
    public Texture(int width, int height, int format = Gl.Rgba8, bool repeats = false, bool smooth = true)
    {
        Width = width;
        Height = height;
        this.format = format;
        uint id;
        Gl.GenTextures(1, &id);
        Id = id;
        Fill(0, width, height, null);
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, smooth ? Gl.Linear : Gl.Nearest);
        Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, smooth ? Gl.Linear : Gl.Nearest);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, repeats ? Gl.Repeat : Gl.ClampToEdge);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, repeats ? Gl.Repeat : Gl.ClampToEdge);
    }

    /// <summary>A picture with smaller copies of it, which are shown in the distance.</summary>
    public Texture(Picture picture)
        : this(picture.Width, picture.Height, repeats: picture.Repeats)
    {
        const int Least = 64;
        var level = 0;
        var halved = 0;
        foreach (var (width, height, pixels) in Smaller.Of(picture))
        {
            if (halved < Quality.TextureLimit && Math.Min(width, height) > Least)
            {
                halved++;
                continue;
            }
            fixed (byte* start = pixels)
                Fill(level++, width, height, start);
        }
        picture.DropPixels();
        // Keeps distant floors sharp. Without a graphics card this would take too long.
        if (Quality.SharpensSlantedTextures && !Gl.IsSoftware)
            Gl.TexParameterf(Gl.Texture2D, Gl.MaxAnisotropy, 4);
        Gl.TexParameteri(Gl.Texture2D, Gl.MaxLevel, level - 1);
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, Gl.LinearMipLinear);
    }

    public void Use(int slot)
    {
        Gl.ActiveTexture(Gl.Texture0 + (uint)slot);
        Gl.BindTexture(Gl.Texture2D, Id);
    }

    public void Write<T>(ReadOnlySpan<T> pixels, int level = 0)
        where T : unmanaged
    {
        fixed (T* start = pixels)
            Fill(level, Math.Max(1, Width >> level), Math.Max(1, Height >> level), start);
    }

    void Fill(int level, int width, int height, void* pixels)
    {
        // Any slot would do here, but only slot 0 is set again for each thing that is drawn. The others must stay as they are.
        Use(0);
        var (order, kind) = format switch
        {
            Gl.Rgba16 => (Gl.Rgba, Gl.UnsignedShort),
            Gl.Rgba16F => (Gl.Rgba, Gl.Half),
            Gl.Depth24 => (Gl.DepthComponent, Gl.UnsignedInt),
            _ => (Gl.Rgba, Gl.UnsignedByte),
        };
        Gl.TexImage2D(Gl.Texture2D, level, format, width, height, 0, order, kind, pixels);
    }

    public void Dispose()
    {
        var id = Id;
        Gl.DeleteTextures(1, &id);
    }
}
