/// <summary>Sits on a button that offers a rewarded ad, and reports once when an ad is available.</summary>
public class RadAvailableCheck : Component
{
    public string Placement = "";

    /// <summary>Only used in the log.</summary>
    public int Chapter;
    public string SubChapter = "";

    protected override void OnStart()
    {
        if (Get<EpisodeManager>() is { } tile)
            Logger.Log($"{Chapter = tile.epNum}  Chapter number");
    }

    protected override void OnEnabled() => CheckRadAvaile();

    /// <summary>Screens call this after they have used an ad, so that the next available ad is reported, too.</summary>
    public void CheckRadAvaile()
    {
        if (Object.ActiveInScene)
            Run(Poll());
    }

    public void Check2ndRadAvaile() => CheckRadAvaile();

    IEnumerator<Wait> Poll()
    {
        do yield return Wait.Seconds(1);
        while (MediationHandler.Instance?.IsAnyRadAvaiable() != true);
        Constant.FirebaseLogRadsEvent(RewardedAdStatus.rewarded_available, Placement, Constant.currentEpisode, Economy.LevelName);
        Logger.Log($"CheckRadAvailable >> {Placement}  {Chapter}  {SubChapter}");
    }
}
