/// <summary>Unlocks a chapter that the player got as a daily gift.</summary>
public class UnlockChapterOnReward : Component
{
    public static UnlockChapterOnReward? Instance
    {
        get => field.IfExists();
        private set;
    }

    protected override void OnWake() => Instance = this;

    /// <returns>0 if the chapter can be opened by ads, otherwise 1.</returns>
    public int CheckChapterUnlockingMethod(int EpisodeNum) => Record(EpisodeNum).canUnlockByRads ? 0 : 1;

    public void UnlockChapter(int EpisodeNum)
    {
        if (CheckChapterUnlockingMethod(EpisodeNum) == 1)
        {
            ChapterLocks.Open(EpisodeNum, ChapterLocks.ForGood);
            return;
        }
        var chapter = Record(EpisodeNum);
        for (var i = 0; i < chapter.radNumToUnlock; i++)
            PreferenceManager.DeductEpRadCount(EpisodeNum);
        Economy.Say("New chapter: " + chapter.epName);
        Constant.LogDesignEvent($"MainMenu:LevelScreen:Episode{EpisodeNum}:UnlockedSuccessfully");
        ChapterLocks.Open(EpisodeNum, ChapterLocks.ByAds);
    }

    static EpisodeMeta Record(int chapter) => EpisodeMetaManager.instance!.GetSpecificEpisodeMeta(chapter)!;
}
