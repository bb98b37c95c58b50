using System.IO.Compression;
using System.Security.Cryptography;

namespace Engine;

/// <summary>
/// A prepared file: a checksum of the rest, the unpacked length, and the packed contents. The file is written whole or not at all.
/// </summary>
public static class PackedFile
{
    public const int Version = 2;

    const int Sum = SHA256.HashSizeInBytes,
        Head = Sum + sizeof(int);

    public static void Write(string path, Action<BinaryWriter> write) => WholeFile.Write(path, Pack(write));

    /// <summary>Unpacks the file while reading, so that a large list is never in memory twice.</summary>
    public static BinaryReader Read(string path)
    {
        var bytes = File.ReadAllBytes(path);
        Check(bytes);
        var packed = new MemoryStream(bytes, Head, bytes.Length - Head);
        return new(new BufferedStream(new BrotliStream(packed, CompressionMode.Decompress)));
    }

    public static byte[] Pack(Action<BinaryWriter> write)
    {
        using var plain = new MemoryStream();
        using (var writer = new BinaryWriter(plain, System.Text.Encoding.UTF8, leaveOpen: true))
            write(writer);
        var length = (int)plain.Length;
        var bytes = GC.AllocateUninitializedArray<byte>(Head + BrotliEncoder.GetMaxCompressedLength(length));
        if (!BrotliEncoder.TryCompress(plain.GetBuffer().AsSpan(0, length), bytes.AsSpan(Head), out var packed, quality: 4, window: 22))
            throw new IOException("it can't be packed");
        BitConverter.TryWriteBytes(bytes.AsSpan(Sum), length);
        SHA256.HashData(bytes.AsSpan(Sum..(Head + packed)), bytes);
        return bytes[..(Head + packed)];
    }

    /// <summary>Unpacks bytes from a source that can't be trusted, so their unpacked size is checked first.</summary>
    public static BinaryReader Unpack(byte[] bytes, int mostBytes)
    {
        Check(bytes);
        if (BitConverter.ToUInt32(bytes, Sum) > mostBytes)
            throw new InvalidDataException("it is too large");
        var plain = GC.AllocateUninitializedArray<byte>(BitConverter.ToInt32(bytes, Sum));
        if (!BrotliDecoder.TryDecompress(bytes.AsSpan(Head), plain, out var length) || length != plain.Length)
            throw new InvalidDataException("it can't be unpacked");
        return new(new MemoryStream(plain));
    }

    static void Check(byte[] bytes)
    {
        if (bytes.Length < Head || !SHA256.HashData(bytes.AsSpan(Sum)).AsSpan().SequenceEqual(bytes.AsSpan(0, Sum)))
            throw new InvalidDataException("its checksum is wrong");
    }
}
