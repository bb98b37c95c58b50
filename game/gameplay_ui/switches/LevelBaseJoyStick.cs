using static InLevel;

/// <summary>A level's own joystick, shown in place of the usual one.</summary>
public class LevelBaseJoyStick : Component
{
    protected override void OnEnabled() => Hub.mhud.HidJoystickControl(false);

    protected override void OnDisabled() => Hub.mhud.HidJoystickControl(true);

    public void ToggleUI(bool on) => Object.Active = on;
}
