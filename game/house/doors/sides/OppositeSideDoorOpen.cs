/// <summary>One side of a door: who comes from here pushes it away from himself.</summary>
public class OppositeSideDoorOpen : Component
{
    public Vector3 doorOpen;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag is not (Constant.TAG.PLAYER or Constant.TAG.ENEMY) || InParents<DoorManual>() is not { } door)
            return;
        door.doorOpeningValue = doorOpen;
        if (door.doorPivot2.Exists())
            door.door2OpeningValue = -doorOpen;
    }
}
