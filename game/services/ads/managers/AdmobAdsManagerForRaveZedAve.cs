/// <summary>The ads of the pull-the-pin game.</summary>
public class AdmobAdsManagerForRaveZedAve : RewardedAdManager
{
    public static AdmobAdsManagerForRaveZedAve? instance
    {
        // Read through IfExists on every access, so callers should fetch it anew and handle null
        // instead of keeping a copy.
        get => field.IfExists();
        private set;
    }

    public static event Action? onAdShow_Event;

    public string ADMOB_InterSecondID = "pin interstitial",
        ADMOB_RewardedSecondID = "pin rewarded";

    /// <summary>If true, every level may show an interstitial; otherwise only every second one.</summary>
    public bool isOpenBidding = true;

    public BasicCallBack? OnInterAdClose { get; set; }

    /// <summary>
    /// The closing step looks up OnInterAdClose only when the ad closes, so a callback assigned
    /// after this unit was created still runs. Nothing here clears it afterwards: it runs again at
    /// the next close unless it is replaced.
    /// </summary>
    AdUnit Interstitial =>
        field ??= new(this, MainAdUnits.PinInterstitial)
        {
            Paid = (relay, value) => relay.RaveZedAveInterstitialAd_OnPaidEvent(value),
            Closed = () => OnInterAdClose?.Invoke(),
        };

    /// <summary>
    /// Asks for the next ad as soon as this one closes, without a delay.
    /// </summary>
    protected override AdUnit Rewarded =>
        field ??= new(this, MainAdUnits.PinRewarded)
        {
            Paid = (relay, value) => relay.RaveZedAveRewardedAd_OnPaidEvent(value),
            Closed = LoadRewardedVideo,
        };

    protected override float RewardDelay => 0.1f;

    public Ad? scndinterstitial => Interstitial.Held;
    public Ad? scndRewarded => Rewarded.Held;
    public AdLoadingStatus iAdStatus_scnd => Interstitial.Status;
    public bool IsInterstitialAdReady_scnd => Interstitial.IsReady;

    /// <summary>
    /// With isOpenBidding off, level 3 is due (3 % 2 = 1) and level 4 is not (4 % 2 = 0).
    /// </summary>
    bool IsDue => isOpenBidding || Constant.CurrLevel % 2 == 1;

    /// <summary>
    /// The latest copy to wake replaces the earlier one.
    /// </summary>
    protected override void OnWake() => instance = this;

    /// <summary>
    /// The first interstitial request skips IsDue, so an ad may be loaded on a level that won't
    /// show it.
    /// </summary>
    protected override void OnStart()
    {
        Later(nameof(LoadInterstitial_scnd), 1.5f);
        Later(nameof(LoadRewardedVideo), 1.5f);
    }

    public void LoadInterstitial_scnd()
    {
        if (AreAdsOn)
            Interstitial.Load(ADMOB_InterSecondID);
    }

    public void ShowInterstitial_scnd()
    {
        if (AreAdsOn)
            Interstitial.Show();
    }

    public void LoadAd()
    {
        if (IsDue)
            LoadInterstitial_scnd();
    }

    /// <summary>
    /// IsDue is worked out again here, so a change of CurrLevel since LoadAd can change the answer.
    /// </summary>
    public void ShowAd()
    {
        if (IsDue)
            ShowInterstitial_scnd();
    }

    /// <summary>
    /// Doesn't check AreAdsOn, unlike the interstitial's methods.
    /// </summary>
    public override void LoadRewardedVideo() => Rewarded.Load(ADMOB_RewardedSecondID);

    public void CallOnAdShowEvent() => onAdShow_Event.Raise();

    // -- single steps, for code that drives the interstitial by hand

    public void BindIntertitialEvents_New(Ad? interstitialAds_Scnd) => Interstitial.Bind(interstitialAds_Scnd);

    public void HandleOnAdLoaded_scnd() => Interstitial.OnLoaded();

    public void HandleOnAdFailedToLoad_scnd(string error) => Interstitial.OnNoInventory(error);

    public void HandleOnAdOpened_scnd() => Interstitial.Hear(AdMoment.Opened);

    public void HandleOnAdLeavingApplication_scnd() => Interstitial.Hear(AdMoment.Seen);

    public void HandleOnAdClosed_scnd() => Interstitial.Hear(AdMoment.Closed);
}
