namespace Gloomhall_5;

/// <summary>The doormat slides aside, and back.</summary>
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
