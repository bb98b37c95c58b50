using static InLevel;

/// <summary>Shows its own camera in place of the player's for a while.</summary>
public class TransitionCamera : Component
{
    public float transition = 2;

    protected override void OnEnabled()
    {
        Show(false);
        Later(nameof(DisableCamera), transition);
    }

    protected override void OnDisabled() => Show(true);

    public void DisableCamera() => Object.Active = false;

    static void Show(bool on)
    {
        if (Hub.playerCam is { } eye && eye.Exists())
            eye.Active = on;
        Hub.mhud.ToggleHudItems(on);
    }
}
