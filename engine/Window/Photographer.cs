namespace Engine;

/// <summary>Takes single pictures of a game that is otherwise played unseen, in a hidden window.</summary>
public sealed class Photographer : IDisposable
{
    readonly GameWindow window;

    /// <summary>Bodies swing and specks fly only while somebody looks; with this they do so between the pictures too.</summary>
    public static bool IsWatching { get; set; }

    /// <summary>One serves a run of the game, from before its first scene.</summary>
    public Photographer()
    {
        window = GameWindow.Open("photographer", Screen.Width, Screen.Height, isHidden: true);
        // Nobody sees how a scene ends, and the window would change its shape for it.
        Scenes.Ends = null;
        Preparation.Wait = null;
        Preparation.GoesOn = null;
        Preparation.IsLazy = true;
    }

    /// <summary>What the player would see now, lying or upright, as <see cref="GameWindow.Pixels"/> gives it.</summary>
    public byte[] Take()
    {
        window.DrawAside();
        return GameWindow.Pixels();
    }

    internal static void Step()
    {
        if (!IsWatching)
            return;
        foreach (var cloud in Particles.Running)
            if (cloud.IsPlaying)
                cloud.Fly();
    }

    public void Dispose() => window.Dispose();
}
