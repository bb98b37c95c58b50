namespace PullTheString;

/// <summary>Runs the gameplay scene: fits the camera, loads ads, and ends the level. Only the first result counts.</summary>
public class GameplayManager : Component
{
    /// <summary>Seconds between a win and its popup. The win itself is paid at once.</summary>
    public const float WinIsSeenFor = 2.4f;

    public bool isLevelEnd;

    protected override void OnStart()
    {
        if (Screen.Height / (float)Screen.Width >= 1.9f)
        {
            var camera = References.Instance!.mainCamera;
            camera.FlatHeight = 2 * 6.7f;
            camera.Position = new(0, 0.8f, camera.Position.Z);
        }
        Run(LoadAds());
    }

    IEnumerator<Wait> LoadAds()
    {
        yield return Wait.RealSeconds(2);
        LoadIad();
        yield return Wait.RealSeconds(1);
        LoadRad();
    }

    public void LoadIad()
    {
        if (PreferenceManager.GetAdsStatus() && !PinAds.HasInterstitial)
            PinAds.Manager?.LoadInterstitial_scnd();
    }

    public void LoadRad() => PinAds.LoadRewarded();

    public void LoadIadWithDelay(float seconds) => Later(nameof(LoadIad), seconds);

    public void OnLevelComplete()
    {
        if (isLevelEnd)
            return;
        isLevelEnd = true;
        Utilities.MoveOnOneLevel();
        Later(nameof(CallLevelComplete), WinIsSeenFor);
    }

    public void OnLevelFailed(bool isDetected)
    {
        if (isLevelEnd)
            return;
        isLevelEnd = true;
        Later(nameof(CallLevelFail), 1);
    }

    /// <summary>Called when the player has seen enough of what follows a loss. After that, nothing else can end the level.</summary>
    public void ShowLossNow()
    {
        isLevelEnd = true;
        Cancel(nameof(CallLevelFail));
        if (GameManager_Old.instance is { isPlayerCaught: true } older)
            older.panelwaitTime = 0;
        else
            CallLevelFail();
    }

    void CallLevelComplete() => MenusManager.Instance!.ShowLevelEnd(GameState.LEVEL_COMPLETE);

    void CallLevelFail() => MenusManager.Instance!.ShowLevelEnd(GameState.LEVEL_FAILED);

    public void ShowLevelEndCamera() => References.Instance!.hudHandler.disableHUD();

    public void EnvironmentHanderler(int Index)
    {
        var all = References.Instance!.Environments;
        foreach (var environment in all)
            environment.Active = false;
        all[Index].Active = true;
    }
}
