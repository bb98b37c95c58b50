/// <summary>The ad that greets players who come back to the game.</summary>
public class AdmobAppOpenAdHandler : Component
{
    public static AdmobAppOpenAdHandler? Instance
    {
        get => field.IfExists();
        private set;
    }

    public static event Action? onAppOpenAd_AdLoaded,
        OnAppOpenAd_AdShowCalled,
        onAppOpenAd_AdClosed;

    public string APP_OPEN_AD_KEY = "app-open";
    /// <summary>
    /// isRequestSent stays true after a successful load, until the ad has closed or was refused.
    /// Only a failed load clears it earlier, so that a later call can try again.
    /// </summary>
    bool isRequestSent,
        isShowingAd;

    public bool IsAdAvailable => Constant.IS_OPEN_AD && Constant.isAdmobInitialized && Ads.IsReady(APP_OPEN_AD_KEY);

    protected override void OnEnabled()
    {
        Instance = this;
        // Loading needs conditions that may be met at different times, so both events try it, and
        // isRequestSent stops a second request.
        MediationHandler.onAdsInitialized += LoadAppOpenAd;
        GameAnalyticsRemoteConfigs.OnGAConfigsLoaded += LoadAppOpenAd;
    }

    protected override void OnDisabled()
    {
        MediationHandler.onAdsInitialized -= LoadAppOpenAd;
        GameAnalyticsRemoteConfigs.OnGAConfigsLoaded -= LoadAppOpenAd;
    }

    public void LoadAppOpenAd()
    {
        if (!Constant.IS_OPEN_AD || !Constant.isAdmobInitialized || isRequestSent)
            return;
        if (Constant.APP_OPEN_AD_SHOW_COUNT <= 0 || !PreferenceManager.GetAdsStatus())
            return;
        isRequestSent = true;
        Ads.Load(
            APP_OPEN_AD_KEY,
            AdKind.AppOpen,
            came =>
            {
                if (came)
                    onAppOpenAd_AdLoaded.Raise();
                else
                    isRequestSent = false;
            }
        );
    }

    public void ShowAppOpenAd()
    {
        if (!IsAdAvailable)
            LoadAppOpenAd();
        // Checked again because the load above may not have finished. In that case this call shows
        // nothing, and the ad can serve a later one.
        if (!IsAdAvailable || isShowingAd || Constant.dontShowAppOpenAd)
            return;
        if (!PreferenceManager.GetLevelCompletedStatus(1, 1) || !PreferenceManager.GetAdsStatus())
            return;
        // Counted before End can run, since End loads the next ad: a count of 1 drops to 0 here,
        // and LoadAppOpenAd then requests nothing more.
        Constant.APP_OPEN_AD_SHOW_COUNT--;
        Constant.isAppOpenAd_NoDisplay = isShowingAd = true;
        OnAppOpenAd_AdShowCalled.Raise();
        Ads.Show(
            APP_OPEN_AD_KEY,
            closed: _ =>
            {
                End();
                onAppOpenAd_AdClosed.Raise();
            },
            refused: End
        );

        void End()
        {
            // The flags must be cleared first, or LoadAppOpenAd would return at once.
            isShowingAd = isRequestSent = false;
            LoadAppOpenAd();
        }
    }
}
