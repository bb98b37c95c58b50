namespace PullTheString;

/// <summary>The pin game's splash screen. A bar fills, and the puzzle appears. The first time after the game has started,
/// the player gets his welcome present in between.</summary>
public class SplashRaveZedAve : Component
{
    [Required]
    public Image LoadingBarFiller = null!;

    [Required]
    public SceneObject welcome = null!;

    bool isSceneLoadCalled;

    protected override void OnStart()
    {
        GAHandler.Log(
            $"KX >> Level {PreferenceHandler.currentLevel} done: {PreferenceHandler.GetLevelCompletedStatus(PreferenceHandler.currentLevel)}"
        );
        // While the bar fills, there is time to load the ad that doubles the welcome present.
        if (!Utilities.WasWelcomed)
            AdmobAdsManagerForRaveZedAve.instance?.LoadRewardedVideo();
        Later(nameof(LoadMainMenuScene), 0.1f);
        Run(WatchNetwork());
    }

    void LoadMainMenuScene() => Run(FillBar());

    IEnumerator<Wait> FillBar()
    {
        const int Steps = 100;
        LoadingBarFiller.Object.Parent!.Active = true;
        for (var step = 1; step <= Steps; step++)
        {
            yield return Wait.Seconds(1f / Steps);
            LoadingBarFiller.FillAmount = step / (float)Steps;
        }
        LoadGameplay();
    }

    /// <summary>Starts the game after four seconds if the player is offline and the bar hasn't started it by then.</summary>
    IEnumerator<Wait> WatchNetwork()
    {
        for (var looks = 0; looks < 2; looks++)
        {
            yield return Wait.Seconds(2);
            if (Device.IsOnline)
                yield break;
        }
        LoadGameplay();
    }

    void LoadGameplay()
    {
        if (isSceneLoadCalled)
            return;
        isSceneLoadCalled = true;
        LoadingBarFiller.FillAmount = 1;
        GAHandler.LogDesignEvent("SplashRaveZedAve");
        Run(WelcomeAndPlay());
    }

    IEnumerator<Wait> WelcomeAndPlay()
    {
        welcome.Active = !Utilities.WasWelcomed;
        Utilities.WasWelcomed = true;
        while (welcome.Active)
            yield return Wait.NextFrame;
        GameStateManager.Instance!.StartAfresh();
        GameStateManager.Instance.LoadSceneAsync(Utilities.GameplayScene);
    }
}
