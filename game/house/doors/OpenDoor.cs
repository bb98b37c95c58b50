/// <summary>A double door that swings each time the teacher comes to it.</summary>
public class OpenDoor : Component
{
    [Required]
    public SceneObject leftDoor = null!,
        RightDoor = null!;

    /// <summary>1 while it stands open.</summary>
    public int doorValue;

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

    public void DoorTrigger() => Turn(1);

    public void DoorTriggerNeighbour() => Turn(1);

    public void DoorTriggerClose() => Turn(-1);

    public void DoorTriggerCloseNeighbour() => Turn(-1);

    void Turn(int way) => new DoorLeaves(leftDoor, RightDoor).SwingApart(way);
}
