namespace Content.Menus;

/// <summary>A ribbon on the tab of a chapter that a win has opened, until he looks at it.</summary>
sealed class NewChapterMark : Component
{
    public int Chapter;

    [Required]
    public SceneObject Ribbon = null!;

    protected override void OnFrame() => Ribbon.Active = PreferenceManager.NewChapter == Chapter;
}
