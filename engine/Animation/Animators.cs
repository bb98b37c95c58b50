namespace Engine;

/// <summary>All that plays clips, moved on in authored order.</summary>
static class Animators
{
    public static readonly CallbackList Playing = new(c => ((IPlaysClips)c).Step(Time.Delta));

    public static void Frame() => Playing.Raise();

    /// <summary>After all late frames, which may turn bones.</summary>
    public static void FinishFrame() => Figure.FinishStep();
}

interface IPlaysClips
{
    void Step(float seconds);
}
