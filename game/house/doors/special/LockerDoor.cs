/// <summary>Makes the locker in the grading room creak open when the player steps in front of it.</summary>
public class LockerDoor : Component
{
    public SceneObject? lockerDoor;

    protected override void OnStart() => lockerDoor = World.WithName("LockerDoor");

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER && lockerDoor.Exists())
            Tween.Rotate(lockerDoor, lockerDoor.Angles with { Y = -90 }, new() { Time = 2, Ease = Ease.Linear });
    }
}
