/*
 * Writes 16-bit samples, with the channels alternating, behind a 44-byte header, and replaces a
 * file that already exists.
 */
namespace Engine;

/// <summary>Writes sound files that any audio player can open.</summary>
public static class WaveFile
{
    public static void Write(string path, ReadOnlySpan<short> samples, int channels)
    {
        using var to = new BinaryWriter(File.Create(path));
        var size = samples.Length * 2;
        to.Write("RIFF"u8);
        // The bytes after this field: 36 of remaining header plus the samples.
        to.Write(36 + size);
        to.Write("WAVEfmt "u8);
        to.Write(16);
        to.Write((short)1);
        to.Write((short)channels);
        to.Write(AudioClip.Rate);
        to.Write(AudioClip.Rate * channels * 2);
        to.Write((short)(channels * 2));
        to.Write((short)16);
        to.Write("data"u8);
        to.Write(size);
        // Copied in the machine's byte order, which has to be little-endian like the header.
        to.Write(System.Runtime.InteropServices.MemoryMarshal.AsBytes(samples));
    }
}
