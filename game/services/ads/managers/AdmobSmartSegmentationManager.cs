/// <summary>The rewarded ad behind the main menu's offer to unlock a chapter. It is never waited for, and loads only when the menu asks.</summary>
public class AdmobSmartSegmentationManager : AdManager
{
    public static AdmobSmartSegmentationManager? instance
    {
        get => field.IfExists();
        private set;
    }

    public string ADMOB_SmartSegmentationRewardedId = "chapter offer";
    Action? NotifyReward;

    AdUnit Unit =>
        field ??= new(this, MainAdUnits.SmartSegmentation)
        {
            Paid = (relay, value) => relay.RewardedAd_OnPaidEvent(value),
            Earned = HandleRewardBasedVideoRewarded,
        };

    public Ad? SmartSegmentationRewardVideo => Unit.Held;
    public AdLoadingStatus rAdStatus_smartsegmentation => Unit.Status;

    protected override void OnWake() => instance = this;

    protected override void OnStart() => Later(nameof(LoadRewardedVideo_SmartSegmantation), 1);

    public bool IsRewardedAdReady_smartsegmentation() => Unit.IsReady;

    public bool NoInventory() => Unit.Status == AdLoadingStatus.NoInventory;

    public void LoadRewardedVideo_SmartSegmantation() => Unit.Load(ADMOB_SmartSegmentationRewardedId);

    public void CreateAdsObjects(string rewardedAdId) => LoadRewardedVideo_SmartSegmantation();

    /// <summary>Takes the arguments of every rewarded show, but never runs <paramref name="onAdShown"/> and never waits.</summary>
    public void ShowRewardedVideo(
        Action? _delegate,
        Action? onAdShown,
        Action? rewardNotGivenDelegate,
        string? Placement,
        bool shouldShowRuntimeLoading
    )
    {
        if (!Unit.IsReady)
        {
            Toast.current?.Show("Ad Not Available, Please Try Again", 1.5f);
            rewardNotGivenDelegate?.Invoke();
            return;
        }
        NotifyReward = _delegate;
        Constant.PlacementforAds = Placement ?? "";
        Unit.Show();
    }

    public void HandleRewardBasedVideoRewarded() =>
        Answers.Post(() =>
        {
            Unit.Tell(Unit.Row.Earning);
            NotifyReward?.Invoke();
            Unit.Tell(Unit.Row.Earned);
        });
}
