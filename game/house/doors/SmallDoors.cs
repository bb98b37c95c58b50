// Doors that do one thing in one level or one corner of the house.

/// <summary>A leaf that a level's event opens.</summary>
public class door_op : Component
{
    public SceneObject? door;

    public void open()
    {
        if (door.Exists()) Tween.Rotate(door, new(0, 90, 0), new() { Local = true });
    }
}

/// <summary>Opens once the player has touched its card.</summary>
public class DoorState : Component
{
    public SceneObject? doorCard;
    public bool isCard;

    protected override void OnStart() => Every(nameof(CheckCard), 0.02f, 0.02f);

    public void CheckCard()
    {
        if (doorCard?.Get<CardState>() is not { cardValue: true }) return;
        isCard = true;
        if (Get<BoxCollider>() is { } box) box.Enabled = true;
        Cancel(nameof(CheckCard));
    }
}

/// <summary>The way to the basement, which stands open in each seventh level.</summary>
public class OpenBasementDoor : Component
{
    public DoorManual? basementDoor;

    protected override void OnStart()
    {
        if (Constant.CurrLevel != 7) return;
        Object.Angles = new(0, 75, 0);
        if (basementDoor.Exists()) basementDoor.isOpen = true;
    }
}

public class LockerDoor : Component
{
    public SceneObject? lockerDoor;

    protected override void OnStart() => lockerDoor = World.WithName("LockerDoor");

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER && lockerDoor.Exists())
            Tween.Rotate(lockerDoor, lockerDoor.Angles with { Y = -90 }, new() { Time = 2, Ease = Ease.Linear });
    }
}

/// <summary>Marks the doors it touches as closed.</summary>
public class DoorLock : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Get<DoorManual>() is { } door) door.isClosedDoor = true;
    }
}

public class LockedDoor : Interactable;

public class FridgeDoorScript : Component;

/// <summary>Locks some of several doors, never the same ones for sure.</summary>
public class DoorLocks : Component
{
    public List<SceneObject?> doorLocks = [];

    /// <summary>At least so many, and fewer than so many.</summary>
    public int minlockedDoor, maxlockedDoor;

    protected override void OnStart()
    {
        for (var left = Math.Min(Chance.Between(minlockedDoor, maxlockedDoor), doorLocks.Count); left > 0; left--)
        {
            var at = Chance.Between(0, doorLocks.Count);
            if (doorLocks[at].Exists()) doorLocks[at]!.Active = true;
            doorLocks.RemoveAt(at);
        }
    }
}

/// <summary>Lets a level's events take doors of the house out of use, by their number.</summary>
public class DoorsManipulator : Component
{
    static DoorManual? Door(int index) => GameManager.Instance?.doorLockManager?.allDoors.ElementAtOrDefault(index);

    public void LockDoorForPlayer(int index)
    {
        if (Door(index) is { } door) door.isInteractable = false;
    }

    public void DisableDoorInteractionCompletely(int index)
    {
        if (Door(index) is not { } door) return;
        door.isTotallyClosed = true;
        door.Enabled = false;
    }
}

/// <summary>A door at which one can knock; in one level it can do nothing else.</summary>
public class KnockableDoor : Component
{
    public bool IsDoorKnockable;

    protected override void OnEnabled()
    {
        if (Get<DoorManual>() is { } door) door.Enabled = !(IsDoorKnockable && Constant.currentEpisode == 5 && Constant.CurrLevel == 4);
    }
}

/// <summary>Gives way to its twin.</summary>
public class SecretDoor : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Name == Name) Object.Active = false;
    }
}

/// <summary>The panel over her secret; in each fifth level somebody has left it open.</summary>
public class SecretDoorEnable : Component
{
    protected override void OnStart()
    {
        if (Constant.CurrLevel == 5) Object.Active = false;
    }
}
