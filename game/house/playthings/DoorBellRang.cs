namespace Gloomhall_5;

/// <summary>The bell at the front door. Its handle tilts when it is rung, then swings back.</summary>
public class DoorBellRang : Plaything
{
    public AudioClip? BellSound;

    [Required]
    public SceneObject BellButton = null!;

    public Vector3 BellRotationValue,
        PreviousRotationOfBell;

    protected override void OnStart()
    {
        base.OnStart();
        PreviousRotationOfBell = BellButton.LocalAngles;
    }

    protected override void Answer()
    {
        Tween.Rotate(BellButton, BellRotationValue, Over(0.5f));
        Later(nameof(BackToOrignalRotation), 1);
    }

    public void BackToOrignalRotation() => Tween.Rotate(BellButton, PreviousRotationOfBell, Over(0.5f));
}
