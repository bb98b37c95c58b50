using static InLevel;

/// <summary>Takes the HUD away while it is shown, or the other way round.</summary>
public class ToggleHUD : Component
{
    /// <summary>The HUD is there only while this is shown.</summary>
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
