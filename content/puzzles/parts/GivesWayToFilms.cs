using static InLevel;

namespace Content.Puzzles;

/// <summary>A puzzle's screen closes when the teacher fills the window: nobody should miss that.</summary>
sealed class GivesWayToFilms : Component
{
    protected override void OnLateFrame()
    {
        if (Hub.neighbourController.cameraForFullScreenReaction.ActiveInScene)
            Object.Active = false;
    }
}
