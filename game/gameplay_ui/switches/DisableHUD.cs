using static InLevel;

/// <summary>Hides the buttons, tray, stars and crosshair, and shows them again afterwards if asked to.</summary>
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
