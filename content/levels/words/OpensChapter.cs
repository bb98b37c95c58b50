namespace Content.Levels;

/// <summary>Switched on with the win of a chapter's last level, it opens the next chapter.</summary>
sealed class OpensChapter : Component
{
    public int Number;

    protected override void OnEnabled() => UnlockChapterOnReward.Instance!.UnlockChapter(Number);
}
