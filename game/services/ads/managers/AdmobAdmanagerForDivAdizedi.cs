/// <summary>The ads of the school game.</summary>
public class AdmobAdmanagerForDivAdizedi : RewardedAdManager
{
    public static AdmobAdmanagerForDivAdizedi? instance
    {
        get => field.IfExists();
        private set;
    }

    public AdmobIds ADMOB_ANDROID_ID = new() { ADMOB_INTERTITIAL_AD_ID = "school interstitial", ADMOB_REWARDED_AD_ID = "school rewarded" };

    /// <summary>
    /// Both endings switch off the no-thanks screen, so it can't stay open after a refused ad.
    /// Neither handler requests another interstitial.
    /// </summary>
    AdUnit Interstitial =>
        field ??= new(this, SchoolAdUnits.SchoolInterstitial)
        {
            Paid = (relay, value) => relay.InterstitialAd_OnPaidEventScufflewick(value),
            Closed = HideNoThanks,
            Refused = HideNoThanks,
        };

    /// <summary>
    /// After a closed ad the screen is switched off and the next ad is requested 2 seconds later; a
    /// refused ad only switches the screen off. The cast is needed because C# can't add two method
    /// groups without a delegate type.
    /// </summary>
    protected override AdUnit Rewarded =>
        field ??= new(this, SchoolAdUnits.SchoolRewarded)
        {
            Paid = (relay, value) => relay.RewardedAd_OnPaidEventScufflewick(value),
            Closed = (Action)HideNoThanks + LoadAgainSoon,
            Refused = HideNoThanks,
        };

    public Ad? interstitial => Interstitial.Held;
    public AdLoadingStatus iAdStatus => Interstitial.Status;

    /// <summary>
    /// The manager that wakes last takes over, unlike the portrait manager, which keeps an existing
    /// one.
    /// </summary>
    protected override void OnWake() => instance = this;

    protected override void OnStart()
    {
        LoadInterstitial();
        LoadRewardedVideo();
    }

    public bool IsInterstitialAdReady() => Interstitial.IsReady;

    public void LoadInterstitial() => Interstitial.Load(ADMOB_ANDROID_ID.ADMOB_INTERTITIAL_AD_ID);

    public void ShowInterstitial() => Interstitial.Show();

    public void DestroyInterstitial() => Interstitial.Release("Interstitial is Destroyed");

    /// <summary>
    /// The base class also calls this, when an offer finds no ad and, by name, from LoadAgainSoon.
    /// </summary>
    public override void LoadRewardedVideo() => Rewarded.Load(ADMOB_ANDROID_ID.ADMOB_REWARDED_AD_ID);

    public void DestroyRewardedVideo() => Rewarded.Release("Rewarded is Destroyed");

    /// <summary>
    /// Does nothing while there is no UIManager, since an ad can end without that screen's owner.
    /// </summary>
    static void HideNoThanks() => badStundent.UIManager.instance?.noThanksAdScreen.Switch(false);
}
