/*
 * Wraps a framebuffer that draws into textures it owns, and holds the matching calls for the
 * window. Use and UseWindow switch both the destination and the viewport, and the choice lasts
 * until the next switch. Creating a target and reading the window switch the destination too, but
 * leave the viewport alone, so call one of the two before drawing again.
 */
namespace Engine;

/// <summary>Something to draw on other than the window.</summary>
sealed unsafe class RenderTarget : IDisposable
{
    readonly uint id;
    public readonly Texture Texture;
    public readonly Texture? Depth;

    public RenderTarget(int width, int height, bool hasDepth = false, int format = Gl.Rgba8)
    {
        Texture = new(width, height, format);
        uint made;
        Gl.GenFramebuffers(1, &made);
        id = made;
        Gl.BindFramebuffer(Gl.Framebuffer, id);
        Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.ColorAttachment, Gl.Texture2D, Texture.Id, 0);
        if (hasDepth)
        {
            Depth = new(width, height, Gl.Depth24, smooth: false);
            Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.DepthAttachment, Gl.Texture2D, Depth.Id, 0);
        }
        // Checked once all attachments are in place, because the driver judges the combination of
        // formats and sizes.
        if (Gl.CheckFramebufferStatus(Gl.Framebuffer) != Gl.FramebufferComplete)
            throw new NotSupportedException($"The graphics driver can't draw into a picture of {width} x {height}.");
    }

    public int Width => Texture.Width;
    public int Height => Texture.Height;

    /// <summary>Everything drawn from now on ends up here.</summary>
    public void Use()
    {
        Gl.BindFramebuffer(Gl.Framebuffer, id);
        Gl.Viewport(0, 0, Width, Height);
    }

    public static void UseWindow(int width, int height)
    {
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.Viewport(Screen.Left, 0, width, height);
    }

    /// <summary>Returns red, green, blue and alpha of each pixel, top row first.</summary>
    public static byte[] ReadWindow(int width, int height)
    {
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        var pixels = new byte[width * height * 4];
        fixed (byte* start = pixels)
            Gl.ReadPixels(Screen.Left, 0, width, height, Gl.Rgba, Gl.UnsignedByte, start);
        // OpenGL delivers the bottom row first, so rows are swapped in pairs: with a height of 5,
        // 0 with 4 and 1 with 3, while 2 stays.
        var row = new byte[width * 4];
        for (var y = 0; y < height / 2; y++)
        {
            Span<byte> upper = pixels.AsSpan(y * row.Length, row.Length),
                lower = pixels.AsSpan((height - 1 - y) * row.Length, row.Length);
            upper.CopyTo(row);
            lower.CopyTo(upper);
            row.CopyTo(lower);
        }
        return pixels;
    }

    /// <summary>
    /// Also frees both textures, so nothing may still draw with them.
    /// </summary>
    public void Dispose()
    {
        var made = id;
        Gl.DeleteFramebuffers(1, &made);
        Texture.Dispose();
        Depth?.Dispose();
    }
}
