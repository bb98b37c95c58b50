/// <summary>Locks the doors of the house and lays traps behind them.</summary>
public class DoorLockManager : Component
{
    /// <summary>The doors by their number, which is saved and so never changes. Unused numbers are empty.</summary>
    public List<DoorManual?> allDoors = [];

    public virtual void LockDoors(List<DoorLockInfo> doors) { }
    public virtual void PlaceTrapsNearDoors(List<DoorLockInfo> doors) { }
}
