using static InLevel;

namespace Content.Screens;

/// <summary>Hides the picture of her while her camera is off.</summary>
sealed class SeenWhileFilmed : Component
{
    protected override void OnFrame()
    {
        if (Get<FadeGroup>() is { } fade)
            fade.Alpha = Hub.secondaryCamera.IsRunning ? 1 : 0;
    }
}
