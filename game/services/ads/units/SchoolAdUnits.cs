/*
 * Defines the two ad units of the school game, with events from that game's own enum. Each row
 * starts from the shared pattern for its kind, and the steps listed after it replace the pattern's
 * reports. AdUnit picks the array for the current step and runs it in order.
 */
using static AdPatterns;
using static AdReports;
using static badStundent.AdmobGA_Events;

/// <summary>The ad units of the school game. Their log lines call the game "Bonkfest" or "Thudfest", with no rhyme or reason.</summary>
// csharpier-ignore
static class SchoolAdUnits
{
    /// <summary>
    /// The texts below are written out in full, so a new slot or word in the call above changes
    /// only the steps that aren't listed. The request is counted in Answered, once a reply has
    /// come, even if it brings no ad.
    /// </summary>
    public static readonly AdUnitRow SchoolInterstitial = Interstitial("iad:Bonkfest", "iAd:Bonkfest", "InterstitialPlacement",
        new(LoadInterstitialAd, InterstitialAdLoaded, InterstitialAdNoInventory, ShowInterstitialAd,
            InterstitialAdWillDisplay, InterstitialAdDisplayed, InterstitialAdClicked, InterstitialAdClosed)) with
    {
        Answered    = [Ad(GAAdAction.Request), Line("AdEvent:Bonkfest:iAd:Request")],
        NoInventory = [Debug("Interstitial ad failed to load with error: {0}"), Line("Admob:iad:Thudfest:NoInventory :: {0}"), Event(InterstitialAdNoInventory)],
        Loaded      = [Debug("Interstitial ad loaded."), Line("Admob:Bonkfest:iAd:Loaded"), Event(InterstitialAdLoaded), Ad(GAAdAction.Loaded), Line("AdEvent:iAd:Bonkfest:Loaded")],
        Opened      = [Debug("Interstitial ad full screen content opened."), Line("Admob:iad:Bonkfest:Displayed"), Event(InterstitialAdDisplayed), Ad(GAAdAction.Show), Line("AdEvent:iAd:Thudfest:Show")],
        Seen        = [Debug("Interstitial ad recorded an impression."), Line("Admob:iad:Bonkfest:Clicked"), Event(InterstitialAdClicked), Ad(GAAdAction.Clicked), Line("AdEvent:iAd:Thudfest:LeaveApplication")],
        Closed      = [Debug("Interstitial ad full screen content closed."), Line("Admob:iad:Thudfest:Closed"), Event(InterstitialAdClosed), Line("On Ad Closed")],
    };

    /// <summary>
    /// With WaitsForStart off, Load may ask before the ads service has started. It still does
    /// nothing while offline, while loading or with an ad ready.
    /// </summary>
    public static readonly AdUnitRow SchoolRewarded = Rewarded("rad:Thudfest", "rAd:Thudfest", "RewardedPlacemnet", "RewardedPlacemnetTimer",
        new(LoadRewardedAd, RewardedAdLoaded, RewardedAdNoInventory, ShowRewardedAds,
            RewardedAdWillDisplay, RewardedAdDisplayed, RewardedAdReward, RewardedAdClosed)) with
    {
        WaitsForStart = false,
        Seen =
        [
            Debug("Interstitial ad recorded an impression."), Line("Admob:rAd:Thudfest:Clicked"), Event(RewardedAdClicked),
            Ad(GAAdAction.Clicked, "RewardedPlacement"), Line("AdEvent:iAd:LeaveApplication"), Debug("Rewarded ad recorded an impression."),
        ],
    };
}
