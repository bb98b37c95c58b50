using static InLevel;

namespace Content.Puzzles;

/// <summary>Closes a puzzle's screen when a film of the teacher fills the window, so that the player doesn't miss the film.</summary>
sealed class GivesWayToFilms : Component
{
    protected override void OnLateFrame()
    {
        if (Hub.neighbourController.cameraForFullScreenReaction.ActiveInScene)
            Object.Active = false;
    }
}
