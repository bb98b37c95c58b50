/// <summary>Marks the doors it touches as closed.</summary>
public class DoorLock : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Get<DoorManual>() is { } door)
            door.isClosedDoor = true;
    }
}
