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
        if (GameManager.Instance is not { } hub)
            return;
        hub.currentLevelBasedUI = this;
        if (!isTrivialLevelBasedUI)
            return;
        ShowControls(hub, false);
        hub.playerController?.StopPlayerMovementRotation();
    }

    protected override void OnDisabled()
    {
        if (!isTrivialLevelBasedUI || GameManager.Instance is not { } hub || IsHeldByOthers(hub))
            return;
        ShowControls(hub, true);
        hub.playerController?.ResumePlayerMovementRotation();
    }

    /// <summary>The end of the level, her film or the next panel has the screen now, and gives the controls back itself.</summary>
    bool IsHeldByOthers(GameManager hub) =>
        hub.mhud is { isLevelCompleted: true }
        || hub.neighbourController?.cameraForFullScreenReaction is { ActiveInScene: true }
        || hub.currentLevelBasedUI is { IsRunning: true, isTrivialLevelBasedUI: true } next && next != this;

    static void ShowControls(GameManager hub, bool on)
    {
        hub.mhud?.ToggleHudItems(on);
        hub.mhud?.ToggleInventoryTrayCanvas(on);
        hub.mhud?.HidJoystickControl(on);
    }
}
