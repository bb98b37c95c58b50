namespace PullTheString;

/// <summary>The window stands upright from the first scene of the pin game on, and lies down again whichever way the game is left.</summary>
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
