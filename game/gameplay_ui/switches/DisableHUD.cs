using static InLevel;

/// <summary>Hides the buttons, tray, stars and crosshair, and shows them again afterwards if asked to.</summary>
public class DisableHUD : Component
{
    public bool EnableHudOnDisableObject;

    protected override void OnEnabled() =>
        Controls.Change(EnableHudOnDisableObject ? this : Hub.mhud, Control.Hud | Control.Aim, isTaken: true);
}
