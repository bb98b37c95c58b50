using Gloomhall_5;

/// <summary>The cells begin the level locked, each by the padlock that hangs on it.</summary>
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
