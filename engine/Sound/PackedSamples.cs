/*
 * Turns 16-bit samples into a bit stream and back without loss. Write works in blocks: it first
 * measures how far the samples lie from their predictions, stores a bit width that suits the
 * block, then writes each difference through BitWriter. Read takes the same steps in the same
 * order through BitReader, rebuilding each prediction from samples it has already restored. The
 * stream has no markers, so any change to widths, block size or prediction must be made on both
 * sides and makes existing data unreadable.
 */
using System.Buffers.Binary;
using System.Numerics;

namespace Engine;

/// <summary>
/// Packs samples to about half their size without loss.
/// Each sample is stored as its difference from a value predicted from the previous two.
/// </summary>
public static class PackedSamples
{
    const int Block = 512,
        Longest = 24;

    public static void Write(BinaryWriter to, short[] samples, int channels)
    {
        var bits = new BitWriter(samples.Length * 2);
        for (var from = 0; from < samples.Length; from += Block)
        {
            var end = Math.Min(samples.Length, from + Block);
            long sum = 0;
            // The width is the logarithm of the block's mean difference. A mean of 9 gives
            // log2(10), rounded down to 3.
            for (var i = from; i < end; i++)
                sum += Fold(samples[i] - Expected(samples, i, channels));
            // Small differences take few bits: their lowest `width` bits are stored as they are, and the rest as a row of zeros.
            var width = Math.Min(16, BitOperations.Log2((uint)(sum / (end - from)) + 1));
            bits.Add((uint)width, 5);
            for (var i = from; i < end; i++)
            {
                var step = Fold(samples[i] - Expected(samples, i, channels));
                var beyond = step >> width;
                if (beyond < Longest)
                {
                    // With width 3, a step of 21 has beyond 2 and low bits 5, so it is written as
                    // 001 101.
                    bits.Add(1, (int)beyond + 1);
                    bits.Add(step & ((1u << width) - 1), width);
                }
                else
                {
                    // A full row of zeros without a closing 1 announces a step stored whole. The
                    // largest possible step is 262140, which fits in 19 bits.
                    bits.Add(0, Longest);
                    bits.Add(step, 19);
                }
            }
        }
        var packed = bits.End();
        to.Write(samples.Length);
        to.Write(channels);
        to.WriteAll(packed);
    }

    public static short[] Read(BinaryReader from)
    {
        int length = from.ReadInt32(),
            channels = from.ReadInt32();
        if (length < 0 || channels is not (1 or 2))
            throw new InvalidDataException("no samples");

        var bits = new BitReader(from.ReadAll<byte>());
        var samples = new short[length];
        for (var start = 0; start < length; start += Block)
        {
            var end = Math.Min(length, start + Block);
            var width = (int)bits.Take(5);
            for (var i = start; i < end; i++)
            {
                var beyond = bits.TakeZeros(Longest);
                var step = beyond < Longest ? ((uint)beyond << width) | bits.Take(width) : bits.Take(19);
                samples[i] = (short)(Expected(samples, i, channels) + Unfold(step));
            }
        }
        return samples;
    }

    /// <summary>
    /// Continues the straight line through the previous two samples of the same channel: after 10
    /// and 14 it expects 18. It looks only backwards, so Read can repeat it.
    /// </summary>
    static int Expected(short[] samples, int i, int channels) =>
        i < 2 * channels ? 0 : 2 * samples[i - channels] - samples[i - 2 * channels];

    /// <summary>
    /// Interleaves the signs so that small differences stay small numbers: 0, -1, 1, -2 become 0,
    /// 1, 2, 3.
    /// </summary>
    static uint Fold(int step) => (uint)((step << 1) ^ (step >> 31));

    static int Unfold(uint step) => (int)(step >> 1) ^ -(int)(step & 1);

    struct BitWriter(int size)
    {
        byte[] bytes = new byte[size + 64];
        ulong pending;
        int count,
            at;

        public void Add(uint value, int width)
        {
            pending = (pending << width) | value;
            count += width;
            while (count >= 8)
            {
                if (at == bytes.Length)
                    Array.Resize(ref bytes, bytes.Length * 2);
                bytes[at++] = (byte)(pending >> (count -= 8));
            }
        }

        public byte[] End()
        {
            // Seven more bits push out a last partial byte, but add none if nothing is pending.
            Add(0, 7);
            // Adds padding at the end, because the reader takes eight bytes at a time.
            return bytes.AsSpan(0, at).ToArray().Concat(new byte[8]).ToArray();
        }
    }

    struct BitReader(byte[] bytes)
    {
        int at;

        readonly ulong Ahead()
        {
            if ((at >> 3) + 8 > bytes.Length)
                throw new InvalidDataException("damaged");
            // Puts the next unread bit on top. At least 57 bits are valid after the shift, more
            // than any single read needs.
            return BinaryPrimitives.ReadUInt64BigEndian(bytes.AsSpan(at >> 3)) << (at & 7);
        }

        public uint Take(int width)
        {
            // A shift by 64 would count as a shift by 0 and return wrong bits.
            if (width == 0)
                return 0;
            var value = (uint)(Ahead() >> (64 - width));
            at += width;
            return value;
        }

        /// <summary>Counts the 0 bits before the next 1, and reads past that 1 too. Stops at <paramref name="most"/>.</summary>
        public int TakeZeros(int most)
        {
            var zeros = BitOperations.LeadingZeroCount(Ahead());
            if (zeros >= most)
            {
                at += most;
                return most;
            }
            at += zeros + 1;
            return zeros;
        }
    }
}
