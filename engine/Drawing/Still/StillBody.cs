using System.Diagnostics.CodeAnalysis;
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
        public ushort MapX,
            MapY;
        public uint ColorShine;
    }

    public readonly RoomKeys Keys;
    public readonly StillRoom.Run[] Runs;
    readonly string[] layers;
    StillPart part;
    LampGroup[] lamps;
    Task? reading;
    readonly LightMixer mixer;
    readonly Texture map,
        mirror = new(RoomLight.MirrorSize, RoomLight.MirrorSize, Gl.Rgba16);
    readonly Vector3[] strengths;
    readonly uint points,
        shape,
        light,
        triangles;

    /// <summary>Shiny things mirror the room as if it were painted on the inside of this box.</summary>
    public readonly Box Space;

    /// <summary>The room, or null for the outdoors.</summary>
    public Room? Room => part.Room;

    public StillBody(StillPart part)
    {
        Keys = part.Keys;
        var (room, traced) = part.Load();
        Runs = room.Runs;
        mixer = new(room, traced);
        layers = [.. traced.Layers.Select(layer => layer.Name)];
        strengths = new Vector3[traced.Layers.Length];
        Space = room.Room?.WorldSpace ?? new(room.Bounds.Min - new Vector3(100), room.Bounds.Min + new Vector3(200));
        map = new(room.MapWidth, room.MapHeight, Gl.Rgba16);
        points = Gl.NewVertexArray();
        shape = Gl.NewBuffer();
        light = Gl.NewBuffer();
        triangles = Gl.NewBuffer();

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
        StandFor(part);
        Light(isFirst: true);
    }

    /// <summary>Makes this body show a room: the room that it was made from, or an identical one in another scene.</summary>
    [MemberNotNull(nameof(part), nameof(lamps))]
    public void StandFor(StillPart equal)
    {
        part = equal;
        reading = null;
        lamps = [.. layers.Skip(1).Select(layer => new LampGroup([.. equal.Lamps.Where(lamp => lamp.LayerName == layer)]))];
        foreach (ref var run in Runs.AsSpan())
        {
            run = run with { Model = part.Models[run.Index] };
            Textures.Of(run.Look.Picture);
        }
    }

    /// <summary>
    /// Finds the soft light that reaches a position from six sides. Returns how much of the sun reaches it, from 0 to 1.
    /// </summary>
    public float At(Vector3 place, Span<Vector3> sides)
    {
        Light();
        return mixer.At(place, sides);
    }

    /// <summary>True if the sky has changed, or a lamp has been switched or is flickering.</summary>
    public bool IsStale
    {
        get
        {
            for (var i = 0; i < lamps.Length; i++)
                if (lamps[i].Now != strengths[i + 1])
                    return true;
            return strengths[0] != Sky.Current.Daylight || mixer.Sunshine != Sky.Current.Sunshine;
        }
    }

    /// <summary>Mixes daylight and lamplight again if they have changed. The old light stays for a few frames while
    /// the stored light is read again, or while other rooms take their turn.</summary>
    /// <param name="isFirst">True if nobody has seen the room yet, so that its light can't wait.</param>
    public void Light(bool isFirst = false)
    {
        if (!IsStale || !isFirst && HasToWait())
            return;
        if (!part.IsLit && !Preparation.IsLazy && !Photographer.IsWatching && !(reading ??= Task.Run(() => part.Light)).IsCompleted)
            return;

        reading = null;
        wasLit = true;
        strengths[0] = Sky.Current.Daylight;
        mixer.Sunshine = Sky.Current.Sunshine;
        for (var i = 0; i < lamps.Length; i++)
            strengths[i + 1] = lamps[i].Now;
        var mixed = mixer.Mix(part.Light, strengths);
        map.Write(mixed.Texels);
        GpuMesh.Write(Gl.ArrayBuffer, light, mixed.Points, Gl.StreamDraw);
        MirrorSteps.Write(mirror, mixed.Mirror);
    }

    bool wasLit;

    /// <summary>
    /// Frees the layers that the light is mixed from, unless the light has changed since
    /// the last call, as the light of flames does. Returns true if anything was freed.
    /// </summary>
    public bool Settles()
    {
        var isSettled = !wasLit && reading == null && part.IsLit;
        wasLit = false;
        if (isSettled)
            part.Unload();
        return isSettled && !part.IsLit;
    }

    /// How many times in a row a room can be refused new light. It asks a few times in each frame.
    const int LongestWait = 6;

    static bool isAnyLit;
    int waited;

    /// <summary>Called at the start of each frame, so that one more room can be relit.</summary>
    public static void NextPicture() => isAnyLit = false;

    /// <summary>
    /// True if another room has just got new light. By candlelight several rooms in sight
    /// can flicker, and lighting them all in one frame would make the game stutter.
    /// </summary>
    bool HasToWait()
    {
        var waits = isAnyLit && waited < LongestWait && !Photographer.IsWatching;
        waited = waits ? waited + 1 : 0;
        isAnyLit = true;
        return waits;
    }

    public void Use()
    {
        Gl.BindVertexArray(points);
        map.Use(1);
        mirror.Use(2);
    }

    /// <summary>Whether the width and the height of the light map are powers of two.</summary>
    public (bool Width, bool Height) HasEvenMap => (BitOperations.IsPow2(map.Width), BitOperations.IsPow2(map.Height));

    /// <summary>
    /// Sets the reflection for movable things in the room. Outdoors the reflection is painted,
    /// because the traced one would show the view from the middle of the garden, which is inside the house.
    /// </summary>
    public void UseMirror() => (Room == null ? Textures.Outdoors : mirror).Use(2);

    static Point[] Packed(StillRoom room)
    {
        var size = new Vector2(room.MapWidth, room.MapHeight);
        var white = size - new Vector2(1);
        var packed = new Point[room.Points.Length];
        Parallel.For(
            0,
            packed.Length,
            i =>
            {
                ref var point = ref room.Points[i];
                var on = ((point.Patch >= 0 ? point.MapPlace : white) + new Vector2(0.5f)) / size * ushort.MaxValue;
                packed[i] = new()
                {
                    Position = point.Position,
                    Uv = point.Uv,
                    MapX = (ushort)on.X,
                    MapY = (ushort)on.Y,
                    NormalRoughness =
                        Signed(point.Normal.X) | Signed(point.Normal.Y) << 8 | Signed(point.Normal.Z) << 16 | Signed(point.Roughness) << 24,
                    ColorShine = GpuMesh.Packed(new(point.Paint.X, point.Paint.Y, point.Paint.Z, point.Shine)),
                };
            }
        );
        return packed;

        static uint Signed(float part) => (byte)(sbyte)MathF.Round(Math.Clamp(part, -1, 1) * 127);
    }

    public void Dispose()
    {
        map.Dispose();
        mirror.Dispose();
        var array = points;
        Gl.DeleteVertexArrays(1, &array);
        var buffers = stackalloc uint[] { shape, light, triangles };
        Gl.DeleteBuffers(3, buffers);
    }
}

/// <summary>Lamps whose light is stored together.</summary>
sealed class LampGroup(Lamp[] lamps)
{
    // Flames change their brightness this many times a second.
    const double Steps = 9;

    readonly Vector3 traced = Sum(lamps);

    /// <summary>How strongly the lamps shine now, compared with the light that was traced.</summary>
    public Vector3 Now
    {
        get
        {
            var now = Vector3.Zero;
            var flicker = 0f;
            foreach (var lamp in lamps)
            {
                if (!lamp.IsRunning)
                    continue;
                now += lamp.Light * lamp.Shade;
                flicker = MathF.Max(flicker, lamp.Flicker);
            }
            if (now == Vector3.Zero)
                return now;
            now /= Vector3.Max(traced, new(1e-4f));
            return flicker <= 0 ? now : now * (1 - flicker * Noise.Of((uint)(Time.ExactReal * Steps)));
        }
    }

    static Vector3 Sum(Lamp[] lamps)
    {
        var sum = Vector3.Zero;
        foreach (var lamp in lamps)
            sum += lamp.Light;
        return sum;
    }
}
