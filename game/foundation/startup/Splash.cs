/// <summary>The first picture of the game: classes the device, then goes on, perhaps after an ad for players who come back.</summary>
public class Splash : Component
{
    /// <summary>An ad on the screen stops the game's time. So when this much of it passes after an ad was asked for, there is none.</summary>
    const float WaitForAd = 3;

    bool isSceneStartedLoading,
        once,
        loadSceneCalled;

    /// <summary>No ad interrupts the splash before the first level was won.</summary>
    static bool HasWonOnce => PreferenceManager.GetLevelCompletedStatus(1, 1);

    public static DevicePerformance PerformanceOf(int megabytes) =>
        megabytes switch
        {
            <= 1500 => DevicePerformance.Low,
            <= 2200 => DevicePerformance.Medium,
            _ => DevicePerformance.High,
        };

    protected override void OnEnabled()
    {
        if (!HasWonOnce)
            return;
        AdmobAppOpenAdHandler.onAppOpenAd_AdLoaded += ShowAd;
        AdmobAppOpenAdHandler.onAppOpenAd_AdClosed += GoOnAfterAd;
    }

    protected override void OnStart()
    {
        Constant.LogDesignEvent("Splash");
        Constant.myPerformance = PerformanceOf(Device.MemoryMegabytes);
        Constant.SetLandscapeOnly();
        Later(nameof(LoadMenuScene), HasWonOnce && !Constant.isAppOpenAd_NoDisplay ? 10 : 3);
    }

    protected override void OnDisabled()
    {
        AdmobAppOpenAdHandler.onAppOpenAd_AdLoaded -= ShowAd;
        AdmobAppOpenAdHandler.onAppOpenAd_AdClosed -= GoOnAfterAd;
    }

    void ShowAd()
    {
        if (isSceneStartedLoading || once)
            return;
        once = true;
        CancelAll();
        Later(nameof(LoadMenuScene), WaitForAd);
        AdmobAppOpenAdHandler.Instance?.ShowAppOpenAd();
    }

    void GoOnAfterAd()
    {
        if (loadSceneCalled || isSceneStartedLoading)
            return;
        loadSceneCalled = true;
        CancelAll();
        Later(nameof(LoadMenuScene), 1);
    }

    public void LoadMenuScene()
    {
        isSceneStartedLoading = true;
        SceneNames.IntermediateToMenu.Load();
    }
}
