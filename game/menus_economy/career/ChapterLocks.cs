/// <summary>Opens chapters, whichever way they were earned, and knows how far the player is in each.</summary>
public static class ChapterLocks
{
    /// <summary>How a chapter was opened, as it is saved. One that was opened by ads closes again when the configuration drops it.</summary>
    public const int ByAds = 1,
        ForGood = 2;

    /// <summary>A chapter was opened; the number says which.</summary>
    public static event Action<int>? Opened;

    public static void Open(int chapter, int way)
    {
        PreferenceManager.setEPUnlockedStatus(chapter, Math.Max(way, PreferenceManager.GetEpUnlockedMethod(chapter)));
        // The levels of a locked chapter count as special, and winning those opens no next one.
        foreach (var level in EpisodeMetaManager.instance?.GetLevels(chapter) ?? [])
            level.isSpecialLevel = false;
        Opened?.Invoke(chapter);
    }

    /// <summary>How many of its levels lie behind the player. A special level that is won counts, though it opens no next one.</summary>
    public static int LevelsPassed(int chapter)
    {
        var newest = PreferenceManager.getLevelLockingIndexEP(chapter);
        var levels = EpisodeMetaManager.instance!.GetLevels(chapter)!;
        if (newest > levels.Count)
            return levels.Count;
        var isWonSpecial = newest > 0 && levels[newest - 1].isSpecialLevel && PreferenceManager.GetLevelCompletedStatus(chapter, newest);
        return isWonSpecial ? newest : Math.Max(0, newest - 1);
    }
}
