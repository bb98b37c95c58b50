/// <summary>Opens the doors that don't notice the teacher themselves: hinged ones, sliding ones, and the fridge.</summary>
public class EnemyDoorInteraction : Component
{
    [Required]
    public DoorManual doorObj = null!;

    [Required]
    public SceneObject doorPivot = null!;

    public SceneObject? doorPivot2;
    public bool isSlider,
        isFridge;

    protected override void ContactBegan(Collider other) => Pass(other, open: true);

    protected override void ContactEnded(Collider other) => Pass(other, open: false);

    void Pass(Collider other, bool open)
    {
        if (other.Tag != Constant.TAG.ENEMY || !DoorLeaves.YieldToHer)
            return;
        if (isFridge)
        {
            // The angles are absolute and local, with zero as shut, so repeated passes don't add
            // up.
            Turn(doorPivot, open ? new(0, 0, -90) : default);
            // The door is shut now, even if the player had opened it.
            if (!open)
                doorObj.isOpen = false;
            return;
        }
        // A door that the player has already opened isn't moved when she comes. As she leaves,
        // isOpen is still true, so it shuts behind her.
        if (doorObj.isOpen == open)
            return;
        // DoorManual reads the same flag, so the player's next use does the opposite of what
        // happened here.
        doorObj.isOpen = open;
        if (isSlider)
        {
            Slide(doorPivot2, open ? new(-1.3f, 0, 0) : default);
            Slide(doorPivot, open ? new(1.3f, 0, 0) : default);
        }
        else
        {
            // Only shutting has a follow-up: if the first leaf carries a CallbackDoor, its
            // collider is enabled once the turn is done. Opening passes null.
            Turn(
                doorPivot,
                open ? new(0, 90, 0) : default,
                open || doorPivot.Get<CallbackDoor>() is not { } leaf ? null : leaf.enableDoorCollider
            );
            Turn(doorPivot2, open ? new(0, -90, 0) : default);
        }
    }

    static void Turn(SceneObject? leaf, Vector3 angles, Action? then = null)
    {
        if (leaf.Exists())
            Tween.Rotate(leaf, angles, new() { Local = true, Then = then });
    }

    static void Slide(SceneObject? leaf, Vector3 place)
    {
        if (leaf.Exists())
            Tween.Move(leaf, place, new() { Local = true });
    }
}
