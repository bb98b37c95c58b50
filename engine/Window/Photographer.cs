namespace Engine;

/// <summary>Takes single pictures of a game that is otherwise played unseen, in a hidden window.</summary>
public sealed class Photographer : IDisposable
{
    readonly GameWindow window;

    /// <summary>Bodies swing and specks fly only while somebody is looking. If this is
    /// true, they do so between two pictures as well.</summary>
    public static bool IsWatching { get; set; }

    /// <summary>One photographer serves a whole run of the game. It must be there before the first scene.</summary>
    public Photographer()
    {
        window = GameWindow.Open("photographer", Screen.Width, Screen.Height, isHidden: true);
        // Nobody needs to see how a scene ends, and drawing it would change the shape of the window.
        Scenes.Ends = null;
        Preparation.Wait = null;
        Preparation.GoesOn = null;
        Preparation.IsLazy = true;
    }

    /// <summary>Returns what the player would see now, wide or upright, in the form of <see cref="GameWindow.Pixels"/>.</summary>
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
