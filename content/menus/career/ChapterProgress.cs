namespace Content.Menus;

/// <summary>Writes how many of a chapter's levels the player has passed, and fills a bar to match.</summary>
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
        int all = EpisodeMetaManager.instance!.GetLevels(Chapter)!.Count,
            passed = ChapterLocks.LevelsPassed(Chapter);
        Get<Label>()!.Text = $"{passed} / {all}";
        Bar?.FillAmount = passed / (float)all;
    }
}
