namespace Gloomhall_5;

/// <summary>The rocking horse. One touch sets it rocking, and the next one stops it.</summary>
public class ToyHorseMovement : Plaything
{
    public AudioClip? HorseMovementSound;

    /// <summary>The horse's angles at the two ends of its swing.</summary>
    public Vector3 HorseRotationValue,
        HorseRotationValue2;
    public bool isHorseMove;
    public Vector3 PreviousRotationOfHorse;

    protected override void Answer()
    {
        isHorseMove = !isHorseMove;
        if (isHorseMove)
            RotateObject();
        else
            Tween.Stop(Object);
    }

    public void RotateObject() => Tween.Rotate(Object, HorseRotationValue, ToAndFro with { Then = BackToOrignalRotation });

    // Swings to the other end; a swing to the end where the horse already is would leave it standing still.
    public void BackToOrignalRotation() => Tween.Rotate(Object, HorseRotationValue2, ToAndFro);
}
