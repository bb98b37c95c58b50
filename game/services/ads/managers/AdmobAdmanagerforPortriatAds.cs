/// <summary>An interstitial and a rewarded ad for portrait screens. They load only when asked to, and then even if ads are off.</summary>
public class AdmobAdmanagerforPortriatAds : RewardedAdManager
{
    public static AdmobAdmanagerforPortriatAds? instance
    {
        get => field.IfExists();
        private set;
    }

    public string ADMOB_INTERTITIAL_AD_ID = "portrait interstitial",
        ADMOB_REWARDED_AD_ID = "portrait rewarded";

    /// <summary>
    /// The payment is dropped when Reported returns null. No Closed handler is set, so the next
    /// interstitial has to be requested by a caller or by HandleOnAdClosed.
    /// </summary>
    AdUnit Interstitial =>
        field ??= new(this, MainAdUnits.PortraitInterstitial)
        {
            Paid = (relay, value) => Reported(relay)?.InterstitialPortraitAd_OnPaidEvent(value),
        };

    protected override AdUnit Rewarded =>
        field ??= new(this, MainAdUnits.PortraitRewarded)
        {
            Paid = (relay, value) => Reported(relay)?.RewardedPortraitAd_OnPaidEvent(value),
            Closed = LoadTheNext,
        };

    public Ad? interstitial => Interstitial.Held;
    public AdLoadingStatus iAdStatus => Interstitial.Status;

    /// Reports no revenue for now, because nothing switches `miniGameSelect` on.
    static EnginePaidEvent? Reported(EnginePaidEvent relay) => Constant.miniGameSelect ? relay : null;

    /// <summary>
    /// Assigns only if the getter returns null, so a second manager doesn't replace one that still
    /// exists.
    /// </summary>
    protected override void OnWake() => instance ??= this;

    public bool IsInterstitialAdReady() => Interstitial.IsReady;

    public void LoadInterstitial() => Interstitial.Load(ADMOB_INTERTITIAL_AD_ID);

    public void ShowInterstitial() => Interstitial.Show();

    public override void LoadRewardedVideo() => Rewarded.Load(ADMOB_REWARDED_AD_ID);

    void LoadTheNext()
    {
        // The usual row means a wait of 2 seconds before the next request. Under another row, such
        // as those passed to ReportingAs, the next ad is requested at once.
        if (Rewarded.Row == MainAdUnits.PortraitRewarded)
            LoadAgainSoon();
        else
            LoadRewardedVideo();
    }

    // -- single steps, for code that controls the ad unit itself

    protected override void ByHand(Action step) => Rewarded.ReportingAs(MainAdUnits.PortraitByHand, step);

    /// <summary>
    /// ReportingAs wraps each moment as it arrives, not the registration, because the moments come
    /// later. A null ad is ignored.
    /// </summary>
    public void RegisterEventHandlers(Ad? ad) =>
        ad?.Listener = moment => Rewarded.ReportingAs(MainAdUnits.PortraitRegistered, () => Rewarded.Hear(moment));

    /// <summary>
    /// Gives the reward within this call, between the Earning and Earned reports. It uses neither
    /// Answers.Post nor RewardDelay, as HandOver does, so the caller must expect the reward to have
    /// run on return.
    /// </summary>
    public override void HandleRewardBasedVideoRewarded()
    {
        Rewarded.Tell(MainAdUnits.PortraitByHand.Earning);
        CallReward();
        Rewarded.Tell(MainAdUnits.PortraitByHand.Earned);
    }

    public void RegisterInterstitialEventHandlers(Ad? ad) => Interstitial.Bind(ad);

    public void HandleOnAdLoaded() => Interstitial.OnLoaded();

    public void HandleOnAdFailedToLoad(string error) => Interstitial.OnNoInventory(error);

    public void HandleOnAdOpened() => Interstitial.Hear(AdMoment.Opened);

    /// <summary>
    /// Passed on as Seen, so the unit can't tell leaving the game from any other Seen moment.
    /// </summary>
    public void HandleOnAdLeavingApplication() => Interstitial.Hear(AdMoment.Seen);

    /// <summary>
    /// The unit hears of the closing first, and only then is the next ad requested. This request
    /// belongs to the manual path; a closing that the unit hears by itself doesn't come through
    /// here.
    /// </summary>
    public void HandleOnAdClosed()
    {
        Interstitial.Hear(AdMoment.Closed);
        LoadInterstitial();
    }
}
