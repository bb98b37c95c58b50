namespace Content.Widgets;

/// <summary>For an icon beside a text, such as the pencil beside an instruction: hides the icon while the text is empty.</summary>
sealed class SeenWithText : Component
{
    protected override void OnFrame()
    {
        if (Get<FadeGroup>() is { } fade)
            fade.Alpha = Object.Parent?.Get<Label>() is { Text: "" } ? 0 : 1;
    }
}
