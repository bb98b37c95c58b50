using SkiaSharp;

namespace Content.Widgets;

/// <summary>One piece of a clay picture: an outline that is blown up like a balloon.</summary>
/// <param name="Outline">A path in a box of 100 by 100 units, whose centre is the origin.</param>
/// <param name="Line">If above 0, the path is drawn as a stroke of this width.</param>
/// <param name="Thick">Flattens what would bulge higher than this.</param>
/// <param name="Soft">Rounds the outline's corners.</param>
readonly record struct Puff(Color Color, string Outline, float Line = 0, float Thick = 100, float Soft = 0)
{
    public SKPath Path()
    {
        var path = SKPath.ParseSvgPathData(Outline) ?? throw new FormatException($"\"{Outline}\" isn't a path");
        path.FillType = SKPathFillType.EvenOdd;
        return path;
    }

    public void Draw(SKCanvas canvas, Color color, float wider = 0)
    {
        using var path = Path();
        var width = MathF.Max(Line, Soft) + wider;
        using var paint = Brush.Line(color, width);
        if (width > 0)
            canvas.DrawPath(path, paint);
        if (Line > 0)
            return;
        // The stroke and the fill are drawn one after the other: a shape that runs anticlockwise would lose the area where they overlap.
        paint.Style = SKPaintStyle.Fill;
        canvas.DrawPath(path, paint);
    }
}

/// <summary>Makes small clay things out of flat outlines, with a paper edge like a sticker's.</summary>
static class Puffed
{
    /// Width of an ordinary picture in pixels. Large pictures are twice as wide.
    const int Usual = 256;

    /// <summary>Width of a picture, in the units in which the outlines of its parts are drawn.</summary>
    public const float Box = 116;

    static readonly Vector3 light = Vector3.Normalize(new(-0.45f, -0.75f, 0.75f));
    static readonly Vector3 shine = Vector3.Normalize(light + Vector3.UnitZ);

    public static Picture Picture(string name, float edge, params Puff[] parts) => new PuffedPicture(name, edge, parts, new(Usual));

    /// <summary>A picture of a thing that is as large as a person, without a paper edge.</summary>
    public static Picture Large(string name, params Puff[] parts) => new PuffedPicture(name, 0, parts, new(2 * Usual));

    /// <summary>The outline of a ball.</summary>
    /// <param name="across">From its centre to its side.</param>
    /// <param name="up">From its centre to its top, if that distance is different.</param>
    public static string Ball(float x, float y, float across, float up = 0) =>
        FormattableString.Invariant(
            $"M{x - across} {y}a{across} {(up > 0 ? up : across)} 0 1 0 {2 * across} 0a{across} {(up > 0 ? up : across)} 0 1 0 {-2 * across} 0z"
        );

    sealed class PuffedPicture(string name, float edge, Puff[] parts, Kiln kiln)
        : Picture(
            name,
            kiln.Size,
            kiln.Size,
            () =>
                Prepared.Get(
                    $"widgets/{name}",
                    $"{(kiln.Size > Usual ? "4" : "2")} {edge} {string.Join(' ', parts)}",
                    () => kiln.Make(edge, parts),
                    static (writer, pixels) => writer.Write(pixels),
                    reader =>
                        reader.ReadBytes(kiln.Size * kiln.Size * 4) is var pixels && pixels.Length == kiln.Size * kiln.Size * 4
                            ? pixels
                            : throw new InvalidDataException("it ends too early")
                )
        )
    {
        readonly Lazy<Picture> bare = new(() => Large(name + " without edge", parts)),
            shadow = new(() => new(name + "'s shadow", Usual, Usual, canvas => DrawShadow(canvas, parts)));

        public Picture Bare => kiln.Size > Usual ? this : bare.Value;
        public Picture Shadow => shadow.Value;
        public float Foot => parts.Max(LowestOf);
    }

    /// <summary>The thing without the paper edge that makes it a sticker, for close-ups.</summary>
    public static Picture WithoutEdge(this Picture picture) => picture is PuffedPicture puffed ? puffed.Bare : picture;

