// Levels carry these on things that want the screen for themselves while they are shown.

/// <summary>Takes the HUD away while it is shown, or the other way round.</summary>
public class ToggleHUD : Component
{
    /// <summary>The HUD is there only while this is shown.</summary>
    public bool Invert;

    protected override void OnEnabled() => Show(Invert);
    protected override void OnDisabled() => Show(!Invert);

    static void Show(bool on)
    {
        if (GameManager.Instance?.mhud is not { } hud) return;
        hud.ToggleInventoryTrayCanvas(on);
        hud.ToggleHudItems(on);
        hud.JoyStick.Switch(on);
    }
}

/// <summary>Takes buttons and tray away, and gives them back if asked to.</summary>
public class DisableHUD : Component
{
    public bool EnableHudOnDisableObject;

    protected override void OnEnabled() => Show(false);

    protected override void OnDisabled()
    {
        if (EnableHudOnDisableObject) Show(true);
    }

    static void Show(bool on)
    {
        if (GameManager.Instance?.mhud is not { } hud) return;
        hud.ToggleHudItems(on);
        hud.ToggleInventoryTrayCanvas(on);
    }
}

/// <summary>A stick of the level's own in place of the player's.</summary>
public class LevelBaseJoyStick : Component
{
    protected override void OnEnabled() => GameManager.Instance?.mhud?.HidJoystickControl(false);
    protected override void OnDisabled() => GameManager.Instance?.mhud?.HidJoystickControl(true);

    public void ToggleUI(bool on) => Object.Active = on;
}

// Levels carry these as marks, or to hold settings.
public class BottumBar : Component;

public class HideBtnBllink : Component
{
    public SceneObject? HUD;

    protected override void OnStart() => HUD = World.WithTag(Constant.TAG.HUD);
}

public class HeartBeatEffect : Component
{
    public SceneObject? Neighbour;
    public AudioSource? normalHeartBeat, fastHeartBeat, dangerSound;
    public bool isDeactive, isDanger;
    public float distanceForNormalHeartBeat, distanceForFastHeartBeat, distance;
}
