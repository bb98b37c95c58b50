/// <summary>A switch for two lamps.</summary>
public class LightOnOFF : Component
{
    public HUD? mHud;

    [Required]
    public SceneObject pointLight = null!,
        panel = null!;

    public SceneObject? pointLight2;
    public bool isOn;

    protected override void OnStart() => mHud = HUD.Instance;

    public void LightOnOff()
    {
        isOn = !isOn;
        Flip(panel, isOn, pointLight, pointLight2);
    }

    /// <summary>
    /// Applies the given state instead of toggling, so callers change their own isOn first. Light
    /// switches of other classes use it too. Without a panel only the lamps change; with one, it is
    /// turned to -38 for on and 30 for off.
    /// </summary>
    internal static void Flip(SceneObject? panel, bool on, params SceneObject?[] lights)
    {
        lights.Switch(on);
        if (panel.Exists())
            Tween.Rotate(panel, new(on ? -38 : 30, 0, 0), new() { Local = true });
    }
}
