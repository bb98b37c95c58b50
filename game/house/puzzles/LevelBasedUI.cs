using static InLevel;

/// <summary>A panel of a level, such as a laptop. While it is open, the player can't move and the HUD is hidden.</summary>
public class LevelBasedUI : Component
{
    /// <summary>If false, the player keeps his controls and the HUD while the panel is open.</summary>
    public bool isTrivialLevelBasedUI = true;

    /// <summary>If true, the panel opens again for a player who was caught and revived.</summary>
    public bool enableAgainOnRevive;

    public void ToggleUI(bool b) => Object.Active = b;

    protected override void OnEnabled()
    {
        Hub.currentLevelBasedUI = this;
        if (!isTrivialLevelBasedUI)
            return;
        ShowControls(false);
        Player.StopPlayerMovementRotation();
    }

    protected override void OnDisabled()
    {
        if (!isTrivialLevelBasedUI || IsHeldByOthers())
            return;
        ShowControls(true);
        Player.ResumePlayerMovementRotation();
    }

    /// <summary>Returns whether something else has taken over the screen and will give the controls back itself:
    /// the end of the level, the teacher's film or the next panel.</summary>
    bool IsHeldByOthers() =>
        Hub.mhud.isLevelCompleted
        || Hub.neighbourController.cameraForFullScreenReaction.ActiveInScene
        || Hub.currentLevelBasedUI is { IsRunning: true, isTrivialLevelBasedUI: true } next && next != this;

    static void ShowControls(bool on)
    {
        Hub.mhud.ToggleHudItems(on);
        Hub.mhud.ToggleInventoryTrayCanvas(on);
        Hub.mhud.HidJoystickControl(on);
    }
}
