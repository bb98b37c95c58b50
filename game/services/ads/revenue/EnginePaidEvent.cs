/*
 * Turns an ad unit's paid callback into an "ad_impression" event for the secondary analytics
 * service and a paid event from the game mode's own table. The unit's Paid delegate calls one of
 * the one-line handlers, which adds a log text, a label, the ad its manager holds and the event to
 * send, and passes them to Report. Report logs first, and sends the two events only while
 * Constant.UsePaidEvent is on. No state is kept here: the managers are looked up at every call.
 */
using Whiskrun;
using CatEvents = Whiskrun.AdmobGAEvents;
using SchoolEvents = badStundent.AdmobGA_Events;

/// <summary>Reports what an ad earned, and through which network. The network stays empty if the unit holds no ad.</summary>
public class EnginePaidEvent : Component
{
    /// <summary>
    /// Null when the current handler is of another type; the network is then sent as empty text.
    /// </summary>
    static AdmobAdsManager? Main => MediationHandler.Instance as AdmobAdsManager;
    static AdmobAdsManagerCat? Cat => AdmobAdsManagerCat.Instance;
    static AdmobAdmanagerForDivAdizedi? School => AdmobAdmanagerForDivAdizedi.instance;
    static AdmobAdmanagerforPortriatAds? Portrait => AdmobAdmanagerforPortriatAds.instance;

    /// <summary>
    /// Checks the switch itself, because it is public and can be called without going through
    /// Report. What goes out as "adunitid" is the short label, such as "iAd", and not the unit's
    /// name.
    /// </summary>
    public void HandleAdPaidEvent(string adType, AdValue args, string adNetwork)
    {
        if (!Constant.UsePaidEvent)
            return;
        Log.Write("KX >> HandleAdPaidEvent _" + adNetwork);
        Analytics.Named(
            Analytics.Secondary,
            "ad_impression",
            ("value", (double)args.Amount),
            ("currency", args.Currency),
            ("precision", args.Precision),
            ("adunitid", adType),
            ("network", adNetwork)
        );
        Log.Write("Value: " + args.Amount);
    }

    /// <summary>
    /// The event is a plain Enum because the game modes have separate event tables; AdReports.Send
    /// picks the helper by the value's actual type.
    /// </summary>
    void Report(AdValue value, string line, string adType, Ad? ad, Enum paid)
    {
        Logger.Log("KX >> Admob:" + line);
        if (!Constant.UsePaidEvent)
            return;
        HandleAdPaidEvent(adType, value, ad?.Network ?? "");
        AdReports.Send(paid);
    }

    // csharpier-ignore-start
    public void InterstitialAd_OnPaidEventLoading(AdValue e)     => Report(e, "iad:LoadingScreenPaidEvent", "iAd",         AdmobAdsManagerForSecondInter.instance?.scndinterstitial, AdmobGAEvents.LoadingInterstitialAdPaidEvent);
    public void InterstitialAd_OnPaidEvent(AdValue e)            => Report(e, "iad:PaidEvent",              "iAd",         Main?.interstitial,         AdmobGAEvents.InterstitialAdPaidEvent);
    public void InterstitialAd_OnPaidEventScufflewick(AdValue e) => Report(e, "iad:PaidEvent",              "iAd",         School?.interstitial,       SchoolEvents.InterstitialAdPaidEvent);
    /// <summary>
    /// No ad is looked up here, so the network goes out as empty text.
    /// </summary>
    public void InterstitialBackfillAd_OnPaidEvent(AdValue e)    => Report(e, "iadBackfill:PaidEvent",      "iAdBackfill", null,                       AdmobGAEvents.InterstitialBackfillAdPaidEvent);
    public void InterstitialPortraitAd_OnPaidEvent(AdValue e)    => Report(e, "iadPortrait:PaidEvent",      "iAd",         Portrait?.interstitial,     AdmobGAEvents.InterstitialPortraitAdPaidEvent);
    public void RewardedAd_OnPaidEvent(AdValue e)                => Report(e, "rad:PaidEvent",              "rAd",         Main?.rewardBasedVideo,     AdmobGAEvents.RewardedAdPaidEvent);
    public void RewardedAd_OnPaidEventScufflewick(AdValue e)     => Report(e, "rad:PaidEvent",              "rad",         School?.rewardBasedVideo,   SchoolEvents.RewardedAdPaidEvent);
    /// <summary>
    /// The label's spelling is part of the data: "rad" here and "rAd" in the main game's handler
    /// reach analytics as different values. CatEvents is needed because plain AdmobGAEvents means
    /// the main game's table.
    /// </summary>
    public void RewardedAd_OnPaidEventWhiskrun(AdValue e)        => Report(e, "rad:PaidEvent",              "rad",         Cat?.rewardBasedVideo,      CatEvents.RewardedAdPaidEvent);
    public void Rewarded2ndAd_OnPaidEventWhiskrun(AdValue e)     => Report(e, "rad:PaidEvent",              "rad2nd",      Cat?.scndrewardBasedVideo,  CatEvents.Rewarded2ndAdPaidEvent);
    public void RewardedAdBackfill_OnPaidEvent(AdValue e)        => Report(e, "radBackfill:PaidEvent",      "rAdBackfill", null,                       AdmobGAEvents.RewardedBackfillAdPaidEvent);
    public void RewardedPortraitAd_OnPaidEvent(AdValue e)        => Report(e, "radPortrait:PaidEvent",      "rAd",         Portrait?.rewardBasedVideo, AdmobGAEvents.RewardedPortraitAdPaidEvent);
    public void FootStepRewardedAd_OnPaidEvent(AdValue e)        => Report(e, "footsteprad:PaidEvent",      "rAd",         AdmobAdsManagerForSecondRewardedAD.instance?.rewardBasedVideo, AdmobGAEvents.FootStepRewardedAdPaidEvent);
    // csharpier-ignore-end

    // The pull-the-pin game's revenue is not reported.
    public void RaveZedAveInterstitialAd_OnPaidEvent(AdValue e) { }

    /// <summary>
    /// Must stay although it is empty, because the Paid delegate in AdmobAdsManagerForRaveZedAve
    /// calls it.
    /// </summary>
    public void RaveZedAveRewardedAd_OnPaidEvent(AdValue e) { }
}
