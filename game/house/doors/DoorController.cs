/// <summary>A swing door on the teacher's route. It opens while she is near, and shuts soon after.</summary>
public class DoorController : Component
{
    [Required]
    public SceneObject LeftDoor = null!;

    public SceneObject? RightDoor;
    public bool DoorOpenState,
        DoorCloseButtonState,
        DoorOpenButtonState;
    public HUD? HUD;

    Vector3[]? shut;

    protected override void OnStart() => HUD = HUD.Instance;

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
        Swing(true);
        SwitchLeaves(false);
    }

    /// <summary>Called when the person who came through has gone.</summary>
    public void DoorLeft()
    {
        Later(nameof(DoorClose), 4);
        SwitchLeaves(true);
    }

    public void DoorClose()
    {
        // If the door shut in the player's face, it would not open again until he had stepped back.
        if (DoorOpenButtonState || DoorCloseButtonState)
            Later(nameof(DoorClose), 1);
        else if (DoorOpenState)
            Swing(false);
    }

    void Swing(bool open)
    {
        DoorOpenState = open;
        new DoorLeaves(LeftDoor, RightDoor).SwingApart(open, ref shut);
    }

    void SwitchLeaves(bool solid)
    {
        foreach (var leaf in new[] { LeftDoor, RightDoor })
            leaf?.Get<Collider>()?.Enabled = solid;
    }
}
