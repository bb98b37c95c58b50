namespace Content.Menus;

/// <summary>A ribbon on the tab of a chapter that a win has opened. It stays until the player looks at the chapter.</summary>
sealed class NewChapterMark : Component
{
    public int Chapter;

    [Required]
    public SceneObject Ribbon = null!;

    protected override void OnFrame() => Ribbon.Active = PreferenceManager.NewChapter == Chapter;
}
