using Gloomhall_5;
using static InLevel;

/// <summary>A seal on a door or window. It disappears as soon as the player opens the door or window.</summary>
public class MagicalSealController : Component
{
    public int index_;

    /// <summary>Despite its name, true means that the index is a door's, and false that it is a window's.</summary>
    public bool isWindow;

    public DoorManual? door;
    public InteractableDoor? window;

    protected override void OnEnabled()
    {
        if (isWindow)
        {
            door = Hub.doorLockManager.allDoors.ElementAtOrDefault(index_);
            door?.objectsToDisableOnOpen.Add(Object);
            door?.timeForDisableObjectsOnOpen.Add(0);
        }
        else
        {
            window = Hub.windowLockManager.allWindows.ElementAtOrDefault(index_);
            window?.objectsToDisableOnOpen.Add(Object);
            window?.timeForDisableObjectsOnOpen.Add(0);
        }
    }
}
