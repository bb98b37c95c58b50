using Gloomhall_5;

/// <summary>Puts padlocks on the doors that a level locks, and traps behind doors by which the player has come in before.</summary>
public class DoorLockManager : Component
{
    /// <summary>The front door and the garden gate, which have a heavier lock.</summary>
    const int FrontDoor = 2,
        GardenGate = 45;

    public SceneObject? trapToPlace;

    /// <summary>The doors by index. The indices are saved, so they must never change; unused ones are null.</summary>
    public List<DoorManual?> allDoors = [];

    /// <summary>The key for each colour of padlock. The list below holds the padlocks' materials in the same order.</summary>
    public List<ItemName> doorLockDependency = [];

    public List<Material> doorLockMaterials = [];
    public SceneObject? LockObjectToInstantiate,
        MainDoorLockObjectToInstantiate,
        MainGateLockTransform;

    public virtual void LockDoors(List<DoorLockInfo> doorsToLock)
    {
        foreach (var wanted in doorsToLock)
        {
            Log.Write($"Door {wanted.doorIndex} is locked");
            var color = (int)wanted.doorkeyColor;
            if (allDoors.ElementAtOrDefault(wanted.doorIndex) is not { } door || color < 0 || color >= doorLockDependency.Count)
                continue;
            var template = wanted.doorIndex is FrontDoor or GardenGate ? MainDoorLockObjectToInstantiate : LockObjectToInstantiate;
            if (template?.Clone(door.doorPivot) is not { } hung || hung.Get<DoorLocked>() is not { } padlock)
                continue;
            // A door can be listed twice: by the level, and because the player once came in by it.
            // Then it has two padlocks, one below the other.
            if (door.isLocked)
                hung.LocalPosition -= new Vector3(0, 0.4f, 0);
            if (wanted.doorIndex == GardenGate && IsFirstLock && MainGateLockTransform is { } shown)
            {
                hung.LocalPosition = shown.Position;
                hung.LocalRotation = shown.Rotation;
                hung.LocalScale = shown.LocalScale;
            }

            door.LockOnDoor = padlock;
            door.isLocked = true;
            padlock.dependencyItems = [.. padlock.dependencyItems, doorLockDependency[color]];
            Paint(hung, 2, doorLockMaterials.ElementAtOrDefault(color));
        }
    }

    /// <summary>True in the lesson on locks, where the gate's padlock hangs where it can be seen best.</summary>
    static bool IsFirstLock =>
        Constant.currentEpisode == 1 && Constant.CurrLevel == 2 && !PreferenceManager.IsTutorialLevelPlayed(Constant.CurrLevel - 1);

    public virtual void PlaceTrapsNearDoors(List<DoorLockInfo> doorsForTrap)
    {
        foreach (var door in doorsForTrap)
            if (door.isPlaceTrap)
                LayTrap(trapToPlace, allDoors.ElementAtOrDefault(door.doorIndex)?.trapPlacingPoint);
    }

    internal static void LayTrap(SceneObject? template, SceneObject? place)
    {
        if (place != null && template?.CloneAt(place).Get<TrapPlacement>() is { } trap)
            trap.CanDamage = trap.isHers = true;
    }

    internal static void Paint(SceneObject padlock, int bodies, Material? look)
    {
        for (var i = 0; i < Math.Min(bodies, padlock.ChildCount); i++)
            if (look != null && padlock.Child(i).Get<Model>() is { } body)
                body.Material = look;
    }
}
