/// <summary>One side of a door: who comes from here pushes it away from himself.</summary>
public class OppositeSideDoorOpen : Component
{
    public Vector3 doorOpen;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag is not (Constant.TAG.PLAYER or Constant.TAG.ENEMY) || InParents<DoorManual>() is not { } door) return;
        door.doorOpeningValue = doorOpen;
        if (door.doorPivot2.Exists()) door.door2OpeningValue = -doorOpen;
    }
}

/// <summary>Takes a door out of use for this level.</summary>
public class DoorTurnoffInteraction : Component
{
    public SceneObject? DoorToClose;
    public DoorManual? DoorScript;

    protected override void OnStart()
    {
        DoorScript = DoorToClose?.Get<DoorManual>();
        if (DoorScript != null) DoorScript.isInteractable = DoorScript.canOpenByTeacher = false;
    }
}

/// <summary>Gives a door back to its users.</summary>
public class DoorTurnONInteraction : Component
{
    public SceneObject? DoorToOpen;
    public DoorManual? DoorScript;

    protected override void OnEnabled()
    {
        DoorScript ??= DoorToOpen?.Get<DoorManual>();
        if (DoorScript != null) DoorScript.isInteractable = DoorScript.canOpenByTeacher = true;
    }
}

public class CallbackDoor : Component
{
    public void enableDoorCollider()
    {
        if (Get<Collider>() is { } solid) solid.Enabled = true;
    }
}

/// <summary>Marks the doors it touches as closed.</summary>
public class DisableDoor : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.KEYUNLOCKDOOR && other.Get<DoorManual>() is { } door) door.isClosedDoor = true;
    }
}
