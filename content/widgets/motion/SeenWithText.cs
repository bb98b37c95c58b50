namespace Content.Widgets;

/// <summary>Shown only while the text that it belongs to isn't empty.</summary>
sealed class SeenWithText : Component
{
    protected override void OnFrame()
    {
        if (Get<FadeGroup>() is { } fade)
            fade.Alpha = Object.Parent?.Get<Label>() is { Text: "" } ? 0 : 1;
    }
}
