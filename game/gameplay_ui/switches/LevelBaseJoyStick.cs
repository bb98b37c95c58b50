using static InLevel;

/// <summary>A joystick of the level's own, shown in place of the player's.</summary>
public class LevelBaseJoyStick : Component
{
    protected override void OnEnabled() => Hub.mhud.HidJoystickControl(false);

    protected override void OnDisabled() => Hub.mhud.HidJoystickControl(true);

    public void ToggleUI(bool on) => Object.Active = on;
}
