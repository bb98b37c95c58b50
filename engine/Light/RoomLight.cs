using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The traced light of one room: for each layer what reaches every texel of its map and every point of its things.</summary>
sealed class RoomLight
{
    /// <summary>Light of one layer, packed: red, green and blue of each texel, then of each point.</summary>
    public sealed record Layer(string Name, ushort[] Light);

    /// <summary>More light than this is kept as this.</summary>
    public const float Brightest = 16;

    public required Layer[] Layers;

    /// <summary>How much of the daylight at each place is direct sun, so that people can take it away with their shadow.</summary>
    public required ushort[] Sun;

    // The root keeps fine steps where the eye sees them: in the dark.
    public static ushort Packed(float light) => (ushort)(MathF.Sqrt(Math.Clamp(light / Brightest, 0, 1)) * ushort.MaxValue + 0.5f);

    public static ushort[] Packed(ReadOnlySpan<Vector3> light)
    {
        var packed = new ushort[light.Length * 3];
        for (var i = 0; i < light.Length; i++)
            (packed[i * 3], packed[i * 3 + 1], packed[i * 3 + 2]) = (Packed(light[i].X), Packed(light[i].Y), Packed(light[i].Z));
        return packed;
    }

    public static void Write(BinaryWriter to, RoomLight light)
    {
        to.Write(light.Layers.Length);
        foreach (var (name, values) in light.Layers)
        {
            to.Write(name);
            Write(to, values);
        }
        Write(to, light.Sun);
    }

    public static RoomLight Read(BinaryReader from)
    {
        var layers = new Layer[from.ReadInt32()];
        for (var i = 0; i < layers.Length; i++) layers[i] = new(from.ReadString(), ReadValues(from));
        return new() { Layers = layers, Sun = ReadValues(from) };
    }

    static void Write(BinaryWriter to, ushort[] values)
    {
        to.Write(values.Length);
        to.Write(MemoryMarshal.AsBytes(values.AsSpan()));
    }

    static ushort[] ReadValues(BinaryReader from)
    {
        var values = new ushort[from.ReadInt32()];
        from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(values.AsSpan()));
        return values;
    }
}
