/*
 * Gathers textured, tinted polygons into one list of corners and one of triangle indices, and
 * draws them with one call per stretch of equal texture. A frame runs Begin, then the Add calls,
 * then Draw. Add clips each shape to its box and passes the rest to Put, which fills the lists and
 * starts a new run when the texture changes. Later shapes cover earlier ones, so the order of the
 * Add calls decides what is on top.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Collects flat, textured shapes and draws them in order, with as few calls as possible.</summary>
sealed unsafe class Batch
{
    [StructLayout(LayoutKind.Sequential)]
    public record struct Corner(Vector2 At, Vector2 OnPage);

    /// <summary>
    /// The layout, 8 + 8 + 4 = 20 bytes, must match the attribute offsets set in the constructor.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    record struct Point(Vector2 At, Vector2 OnPage, uint Color);

    readonly List<Point> points = [];
    readonly List<int> triangles = [];
    /// <summary>
    /// A run ends where the next one starts, so textures A, A, B, A give three runs.
    /// </summary>
    readonly List<(uint Texture, int Start)> runs = [];
    readonly ShaderProgram program = new("widget");
    readonly uint array = Gl.NewVertexArray(),
        pointBuffer = Gl.NewBuffer(),
        triangleBuffer = Gl.NewBuffer();

    public Batch()
    {
        Gl.BindVertexArray(array);
        Gl.BindBuffer(Gl.ArrayBuffer, pointBuffer);
        GpuMesh.Attribute(0, 2, Gl.Float, false, sizeof(Point), 0);
        GpuMesh.Attribute(1, 2, Gl.Float, false, sizeof(Point), 8);
        GpuMesh.Attribute(2, 4, Gl.UnsignedByte, true, sizeof(Point), 16);
        // The vertex array remembers this binding, so it has to be made while the array is bound.
        Gl.BindBuffer(Gl.ElementBuffer, triangleBuffer);
        Gl.BindVertexArray(0);
    }

    /// <summary>How many shapes were drawn in the last frame.</summary>
    public int Shapes { get; private set; }

    /// <summary>Adds a convex shape. Each corner has a position in the window and a position on the texture, both in pixels.</summary>
    /// <param name="color">The colour, already multiplied by its own alpha.</param>
    public void Add(Texture texture, ReadOnlySpan<Corner> shape, Vector4 color, in PixelBox clip)
    {
        if (!IsInside(shape, clip))
        {
            // Cutting a convex shape along a line adds at most one corner, hence room for four
            // more. The cuts alternate between the buffers, and the fourth leaves its result in
            // the second one.
            Span<Corner> one = stackalloc Corner[shape.Length + 4],
                other = stackalloc Corner[shape.Length + 4];
            var count = Cut(shape, one, clip.Left, 1, false);
            count = Cut(one[..count], other, clip.Right, -1, false);
            count = Cut(other[..count], one, clip.Top, 1, true);
            count = Cut(one[..count], other, clip.Bottom, -1, true);
            Put(texture, other[..count], color);
        }
        else
            Put(texture, shape, color);
    }

    void Put(Texture texture, ReadOnlySpan<Corner> shape, Vector4 color)
    {
        // A shape that lies wholly outside its box arrives here without corners, and isn't
        // counted.
        if (shape.Length < 3)
            return;
        if (runs.Count == 0 || runs[^1].Texture != texture.Id)
            runs.Add((texture.Id, triangles.Count));
        var first = points.Count;
        var packed = Packed(color);
        var toShare = new Vector2(1f / texture.Width, 1f / texture.Height);
        foreach (var corner in shape)
            points.Add(new(corner.At, corner.OnPage * toShare, packed));
        // Makes a fan around the first corner, which relies on the shape being convex: four
        // corners from index 10 on give 10, 11, 12 and 10, 12, 13.
        for (var i = 2; i < shape.Length; i++)
        {
            triangles.Add(first);
            triangles.Add(first + i - 1);
            triangles.Add(first + i);
        }
        Shapes++;
    }

    static uint Packed(Vector4 color)
    {
        // The casts round down, so adding a half rounds to the nearest: 0.5 becomes 127.5 + 0.5 =
        // 128.
        var bytes = Vector4.Clamp(color, default, Vector4.One) * 255 + new Vector4(0.5f);
        return (uint)bytes.X | (uint)bytes.Y << 8 | (uint)bytes.Z << 16 | (uint)bytes.W << 24;
    }

    static bool IsInside(ReadOnlySpan<Corner> shape, in PixelBox clip)
    {
        foreach (var corner in shape)
            if (!clip.Contains(corner.At))
                return false;
        return true;
    }

    /// <summary>Keeps the part of a shape that is on one side of a vertical or, if <paramref name="up"/>, a horizontal line.</summary>
    static int Cut(ReadOnlySpan<Corner> shape, Span<Corner> kept, float line, float side, bool up)
    {
        var count = 0;
        for (var i = 0; i < shape.Length; i++)
        {
            Corner a = shape[i],
                b = shape[(i + 1) % shape.Length];
            // Distances from the line, positive on the side to keep: a side of 1 keeps larger
            // coordinates, -1 smaller ones.
            float from = ((up ? a.At.Y : a.At.X) - line) * side,
                to = ((up ? b.At.Y : b.At.X) - line) * side;
            if (from >= 0)
                kept[count++] = a;
            if (from >= 0 == to >= 0)
                continue;
            // The signs differ here, so the divisor can't be 0. From -2 to 6, the crossing is at
            // -2 / -8 = 0.25 of the edge.
            var share = from / (from - to);
            kept[count++] = new(Vector2.Lerp(a.At, b.At, share), Vector2.Lerp(a.OnPage, b.OnPage, share));
        }
        return count;
    }

    public void Begin()
    {
        points.Clear();
        triangles.Clear();
        runs.Clear();
        Shapes = 0;
    }

    public void Draw(int width, int height)
    {
        if (runs.Count == 0)
            return;
        program.Use();
        program.Set("window", new Vector2(width, height));
        program.Set("page", 0);
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.CullFaces);
        Gl.Enable(Gl.Blend);
        // The colours are already multiplied by their alpha, so the source counts in full. The
        // usual blending is set again at the end.
        Gl.BlendFunc(Gl.One, Gl.OneMinusSourceAlpha);
        Gl.BindVertexArray(array);
        GpuMesh.Write<Point>(Gl.ArrayBuffer, pointBuffer, CollectionsMarshal.AsSpan(points), Gl.StreamDraw);
        GpuMesh.Write<int>(Gl.ElementBuffer, triangleBuffer, CollectionsMarshal.AsSpan(triangles), Gl.StreamDraw);
        Gl.ActiveTexture(Gl.Texture0);
        for (var i = 0; i < runs.Count; i++)
        {
            var (texture, start) = runs[i];
            var end = i + 1 < runs.Count ? runs[i + 1].Start : triangles.Count;
            Gl.BindTexture(Gl.Texture2D, texture);
            // The last argument is an offset in bytes: a run from index 6 starts at 24.
            Gl.DrawElements(Gl.Triangles, end - start, Gl.UnsignedInt, start * sizeof(int));
        }
        Gl.BindVertexArray(0);
        Gl.BlendFunc(Gl.SourceAlpha, Gl.OneMinusSourceAlpha);
    }
}
