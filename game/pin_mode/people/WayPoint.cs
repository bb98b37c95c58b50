/*
 * Handles one leg of a walk in two phases. SetOut starts when the object does: it waits, then
 * gives the walker his animation, angle and destination. Contact with the right character ends the
 * leg: it runs Arrive for the closing animations and, without waiting for it, invokes onPathEnd
 * and schedules the object switches.
 */
namespace PullTheString;

/// <summary>One leg of a character's path. He sets out when this object is shown, and his arrival triggers whatever comes next.</summary>
public class WayPoint : Component
{
    public Characters playerType = Characters.TEACHER;
    public float waitBeforeStart,
        waitBeforeEnd,
        waitAfterEnd;
    public CharacterMoveType characterFaceType = CharacterMoveType.FaceTargetLeft,
        characterFaceTypeOnEnd = CharacterMoveType.FaceTargetLeft;
    public AnimState animBeforeStartReach = AnimState.catchAnim,
        animDuringReach = AnimState.walk,
        animOnReach = AnimState.run;
    public SceneObject[] ObjectsToEnable = [],
        ObjectsToDisable = [];

    [Beside(nameof(ObjectsToEnable))]
    public float[] timeToEnable = [];

    [Beside(nameof(ObjectsToDisable))]
    public float[] timeToDisable = [];
    public bool isReached,
        isLastWaypoint;
    public SceneEvent onPathEnd = new();

    CharacterControl Walker => References.Person(playerType).Get<CharacterControl>()!;
    Routine? settingOut;

    protected override void OnStart() => settingOut = Run(SetOut());

    IEnumerator<Wait> SetOut()
    {
        Walker.setAnimatorStates((int)animBeforeStartReach);
        yield return Wait.Seconds(waitBeforeStart);
        // Has to come before moveThePlayer, since the walk remembers the animation that is current
        // when it starts.
        Walker.setAnimatorStates((int)animDuringReach);
        Walker.PlayerRotation((int)characterFaceType);
        Walker.destinationPoint = this;
        Walker.moveThePlayer();
    }

    protected override void ContactBegan(Collider other)
    {
        // Also turns away objects without a CharacterControl, because null equals no player type.
        if (other.Get<CharacterControl>()?.playerType != playerType)
            return;
        // Keeps a second contact from ending the same leg again.
        Get<BoxCollider>()!.Enabled = false;
        // He may touch the waypoint while SetOut is still waiting. Left running, it would send him
        // off again after his arrival.
        Stop(settingOut);
        Run(Arrive());
        if (isLastWaypoint)
            References.Instance!.TeacherDialogueHandler_.StopDialoguePlayer();
        isReached = true;
        onPathEnd.Invoke();
        this.SwitchInTime(ObjectsToEnable, timeToEnable, true);
        this.SwitchInTime(ObjectsToDisable, timeToDisable, false);
    }

    IEnumerator<Wait> Arrive()
    {
        Walker.setAnimatorStates((int)AnimState.idle);
        // Ends the walk at its next check, even if he is still more than 0.2 away.
        Walker.destinationPoint = null;
        yield return Wait.Seconds(waitBeforeEnd);
        Walker.setAnimatorStates((int)animOnReach);
        yield return Wait.Seconds(waitAfterEnd);
        Walker.PlayerRotation((int)characterFaceTypeOnEnd);
    }
}
