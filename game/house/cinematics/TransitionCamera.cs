using static InLevel;

/// <summary>Shows its own camera in place of the player's for a while.</summary>
public class TransitionCamera : Component
{
    public float transition = 2;

    protected override void OnEnabled()
    {
        ShowPlayersView(false);
        Controls.Take(this, Control.Buttons);
        Later(nameof(DisableCamera), transition);
    }

    protected override void OnDisabled() => ShowPlayersView(true);

    public void DisableCamera() => Object.Active = false;

    static void ShowPlayersView(bool on) => Hub.playerCam.Switch(on);
}
