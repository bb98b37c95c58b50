namespace Content.Screens;

/// <summary>Shows the name of the level that was just played.</summary>
sealed class LevelTitle : Component
{
    protected override void OnEnabled()
    {
        if (Get<Label>() is { } label)
            label.Text = EpisodeMetaManager.instance?.GetSpecificLevelMeta(Constant.currentEpisode, Constant.CurrLevel)?.name ?? "";
    }
}
