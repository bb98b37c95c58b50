/// <summary>The double door to what the teacher hides in the cellar.</summary>
public class OpenDoorBasement : Component
{
    public SceneObject? doorObject;
    public bool key = true;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != "KeyUnlockBasement")
            return;
        Logger.Log("Getting true");
        doorObject = other.Object;
    }

    public void OpenDoor()
    {
        if (doorObject?.Get<OpenDoor>() is not { doorValue: 0 } door)
            return;
        door.DoorTrigger();
        door.doorValue = 1;
        key = false;
    }
}
