using static InLevel;

namespace Content.Screens;

/// <summary>The photo of her is gone while nobody takes it.</summary>
sealed class SeenWhileFilmed : Component
{
    protected override void OnFrame()
    {
        if (Get<FadeGroup>() is { } fade)
            fade.Alpha = Hub.secondaryCamera.IsRunning ? 1 : 0;
    }
}
