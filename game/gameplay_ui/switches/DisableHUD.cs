using static InLevel;

/// <summary>Takes buttons, tray, stars and crosshair away, and gives them back if asked to.</summary>
public class DisableHUD : Component
{
    public bool EnableHudOnDisableObject;

    protected override void OnEnabled() => Show(false);

    protected override void OnDisabled()
    {
        if (EnableHudOnDisableObject)
            Show(true);
    }

    static void Show(bool on)
    {
        Hub.mhud.ToggleHudItems(on);
        Hub.mhud.ToggleInventoryTrayCanvas(on);
        Hub.mhud.economystarspanel.Switch(on);
        Hub.mhud.crosshairImage.Object.Active = on;
    }
}
