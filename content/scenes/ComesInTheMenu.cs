namespace Content.Scenes;

/// <summary>
/// Shows a page while the game is starting, or else the next time that nothing covers the main menu.
/// The page never appears during play.
/// </summary>
sealed class ComesInTheMenu : Component
{
    [Required]
    public SceneObject Page = null!;

    protected override void OnFrame()
    {
        var isStarting = Launch.FirstScene.IsActive() && !WidgetLayer.HasModal;
        if (!isStarting && !MainMenu.IsInView)
            return;
        Page.Active = true;
        Object.Active = false;
    }
}
