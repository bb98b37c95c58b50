namespace Engine;

/// <summary>How a tween speeds up and slows down. The content stores these values as numbers, so their order matters.</summary>
// csharpier-ignore
public enum Ease
{
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuart,
    OutQuart,
    InOutQuart,
    InQuint,
    OutQuint,
    InOutQuint,
    InSine,
    OutSine,
    InOutSine,
    InExpo,
    OutExpo,
    InOutExpo,
    InCirc,
    OutCirc,
    InOutCirc,
    Linear,
    Spring,
    InBounce,
    OutBounce,
    InOutBounce,
    InBack,
    OutBack,
    InOutBack,
    InElastic,
    OutElastic,
    InOutElastic,
    Punch,
}

/// <summary>The easing curves. Each turns elapsed time (0 to 1) into progress. All but Punch end at 1.</summary>
public static class Eases
{
    // Each family is given by its "in" curve. "Out" is the same curve reversed, and "in-out" is one half of each.
    static readonly Func<float, float>[] curves =
    [
        .. Family(t => t * t),
        .. Family(t => t * t * t),
        .. Family(t => MathF.Pow(t, 4)),
        .. Family(t => MathF.Pow(t, 5)),
        .. Family(t => 1 - MathF.Cos(t * MathF.PI / 2)),
        .. Family(t => MathF.Pow(2, 10 * (t - 1))),
        .. Family(t => 1 - MathF.Sqrt(1 - t * t)),
        t => t,
        Spring,
        .. Family(t => 1 - Bounce(1 - t)),
        Back(1.70158f),
        Out(Back(1.70158f)),
        InOut(Back(1.70158f * 1.525f)),
        .. Family(t => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * 2 * MathF.PI / 0.3f)),
        Punch,
    ];

    public static float At(Ease ease, float time)
    {
        if (time <= 0)
            return 0;
        if (time >= 1)
            return ease == Ease.Punch ? 0 : 1;
        return (uint)ease < curves.Length ? curves[(int)ease](time) : time;
    }

    /// <summary>Rises from 0 to 1 with a soft start and a soft end. Input outside 0 to 1 is clamped.</summary>
    public static float Smooth(float share)
    {
        share = Math.Clamp(share, 0, 1);
        return share * share * (3 - 2 * share);
    }

    static Func<float, float>[] Family(Func<float, float> curve) => [curve, Out(curve), InOut(curve)];

    static Func<float, float> Out(Func<float, float> curve) => t => 1 - curve(1 - t);

    static Func<float, float> InOut(Func<float, float> curve) => t => t < 0.5f ? curve(2 * t) / 2 : 1 - curve(2 - 2 * t) / 2;

    static Func<float, float> Back(float reach) => t => t * t * ((reach + 1) * t - reach);

    /// Falls, then bounces back to a quarter, a sixteenth and a sixty-fourth of the height.
    static float Bounce(float t)
    {
        const float Steepness = 7.5625f,
            Unit = 1 / 2.75f;
        if (t < Unit)
            return Steepness * t * t;
        var (middle, floor) =
            t < 2 * Unit ? (1.5f, 0.75f)
            : t < 2.5f * Unit ? (2.25f, 0.9375f)
            : (2.625f, 0.984375f);
        t -= middle * Unit;
        return Steepness * t * t + floor;
    }

    /// Overshoots the end a few times, less each time.
    static float Spring(float t) => 1 - (1 - t) * MathF.Exp(-6 * t) * MathF.Cos(5 * MathF.PI * t);

    /// Jumps out and swings back to where it started.
    static float Punch(float t) => MathF.Pow(1 - t, 3) * MathF.Sin(6 * MathF.PI * t);
}
