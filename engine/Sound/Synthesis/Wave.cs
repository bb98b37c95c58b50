using static System.Math;

namespace Engine.Synthesis;

/// <summary>Tools for computing sounds.</summary>
public static class Wave
{
    public static int Samples(double seconds) => (int)Round(seconds * AudioClip.Rate);

    public static double FromDecibels(double decibels) => Pow(10, decibels / 20);

    /// <summary>Limits a sample smoothly, so that it stays between -1 and 1.</summary>
    public static double Soften(double x) => x / Pow(1 + Pow(Abs(x), 2.5), 0.4);

    public static float Peak(float[] sound)
    {
        var peak = 0f;
        foreach (var sample in sound)
            peak = MathF.Max(peak, MathF.Abs(sample));
        return peak;
    }

    /// <summary>Adds one sound to another, starting at the given sample. Anything past the end is cut off.</summary>
    public static void Add(float[] to, float[] sound, int at, double gain = 1)
    {
        var factor = (float)gain;
        var end = Min(sound.Length, to.Length - at);
        for (var i = Max(0, -at); i < end; i++)
            to[at + i] += sound[i] * factor;
    }

    public static void Scale(float[] sound, double gain)
    {
        var factor = (float)gain;
        for (var i = 0; i < sound.Length; i++)
            sound[i] *= factor;
    }

    public static float[] Fade(float[] sound, double secondsIn, double secondsOut)
    {
        int into = Min(Samples(secondsIn), sound.Length),
            outOf = Min(Samples(secondsOut), sound.Length);
        for (var i = 0; i < into; i++)
            sound[i] *= (float)(0.5 - 0.5 * Cos(PI * i / into));
        for (var i = 0; i < outOf; i++)
            sound[^(i + 1)] *= (float)(0.5 - 0.5 * Cos(PI * i / outOf));
        return sound;
    }

    /// <summary>
    /// Makes a seamless loop. For noise, the part after the end is
    /// blended into the beginning; other sounds ring on into the beginning.
    /// </summary>
    public static float[] Loop(float[] sound, int length, bool isNoise)
    {
        var loop = sound[..length];
        var past = sound.Length - length;
        for (var i = 0; i < past; i++)
        {
            var share = (i + 0.5) / past * PI / 2;
            loop[i % length] = isNoise
                ? (float)(sound[i] * Sin(share) + sound[length + i] * Cos(share))
                : loop[i % length] + sound[length + i];
        }
        return loop;
    }

    /// <summary>Packs sound the way the mixer needs it: 16 bits, left and right samples alternating.</summary>
    public static short[] Pack(params float[][] ears)
    {
        var packed = new short[ears[0].Length * ears.Length];
        for (var ear = 0; ear < ears.Length; ear++)
        for (var i = 0; i < ears[ear].Length; i++)
            packed[i * ears.Length + ear] = (short)Clamp(MathF.Round(ears[ear][i] * 32767), -32767, 32767);
        return packed;
    }
}
