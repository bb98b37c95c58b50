using static InLevel;

namespace Content.Screens;

/// <summary>Hides something that can wait until her film is over.</summary>
sealed class GoneInFilms : Component
{
    protected override void OnEnabled() => OnFrame();

    protected override void OnFrame()
    {
        if (Get<FadeGroup>() is { } fade)
            fade.Alpha = Hub.wayPointMovement.isCameraEnlarged || Hub.neighbourController.HoldsHim ? 0 : 1;
    }
}
