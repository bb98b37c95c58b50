/// <summary>Shows ads in the main game, the teaser, the hammer game and online matches.
/// Decides when an ad is due, and shows a panel for another of our products if no ad is ready.</summary>
public abstract class MediationHandler : RewardedAdManager
{
    /// <summary>The handler of the current scene.</summary>
    public static MediationHandler? Instance
    {
        get => field.IfExists();
        private set;
    }

    public static event Action? onAdShow,
        onAdClose,
        onAdsInitialized;

    /// <summary>The longest wait for a rewarded ad, if a remote setting gives one. It also applies to all later scenes.</summary>
    static float? remoteWait;

    /// <summary>If true, an interstitial is shown at every opportunity, not just at every second one.</summary>
    public bool isOpenBidding = true;

    /// <summary>If <see cref="isOpenBidding"/> is false, ads are due in matches and in the teaser mode only while this number is odd.
    /// In the main game, the level's number counts instead.</summary>
    public int playIteration;

    /// <summary>The small and the large panel that advertise another product, and their pictures.</summary>
    [Required]
    public SceneObject smallCP = null!,
        farvaleCP = null!;

    [Required]
    public Image smallCPImage = null!,
        FarvaleCPImage = null!;

    public string DefaultAndroidCPURL = "",
        DefaultIOSCPURL = "";

    public abstract AdLoadingStatus iAdStatus { get; }

    protected override void OnWake()
    {
        Instance = this;
        waitBetweenRewardedNotLoadedRequest = remoteWait ?? waitBetweenRewardedNotLoadedRequest;
    }

    public static void SetRemoteWait(float seconds)
    {
        remoteWait = seconds;
        Instance?.waitBetweenRewardedNotLoadedRequest = seconds;
    }

    // -- what each manager provides

    public abstract bool IsInterstitialAdReady();

    public abstract bool IsVideoAdReady();

    public abstract void LoadInterstitial();

    public abstract void DestroyInterstitial();

    public abstract void LoadVideo();

    public abstract void DestroyRewardedVideo();

    public abstract void ShowInterstitial();

    public abstract void ShowVideo();

    protected static void AdsInitialized() => onAdsInitialized.Raise();

    protected static void CallOnAdShowEvent() => onAdShow.Raise();

    protected static void CallOnAdCloseEvent() => onAdClose.Raise();

    // -- interstitials

    bool IsDueAt(int number) => isOpenBidding || number % 2 == 1;

    public void LoadAd()
    {
        if (IsDueAt(Constant.CurrLevel))
            LoadInterstitial();
    }

    public void ShowAd()
    {
        if (AreAdsOn && IsDueAt(Constant.CurrLevel))
            ShowInterstitial();
    }

    /// <summary>Does nothing, because there is no ad unit for backfill ads; kept for its callers.</summary>
    public void ShowBackfillAd() { }

    public void LoadAdForMultiplayer()
    {
        if (!AreAdsOn)
            return;
        if (IsDueAt(playIteration))
            LoadInterstitial();
        else
            LoadVideo();
    }

    public void ShowAdForMultiplayer()
    {
        if (AreAdsOn && !IsDueAt(playIteration) && IsVideoAdReady())
            ShowVideo();
        else
            ShowAdForTeaserMode();
    }

    public void LoadAdForTeaserMode()
    {
        if (AreAdsOn && IsDueAt(playIteration))
            LoadInterstitial();
    }

    public void ShowAdForTeaserMode()
    {
        if (!AreAdsOn)
            return;
        if (IsDueAt(playIteration) && IsInterstitialAdReady())
            ShowInterstitial();
        else
            ShowFarvaleCrossPromotion();
    }

    // -- ads for a reward

    public bool IsAnyRadAvaiable() => IsRewardedAdReady();

    public void LoaddAllRad() => LoadRewardedVideo();

    /// <inheritdoc cref="RewardedAdManager.ShowRewardedVideo"/>
    public void ShowAnyRewardedVideoAd(Action? reward, Action? shown, Action? notGiven, string? placement, bool loadsNow) =>
        ShowRewardedVideo(reward, shown, notGiven, placement, loadsNow);

    // -- our other products

    public void ShowCrossPromotion()
    {
        if (!(GameManager.Instance?.mhud.isInternetAvailableInGame ?? Device.IsOnline) || !Rhythm.Begin(Unasked.Ad))
            return;
        Constant.LogDesignEvent("CrossPromotion:SmallCP:Show");
        smallCP.Active = true;
    }

    public void ClickCrossPromotion()
    {
        Links.Open(DefaultAndroidCPURL);
        Constant.LogDesignEvent("CrossPromotion:SmallCP:Click");
        smallCP.Active = false;
    }

    public void CloseCrossPromotion() => smallCP.Active = false;

    /// <summary>Shows an advertising panel in place of an interstitial that was due but isn't ready.</summary>
    public void ShowFarvaleCrossPromotion()
    {
        if (!Device.IsOnline || !AreAdsOn || !isOpenBidding || IsInterstitialAdReady() || Constant.isEventsBasedGame)
            return;
        if (!Rhythm.Begin(Unasked.Ad))
            return;
        Constant.LogDesignEvent("CrossPromotion:FarvaleCP:Show");
        farvaleCP.Active = true;
    }

    public void ClickFarvaleCrossPromotion()
    {
        Constant.LogDesignEvent("CrossPromotion:FarvaleCP:Click");
        Links.Open(DefaultAndroidCPURL);
        farvaleCP.Active = false;
    }

    public void CloseFarvaleCrossPromotion()
    {
        Constant.LogDesignEvent("CrossPromotion:FarvaleCP:Close");
        farvaleCP.Active = false;
    }
}
