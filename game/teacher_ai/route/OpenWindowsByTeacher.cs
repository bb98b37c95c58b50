namespace Gloomhall_5;

/// <summary>The teacher opens this window or door when she comes to it, and shuts it behind her.</summary>
public class OpenWindowsByTeacher : Component
{
    public bool isTeacherOpenedDoor;

    protected override void ContactBegan(Collider other)
    {
        if (!IsTeacher(other) || isTeacherOpenedDoor)
            return;
        isTeacherOpenedDoor = true;
        if (Get<InteractableDoor>() is { isDoorOpen: false } door)
            door.OpenCloseDoor();
    }

    protected override void ContactEnded(Collider other)
    {
        if (!IsTeacher(other))
            return;
        isTeacherOpenedDoor = false;
        Get<InteractableDoor>()?.OpenCloseDoor();
    }

    static bool IsTeacher(Collider other) => other.Tag == Constant.TAG.ENEMY && CentralVariables.GAME_TYPE == CentralVariables.gType.single;
}
