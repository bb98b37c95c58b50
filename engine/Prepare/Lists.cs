/*
 * Stores an array as its count followed by its raw memory, so lists must be read with the same
 * types and in the same order as they were written.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Writes and reads long lists of plain values in one go.</summary>
public static class Lists
{
    public static void WriteAll<T>(this BinaryWriter to, T[] values)
        where T : unmanaged
    {
        to.Write(values.Length);
        to.Write(MemoryMarshal.AsBytes(values.AsSpan()));
    }

    public static T[] ReadAll<T>(this BinaryReader from)
        where T : unmanaged
    {
        var count = from.ReadInt32();
        // The cast to long keeps a huge count from overflowing. Streams that can't seek, such as
        // one being decompressed, skip the size test.
        if (count < 0 || from.BaseStream.CanSeek && (long)count * Unsafe.SizeOf<T>() > from.BaseStream.Length)
            throw new InvalidDataException($"a list of {count}");
        var values = GC.AllocateUninitializedArray<T>(count);
        from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(values.AsSpan()));
        return values;
    }
}
