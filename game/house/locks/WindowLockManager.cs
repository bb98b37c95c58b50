namespace Gloomhall_5;

/// <summary>Boards up the windows that a level shuts, and puts traps behind the windows that the player used to come in by.</summary>
public class WindowLockManager : Component
{
    /// <summary>The windows by index. The indices are saved, so they must never change; unused ones are null.</summary>
    public List<InteractableDoor?> allWindows = [];

    public SceneObject? trapToPlace,
        LockObjectToInstantiate;
    public PlankManager? tempPlankManager;

    /// <summary>Returns the ground on both sides of each window that the player can climb through now, once for each direction.</summary>
    public IEnumerable<(Vector3 Near, Vector3 Far)> WaysThrough()
    {
        const float AStepAway = 1.25f;
        foreach (var window in allWindows)
        {
            // Only the low windows have a place for her trap. The pane of a boarded-up window is off.
            if (window is not { trapPlacingPoint: { } floor, objectCollider.Enabled: true })
                continue;
            var sill = window.Position with { Y = floor.Position.Y };
            var (outside, inside) = (sill + AStepAway * window.Object.Forward, sill - AStepAway * window.Object.Forward);
            yield return (outside, inside);
            yield return (inside, outside);
        }
    }

    public virtual void LockWindows(List<WindowLockInfo> windowsToLock)
    {
        foreach (var wanted in windowsToLock)
        {
            // A window can be listed twice: by the level, and because the player once came in by it. One layer of boards is enough.
            if (
                allWindows.ElementAtOrDefault(wanted.windowIndex) is not { } window
                || window.Get<BoxCollider>() is not { Enabled: true } pane
            )
                continue;
            pane.Enabled = false;
            tempPlankManager = window.Get<PlankManager>();
            if (tempPlankManager?.LockParent is not { } place || LockObjectToInstantiate == null)
                continue;

            var boards = LockObjectToInstantiate.CloneAt(place);
            boards.LocalScale = place.WorldScale;
            if (place.Name == "3" && boards.ChildCount > 2)
                boards.Child(2).Active = true;
            foreach (var pair in boards.AllInChildren<WindowLocked>(activeOnly: true))
                pair.plankManager = tempPlankManager;
        }
    }

    public virtual void PlaceTrapsNearWindows(List<WindowLockInfo> windowsForTrap)
    {
        foreach (var window in windowsForTrap)
            if (window.isPlaceTrap)
                DoorLockManager.LayTrap(trapToPlace, allWindows.ElementAtOrDefault(window.windowIndex)?.trapPlacingPoint);
    }
}
