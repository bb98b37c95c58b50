using static InLevel;

/// <summary>Hides the HUD while this object is shown.</summary>
public class ToggleHUD : Component
{
    /// <summary>If true, the HUD is shown only while this object is shown.</summary>
    public bool Invert;

    protected override void OnEnabled() => Show(Invert);

    protected override void OnDisabled() => Show(!Invert);

    static void Show(bool on)
    {
        var hud = Hub.mhud;
        hud.ToggleInventoryTrayCanvas(on);
        hud.ToggleHudItems(on);
        hud.JoyStick.Active = on;
    }
}
