namespace Gloomhall_5;

/// <summary>The doors of a closet or fridge. The teacher looks into each once; the fridge she shuts again.</summary>
public class ClosetDoorsOpen : OpenableThing
{
    public bool isTeacherOpenedDoor,
        isFridgeDoor;

    static bool IsSingleOrBot => CentralVariables.GAME_TYPE == CentralVariables.gType.single || CentralVariables.isLocalMultiplayer;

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
        if (other.Tag != Constant.TAG.ENEMY || !IsSingleOrBot || isTeacherOpenedDoor)
            return;
        isTeacherOpenedDoor = true;
        if (!isDoorOpen)
            OpenCloseDoor();
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY || !IsSingleOrBot || !isFridgeDoor)
            return;
        if (isDoorOpen)
            OpenCloseDoor();
        isTeacherOpenedDoor = false;
    }
}
