namespace Content.Menus;

/// <summary>Writes how many of a chapter's levels lie behind the player, and fills a bar so far.</summary>
sealed class ChapterProgress : Component
{
    public int Chapter;
    public Image? Bar;

    int shownFor;

    protected override void OnEnabled() => OnFrame();

    protected override void OnFrame()
    {
        var newest = PreferenceManager.getLevelLockingIndexEP(Chapter);
        if (newest == shownFor)
            return;
        shownFor = newest;
        var levels = EpisodeMetaManager.instance!.GetLevels(Chapter)!;
        int all = levels.Count(IsBuilt),
            passed = levels.Take(newest - 1).Count(IsBuilt);
        Get<Label>()!.Text = $"{passed} / {all}";
        Bar?.FillAmount = passed / (float)all;

        static bool IsBuilt(LevelsList level) => level.levelNames.Count > 0;
    }
}
