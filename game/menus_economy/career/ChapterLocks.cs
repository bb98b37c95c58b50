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
        var wasOpen = PreferenceManager.getEPUnlocked(chapter);
        PreferenceManager.setEPUnlockedStatus(chapter, Math.Max(way, PreferenceManager.GetEpUnlockedMethod(chapter)));
        // The levels of a locked chapter count as special, and winning those opens no next one. In an open one only those do that are.
        if (!wasOpen)
            foreach (var level in EpisodeMetaManager.instance?.GetLevels(chapter) ?? [])
                level.isSpecialLevel = false;
        Opened?.Invoke(chapter);
    }

    /// <summary>Winning a level opened it, for good. The career marks it as new until he looks at it.</summary>
    public static void Win(int chapter)
    {
        if (!PreferenceManager.getEPUnlocked(chapter))
            PreferenceManager.NewChapter = chapter;
        Open(chapter, ForGood);
    }

    /// <summary>The chapters that a win opens used to be open from the first day. Whoever has begun one keeps it, and so does who has won that level.</summary>
    public static void KeepOldProgress()
    {
        foreach (var chapter in EpisodeMetaManager.instance!.allEpisodes)
        foreach (var (index, level) in chapter.epLevels.Index())
        {
            var opened = level.opensChapter;
            if (opened == 0 || PreferenceManager.getEPUnlocked(opened))
                continue;
            var hasBegun =
                PreferenceManager.getLevelLockingIndexEP(opened) > 1
                || PreferenceManager.GetLevelCompletedStatus(opened, 1)
                || PreferenceManager.getLastPlayedEP() == opened;
            if (hasBegun || PreferenceManager.GetLevelCompletedStatus(chapter.epNum, index + 1))
                Open(opened, ForGood);
        }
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
