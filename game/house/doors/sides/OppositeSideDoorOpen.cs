/// <summary>One side of a door. Anyone who comes from this side pushes the door away from himself.</summary>
public class OppositeSideDoorOpen : Component
{
    public Vector3 doorOpen;

    protected override void ContactBegan(Collider other) => LetsOpen(doorOpen, other);

    /// <summary>A person in the doorway touches both sides. If he steps back from there, or the closing leaf pushes him out, he doesn't
    /// enter either side again. So leaving a side also decides which way the door opens.</summary>
    protected override void ContactEnded(Collider other)
    {
        if (Object.Parent is { } door && !IsSideOf(door, other.Position))
            LetsOpen(-doorOpen, other);
    }

    /// <summary>Makes a door open away from a player who uses it from further away than its two sides reach.
    /// Otherwise it could swing into his face.</summary>
    public static void OpensAwayFrom(Vector3 place, SceneObject door)
    {
        foreach (var side in door.AllInChildren<OppositeSideDoorOpen>())
            if (side.IsSideOf(door, place))
                side.LetsOpen(side.doorOpen);
    }

    /// <summary>Returns whether the place is on this side of the door.</summary>
    bool IsSideOf(SceneObject door, Vector3 place)
    {
        return IsInFront(place) == IsInFront(Get<Collider>()!.WorldBounds.Center);

        bool IsInFront(Vector3 place) => Vector3.Dot(place - door.Position, door.Forward) > 0;
    }

    void LetsOpen(Vector3 angles, Collider who)
    {
        if (who.Tag is Constant.TAG.PLAYER or Constant.TAG.ENEMY)
            LetsOpen(angles);
    }

    void LetsOpen(Vector3 angles)
    {
        if (InParents<DoorManual>() is not { } door)
            return;
        door.doorOpeningValue = angles;
        if (door.doorPivot2.Exists())
            door.door2OpeningValue = -angles;
    }
}
