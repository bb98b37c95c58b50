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

    /// <summary>What the room's reflection is bent to.</summary>
    public readonly Box Space;

    /// <summary>Nothing is outdoors.</summary>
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

    /// <summary>Shows this room of a scene, which is the one that it was made from or an equal one.</summary>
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

    /// <summary>The soft light around a place, from six sides; gives the sun's share.</summary>
    public float At(Vector3 place, Span<Vector3> sides)
    {
        Light();
        return mixer.At(place, sides);
    }

    /// <summary>The sky has changed, or a lamp was switched or flickers.</summary>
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

    /// <summary>Adds the layers up anew if need be. While they are read again, or other rooms take their turn, the old light stays for a picture or two.</summary>
    /// <param name="isFirst">Nobody has seen the room yet: its light can't wait.</param>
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

    /// <summary>Gives up what its light is made from, unless it has changed since the last time, as that of flames does; true if there was any.</summary>
    public bool Settles()
    {
        var isSettled = !wasLit && reading == null && part.IsLit;
        wasLit = false;
        if (isSettled)
            part.Unload();
        return isSettled && !part.IsLit;
    }

    /// So often it is put off at most. It is asked a few times in each picture.
    const int LongestWait = 6;

    static bool isAnyLit;
    int waited;

    /// <summary>From now on another room may be lit anew.</summary>
    public static void NextPicture() => isAnyLit = false;

    /// <summary>By candlelight a cut shows several rooms that flicker; to light them all in one picture would hold it up.</summary>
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

    /// <summary>Whether the map of its light is a power of two in width and height.</summary>
    public (bool Width, bool Height) HasEvenMap => (BitOperations.IsPow2(map.Width), BitOperations.IsPow2(map.Height));

    /// <summary>For things that stand in the room. The middle of the garden is in the house, where no sky is to be seen.</summary>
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
    // Flames change so many times a second.
    const double Steps = 9;

    readonly Vector3 traced = Sum(lamps);

    /// <summary>How strong they shine now, measured by what was traced.</summary>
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
