namespace Content.Widgets;

/// <summary>Shown only while its button can be used; it fades in and out.</summary>
sealed class SeenWhileUsable : Component
{
    const float Fading = 0.25f;

    protected override void OnFrame()
    {
        if (Get<FadeGroup>() is not { } fade || Get<Button>() is not { } button)
            return;
        var wanted = button.IsUsable ? 1 : 0;
        fade.Alpha += Math.Clamp(wanted - fade.Alpha, -Fading, Fading);
        // The hidden button must not react to its key, because another button might need that key.
        fade.TakesPointer = button.IsUsable;
    }
}
