/// <summary>One side of a door. Anyone who comes from this side pushes the door away from himself.</summary>
public class OppositeSideDoorOpen : Component
{
    public Vector3 doorOpen;

    protected override void ContactBegan(Collider other) => LetsOpen(doorOpen, other);

    /// <summary>A person in the doorway touches both sides. If he steps back from there, or the closing leaf pushes him out, he doesn't
    /// enter either side again. So leaving a side also decides which way the door opens.</summary>
    protected override void ContactEnded(Collider other)
    {
        if (Object.Parent is { } door && Before(door, other.Position) != Before(door, Get<Collider>()!.WorldBounds.Center))
            LetsOpen(-doorOpen, other);

        static bool Before(SceneObject door, Vector3 place) => Vector3.Dot(place - door.Position, door.Forward) > 0;
    }

    void LetsOpen(Vector3 angles, Collider who)
    {
        if (who.Tag is not (Constant.TAG.PLAYER or Constant.TAG.ENEMY) || InParents<DoorManual>() is not { } door)
            return;
        door.doorOpeningValue = angles;
        if (door.doorPivot2.Exists())
            door.door2OpeningValue = -angles;
    }
}
