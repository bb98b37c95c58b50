/// <summary>A level's own joystick, shown in place of the usual one.</summary>
[Spare("TakesControls also hides the buttons")]
public class LevelBaseJoyStick : Component
{
    protected override void OnEnabled() => Controls.Take(this, Control.Walk);

    public void ToggleUI(bool on) => Object.Active = on;
}
