namespace Engine;

/// <summary>All that plays clips, moved on in authored order.</summary>
static class Animators
{
    public static readonly CallbackList Playing = new(c => ((IPlaysClips)c).Step(Time.Delta));

    public static void Frame()
    {
        if (Time.Delta > 0) Playing.Raise();
    }
}

interface IPlaysClips
{
    void Step(float seconds);
}
