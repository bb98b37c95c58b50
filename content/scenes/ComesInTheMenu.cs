namespace Content.Scenes;

/// <summary>Shows its page while the game starts, or else the next time that nothing lies over the main menu: never in play.</summary>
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
