using Gloomhall_5;

/// <summary>Locks the cells at the start of the level, each with its own padlock.</summary>
public class CageLockManager : Component
{
    public List<DoorManual> doors = [];
    public List<ItemName> doorLockDependency = [];
    public List<Material> doorLockMaterials = [];

    protected override void OnStart()
    {
        foreach (var door in doors)
        {
            door.LockOnDoor = door.InChildren<DoorLocked>();
            door.isLocked = true;
        }
    }
}
