using static InLevel;

namespace Content.Puzzles;

/// <summary>When an end film begins, the player stands still, the HUD disappears, and she stops looking for him.</summary>
sealed class ClearsTheScreen : Component
{
    protected override void OnEnabled()
    {
        var player = Hub.playerController!;
        Hub.currentLevelBasedUI?.ToggleUI(false);
        Hub.wayPointMovement.ActionForFullScreenCinematics(isLevelEnding: true);
        Hub.neighbourController.DisableLineOfSight();
        player.interactionWithView.Toggle_CheckingWith_View(false);
        player.interactionWithView.SeeNothing();
    }
}
