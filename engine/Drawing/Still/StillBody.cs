using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The still things of one room on the graphics card, with their light.</summary>
sealed unsafe class StillBody : IDisposable
{
    [StructLayout(LayoutKind.Sequential)]
    struct Point
    {
        public Vector3 Position;
        public uint NormalRoughness;
        public Vector2 Uv;
        public ushort MapX, MapY;
        public uint ColorShine;
    }

    public readonly StillRoom Room;
    readonly LightMixer mixer;
    readonly Texture map;
    readonly uint points, shape, light, triangles;

    public StillBody(StillRoom room, RoomLight traced)
    {
        (Room, mixer) = (room, new(room, traced));
        map = new(room.MapWidth, room.MapHeight, Gl.Rgba16);
        uint array;
        Gl.GenVertexArrays(1, &array);
        points = array;
        var buffers = stackalloc uint[3];
        Gl.GenBuffers(3, buffers);
        (shape, light, triangles) = (buffers[0], buffers[1], buffers[2]);

        Gl.BindVertexArray(points);
        GpuMesh.Write(Gl.ArrayBuffer, shape, Packed(room), Gl.StaticDraw);
        GpuMesh.Attribute(0, 3, Gl.Float, false, 32, 0);
        GpuMesh.Attribute(1, 4, Gl.Byte, true, 32, 12);
        GpuMesh.Attribute(2, 2, Gl.Float, false, 32, 16);
        GpuMesh.Attribute(3, 2, Gl.UnsignedShort, true, 32, 24);
        GpuMesh.Attribute(4, 4, Gl.UnsignedByte, true, 32, 28);
        Gl.BindBuffer(Gl.ArrayBuffer, light);
        GpuMesh.Attribute(5, 4, Gl.UnsignedShort, true, 8, 0);
        GpuMesh.Write(Gl.ElementBuffer, triangles, room.Triangles, Gl.StaticDraw);
        Gl.BindVertexArray(0);
    }

    public void Light(Vector3[] strengths)
    {
        mixer.Mix(strengths);
        map.Write(mixer.Texels);
        GpuMesh.Write(Gl.ArrayBuffer, light, mixer.Points, Gl.StreamDraw);
    }

    public void Use()
    {
        Gl.BindVertexArray(points);
        map.Use(1);
    }

    static Point[] Packed(StillRoom room)
    {
        var size = new Vector2(room.MapWidth, room.MapHeight);
        var white = size - new Vector2(1);
        var packed = new Point[room.Points.Length];
        Parallel.For(0, packed.Length, i =>
        {
            ref var point = ref room.Points[i];
            var on = ((point.Patch >= 0 ? point.MapPlace : white) + new Vector2(0.5f)) / size * ushort.MaxValue;
            packed[i] = new()
            {
                Position = point.Position, Uv = point.Uv, MapX = (ushort)on.X, MapY = (ushort)on.Y,
                NormalRoughness = Signed(point.Normal.X) | Signed(point.Normal.Y) << 8 | Signed(point.Normal.Z) << 16 | Signed(point.Roughness) << 24,
                ColorShine = GpuMesh.Packed(new(point.Paint.X, point.Paint.Y, point.Paint.Z, point.Shine)),
            };
        });
        return packed;

        static uint Signed(float part) => (byte)(sbyte)MathF.Round(Math.Clamp(part, -1, 1) * 127);
    }

    public void Dispose()
    {
        map.Dispose();
        var array = points;
        Gl.DeleteVertexArrays(1, &array);
        var buffers = stackalloc uint[] { shape, light, triangles };
        Gl.DeleteBuffers(3, buffers);
    }
}
