/// <summary>A swing door on the teacher's way: open while she is near, shut soon after.</summary>
public class DoorController : Component
{
    public SceneObject? LeftDoor,
        RightDoor;
    public bool DoorOpenState,
        DoorCloseButtonState,
        DoorOpenButtonState;
    public HUD? HUD;

    protected override void OnStart() => HUD = World.WithTag(Constant.TAG.HUD)?.Get<HUD>();

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
        {
            DoorOpenButtonState = !DoorOpenState;
            DoorCloseButtonState = DoorOpenState;
        }
        if (other.Tag == Constant.TAG.ENEMY)
            DoorOpen();
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            DoorOpenButtonState = DoorCloseButtonState = false;
        if (other.Tag == Constant.TAG.ENEMY)
            DoorLeft();
    }

    public void DoorOpen()
    {
        if (DoorOpenState)
            return;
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
        // Shut in his face, it would not open again until he had stepped back.
        if (DoorOpenButtonState || DoorCloseButtonState)
            Later(nameof(DoorClose), 1);
        else if (DoorOpenState)
            Swing(-1);
    }

    void Swing(int way)
    {
        DoorOpenState = way > 0;
        if (LeftDoor.Exists())
            Tween.Rotate(LeftDoor, LeftDoor.Angles - new Vector3(0, 90 * way, 0));
        if (RightDoor.Exists())
            Tween.Rotate(RightDoor, RightDoor.Angles + new Vector3(0, 90 * way, 0));
    }

    void SwitchLeaves(bool solid)
    {
        foreach (var leaf in new[] { LeftDoor, RightDoor })
            if (leaf?.Get<Collider>() is { } collider)
                collider.Enabled = solid;
    }
}
