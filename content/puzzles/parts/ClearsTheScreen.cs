namespace Content.Puzzles;

/// <summary>An end film begins: the player stands still, the HUD goes, and she looks for him no more.</summary>
sealed class ClearsTheScreen : Component
{
    protected override void OnEnabled()
    {
        if (GameManager.Instance is not { } hub)
            return;
        hub.currentLevelBasedUI?.ToggleUI(false);
        hub.wayPointMovement?.ActionForFullScreenCinematics(isLevelEnding: true);
        hub.playerController?.StopPlayerMovementRotation();
        hub.neighbourController?.DisableLineOfSight();
        hub.playerController?.interactionWithView?.Toggle_CheckingWith_View(false);
        hub.playerController?.interactionWithView?.SeeNothing();
    }
}
