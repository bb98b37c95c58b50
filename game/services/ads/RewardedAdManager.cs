/// <summary>Shows a rewarded ad and gives the reward. If no ad is ready, waits briefly for one, or says that there is none.</summary>
public abstract class RewardedAdManager : RewardedUnitManager
{
    /// <summary>Covers the screen while the player waits for an ad to load.</summary>
    [Required]
    public SceneObject waitingScreen = null!;

    /// <summary>The longest wait for an ad to load, in real seconds.</summary>
    public float waitBetweenRewardedNotLoadedRequest = 3;

    public string messageOnNoInternetConected = "Ad not available. Please check your internet",
        messageOnTryAgain = "Ad Not Available, Please Try Again";

    Action? NotifyReward,
        rewardedDelegateCache,
        actionOnAdShown,
        actionOnRewardNotGiven;
    string? RewardedPlacementCache;

    /// <summary>The name in the <see cref="Till"/> of an ad that he has watched to its end without getting its reward,
    /// because the window was closed first. The next reward offered in the same place costs no ad.</summary>
    string WatchedHere => "Ad " + RewardedPlacementCache;

    public bool isRuntimeAdLoading { get; private set; }
    public AdLoadingStatus rAdStatus => Rewarded.Status;
    public Ad? rewardBasedVideo => Rewarded.Held;

    /// <summary>The delay between earning a reward and getting it, in game seconds.</summary>
    protected virtual float RewardDelay => 0;

    public bool IsRewardedAdReady() => Rewarded.IsReady;

    public abstract void LoadRewardedVideo();

    /// <summary>Shows an ad and gives the reward. If the ad is closed early or fails to open, there is no reward,
    /// and <paramref name="rewardNotGivenDelegate"/> doesn't run either.</summary>
    /// <param name="_delegate">Gives the reward. It runs in the frame after the ad has been watched to the end.</param>
    /// <param name="onAdShown">Runs just before the ad opens.</param>
    /// <param name="rewardNotGivenDelegate">Runs when there is no ad to show.</param>
    /// <param name="Placement">Where the ad was offered.</param>
    /// <param name="shouldShowRuntimeLoading">Whether to wait for an ad that hasn't loaded yet.</param>
    public void ShowRewardedVideo(
        Action? _delegate,
        Action? onAdShown,
        Action? rewardNotGivenDelegate,
        string? Placement,
        bool shouldShowRuntimeLoading
    ) => Offer(Rewarded, _delegate, onAdShown, rewardNotGivenDelegate, Placement, shouldShowRuntimeLoading);

    protected void Offer(AdUnit unit, Action? reward, Action? shown, Action? notGiven, string? placement, bool mayWait)
    {
        actionOnAdShown = shown;
        RewardedPlacementCache = placement;
        if (Till.Owes(WatchedHere) != null)
        {
            NotifyReward = reward;
            Answers.Post(CallReward);
            return;
        }
        if (unit.IsReady)
        {
            shown?.Invoke();
            NotifyReward = reward;
            Announce(unit, placement ?? "");
            unit.Watched = () => Till.Keep(WatchedHere);
            unit.Earned = () => HandOver(unit);
            unit.Show();
            return;
        }

        actionOnRewardNotGiven = notGiven;
        if (!mayWait)
        {
            GiveUp(unit, messageOnTryAgain);
            LoadRewardedVideo();
        }
        else if (Constant.isInternetReachable)
        {
            rewardedDelegateCache = reward;
            LoadAdOnRuntime();
        }
        else
        {
            LogWaitingScreen("InternetNotAvailable");
            GiveUp(unit, messageOnNoInternetConected);
        }
        unit.Tell(unit.Row.NotReady);
    }

    /// <summary>Lets the rest of the game know that this ad is about to be shown, and where.</summary>
    protected virtual void Announce(AdUnit unit, string placement) => Constant.PlacementforAds = placement;

    // -- the reward

    void HandOver(AdUnit unit)
    {
        unit.Tell(unit.Row.Earning, NotifyReward?.Method.Name);
        // The reward comes before anything can be pressed;
        // otherwise a quick player could pay coins for what he has just earned with the ad.
        if (RewardDelay == 0)
            Answers.Post(CallReward);
        else
            Later(nameof(CallReward), RewardDelay);
        unit.Tell(unit.Row.Earned);
    }

    public void CallReward()
    {
        Till.Used(WatchedHere);
        NotifyReward?.Invoke();
    }

    // -- no ad

    void GiveUp(AdUnit unit, string message)
    {
        Say(message);
        NotAvailable(unit);
    }

    protected virtual void Say(string message) => Toast.current?.Show(message, 1.5f);

    public void OnRewardedAdNotAvailable() => NotAvailable(Rewarded);

    protected void NotAvailable(AdUnit unit)
    {
        var notGiven = actionOnRewardNotGiven;
        actionOnAdShown = actionOnRewardNotGiven = rewardedDelegateCache = null;
        notGiven?.Invoke();
        unit.Tell(unit.Row.NotGiven);
    }

    // -- waiting for an ad

    public void LoadAdOnRuntime()
    {
        isRuntimeAdLoading = true;
        waitingScreen.Active = true;
        LogWaitingScreen("Show");
        var isOnItsWay = rAdStatus == AdLoadingStatus.Loading;
        LogWaitingScreen(isOnItsWay ? "AlreadyLoading" : "AdRequest");
        if (!isOnItsWay)
            LoadRewardedVideo();
        // A second request replaces the first one; otherwise the wait would end twice.
        Stop(nameof(WaitingScreenRoutine));
        Run(nameof(WaitingScreenRoutine));
    }

    public IEnumerator<Wait> WaitingScreenRoutine()
    {
        const float Poll = 0.5f;
        var hasCome = false;
        for (var waited = 0f; !hasCome && waited < waitBetweenRewardedNotLoadedRequest; waited += Poll)
        {
            yield return Wait.RealSeconds(Poll);
            hasCome = IsRewardedAdReady();
        }
        LogWaitingScreen("Close");
        waitingScreen.Active = false;
        if (hasCome)
        {
            LogWaitingScreen("AdDisplayed");
            ShowRewardedVideo(rewardedDelegateCache, actionOnAdShown, null, RewardedPlacementCache, shouldShowRuntimeLoading: true);
        }
        else
        {
            GiveUp(Rewarded, messageOnTryAgain);
            LogWaitingScreen("AdNotLoaded");
        }
        isRuntimeAdLoading = false;
    }

    public virtual void LogWaitingScreen(string log) => Constant.LogDesignEvent("AdSpinner:" + log);

    protected void LoadAgainSoon() => Later(nameof(LoadRewardedVideo), 2);
}
