using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The traced light of one room: for each layer, the light that reaches every texel of the map and every vertex.</summary>
sealed class RoomLight
{
    /// <summary>One layer of light; each value is a packed red, green or blue.</summary>
    /// <param name="Light">The light of each texel of the map, then of each vertex.</param>
    /// <param name="Probes">The light from the six sides of each probe.</param>
    /// <param name="Mirror">What can be seen from the centre of the room, all around.</param>
    public sealed record Layer(string Name, ushort[] Light, ushort[] Probes, ushort[] Mirror);

    /// <summary>The side length of the picture that shiny things mirror.
    /// Straight up is at the picture's centre, and straight down at its corners.</summary>
    public const int MirrorSize = 64;

    /// <summary>Brighter light is stored as this value.</summary>
    public const float Brightest = 16;

    /// The lowest bits of a value are only noise, which can't be compressed, so they are dropped.
    const int UnseenBits = 4;

    public required Layer[] Layers;

    /// <summary>How much of the daylight at each texel and vertex is direct sun, so that people's shadows can take it away.</summary>
    public required ushort[] Sun;

    public required ProbeGrid Grid;

    /// <summary>How much of the sun reaches each probe.</summary>
    public required ushort[] SunAtProbes;

    // The square root keeps the steps fine in the dark, where the eye sees them.
    public static ushort Packed(float light) =>
        (ushort)((int)(MathF.Sqrt(Math.Clamp(light / Brightest, 0, 1)) * (ushort.MaxValue >> UnseenBits) + 0.5f) << UnseenBits);

    public static ushort[] Packed(ReadOnlySpan<Vector3> light)
    {
        var packed = new ushort[light.Length * 3];
        for (var i = 0; i < light.Length; i++)
        {
            packed[i * 3] = Packed(light[i].X);
            packed[i * 3 + 1] = Packed(light[i].Y);
            packed[i * 3 + 2] = Packed(light[i].Z);
        }
        return packed;
    }

    public static float Unpacked(ushort value) => value * (float)value / ((float)ushort.MaxValue * ushort.MaxValue) * Brightest;

    public static void Write(BinaryWriter to, RoomLight light)
    {
        to.Write(light.Layers.Length);
        foreach (var layer in light.Layers)
        {
            to.Write(layer.Name);
            WriteSteps(to, layer.Light, 3);
            to.WriteAll(layer.Probes);
            to.WriteAll(layer.Mirror);
        }
        WriteSteps(to, light.Sun, 1);
        to.WriteAll([light.Grid]);
        to.WriteAll(light.SunAtProbes);
    }

    public static RoomLight Read(BinaryReader from)
    {
        var layers = new Layer[from.ReadInt32()];
        for (var i = 0; i < layers.Length; i++)
            layers[i] = new(from.ReadString(), ReadSteps(from, 3), from.ReadAll<ushort>(), from.ReadAll<ushort>());
        var sun = ReadSteps(from, 1);
        return new()
        {
            Layers = layers,
            Sun = sun,
            Grid = from.ReadAll<ProbeGrid>()[0],
            SunAtProbes = from.ReadAll<ushort>(),
        };
    }

    /// <summary>Light changes slowly, so each value is stored as its difference from its neighbour: usually one small byte.</summary>
    static void WriteSteps(BinaryWriter to, ushort[] values, int channels)
    {
        var steps = new sbyte[values.Length];
        var leaps = new List<ushort>();
        for (var i = 0; i < values.Length; i++)
        {
            var step = values[i] - (i < channels ? 0 : values[i - channels]) >> UnseenBits;
            steps[i] = Math.Abs(step) <= sbyte.MaxValue ? (sbyte)step : Leap;
            if (steps[i] == Leap)
                leaps.Add(values[i]);
        }
        to.WriteAll(steps);
        to.WriteAll(leaps.ToArray());
    }

    const sbyte Leap = sbyte.MinValue;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static ushort[] ReadSteps(BinaryReader from, int channels)
    {
        var values = GC.AllocateUninitializedArray<ushort>(from.ReadInt32());
        // The steps are read into the second half of the array `values`. Each is used before the finished values reach it.
        var steps = MemoryMarshal.Cast<ushort, sbyte>(values.AsSpan())[values.Length..];
        from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(steps));
        var leaps = from.ReadAll<ushort>();
        for (int i = 0, leap = 0; i < values.Length; i++)
            values[i] = steps[i] == Leap ? leaps[leap++] : (ushort)((i < channels ? 0 : values[i - channels]) + (steps[i] << UnseenBits));
        return values;
    }
}
