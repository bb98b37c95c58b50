using static InLevel;

namespace Content.Screens;

/// <summary>Hides a part of the HUD while a film of her fills the screen, or while she is holding the player.</summary>
sealed class GoneInFilms : Component
{
    protected override void OnEnabled() => OnFrame();

    protected override void OnFrame()
    {
        if (Get<FadeGroup>() is { } fade)
            fade.Alpha = Hub.wayPointMovement.isCameraEnlarged || Hub.neighbourController.HoldsHim ? 0 : 1;
    }
}
