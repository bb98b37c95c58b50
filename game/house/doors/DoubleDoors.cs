/// <summary>A double door that swings each time the teacher comes to it.</summary>
public class OpenDoor : Component
{
    public SceneObject? leftDoor, RightDoor;

    /// <summary>1 while it stands open.</summary>
    public int doorValue;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY) return;
        Logger.Log(doorValue == 1 ? "Closing the door" : "OPening the door");
        // Neither turn changes doorValue, so it flips below, once this branch has read it: 0 opens
        // the door and becomes 1, 1 shuts it and becomes 0.
        if (doorValue == 1) DoorTriggerClose();
        else DoorTrigger();
        doorValue = 1 - doorValue;
    }

    public void DoorTrigger() => Turn(1);
    public void DoorTriggerNeighbour() => Turn(1);
    public void DoorTriggerClose() => Turn(-1);
    public void DoorTriggerCloseNeighbour() => Turn(-1);

    /// <summary>
    /// Turns each leaf relative to its present angles, so opening and shutting must alternate. With
    /// way 1, leaves at 0 go to -90 on the left and 90 on the right; way -1 then brings both back
    /// to 0. Two openings in a row would add up to 180.
    /// </summary>
    void Turn(int way)
    {
        if (leftDoor.Exists()) Tween.Rotate(leftDoor, leftDoor.Angles - new Vector3(0, 90 * way, 0));
        if (RightDoor.Exists()) Tween.Rotate(RightDoor, RightDoor.Angles + new Vector3(0, 90 * way, 0));
    }
}

/// <summary>A swing door on the teacher's way: open while she is near, shut soon after.</summary>
public class DoorController : Component
{
    public SceneObject? LeftDoor, RightDoor;
    public bool DoorOpenState, DoorCloseButtonState, DoorOpenButtonState;
    public HUD? HUD;

    protected override void OnStart() => HUD = World.WithTag(Constant.TAG.HUD)?.Get<HUD>();

    protected override void ContactBegan(Collider other)
    {
        // The flags name the one action that fits: at a shut door only opening, at an open door
        // only closing.
        if (other.Tag == Constant.TAG.PLAYER) (DoorOpenButtonState, DoorCloseButtonState) = (!DoorOpenState, DoorOpenState);
        if (other.Tag == Constant.TAG.ENEMY) DoorOpen();
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER) DoorOpenButtonState = DoorCloseButtonState = false;
        if (other.Tag == Constant.TAG.ENEMY) DoorLeft();
    }

    public void DoorOpen()
    {
        // Swing is relative, so opening an open door would add another 90 degrees.
        if (DoorOpenState) return;
        Swing(1);
        SwitchLeaves(false);
    }

    /// <summary>Whoever came through is gone.</summary>
    public void DoorLeft()
    {
        Later(nameof(DoorClose), 4);
        SwitchLeaves(true);
    }

    public void DoorClose()
    {
        // The delayed call may find the door already shut; turning it then would take the leaves
        // past their closed angles.
        if (DoorOpenState) Swing(-1);
    }

    void Swing(int way)
    {
        DoorOpenState = way > 0;
        if (LeftDoor.Exists()) Tween.Rotate(LeftDoor, LeftDoor.Angles - new Vector3(0, 90 * way, 0));
        if (RightDoor.Exists()) Tween.Rotate(RightDoor, RightDoor.Angles + new Vector3(0, 90 * way, 0));
    }

    void SwitchLeaves(bool solid)
    {
        foreach (var leaf in new[] { LeftDoor, RightDoor })
            if (leaf?.Get<Collider>() is { } collider) collider.Enabled = solid;
    }
}

/// <summary>The double door to what she hides in the cellar.</summary>
public class OpenDoorBasement : Component
{
    public SceneObject? doorObject;
    public bool key = true;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != "KeyUnlockBasement") return;
        Logger.Log("Getting true");
        doorObject = other.Object;
    }

    public void OpenDoor()
    {
        // With no remembered door, or one whose doorValue isn't 0, nothing turns and key stays
        // true.
        if (doorObject?.Get<OpenDoor>() is not { doorValue: 0 } door) return;
        door.DoorTrigger();
        // DoorTrigger leaves doorValue alone. Without this line, the teacher's next contact would
        // turn the open leaves a further 90 degrees.
        door.doorValue = 1;
        key = false;
    }
}