    /// <summary>The soft shadow behind a clay picture; null for pictures of other kinds.</summary>
    public static Picture? Shadow(this Picture picture) => (picture as PuffedPicture)?.Shadow;

    /// <summary>How far a thing's lowest point is below the centre of its picture, as a fraction of the picture's width.</summary>
    public static float Foot(this Picture picture) =>
        picture is PuffedPicture puffed ? puffed.Foot / Box : picture.Height / 2f / picture.Width;

    static float LowestOf(Puff part)
    {
        using var path = part.Path();
        return path.TightBounds.Bottom + MathF.Max(part.Line, part.Soft) / 2;
    }

    static void DrawShadow(SKCanvas canvas, Puff[] parts)
    {
        using var blur = SKImageFilter.CreateBlur(7, 7);
        using var soft = new SKPaint { ImageFilter = blur, Color = Color.White.WithAlpha(0.42f).ToSkia() };
        canvas.SaveLayer(soft);
        canvas.Translate(Usual / 2f, Usual / 2f);
        canvas.Scale(Usual / Box);
        foreach (var part in parts)
            part.Draw(canvas, Tone.Night);
        canvas.Restore();
    }

    /// <summary>Inflates outlines and lights them, in a picture of <paramref name="size"/> pixels from side to side.</summary>
    sealed class Kiln(int size)
    {
        public int Size => size;

        int Grid => size / 2;

        /// Pixels per unit of the outlines. A picture is a little wider than the outlines, to leave room for the edge.
        float Scale => size / Box;

        public byte[] Make(float edge, Puff[] parts)
        {
            using var bitmap = new SKBitmap(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var canvas = new SKCanvas(bitmap);
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(Size / 2f, Size / 2f);
            canvas.Scale(Scale);
            if (edge > 0)
                foreach (var part in parts)
                    part.Draw(canvas, Tone.Edge, edge * 2);
            for (var i = 0; i < parts.Length; i++)
            {
                if (i > 0)
                    Shade(canvas, parts[i]);
                using var lit = Lit(parts[i]);
                canvas.Save();
                canvas.ResetMatrix();
                canvas.DrawBitmap(lit, 0, 0);
                canvas.Restore();
            }
            canvas.Flush();
            using var image = SKImage.FromBitmap(bitmap);
            var pixels = new byte[Size * Size * 4];
            unsafe
            {
                fixed (byte* into = pixels)
                    image.ReadPixels(new(Size, Size, SKColorType.Rgba8888, SKAlphaType.Unpremul), (nint)into, Size * 4, 0, 0);
            }
            return pixels;
        }

        /// <summary>Darkens the parts below this one around its outline, like a soft shadow.</summary>
        static void Shade(SKCanvas canvas, Puff part)
        {
            using var path = part.Path();
            using var paint = Brush.Soft(Tone.Ink.WithAlpha(0.5f), 2.5f);
            paint.BlendMode = SKBlendMode.SrcATop;
            if (part.Line > 0)
            {
                paint.Style = SKPaintStyle.Stroke;
                paint.StrokeWidth = part.Line;
                paint.StrokeCap = SKStrokeCap.Round;
            }
            canvas.Translate(0, 2);
            canvas.DrawPath(path, paint);
            canvas.Translate(0, -2);
        }

        SKBitmap Lit(Puff part)
        {
            using var mask = new SKBitmap(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul);
            using (var canvas = new SKCanvas(mask))
            {
                canvas.Clear(SKColors.Transparent);
                canvas.Translate(Size / 2f, Size / 2f);
                canvas.Scale(Scale);
                part.Draw(canvas, Color.White);
            }
            var cover = mask.GetPixelSpan().ToArray();
            var height = Inflate(cover, part.Thick * Scale / 2);

            var lit = new SKBitmap(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul);
            var pixels = new byte[Size * Size * 4];
            Parallel.For(
                0,
                Size,
                y =>
                {
                    for (var x = 0; x < Size; x++)
                    {
                        var at = (y * Size + x) * 4;
                        if (cover[at + 3] == 0)
                            continue;
                        var across = At(x + 2, y) - At(x - 2, y);
                        var down = At(x, y + 2) - At(x, y - 2);
                        var color = Under(part.Color, Vector3.Normalize(new(-across / 2, -down / 2, 1)));
                        var alpha = cover[at + 3] / 255f;
                        pixels[at] = Byte(color.R * alpha);
                        pixels[at + 1] = Byte(color.G * alpha);
                        pixels[at + 2] = Byte(color.B * alpha);
                        pixels[at + 3] = cover[at + 3];
                    }
                }
            );
            System.Runtime.InteropServices.Marshal.Copy(pixels, 0, lit.GetPixels(), pixels.Length);
            return lit;

            static byte Byte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);

            // Interpolates between the heights in the grid, which is half as fine as the picture.
            float At(int x, int y)
            {
                float fx = Math.Clamp((x - 0.5f) / 2, 0, Grid - 1.01f),
                    fy = Math.Clamp((y - 0.5f) / 2, 0, Grid - 1.01f);
                int left = (int)fx,
                    top = (int)fy;
                float across = fx - left,
                    down = fy - top;
                var above = height[top * Grid + left] * (1 - across) + height[top * Grid + left + 1] * across;
                var below = height[(top + 1) * Grid + left] * (1 - across) + height[(top + 1) * Grid + left + 1] * across;
                return above * (1 - down) + below * down;
            }
        }

