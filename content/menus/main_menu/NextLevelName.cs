namespace Content.Menus;

/// <summary>Writes which level waits in the chapter that was played last.</summary>
sealed class NextLevelName : Component
{
    protected override void OnEnabled()
    {
        var chapter = EpisodeMetaManager.instance!.GetSpecificEpisodeMeta(PreferenceManager.getLastPlayedEP())!;
        var newest = PreferenceManager.getLevelLockingIndexEP(chapter.epNum);
        var next = chapter.epLevels.FindIndex(Math.Clamp(newest - 1, 0, chapter.epLevels.Count), level => level.levelNames.Count > 0);
        Get<Label>()!.Text = next < 0 ? "A new chapter waits" : $"Level {next + 1}  ·  {chapter.epLevels[next].name}";
    }
}
