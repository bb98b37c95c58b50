/// <summary>The footsteps guide's own rewarded ad.</summary>
public class AdmobAdsManagerForSecondRewardedAD : RewardedAdManager
{
    public static AdmobAdsManagerForSecondRewardedAD? instance
    {
        get => field.IfExists();
        private set;
    }

    public string ADMOB_SECOND_REWARDED_AD_ID = "footsteps";

    /// <summary>If true, no request goes out at all, to test what happens when there is no ad.</summary>
    public bool rAD_LoadTest_Off;

    /// <summary>Called with false on every request, and with true when an ad has arrived.</summary>
    public Action<bool>? rewadTypeForFootPrints { get; set; }

    protected override AdUnit Rewarded =>
        field ??= new(this, MainAdUnits.Footsteps)
        {
            Came = _ => rewadTypeForFootPrints?.Invoke(true),
            Paid = (relay, value) => relay.FootStepRewardedAd_OnPaidEvent(value),
            Closed = LoadAgainSoon,
        };

    protected override void OnWake() => instance ??= this;

    protected override void OnStart() => Later(nameof(LoadRewardedVideo), 2);

    public override void LoadRewardedVideo()
    {
        rewadTypeForFootPrints?.Invoke(false);
        if (!rAD_LoadTest_Off)
            Rewarded.Load(ADMOB_SECOND_REWARDED_AD_ID);
    }
}
