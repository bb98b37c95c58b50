using static badStundent.InSchool;

namespace badStundent;

/// <summary>Requests ads for the school, and reports what becomes of them.</summary>
public static class SchoolAds
{
    static AdmobAdmanagerForDivAdizedi? Manager => AdmobAdmanagerForDivAdizedi.instance;

    public static bool AreOn => PrefManagerVovAvuMode.GetAdsStatus;
    public static bool HasInterstitial => Manager?.IsInterstitialAdReady() ?? false;
    public static bool HasRewarded => Manager?.IsRewardedAdReady() ?? false;

    /// <summary>Whether a rewarded ad is ready or can be loaded in a moment, as after every ad.</summary>
    public static bool CanReward => HasRewarded || Constant.isInternetReachable;

    /// <summary>Reports whether an ad is ready, and returns the answer.</summary>
    /// <param name="shownAs">The beginning of the event names if an ad is ready. Null means the same as `screen`.</param>
    public static bool ReportInterstitial(string screen, string? shownAs = null)
    {
        shownAs ??= screen;
        if (HasInterstitial)
            Report(shownAs + ":iAdLoaded", shownAs + ":iAdShow");
        else
            Report(screen + ":iAdNotLoaded");
        return HasInterstitial;
    }

    public static void ShowInterstitial() => Manager?.ShowInterstitial();

    public static void Interstitial(string screen, string? shownAs = null)
    {
        ReportInterstitial(screen, shownAs);
        ShowInterstitial();
    }

    public static void LoadInterstitial() => Manager?.LoadInterstitial();

    public static void LoadRewarded() => Manager?.LoadRewardedVideo();

    public static void Rewarded(string placement, Action reward, Action? shown = null, bool mayWait = false) =>
        Manager?.ShowRewardedVideo(reward, shown, null, placement, mayWait);

    /// <summary>Shows a rewarded ad, or tells the player that none is available.</summary>
    public static void Ask(string button, string placement, Action reward)
    {
        if (!TryRewarded(button, placement, reward))
            Toast.current?.Show("Ad not available. Try again!", 0.5f);
    }

    /// <summary>Shows a rewarded ad. If the next one is still loading, the player waits for it. Returns false if none can come.</summary>
    /// <param name="button">The beginning of the event names.</param>
    public static bool TryRewarded(string button, string placement, Action reward, Action? shown = null)
    {
        if (!HasRewarded)
        {
            Report(button + ":rAd:NotLoaded");
            if (CanReward)
                Rewarded(placement, reward, shown, mayWait: true);
            return CanReward;
        }
        Report(button + ":rAd:Loaded");
        Rewarded(placement, reward, shown);
        Report(button + ":rAd:Displayed");
        return true;
    }
}
