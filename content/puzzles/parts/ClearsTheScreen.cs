using static InLevel;

namespace Content.Puzzles;

/// <summary>An end film begins: the player stands still, the HUD goes, and she looks for him no more.</summary>
sealed class ClearsTheScreen : Component
{
    protected override void OnEnabled()
    {
        var player = Hub.playerController!;
        Hub.currentLevelBasedUI?.ToggleUI(false);
        Hub.wayPointMovement.ActionForFullScreenCinematics(isLevelEnding: true);
        player.StopPlayerMovementRotation();
        Hub.neighbourController.DisableLineOfSight();
        player.interactionWithView.Toggle_CheckingWith_View(false);
        player.interactionWithView.SeeNothing();
    }
}
