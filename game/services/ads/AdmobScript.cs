/// <summary>For testing ads: shows whether <see cref="MediationHandler"/> has a rewarded ad, and requests one.</summary>
public class AdmobScript : Component
{
    public Label? rewardedVideoStatus;

    static MediationHandler? handler => MediationHandler.Instance;

    protected override void OnFrame()
    {
        // Asks anew in each frame, so the label follows loading and showing. Without a handler it
        // keeps its last text.
        if (handler != null)
            rewardedVideoStatus?.Text = handler.IsRewardedAdReady() ? "Rewarded Video: Loaded" : "Rewarded Video: Not Loaded";
    }

    public void LoadRewardedAd() => handler?.LoadRewardedVideo();

    public void RewardingUser() => LoadRewardedAd();

    public void RewardUser() => LoadRewardedAd();

    public void SimpleRewardedAd() => Logger.Log("SimpleRewardTheUser No CoRoutine ");

    public void RewardMethod() => Logger.Log("Reward User");

    public void RewardingMethod() => Logger.Log("Rewarding User");

    public IEnumerator<Wait> RewardRoutine()
    {
        RewardingMethod();
        yield return Wait.Seconds(1);
    }

    /// <summary>
    /// Never finishes by itself: each round waits for RewardRoutine, which logs one line and pauses
    /// a second, so it logs about once a second until it is stopped.
    /// </summary>
    public IEnumerator<Wait> RewardGivingRoutine()
    {
        while (true)
            yield return Wait.For(Run(RewardRoutine()));
    }
}
