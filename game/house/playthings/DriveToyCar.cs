namespace Gloomhall_5;

/// <summary>A toy car that shoots across the floor when it is touched, and back at the next touch.</summary>
public class DriveToyCar : Plaything
{
    public AudioClip? CarMovementSound;
    public Vector3 CarMovementValue,
        PreviousPositionOfCar;
    public bool isCarMoved;

    protected override void OnStart()
    {
        base.OnStart();
        PreviousPositionOfCar = Object.LocalPosition;
    }

    protected override void Answer()
    {
        if (isCarMoved)
            BackToOrignalPosition();
        else
            MoveCar();
        isCarMoved = !isCarMoved;
    }

    public void MoveCar() => Tween.Move(Object, CarMovementValue, Over(1.5f));

    public void BackToOrignalPosition() => Tween.Move(Object, PreviousPositionOfCar, Over(1.5f));
}
