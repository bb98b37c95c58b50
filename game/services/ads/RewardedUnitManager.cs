/// <summary>Shows the ads that the player watches for a reward.</summary>
public abstract class RewardedUnitManager : AdManager
{
    /// <summary>
    /// The base class reads status, errors and the held ad through this property, so an override
    /// must return the same unit each time; the managers below build it once and keep it.
    /// </summary>
    protected abstract AdUnit Rewarded { get; }

    public string latestRewardedErrorMessage => Rewarded.LatestError;

    // -- single steps, for code that controls the ad unit itself

    public void BindRewardedEvents(Ad? rewardBasedVideos) => Rewarded.Bind(rewardBasedVideos);

    public void HandleRewardBasedVideoLoaded() => ByHand(Rewarded.OnLoaded);

    public void HandleRewardBasedVideoFailedToLoad(string error) => ByHand(() => Rewarded.OnNoInventory(error));

    public void HandleRewardedAdFailedToShow() => ByHand(() => Rewarded.Hear(AdMoment.Refused));

    public void HandleRewardBasedVideoOpened() => ByHand(() => Rewarded.Hear(AdMoment.Opened));

    public void HandleRewardBasedVideoStarted() => ByHand(Rewarded.OnStarted);

    public void HandleRewardBasedVideoClosed() => ByHand(() => Rewarded.Hear(AdMoment.Closed));

    /// <summary>
    /// Bypasses ByHand, so overriding that method doesn't affect this step; the portrait manager
    /// overrides both.
    /// </summary>
    public virtual void HandleRewardBasedVideoRewarded() => Rewarded.Hear(AdMoment.Earned);

    /// <summary>
    /// Runs the step at once; an override can wrap it, for example to report it under another row.
    /// </summary>
    protected virtual void ByHand(Action step) => step();
}
