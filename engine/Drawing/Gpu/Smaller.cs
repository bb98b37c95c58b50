/*
 * Yields a picture at full size, then ever smaller copies down to 1 x 1, each averaged from the
 * one before and computed only when the caller asks for it.
 */
namespace Engine;

/// <summary>Halves a picture again and again, so that it doesn't flicker in the distance.</summary>
static class Smaller
{
    public static IEnumerable<(int Width, int Height, byte[] Pixels)> Of(Picture picture)
    {
        var width = picture.Width;
        var height = picture.Height;
        var pixels = picture.Pixels;
        while (true)
        {
            // The first array is the picture's own, not a copy, so callers must only read it.
            yield return (width, height, pixels);
            if (width == 1 && height == 1)
                yield break;
            (width, height, pixels) = Halve(width, height, pixels);
        }
    }

    static (int, int, byte[]) Halve(int width, int height, byte[] from)
    {
        // Odd sides round down: 5 x 1 becomes 2 x 1, and the fifth column is never read.
        int newWidth = Math.Max(1, width / 2),
            newHeight = Math.Max(1, height / 2);
        var to = new byte[newWidth * newHeight * 4];
        // Rows can run in parallel because each writes only its own stretch of the result.
        if (newWidth * newHeight > 64 * 64)
            Parallel.For(0, newHeight, Row);
        else
            for (var y = 0; y < newHeight; y++)
                Row(y);
        return (newWidth, newHeight, to);

        // Transparent pixels don't count towards the colour; otherwise the edges of leaves would change colour.
        void Row(int y)
        {
            for (var x = 0; x < newWidth; x++)
            {
                int red = 0,
                    green = 0,
                    blue = 0,
                    alpha = 0;
                for (var corner = 0; corner < 4; corner++)
                {
                    // The low bit of corner picks the column, the high bit the row. Where a side
                    // is 1, the clamp reads the same pixels twice.
                    var at = (Math.Min(y * 2 + (corner >> 1), height - 1) * width + Math.Min(x * 2 + (corner & 1), width - 1)) * 4;
                    int weight = from[at + 3];
                    red += from[at] * weight;
                    green += from[at + 1] * weight;
                    blue += from[at + 2] * weight;
                    alpha += weight;
                }
                var into = (y * newWidth + x) * 4;
                if (alpha == 0)
                {
                    // Dividing by a zero alpha would throw, so the block's first pixel lends its
                    // colour; alpha stays 0.
                    from.AsSpan((Math.Min(y * 2, height - 1) * width + Math.Min(x * 2, width - 1)) * 4, 3).CopyTo(to.AsSpan(into));
                    continue;
                }
                // One opaque pixel with red 200 beside three clear ones gives 51000 / 255 = 200,
                // with alpha 255 / 4 = 63.
                to[into] = (byte)(red / alpha);
                to[into + 1] = (byte)(green / alpha);
                to[into + 2] = (byte)(blue / alpha);
                to[into + 3] = (byte)(alpha / 4);
            }
        }
    }
}
