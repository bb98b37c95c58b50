/// <summary>Marks the doors it touches as closed.</summary>
[Spare("Nothing reads what it stores")]
public class DisableDoor : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.KEYUNLOCKDOOR && other.Get<DoorManual>() is { } door)
            door.isClosedDoor = true;
    }
}
