/// <summary>A stick of the level's own in place of the player's.</summary>
public class LevelBaseJoyStick : Component
{
    protected override void OnEnabled() => GameManager.Instance?.mhud?.HidJoystickControl(false);

    protected override void OnDisabled() => GameManager.Instance?.mhud?.HidJoystickControl(true);

    public void ToggleUI(bool on) => Object.Active = on;
}
