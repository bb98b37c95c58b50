/// <summary>A double door that swings open or shut each time the teacher walks up to it.</summary>
public class OpenDoor : Component
{
    [Required]
    public SceneObject leftDoor = null!,
        RightDoor = null!;

    /// <summary>1 while the door is open.</summary>
    public int doorValue;

    Vector3[]? shut;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY)
            return;
        Logger.Log(doorValue == 1 ? "Closing the door" : "OPening the door");
        if (doorValue == 1)
            DoorTriggerClose();
        else
            DoorTrigger();
        doorValue = 1 - doorValue;
    }

    public void DoorTrigger() => Turn(true);

    public void DoorTriggerNeighbour() => Turn(true);

    public void DoorTriggerClose() => Turn(false);

    public void DoorTriggerCloseNeighbour() => Turn(false);

    void Turn(bool open) => new DoorLeaves(leftDoor, RightDoor).SwingApart(open, ref shut);
}
