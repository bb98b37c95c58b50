namespace Content.Menus;

/// <summary>Writes the name of the next level in the chapter that was played last.</summary>
sealed class NextLevelName : Component
{
    protected override void OnEnabled()
    {
        var chapter = EpisodeMetaManager.instance!.GetSpecificEpisodeMeta(PreferenceManager.getLastPlayedEP())!;
        var next = ChapterLocks.LevelsPassed(chapter.epNum);
        Get<Label>()!.Text = next == chapter.epLevels.Count ? "A new chapter waits" : $"Level {next + 1}  ·  {chapter.epLevels[next].name}";
    }
}
