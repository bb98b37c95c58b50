using static badStundent.InSchool;

namespace badStundent;

/// <summary>What the events of a scene can make the teacher do, apart from her rounds.</summary>
public partial class AiLocomotion
{
    public List<SceneObject> ObjectsToEnableOnFail = [],
        ObjectsToDisableOnFail = [];

    [Beside(nameof(ObjectsToEnableOnFail))]
    public List<float> TimeToEnableOnFail = [];

    [Beside(nameof(ObjectsToDisableOnFail))]
    public List<float> TimeToDisableOnFail = [];

    public int currentTaskNumberOfSequence;

    /// <summary>
    /// How many seconds <see cref="ForceAnimation"/> gives her to turn before she reacts.
    /// If something else is turning her, she doesn't react.
    /// </summary>
    public float rotationTime = 0.2f;
    public bool isDotweenicallyRotated;

    /// <summary>Sends her briskly to the next waypoint in the list.</summary>
    public void GetSequenceWaypoint()
    {
        NavAgent.Speed = 1.05f;
        HeadFor(currentTaskNumberOfSequence);
        if (!IsDistracted)
            currentTaskNumberOfSequence = (nextLocation + 1) % wayPointsData.Count;
    }

    public void setwaypointforRunning(int waypointnumber) => HeadFor(waypointnumber, waits: false);

    public IEnumerator<Wait> MoveToPlayerEvery40Seconds()
    {
        while (true)
        {
            yield return Wait.Seconds(30);
            if (NavAgent.IsOnMesh)
                NavAgent.Destination = Hub.player.Position;
        }
    }

    public IEnumerator<Wait> ForceAnimation(string animName)
    {
        yield return Wait.Seconds(rotationTime);
        if (!isDotweenicallyRotated)
            animator.Trigger(animName);
    }

    public void ActivationObjects() => DelayedSwitch.Run(this, ObjectsToEnableOnFail, TimeToEnableOnFail, on: true);

    public void DeActivationObjects() => DelayedSwitch.Run(this, ObjectsToDisableOnFail, TimeToDisableOnFail, on: false);
}
