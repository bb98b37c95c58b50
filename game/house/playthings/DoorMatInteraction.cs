namespace Gloomhall_5;

/// <summary>A doormat that slides aside when it is touched, and back at the next touch.</summary>
public class DoorMatInteraction : Plaything
{
    public AudioClip? CarMovementSound;
    public Vector3 MattMovementValue,
        PreviousPositionOfMatt;
    public bool isMattMoved;

    protected override void Answer()
    {
        if (isMattMoved)
            BackToOrignalPosition();
        else
            MoveMatt();
        isMattMoved = !isMattMoved;
    }

    public void MoveMatt() => Tween.Move(Object, MattMovementValue, Over(1.5f));

    public void BackToOrignalPosition() => Tween.Move(Object, PreviousPositionOfMatt, Over(1.5f));
}
