namespace Engine;

/// <summary>A computed sound. Its samples are made when first needed; its length is known before, so that silent play keeps time.</summary>
public sealed class AudioClip : Asset
{
    public const int Rate = 44100;

    readonly Lazy<float[]> samples;

    /// <param name="make">Gives the samples from -1 to 1 at <see cref="Rate"/>; with two channels left and right take turns.</param>
    public AudioClip(string name, float seconds, Func<float[]> make, int channels = 1)
    {
        (Name, Seconds, Channels) = (name, seconds, channels);
        samples = new(make);
    }

    public float Seconds { get; }
    public int Channels { get; }
    public float[] Samples => samples.Value;

    /// <summary>Mouth shapes over time for a spoken clip: milliseconds, shape (_ a e o u f) and opening in percent.</summary>
    public LipShape[] Lips { get; init; } = [];
}

public readonly record struct LipShape(int At, char Shape, float Opening);
