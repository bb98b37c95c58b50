/// <summary>Through it every screen asks for ads.</summary>
public class MediationHandler : Component
{
    const string Interstitial = "interstitial",
        Rewarded = "rewarded";

    public static MediationHandler? Instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>From now on ads can be loaded.</summary>
    public static event Action? onAdsInitialized;

    /// <summary>The longest wait for a rewarded ad that is still loading, in seconds.</summary>
    public float waitBetweenRewardedNotLoadedRequest = 3;

    /// <summary>Every level may show ads, not only every second one.</summary>
    public bool isOpenBidding = true;

    /// <summary>Panels that point to other games.</summary>
    public SceneObject? smallCrossPromotion,
        largeCrossPromotion;

    bool isLoadingInterstitial,
        isLoadingRewarded;

    protected override void OnWake() => Instance = this;

    protected override void OnStart() => Run(Begin());

    static IEnumerator<Wait> Begin()
    {
        // The remote configuration arrives first, and says which ads there are.
        yield return Wait.RealSeconds(1);
        Constant.isAdmobInitialized = true;
        onAdsInitialized.Raise();
    }

    // -- full-screen ads

    bool IsDueInThisLevel => isOpenBidding || Constant.CurrLevel % 2 == 1;

    public bool IsInterstitialAdReady() => Ads.IsReady(Interstitial);

    public void LoadAd()
    {
        if (!IsDueInThisLevel || isLoadingInterstitial || IsInterstitialAdReady())
            return;
        isLoadingInterstitial = true;
        Ads.Load(Interstitial, AdKind.Interstitial, _ => isLoadingInterstitial = false);
    }

    public void ShowAd()
    {
        if (PreferenceManager.GetAdsStatus() && IsDueInThisLevel)
            ShowInterstitial();
    }

    public virtual void ShowInterstitial()
    {
        if (!IsInterstitialAdReady())
            return;
        Constant.isAppOpenAd_NoDisplay = true;
        Ads.Show(Interstitial, closed: _ => LoadAd(), refused: LoadAd);
    }

    // -- ads for a reward

    public virtual bool IsRewardedAdReady() => Ads.IsReady(Rewarded);

    public bool IsAnyRadAvaiable() => IsRewardedAdReady();

    public void LoaddAllRad() => LoadRewardedVideo();

    public virtual void LoadRewardedVideo()
    {
        if (isLoadingRewarded || IsRewardedAdReady())
            return;
        isLoadingRewarded = true;
        Ads.Load(Rewarded, AdKind.Rewarded, _ => isLoadingRewarded = false);
    }

    /// <summary>Shows an ad and gives the reward for it, or says that there is none. One that is still on its way may be waited for.</summary>
    public void ShowAnyRewardedVideoAd(Action reward, Action? shown, Action? notGiven, string placement, bool loadsNow)
    {
        Constant.PlacementforAds = placement;
        if (IsRewardedAdReady())
            Show();
        else if (loadsNow && Device.IsOnline)
            Run(WaitForAd());
        else
            Refuse(loadsNow ? "There is no internet connection." : "There is no video right now. Please try again.");

        void Show()
        {
            shown?.Invoke();
            Constant.isAppOpenAd_NoDisplay = true;
            Ads.Show(
                Rewarded,
                closed: watched =>
                {
                    LoadRewardedVideo();
                    if (watched)
                        reward();
                    else
                        notGiven?.Invoke();
                },
                refused: () => Refuse("There is no video right now. Please try again.")
            );
        }

        void Refuse(string message)
        {
            Toast.current?.Show(message, 1.5f);
            notGiven?.Invoke();
            LoadRewardedVideo();
        }

        IEnumerator<Wait> WaitForAd()
        {
            LoadRewardedVideo();
            for (var waited = 0f; waited < waitBetweenRewardedNotLoadedRequest && !IsRewardedAdReady(); waited += 0.1f)
                yield return Wait.RealSeconds(0.1f);
            if (IsRewardedAdReady())
                Show();
            else
                Refuse("There is no video right now. Please try again.");
        }
    }

    // -- our other games

    public void ShowCrossPromotion()
    {
        if (!Device.IsOnline || !smallCrossPromotion.Exists())
            return;
        Constant.LogDesignEvent("CrossPromotion:SmallCP:Show");
        smallCrossPromotion.Active = true;
    }

    public void CloseCrossPromotion()
    {
        if (smallCrossPromotion.Exists())
            smallCrossPromotion.Active = false;
    }

    public void ShowFarvaleCrossPromotion()
    {
        if (
            largeCrossPromotion.Exists()
            && Device.IsOnline
            && PreferenceManager.GetAdsStatus()
            && isOpenBidding
            && !IsInterstitialAdReady()
        )
            largeCrossPromotion.Active = true;
    }
}
