namespace Engine;

/// <summary>
/// Writes a reflection together with softer and softer copies of it. The rougher a thing is, the softer the copy it shows.
/// </summary>
static unsafe class MirrorSteps
{
    public static void Write(Texture into, ushort[] picture)
    {
        var size = into.Width;
        var level = 0;
        for (; size >= 4; size /= 2, level++)
        {
            into.Write<ushort>(picture, level);
            picture = Halved(picture, size);
        }
        Gl.TexParameteri(Gl.Texture2D, Gl.MaxLevel, level - 1);
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, Gl.LinearMipNearest);
    }

    /// Blends each group of four pixels into one, with a little of what surrounds them, so that no blocks can be seen.
    static ushort[] Halved(ushort[] from, int size)
    {
        ReadOnlySpan<int> weights = [1, 3, 3, 1];
        var half = size / 2;
        var to = new ushort[half * half * 4];
        for (var y = 0; y < half; y++)
        for (var x = 0; x < half; x++)
        for (var part = 0; part < 4; part++)
        {
            var sum = 0;
            for (var i = 0; i < 16; i++)
            {
                int nearX = Math.Clamp(x * 2 - 1 + i % 4, 0, size - 1),
                    nearY = Math.Clamp(y * 2 - 1 + i / 4, 0, size - 1);
                sum += from[(nearY * size + nearX) * 4 + part] * weights[i % 4] * weights[i / 4];
            }
            to[(y * half + x) * 4 + part] = (ushort)(sum / 64);
        }
        return to;
    }
}
