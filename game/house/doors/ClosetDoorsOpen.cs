namespace Gloomhall_5;

/// <summary>The doors of a closet or fridge. The teacher looks inside once, unless it is padlocked.
/// She closes only the fridge afterwards, so only there can she look again.</summary>
public class ClosetDoorsOpen : OpenableThing
{
    public bool isTeacherOpenedDoor,
        isFridgeDoor;

    /// <summary>True while the player hides inside and holds the doors shut.</summary>
    bool IsHeldFromWithin => HideSystem.instance is { isHidden: true, currentHidingSpot.closet: var his } && his == this;

    public IEnumerator<Wait> ObjectManipulationOnClose(SceneObject? obj, float time, bool enableStatus) =>
        DelayedSwitch.After(obj, time, enableStatus);

    protected override void ContactBegan(Collider other)
    {
        if (other.Get<ClosetDoorsOpen>() is { } closet)
        {
            if (isLevelObject)
                return;
            if (closet.isLevelObject && closet.itemName == itemName)
            {
                TakeValuesFrom(closet);
                closet.Object.Active = false;
            }
        }
        if (other.Tag != Constant.TAG.ENEMY || !DoorLeaves.YieldToHer || isTeacherOpenedDoor || ChockeyLocked_ || IsHeldFromWithin)
            return;
        isTeacherOpenedDoor = true;
        if (!isDoorOpen)
            OpenCloseDoor();
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY || !DoorLeaves.YieldToHer || !isFridgeDoor)
            return;
        if (isDoorOpen)
            OpenCloseDoor();
        isTeacherOpenedDoor = false;
    }
}
