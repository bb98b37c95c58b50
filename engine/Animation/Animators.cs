namespace Engine;

/// <summary>Advances everything that plays clips, in the order of <see cref="SceneObject.Order"/>.</summary>
static class Animators
{
    public static readonly CallbackList Playing = new(c => ((IPlaysClips)c).Step(Time.Delta));

    public static void Frame() => Playing.Raise();

    /// <summary>Runs after all calls of OnLateFrame, because these can turn bones.</summary>
    public static void FinishFrame() => Figure.FinishStep();
}

interface IPlaysClips
{
    void Step(float seconds);
}
