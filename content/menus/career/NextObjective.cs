/*
 * Picks the level to announce when the component is enabled, so progress made while it stays
 * enabled isn't shown.
 */
namespace Content.Menus;

/// <summary>Writes what a chapter's newest level is about.</summary>
sealed class NextObjective : Component
{
    public int Chapter;

    protected override void OnEnabled()
    {
        var levels = EpisodeMetaManager.instance!.GetLevels(Chapter)!;
        // The count of passed levels serves as a zero-based index: after 3 passed it picks the
        // fourth, and past the end it gives null.
        var newest = levels.ElementAtOrDefault(ChapterLocks.LevelsPassed(Chapter));
        Get<Label>()!.Text = newest?.objective ?? "All done.\nShe will never forget it.";
    }
}
