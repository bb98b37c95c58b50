namespace Whiskrun;

/// <summary>The names of the cat game's four ad units.</summary>
public class AdmobId
{
    public string ADMOB_INTERTITIAL_AD_ID = "cat interstitial",
        ADMOB_2ndINTERTITIAL_AD_ID = "second cat interstitial",
        ADMOB_REWARDED_AD_ID = "cat rewarded",
        ADMOB_2ndREWARDED_AD_ID = "second cat rewarded";
}

/// <summary>The ads of the cat game: two interstitials and two rewarded ads. The second of each is switched off.
/// The first copy of this manager lives until the game is closed.</summary>
public class AdmobAdsManagerCat : RewardedAdManager
{
    /// In seconds. The second ad of each kind is requested this long after the first,
    /// and an ad that has closed still counts as running for this long.
    const float Moment = 2;

    public static AdmobAdsManagerCat? Instance
    {
        get => field.IfExists();
        private set;
    }

    public AdmobId ADMOB_ANDROID_ID = new();

    AdUnit First =>
        field ??= new(this, CatAdUnits.FirstInterstitial)
        {
            Paid = (relay, value) => relay.InterstitialAd_OnPaidEvent(value),
            Closed = FirstIsOver,
            Refused = FirstIsOver,
        };

    AdUnit Second =>
        field ??= new(this, CatAdUnits.SecondInterstitial)
        {
            Paid = (relay, value) => relay.InterstitialBackfillAd_OnPaidEvent(value),
            Closed = SecondIsOver,
            Refused = SecondIsOver,
        };

    protected override AdUnit Rewarded =>
        field ??= new(this, CatAdUnits.FirstRewarded)
        {
            Paid = (relay, value) => relay.RewardedAd_OnPaidEventWhiskrun(value),
            Closed = (Action)FirstIsOver + LoadAgainSoon,
        };

    AdUnit SecondRewarded =>
        field ??= new(this, CatAdUnits.SecondRewarded)
        {
            Paid = (relay, value) => relay.RewardedAdBackfill_OnPaidEvent(value),
            Closed = (Action)SecondIsOver + (() => Later(nameof(Load2ndRewardedVideo), Moment)),
        };

    public Ad? interstitial => First.Held;
    public Ad? scndinterstitial => Second.Held;
    public Ad? scndrewardBasedVideo => SecondRewarded.Held;
    public AdLoadingStatus iAdStatus => First.Status;
    public AdLoadingStatus iAdStatus2 => Second.Status;
    public AdLoadingStatus rAdStatus2 => SecondRewarded.Status;

    protected override void OnWake()
    {
        if (Instance != null)
            return;
        Instance = this;
        Scenes.Keep(Object);
    }

    /// Always loads the ads of this manager's first copy, because nothing uses those of a later copy.
    protected override void OnStart()
    {
        Instance?.Later(nameof(LoadInterstitial), 0.1f);
        Instance?.Later(nameof(LoadRewardedVideo), 0.1f);
    }

    // -- interstitials

    public bool IsInterstitialAdReady() => First.IsReady;

    public bool Is2ndInterstitialAdReady() => Second.IsReady;

    public void LoadAd() => LoadInterstitial();

    public void LoadInterstitial()
    {
        if (!AreAdsOn)
            return;
        Load1stInterstitial();
        if (ConstantCat.is2ndInterstitial)
            Later(nameof(Load2ndInterstitial), Moment);
    }

    public void Load1stInterstitial() => First.Load(ADMOB_ANDROID_ID.ADMOB_INTERTITIAL_AD_ID);

    public void Load2ndInterstitial() => Second.Load(ADMOB_ANDROID_ID.ADMOB_2ndINTERTITIAL_AD_ID);

    /// <summary>Shows an interstitial. The remote configuration can spare the player the first one.</summary>
    public void ShowAd()
    {
        if (!AreAdsOn)
            return;
        if (ConstantCat.FirstTimeAdShow)
        {
            ShowInterstitial();
            return;
        }
        ConstantCat.LogDesignEvent("Admob:Whiskrun:iAd:FirstTimeAdNotShown");
        ConstantCat.FirstTimeAdShow = true;
    }

    public void ShowInterstitial()
    {
        if (First.IsReady)
            Show1stInterstitial();
        else if (ConstantCat.is2ndInterstitial && Second.IsReady)
            Show2ndInterstitial();
        else
        {
            if (ConstantCat.is2ndInterstitial)
                Show1stInterstitial();
            LoadInterstitial();
        }
    }

    public void Show1stInterstitial() => AdmobAppOpenAdHandler.AlreadyAdRuning |= First.Show();

    public void Show2ndInterstitial() => AdmobAppOpenAdHandler.AlreadyAdRuning2nd |= Second.Show();

    void FirstIsOver() => Later(nameof(DisableAlreadyRunning), Moment);

    void SecondIsOver() => Later(nameof(DisableAlreadyRunning2nd), Moment);

    public void DisableAlreadyRunning() => AdmobAppOpenAdHandler.AlreadyAdRuning = false;

    public void DisableAlreadyRunning2nd() => AdmobAppOpenAdHandler.AlreadyAdRuning2nd = false;

    // -- rewarded ads

    public bool Is2ndRewardedAdReady() => SecondRewarded.IsReady;

    public override void LoadRewardedVideo()
    {
        Load1stRewardedVideo();
        if (ConstantCat.is2ndRewardedVideo)
            Later(nameof(Load2ndRewardedVideo), Moment);
    }

    public void Load1stRewardedVideo() => Rewarded.Load(ADMOB_ANDROID_ID.ADMOB_REWARDED_AD_ID);

    public void Load2ndRewardedVideo() => SecondRewarded.Load(ADMOB_ANDROID_ID.ADMOB_2ndREWARDED_AD_ID);

    public void Show2ndRewardedVideo(Action? reward, Action? shown, Action? notGiven, string? placement, bool mayWait) =>
        Offer(SecondRewarded, reward, shown, notGiven, placement, mayWait);

    public void On2ndRewardedAdNotAvailable() => NotAvailable(SecondRewarded);

    protected override void Announce(AdUnit unit, string placement)
    {
        ConstantCat.PlacementforAds = placement;
        if (unit == Rewarded)
            AdmobAppOpenAdHandler.AlreadyAdRuning = true;
        else
            AdmobAppOpenAdHandler.AlreadyAdRuning2nd = true;
    }

    /// Shows no message, because the cat game's screens show their own.
    protected override void Say(string message) { }

    public override void LogWaitingScreen(string log) => ConstantCat.LogDesignEvent("AdSpinner:" + log);
}
