/// <summary>Wins the level some time after the teacher gets here and tastes what the player has mixed.</summary>
public class AngryAnimation : Component
{
    /// <summary>
    /// The event is static and outlives this object, so a listener has to unsubscribe when it goes
    /// away.
    /// </summary>
    public static event Action? shoutAnimation;

    public SceneObject? camToOff;
    public HUD? mHud;

    protected override void OnStart() => mHud = HUD.Instance;

    protected override void ContactBegan(Collider other)
    {
        if (!IsRunning || other.Tag != Constant.TAG.ENEMY)
            return;
        // Level 5 counts only if a BottleMixing is found whose mixed flag is set. Otherwise her
        // arrival has no effect there, and she can set this off on a later contact.
        if (Constant.CurrLevel == 5 && World.Find<BottleMixing>() is { mixed: true })
        {
            shoutAnimation?.Invoke();
            if (other.Get<NeighbourController>()?.secondaryCamera is { } camera)
                camera.Active = true;
            camToOff.Switch(false);
            if (other.Get<WayPointMovement>()?.SecondaryCamera.InChildren<Camera>() is { } lens)
                lens.FieldOfView = 30;
            Later(nameof(LevelComplete), 5);
        }
        // Level 3 asks for no mixed bottle: her arrival alone starts the five seconds until the
        // win.
        if (Constant.CurrLevel == 3)
            Later(nameof(LevelComplete), 5);
    }

    public void LevelComplete() => mHud?.ShowLevelWin();
}
