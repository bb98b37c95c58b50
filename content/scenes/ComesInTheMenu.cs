namespace Content.Scenes;

/// <summary>Shows its page the next time that nothing lies over the main menu, and so never in play.</summary>
sealed class ComesInTheMenu : Component
{
    [Required]
    public SceneObject Page = null!;

    protected override void OnFrame()
    {
        if (!MainMenu.IsInView)
            return;
        Page.Active = true;
        Object.Active = false;
    }
}
