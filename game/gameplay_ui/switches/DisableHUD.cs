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
        if (GameManager.Instance?.mhud is not { } hud)
            return;
        hud.ToggleHudItems(on);
        hud.ToggleInventoryTrayCanvas(on);
        hud.economystarspanel.Switch(on);
        if (hud.crosshairImage.Exists())
            hud.crosshairImage.Object.Active = on;
    }
}
