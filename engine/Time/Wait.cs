namespace Engine;

/// <summary>What a routine waits for before its next part: <c>yield return Wait.Seconds(2);</c></summary>
public readonly struct Wait
{
    internal enum Until
    {
        NextFrame,
        Seconds,
        RealSeconds,
        EndOfFrame,
        Routine,
    }

    internal readonly Until Kind;
    internal readonly float Length;
    internal readonly Routine? Other;

    Wait(Until kind, float length = 0, Routine? other = null)
    {
        Kind = kind;
        Length = length;
        Other = other;
    }

    public static Wait NextFrame => default;
    public static Wait EndOfFrame => new(Until.EndOfFrame);

    /// <summary>Waits for this much game time, which can be slowed or stopped. 0 always means until the next frame.</summary>
    public static Wait Seconds(float seconds) => new(Until.Seconds, seconds);

    /// <summary>Waits for this much real time, whatever the time scale.</summary>
    public static Wait RealSeconds(float seconds) => new(Until.RealSeconds, seconds);

    public static Wait For(Routine other) => new(Until.Routine, 0, other);
}
