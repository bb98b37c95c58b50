/// <summary>The rewarded ad behind the main menu's offer to unlock a chapter.
/// The game never waits for it, and it loads only when the menu asks.</summary>
public class AdmobSmartSegmentationManager : RewardedUnitManager
{
    public static AdmobSmartSegmentationManager? instance
    {
        get => field.IfExists();
        private set;
    }

    public string ADMOB_SmartSegmentationRewardedId = "chapter offer";
    Action? NotifyReward;

    protected override AdUnit Rewarded =>
        field ??= new(this, MainAdUnits.SmartSegmentation)
        {
            Paid = (relay, value) => relay.RewardedAd_OnPaidEvent(value),
            Earned = HandleRewardBasedVideoRewarded,
        };

    public Ad? SmartSegmentationRewardVideo => Rewarded.Held;
    public AdLoadingStatus rAdStatus_smartsegmentation => Rewarded.Status;

    protected override void OnWake() => instance = this;

    protected override void OnStart() => Later(nameof(LoadRewardedVideo_SmartSegmantation), 1);

    public bool IsRewardedAdReady_smartsegmentation() => Rewarded.IsReady;

    public bool NoInventory() => Rewarded.Status == AdLoadingStatus.NoInventory;

    public void LoadRewardedVideo_SmartSegmantation() => Rewarded.Load(ADMOB_SmartSegmentationRewardedId);

    public void CreateAdsObjects(string rewardedAdId) => LoadRewardedVideo_SmartSegmantation();

    /// <summary>Takes the same arguments as <see cref="RewardedAdManager.ShowRewardedVideo"/>, but never runs <paramref name="onAdShown"/>
    /// and never waits.</summary>
    public void ShowRewardedVideo(
        Action? _delegate,
        Action? onAdShown,
        Action? rewardNotGivenDelegate,
        string? Placement,
        bool shouldShowRuntimeLoading
    )
    {
        if (!Rewarded.IsReady)
        {
            Toast.current?.Show("Ad Not Available, Please Try Again", 1.5f);
            rewardNotGivenDelegate?.Invoke();
            // Asks for another ad; otherwise no further try could ever succeed.
            LoadRewardedVideo_SmartSegmantation();
            return;
        }
        NotifyReward = _delegate;
        Constant.PlacementforAds = Placement ?? "";
        Rewarded.Show();
    }

    public void BindRewardedEvents_SmartSegmentation() => BindRewardedEvents(Rewarded.Held);

    public override void HandleRewardBasedVideoRewarded() =>
        Answers.Post(() =>
        {
            Rewarded.Tell(Rewarded.Row.Earning);
            NotifyReward?.Invoke();
            Rewarded.Tell(Rewarded.Row.Earned);
        });
}
