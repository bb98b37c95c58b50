/// <summary>The first screen of the game. It rates the device's power, then moves on to the menu.
/// Returning players may see an ad in between.</summary>
public class Splash : Component
{
    /// <summary>Seconds to wait for a requested ad.
    /// An ad on the screen stops the game's clock, so if the time runs out, there is no ad.</summary>
    const float WaitForAd = 3;

    bool isSceneStartedLoading,
        once,
        loadSceneCalled;

    /// <summary>True once the first level has been won; before that, no ad interrupts the splash.</summary>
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
