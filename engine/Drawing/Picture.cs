namespace Engine;

/// <summary>A drawn or computed picture. Its pixels are made when first needed, so that headless play never pays for them.</summary>
public class Picture : Asset
{
    readonly Lazy<byte[]> pixels;

    /// <param name="make">Gives width x height x 4 bytes: red, green, blue, alpha (not premultiplied), top row first.</param>
    public Picture(string name, int width, int height, Func<byte[]> make)
    {
        (Name, Width, Height) = (name, width, height);
        pixels = new(make);
    }

    public int Width { get; }
    public int Height { get; }
    public byte[] Pixels => pixels.Value;

    /// <summary>Tiles repeat; others end at their edge.</summary>
    public bool Repeats { get; init; }

    /// <summary>Call it after writing into <see cref="Pixels"/>, so that the change is seen.</summary>
    public void Changed() => Version++;

    internal int Version { get; private set; }
}

/// <summary>A picture that a camera draws and others show.</summary>
public sealed class RenderPicture(int width, int height) : Picture("drawn", width, height, () => new byte[width * height * 4]);