        /// <summary>Clay under a lamp from the upper left: warm light, plum shade, a wet shine.</summary>
        static Color Under(Color clay, Vector3 normal)
        {
            var lit = Math.Clamp((Vector3.Dot(normal, light) + 0.25f) / 1.25f, 0, 1);
            var shade = new Color(clay.R * 0.62f, clay.G * 0.44f, clay.B * 0.5f);
            var color = shade.Towards(clay, MathF.Min(1, lit * 1.45f)).Towards(Color.White, MathF.Max(0, lit - 0.72f) * 0.85f);
            var gloss = MathF.Pow(MathF.Max(0, Vector3.Dot(normal, shine)), 60);
            return color.Towards(Color.White, gloss * 0.65f);
        }

        /// <summary>The height of a skin that is fixed at the outline and blown up from below: a disc becomes half a ball.</summary>
        float[] Inflate(byte[] cover, float thick)
        {
            var skin = Skin(cover, Grid);
            for (var i = 0; i < skin.Length; i++)
            {
                var height = 2 * MathF.Sqrt(MathF.Max(0, skin[i]));
                // The height is doubled, because the grid is half as fine as the picture.
                skin[i] = 2 * thick * MathF.Tanh(height / thick);
            }
            return skin;
        }

        /// <summary>
        /// Blows up the picture like a balloon, and returns the height of its skin at each point of the grid.
        /// On a fine grid that would take a long time, so it starts with the result for a coarser one, which only has to be smoothed.
        /// </summary>
        float[] Skin(byte[] cover, int grid)
        {
            const int Coarse = Usual / 2;
            var (rounds, over) = grid > Coarse ? (50, 1.6f) : (260, 1.93f);
            var skin = new float[grid * grid];
            if (grid > Coarse)
            {
                var rough = Skin(cover, grid / 2);
                for (var at = 0; at < skin.Length; at++)
                    skin[at] = 4 * rough[at / grid / 2 * (grid / 2) + at % grid / 2];
            }
            var step = size / grid;
            for (var round = 0; round < rounds; round++)
            for (var y = 1; y < grid - 1; y++)
            for (var x = 1; x < grid - 1; x++)
            {
                var at = y * grid + x;
                if (cover[(y * size + x) * step * 4 + 3] < 128)
                {
                    skin[at] = 0;
                    continue;
                }
                var rest = (skin[at - 1] + skin[at + 1] + skin[at - grid] + skin[at + grid] + 1) / 4;
                skin[at] += (rest - skin[at]) * over;
            }
            return skin;
        }
    }
}
