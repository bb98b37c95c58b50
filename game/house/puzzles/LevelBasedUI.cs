using static InLevel;

/// <summary>A panel of a level, such as a laptop: while it is open the player stands still and the HUD is away.</summary>
public class LevelBasedUI : Component
{
    /// <summary>It takes the controls while it is open.</summary>
    public bool isTrivialLevelBasedUI = true;

    /// <summary>A player who escaped the teacher finds it open again.</summary>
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

    /// <summary>The end of the level, her film or the next panel has the screen now, and gives the controls back itself.</summary>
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
