/*
 * Keeps a mesh in one vertex array fed by several buffers. Place rewrites positions and normals
 * each time; its first call also uploads colours, texture coordinates and triangles, so Draw needs
 * a Place before it. Of shares one unmoved copy per mesh through OnCard, which also disposes of
 * it, so its callers must not.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The mesh of a movable thing on the graphics card. Its vertices can move in every frame; its colours never change.</summary>
sealed unsafe class GpuMesh : IDisposable
{
    static readonly OnCard<Mesh, GpuMesh> known = new(Standing);

    /// <summary>
    /// The offsets in the constructor rely on this layout: Uv at byte 0, Color at 8, Extra at 12,
    /// 16 bytes in all.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    struct Paint
    {
        public Vector2 Uv;
        public uint Color;
        public uint Extra;
    }

    readonly Mesh mesh;
    readonly uint points,
        places,
        paint,
        triangles,
        rest;
    bool isFilled;

    /// <param name="bends">True if the vertices will be moved. Dirt still sticks to their original positions in the mesh.</param>
    public GpuMesh(Mesh mesh, bool bends = false)
    {
        this.mesh = mesh;
        points = Gl.NewVertexArray();
        places = Gl.NewBuffer();
        paint = Gl.NewBuffer();
        triangles = Gl.NewBuffer();
        rest = bends ? Gl.NewBuffer() : 0;

        // Each Attribute call records the buffer bound at that moment, so every BindBuffer has to
        // precede its attributes.
        Gl.BindVertexArray(points);
        Gl.BindBuffer(Gl.ArrayBuffer, places);
        Attribute(0, 3, Gl.Float, false, 24, 0);
        Attribute(1, 3, Gl.Float, false, 24, 12);
        if (bends)
            Gl.BindBuffer(Gl.ArrayBuffer, rest);
        // Without bending, the original position is read from places itself, skipping the normals;
        // with it, from tightly packed vectors in rest.
        Attribute(5, 3, Gl.Float, false, bends ? 12 : 24, 0);
        Gl.BindBuffer(Gl.ArrayBuffer, paint);
        Attribute(2, 2, Gl.Float, false, 16, 0);
        Attribute(3, 4, Gl.UnsignedByte, true, 16, 8);
        Attribute(4, 4, Gl.UnsignedByte, true, 16, 12);
        // The vertex array remembers this binding, so it must be made before the array is unbound.
        Gl.BindBuffer(Gl.ElementBuffer, triangles);
        Gl.BindVertexArray(0);
    }

    /// <summary>The mesh as it was made, with no vertex moved.</summary>
    public static GpuMesh Of(Mesh mesh) => known.Of(mesh);

    static GpuMesh Standing(Mesh mesh)
    {
        var data = new Vector3[mesh.Positions.Length * 2];
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            data[i * 2] = mesh.Positions[i];
            data[i * 2 + 1] = mesh.Normals.Length > i ? mesh.Normals[i] : Vector3.UnitY;
        }
        var gpu = new GpuMesh(mesh);
        gpu.Place(data);
        return gpu;
    }

    /// <summary>Moves the vertices. Their colours stay the same.</summary>
    public void Place(ReadOnlySpan<Vector3> placesAndNormals)
    {
        if (!isFilled)
            WritePaint();
        Write(Gl.ArrayBuffer, places, placesAndNormals, Gl.StreamDraw);
    }

    void WritePaint()
    {
        isFilled = true;
        var data = new Paint[mesh.Positions.Length];
        for (var i = 0; i < data.Length; i++)
        {
            // Arrays shorter than the positions are allowed: missing entries get Uv zero, opaque
            // white and full shade.
            data[i].Uv = mesh.Uv.Length > i ? mesh.Uv[i] : default;
            data[i].Color = mesh.Colors.Length > i ? Packed(mesh.Colors[i]) : uint.MaxValue;
            data[i].Extra = mesh.Shade.Length > i ? (uint)(Math.Clamp(mesh.Shade[i], 0, 1) * 255) : 255;
        }
        Write(Gl.ArrayBuffer, paint, data, Gl.StaticDraw);
        if (rest != 0)
            Write<Vector3>(Gl.ArrayBuffer, rest, mesh.Positions, Gl.StaticDraw);
        // Binding an element buffer would change whichever vertex array is bound, so none may be.
        Gl.BindVertexArray(0);
        Write(Gl.ElementBuffer, triangles, mesh.Triangles, Gl.StaticDraw);
    }

    public void Draw(int start, int count)
    {
        Gl.BindVertexArray(points);
        // The start counts indices, but the driver wants bytes: 6 becomes 24.
        Gl.DrawElements(Gl.Triangles, count, Gl.UnsignedInt, start * sizeof(int));
    }

    /// <summary>
    /// Red takes the lowest byte, so opaque red gives 0xFF0000FF.
    /// </summary>
    public static uint Packed(Color color) => Byte(color.R) | Byte(color.G) << 8 | Byte(color.B) << 16 | Byte(color.A) << 24;

    static uint Byte(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f);

    public static void Attribute(uint place, int parts, uint kind, bool isShare, int stride, int offset)
    {
        Gl.EnableVertexAttribArray(place);
        Gl.VertexAttribPointer(place, parts, kind, isShare ? (byte)1 : (byte)0, stride, offset);
    }

    public static void Write<T>(uint target, uint buffer, ReadOnlySpan<T> data, uint use)
        where T : unmanaged
    {
        Gl.BindBuffer(target, buffer);
        fixed (T* start = data)
            Gl.BufferData(target, data.Length * (nint)sizeof(T), start, use);
    }

    public void Dispose()
    {
        var array = points;
        Gl.DeleteVertexArrays(1, &array);
        // The driver ignores a 0, so rest needs no check.
        var buffers = stackalloc uint[] { places, paint, triangles, rest };
        Gl.DeleteBuffers(4, buffers);
    }
}
