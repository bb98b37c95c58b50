using System.Globalization;

/// <summary>Holds all chapters and their levels.</summary>
public class EpisodeMetaManager : Component
{
    public static EpisodeMetaManager? instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>Chapter n is at index n - 1.</summary>
    public List<EpisodeMeta> allEpisodes = [];

    protected override void OnWake() => instance = this;

    // -- look-ups; a number that is out of range returns the first or the last entry

    public EpisodeMeta? GetSpecificEpisodeMeta(int epNum) => Nearest(allEpisodes, epNum);

    public LevelsList? GetSpecificLevelMeta(int epNum, int levelNum) => Nearest(GetLevels(epNum), levelNum);

    public List<LevelsList>? GetLevels(int epNum) => GetSpecificEpisodeMeta(epNum)?.epLevels;

    public string GetLevelObjective(int epNum, int levelNum) => GetSpecificLevelMeta(epNum, levelNum)?.objective ?? "";

    public bool IsSpecialLevel(int epNum, int levelNum) => GetSpecificLevelMeta(epNum, levelNum)?.isSpecialLevel == true;

    public bool IsLevelDLC(int epNum, int levelNum) => GetSpecificLevelMeta(epNum, levelNum)?.isFromDLC == true;

    public bool IsLastLevelOfEpisode(int epNum, int levelNum) => levelNum == GetLevels(epNum)?.Count;

    static T? Nearest<T>(List<T>? list, int number)
        where T : class => list is { Count: > 0 } ? list[Math.Clamp(number, 1, list.Count) - 1] : null;

    // -- changes made by the remote configuration

    /// <summary>Applies the list of chapters that can be opened with rewarded ads, such as "7,9,12".
    /// If a chapter was opened that way but is no longer listed, it is locked again.</summary>
    public void UpdateEpisodesLockStatus(string chapters)
    {
        var listed = chapters.Split(',');
        foreach (var episode in allEpisodes)
        {
            if (episode.epNum == 1)
                continue;
            if (listed.Contains(episode.epNum.ToString(CultureInfo.InvariantCulture)))
            {
                if (PreferenceManager.getEPUnlocked(episode.epNum))
                    continue;
                episode.canUnlockByRads = true;
                MarkSpecial(episode, true);
                continue;
            }
            if (PreferenceManager.GetEpUnlockedMethod(episode.epNum) == 1)
            {
                PreferenceManager.setEPUnlockedStatus(episode.epNum, 0);
                PreferenceManager.setLevelLockingIndexEP(episode.epNum, 1);
                MarkSpecial(episode, false);
            }
            episode.canUnlockByRads = false;
        }
    }

    static void MarkSpecial(EpisodeMeta episode, bool special)
    {
        foreach (var level in episode.epLevels)
            level.isSpecialLevel = special;
    }

    /// <summary>Sets the cost of each level of a chapter, in ads and in stars, from the remote configuration.
    /// Throws if either cost isn't a number, or if the chapter is above 18.</summary>
    public void SetLevelsMetaFromGARemoteConfig(int epNum)
    {
        var ads = Constant.RadValuesForUnlockingLevels[0];
        var stars = Constant.RadValuesForUnlockingLevels[1];
        Constant.StarValuesForUnlockingLevels[epNum - 1] = stars;
        foreach (var level in GetLevels(epNum) ?? [])
        {
            level.unlockByRadsCount = int.Parse(ads!, CultureInfo.InvariantCulture);
            level.unlockByStarsCount = int.Parse(stars!, CultureInfo.InvariantCulture);
        }
    }
}
