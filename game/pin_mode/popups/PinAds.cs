namespace PullTheString;

/// <summary>Shows ads for all popups of the pin game. Everything here also works without an ad manager.</summary>
static class PinAds
{
    public static AdmobAdsManagerForRaveZedAve? Manager => AdmobAdsManagerForRaveZedAve.instance;
    public static bool HasRewarded => Manager?.IsRewardedAdReady() == true;
    public static bool HasInterstitial => Manager?.IsInterstitialAdReady_scnd == true;

    /// <summary>Shows an interstitial on the way out of a popup, if ads are on.</summary>
    /// <param name="reportedAs">The name of the event that reports whether an ad was ready.</param>
    /// <param name="isSpared">True if the player has just watched an ad for a reward, and is spared a second one.</param>
    public static void Interstitial(string? reportedAs, bool isSpared = false)
    {
        if (!PreferenceManager.GetAdsStatus())
            return;
        if (reportedAs != null)
            Constant.LogDesignEvent(reportedAs + (HasInterstitial ? ":iAdLoaded" : ":iAdNotLoaded"));
        if (!isSpared && HasInterstitial)
            Manager!.ShowInterstitial_scnd();
    }

    public static void ShowRewarded(Action reward, Action shown, string placement = "") =>
        Manager!.ShowRewardedVideo(reward, shown, null, placement, true);

    public static void LoadRewarded() => Manager?.LoadRewardedVideo();
}
