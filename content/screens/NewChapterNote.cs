namespace Content.Screens;

/// <summary>Says on the page for a won level which chapter the win has opened.</summary>
sealed class NewChapterNote : Component
{
    [Required]
    public Label Says = null!;

    protected override void OnEnabled()
    {
        var opened = EpisodeMetaManager.instance!.GetSpecificLevelMeta(Constant.currentEpisode, Constant.CurrLevel)!.opensChapter;
        Says.Object.Parent!.Active = opened > 0 && opened == PreferenceManager.NewChapter;
        if (opened > 0)
            Says.Text = $"New chapter: {EpisodeMetaManager.instance.GetSpecificEpisodeMeta(opened)!.epName}";
    }
}
