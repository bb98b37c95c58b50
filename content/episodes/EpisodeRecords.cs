namespace Content.Episodes;

/// <summary>The chapters as the game reads them.</summary>
static class EpisodeRecords
{
    /// <summary>Helps in any level. What the prank itself needs lies in the level for free, and isn't sold before it.</summary>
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
            // All of them: the pages of all levels remember one last price, and a lower one counts anew what is left to watch.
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
