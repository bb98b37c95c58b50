namespace Content.Episodes;

/// <summary>Converts the chapters and their levels into the records that the game reads.</summary>
static class EpisodeRecords
{
    /// <summary>
    /// Recommended before every level, because they always help. What a prank needs isn't listed: it can be found in its level for free.
    /// </summary>
    static readonly ItemName[] alwaysGood = [ItemName.LOCKPICK, ItemName.SWEETBOX];

    public static List<EpisodeMeta> All => Resources.Get<List<EpisodeMeta>>("Episodes")!;

    [Resource("Episodes")]
    static List<EpisodeMeta> Make() => Chapters.All.Select(Record).ToList();

    static EpisodeMeta Record(Chapter chapter) =>
        new()
        {
            Name = $"Episode {chapter.Number}",
            epNum = chapter.Number,
            epName = chapter.Name,
            canUnlockByRads = chapter.OpensForAds,
            isDLC = chapter.Missions.Any(m => m.IsDownloaded),
            // True for all chapters, so that every level costs the same number of ads.
            // If one cost fewer, opening its page would reset the number of ads that are left to watch.
            ShouldMetaSetFromGARemoteConfig = true,
            epLevels = chapter.Missions.Select(Record).ToList(),
        };

    static LevelsList Record(Mission mission) =>
        new()
        {
            name = mission.Name,
            objective = mission.Objective,
            isFromDLC = mission.IsDownloaded,
            isSpecialLevel = mission.IsSpecial,
            isTutorialLevel = mission.IsLesson,
            opensChapter = mission.OpensChapter,
            levelNames = [.. mission.Templates],
        };

    [Resource("LevelRecommendations")]
    static LevelRecommendedItems Recommendations() =>
        new()
        {
            levelRecommendedItems = Chapters
                .All.SelectMany(chapter =>
                    chapter.Missions.Select(
                        (mission, i) =>
                            new LevelWithRecommendations
                            {
                                LevelName = mission.Name,
                                LevelIndex = i + 1,
                                EpisodeIndex = chapter.Number,
                                levelRecommendedItems = [.. alwaysGood],
                                importantLevelItems = [.. mission.Needs],
                            }
                    )
                )
                .ToList(),
        };
}
