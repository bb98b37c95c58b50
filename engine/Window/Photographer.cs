namespace Engine;

/// <summary>Takes single pictures of a game that otherwise runs unseen, using a hidden window.</summary>
public sealed class Photographer : IDisposable
{
    readonly GameWindow window;

    /// <summary>
    /// To save time, figures and particles normally move only while they
    /// are being drawn. If this is true, they also move between pictures.
    /// </summary>
    public static bool IsWatching { get; set; }

    /// <summary>One photographer serves a whole run of the game. Create it before the first scene is loaded.</summary>
    public Photographer()
    {
        window = GameWindow.Open("photographer", Screen.Width, Screen.Height, isHidden: true);
        // A game window draws the old scene once more before it builds the next.
        // Nobody would see that here, and it would change the window's shape.
        Scenes.Ends = null;
        Preparation.Wait = null;
        Preparation.GoesOn = null;
        Preparation.IsLazy = true;
    }

    /// <summary>Returns what the player would see now, in landscape or portrait, formatted like <see cref="GameWindow.Pixels"/>.</summary>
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
