/// <summary>Opens chapters, however they were earned, and knows how far the player is in each.</summary>
public static class ChapterLocks
{
    /// <summary>The saved values for how a chapter was opened.
    /// A chapter opened by ads closes again when the remote configuration no longer lists it.</summary>
    public const int ByAds = 1,
        ForGood = 2;

    /// <summary>Raised when a chapter is opened, with its number.</summary>
    public static event Action<int>? Opened;

    public static void Open(int chapter, int way)
    {
        var wasOpen = PreferenceManager.getEPUnlocked(chapter);
        PreferenceManager.setEPUnlockedStatus(chapter, Math.Max(way, PreferenceManager.GetEpUnlockedMethod(chapter)));
        // In a chapter that can be opened by ads, all levels are marked as special until it is open.
        // The marks must go now, because winning a special level doesn't open the next one.
        if (!wasOpen)
            foreach (var level in EpisodeMetaManager.instance?.GetLevels(chapter) ?? [])
                level.isSpecialLevel = false;
        Opened?.Invoke(chapter);
    }

    /// <summary>Permanently opens a chapter, because the player has won the level that opens it.
    /// The career screen marks the chapter as new until he looks at it.</summary>
    public static void Win(int chapter)
    {
        if (!PreferenceManager.getEPUnlocked(chapter))
        {
            PreferenceManager.NewChapter = chapter;
            PassOnAds(chapter);
        }
        Open(chapter, ForGood);
    }

    /// <summary>The ads that he has watched for a chapter count for the next locked ones if a win opens the chapter before the last ad does.</summary>
    static void PassOnAds(int from)
    {
        var own = Saved.EpisodeAdsLeft(from);
        var watched = own.Default - own.Value;
        foreach (var locked in EpisodeMetaManager.instance!.allEpisodes)
        {
            if (locked.epNum == from || !locked.canUnlockByRads || PreferenceManager.getEPUnlocked(locked.epNum))
                continue;
            var left = Saved.EpisodeAdsLeft(locked.epNum);
            var counted = Math.Clamp(watched, 0, Math.Max(0, left.Value - 1));
            left.Add(-counted);
            watched -= counted;
        }
        own.Forget();
    }

    /// <summary>Opens chapters that were open from the start in earlier versions,
    /// if the player has begun them or has won the level that opens them now.</summary>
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

    /// <summary>How many of the chapter's levels the player has passed.
    /// A special level counts too once it is won, though it doesn't open the next one.</summary>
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
