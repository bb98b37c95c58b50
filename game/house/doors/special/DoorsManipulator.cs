using static InLevel;

/// <summary>Lets a level's events disable doors of the house, chosen by index.</summary>
public class DoorsManipulator : Component
{
    static DoorManual? Door(int index) => Hub.doorLockManager.allDoors.ElementAtOrDefault(index);

    public void LockDoorForPlayer(int index)
    {
        if (Door(index) is { } door)
            door.isInteractable = false;
    }

    public void DisableDoorInteractionCompletely(int index)
    {
        if (Door(index) is not { } door)
            return;
        door.isTotallyClosed = true;
        door.Enabled = false;
    }
}
