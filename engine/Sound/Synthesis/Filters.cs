using static System.Math;

namespace Engine.Synthesis;

/// <summary>A gentle filter that lets through everything below a pitch, or everything above it.</summary>
public struct OnePole(double hertz)
{
    readonly double share = 1 - Exp(-2 * PI * hertz / AudioClip.Rate);
    double state;

    public double Low(double x) => state += share * (x - state);

    public double High(double x) => x - (state += share * (x - state));
}

/// <summary>Splits a sound into the parts below, around and above a pitch. The pitch can change at every sample without clicks.</summary>
public struct Splitter
{
    double first,
        second,
        slope,
        damping,
        scale;

    public double Low,
        Band,
        High;

    /// <summary>The band alone. At its centre it is as loud as the original sound.</summary>
    public readonly double Peak => Band * damping;

    public void Set(double hertz, double narrowness)
    {
        slope = Tan(PI * Min(hertz, AudioClip.Rate * 0.46) / AudioClip.Rate);
        damping = 1 / narrowness;
        scale = 1 / (1 + slope * (slope + damping));
    }

    public void Run(double x)
    {
        High = (x - (slope + damping) * first - second) * scale;
        Band = slope * High + first;
        first = slope * High + Band;
        Low = slope * Band + second;
        second = slope * Band + Low;
    }
}

/// <summary>
/// One of the tones that a ringing thing makes. A unit impulse starts it at the given strength; it then fades by 60 dB in the given time.
/// </summary>
public struct Mode
{
    readonly double back1,
        back2,
        strength;
    double last,
        beforeLast;

    public Mode(double hertz, double seconds, double strength)
    {
        double keep = Exp(-6.9078 / (seconds * AudioClip.Rate)),
            turn = 2 * PI * hertz / AudioClip.Rate;
        back1 = 2 * keep * Cos(turn);
        back2 = -keep * keep;
        this.strength = strength * keep * Sin(turn);
    }

    public double Run(double push)
    {
        var now = back1 * last + back2 * beforeLast + strength * push;
        beforeLast = last;
        last = now;
        return now;
    }
}
