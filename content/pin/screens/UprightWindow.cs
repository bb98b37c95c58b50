namespace PullTheString;

/// <summary>Keeps the window upright from the first scene of the pin game on,
/// and turns it back whichever way the player leaves the game.</summary>
sealed class UprightWindow : Component
{
    static readonly string[] scenes = [Utilities.SplashScene, nameof(SceneNames.RaveZedAve), nameof(SceneNames.MainMenu)];

    public SceneEvent OnLeft = new();

    protected override void OnWake() => Constant.SetPortriat();

    protected override void OnFrame()
    {
        if (scenes.Contains(Scenes.Active))
            return;
        Constant.SetLandscapeOnly();
        OnLeft.Invoke();
    }

    public void Leave() => Utilities.LeaveForMainGame();
}
