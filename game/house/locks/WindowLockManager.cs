namespace Gloomhall_5;

/// <summary>Boards up the windows of the house and lays traps behind them.</summary>
public class WindowLockManager : Component
{
    /// <summary>The windows by their number, which is saved and so never changes. Unused numbers are empty.</summary>
    public List<InteractableDoor?> allWindows = [];

    public virtual void LockWindows(List<WindowLockInfo> windows) { }
    public virtual void PlaceTrapsNearWindows(List<WindowLockInfo> windows) { }
}
