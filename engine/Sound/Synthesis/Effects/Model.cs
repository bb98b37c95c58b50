using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// A small physical model of what makes a sound, such as wind or a struck thing.
/// Its random numbers are drawn when it is made, so its length is known before any samples are computed.
/// </summary>
abstract class Model(Dice dice)
{
    protected const double Rate = AudioClip.Rate;
    protected readonly Dice Dice = dice;

    /// <summary>The length in samples.</summary>
    public int Length { get; protected init; }

    public float[] Make()
    {
        var sound = new float[Length];
        Fill(sound);
        return sound;
    }

    protected abstract void Fill(float[] sound);

    public static Model Of(Layer layer, Dice dice) =>
        layer.Kind switch
        {
            "hit" => new Hit(layer, dice),
            "thud" => new Thud(layer, dice),
            "air" => new Air(layer, dice),
            "dust" => new Dust(layer, dice),
            "drops" => new Drops(layer, dice),
            "rub" => new Rub(layer, dice),
            "tone" => new Tone(layer, dice),
            "spring" => new Spring(layer, dice),
            "motor" => new Motor(layer, dice),
            "crackle" => new Crackle(layer, dice),
            _ => throw new FormatException($"There is no kind of sound \"{layer.Kind}\""),
        };

    /// <summary>Returns the strength at time t: it rises for "a" seconds,
    /// holds for "s" seconds, then fades by 60 dB in "d" seconds.</summary>
    protected static double Envelope(double t, double a, double s, double d) =>
        t < a ? 0.5 - 0.5 * Cos(PI * t / a)
        : t < a + s ? 1
        : Exp(-6.9078 * (t - a - s) / d);
}
