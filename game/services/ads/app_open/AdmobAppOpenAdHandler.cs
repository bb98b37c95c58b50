using static InLevel;

/// <summary>The ad that greets players who come back to the game, once they have won the first level.</summary>
public class AdmobAppOpenAdHandler : AdManager
{
    public static AdmobAppOpenAdHandler? Instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>The closing event is also raised for an ad that fails to open, because the splash screen waits for this event.</summary>
    public static event Action? onAppOpenAd_AdLoaded,
        OnAppOpenAd_AdShowCalled,
        onAppOpenAd_AdClosed;

    public string APP_OPEN_AD_KEY = "app-open";
    bool isAdmobInitialized;

    AdUnit Unit =>
        field ??= new(this, MainAdUnits.Greeting)
        {
            Came = _ => AppOpenAdLoaded(),
            Closed = Ended,
            Refused = Ended,
        };

    public bool IsAdAvailable => Constant.IS_OPEN_AD && isAdmobInitialized && Unit.IsReady;

    static bool IsWanted => Constant.IS_OPEN_AD && PreferenceManager.GetLevelCompletedStatus(1, 1) && AreAdsOn;

    protected override void OnEnabled()
    {
        Instance = this;
        MediationHandler.onAdsInitialized += OnAdmobInitialized;
        GameAnalyticsRemoteConfigs.OnGAConfigsLoaded += GAInitializer_OnGAConfigsLoaded_Event;
    }

    protected override void OnDisabled()
    {
        MediationHandler.onAdsInitialized -= OnAdmobInitialized;
        GameAnalyticsRemoteConfigs.OnGAConfigsLoaded -= GAInitializer_OnGAConfigsLoaded_Event;
    }

    protected override void OnPaused(bool paused)
    {
        if (paused || !IsWanted)
            return;
        if (Constant.isAppOpenAd_NoDisplay)
            Constant.isAppOpenAd_NoDisplay = false;
        else
            ShowAppOpenAd();
    }

    // -- loading

    public void OnAdmobInitialized()
    {
        isAdmobInitialized |= Constant.IS_OPEN_AD;
        LoadAppOpenAd();
    }

    public void GAInitializer_OnGAConfigsLoaded_Event()
    {
        if (!Constant.IS_OPEN_AD)
            return;
        Engine.Log.Write("Berrit:GAInitializer_OnGAConfigsLoaded_Event");
        LoadAppOpenAd();
    }

    public void LoadAppOpenAd()
    {
        if (!Constant.IS_OPEN_AD)
            return;
        if (Constant.APP_OPEN_AD_SHOW_COUNT <= 0)
            Log("KX >> Open Ad Count : " + Constant.APP_OPEN_AD_SHOW_COUNT);
        else if (isAdmobInitialized && AreAdsOn)
            Unit.Load(APP_OPEN_AD_KEY);
    }

    public void AppOpenAdLoaded() => onAppOpenAd_AdLoaded.Raise();

    // -- showing

    /// <summary>Shows the ad. Returns false if there is nothing to show, so that nobody waits for the end of an ad.</summary>
    public bool ShowAppOpenAd()
    {
        if (!IsAdAvailable)
            LoadAppOpenAd();
        if (!IsWanted || !IsAdAvailable || GameLoop.Halted || Constant.dontShowAppOpenAd)
            return false;
        if (SceneNames.GamePlayTeaserMode.IsActive() && PreferenceManager.GetTeaserModeFirstEntry())
            return false;
        PauseTheGame();
        Constant.APP_OPEN_AD_SHOW_COUNT--;
        OnAppOpenAd_AdShowCalled.Raise();
        return Unit.Show();
    }

    /// Pauses the game, so that it isn't running when the player comes back from the ad.
    static void PauseTheGame()
    {
        if (SceneNames.GamePlay_OptimizeEnv.IsActive() || SceneNames.GamePlay_Halloween.IsActive())
            Hub.mhud.OnPausePressed();
        World.Find<IPausesForAd>()?.PauseForAd();
    }

    void Ended()
    {
        onAppOpenAd_AdClosed.Raise();
        LoadAppOpenAd();
    }

    public static void Log(string log) => Engine.Log.Write("OpenApp: " + log);
}

/// <summary>Implemented by side games that open their pause screen before an ad greets the player:
/// the hammer game, and the teaser unless its fortune wheel is open.</summary>
public interface IPausesForAd
{
    void PauseForAd();
}
