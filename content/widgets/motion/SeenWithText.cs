namespace Content.Widgets;

/// <summary>For an icon beside a text, such as the pencil beside an instruction: hides the icon while the text is empty.</summary>
sealed class SeenWithText : Component
{
    /// <summary>A button with the same icon, if there is one. While that button is hidden, so is this icon,
    /// because it would promise help that the player can't get now.</summary>
    public SceneObject? SameAs;

    protected override void OnFrame()
    {
        if (Get<FadeGroup>() is { } fade)
            fade.Alpha = Object.Parent?.Get<Label>() is { Text: "" } || SameAs is { ActiveInScene: false } ? 0 : 1;
    }
}
