/// <summary>Lets a player who runs into the back of an open door push it round, so that no door can trap him in a corner
/// or shut in his face. It swings to, and then open to the other side.</summary>
public class PushesDoorsRound : Component
{
    /// How many seconds the player must push. If he only brushes the door, it doesn't move.
    const float Seconds = 0.15f;

    /// How far the door has closed before it swings on to the other side. It would turn the wrong way if it began earlier.
    const float Closed = 0.6f;

    float pushedFor,
        pushedAt;

    protected override void OnEnabled() => Get<Walker>()!.RanInto += Push;

    protected override void OnDisabled() => Get<Walker>()!.RanInto -= Push;

    void Push(Collision push)
    {
        var leaf = push.Other.Object;
        if (
            leaf.InParents<DoorManual>() is not { isOpen: true, isInteractable: true, isLocked: false, slides: false } door
            || !IsBehind(leaf, push.Other, door)
        )
            return;
        pushedFor = Time.Now - pushedAt < 0.1f ? pushedFor + Time.Now - pushedAt : 0;
        pushedAt = Time.Now;
        if (pushedFor < Seconds)
            return;
        pushedFor = 0;
        door.CloseDoor(false);
        Run(SwingOn(door));
    }

    IEnumerator<Wait> SwingOn(DoorManual door)
    {
        yield return Wait.Seconds(door.doorCloseTime * Closed);
        if (door.isOpen)
            yield break;
        OppositeSideDoorOpen.OpensAwayFrom(Position, door.Object);
        door.OpenDoor(false, false);
    }

    /// <summary>Returns whether the leaf is between the player and the doorway.</summary>
    bool IsBehind(SceneObject leaf, Collider shape, DoorManual door)
    {
        var across = door.Object.Right;
        var middle = shape.WorldBounds.Center;
        return Vector3.Dot(middle - door.Position, across) * Vector3.Dot(Position - middle, across) > 0;
    }
}
