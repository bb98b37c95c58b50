using static InLevel;

/// <summary>Walks the teacher's stand-in through an end film. At each stop she acts, speaks and can end the level.</summary>
public abstract class StandInMovement : Component
{
    public Animator? endCineEnemyAnimator;
    public Agent? endCineEnemyNavAgent;
    public Speech? lipSyncReference;

    // Not left to `OnStart`, because the film sends her off in the same step in which she appears.
    protected override void OnWake()
    {
        endCineEnemyAnimator = InChildren<Animator>();
        endCineEnemyNavAgent = Get<Agent>();
        lipSyncReference = Get<Speech>();
    }

    // -- setting out

    public IEnumerator<Wait> MoveToNextWaypoint(WayPoint next, float delay)
    {
        yield return Wait.Seconds(delay);
        HeadFor(next);
        Play(next.OnTheWay, this);
    }

    internal void HeadFor(WayPoint place)
    {
        Move(place.OnTheWay, place.navAgentSpeedToStartNavigation);
        if (endCineEnemyNavAgent.Exists())
            endCineEnemyNavAgent.Destination = place.Position;
        place.Object.Active = true;
    }

    // -- arriving

    protected void Arrive(WayPoint place, Collider trigger)
    {
        trigger.Enabled = false;
        Move(place.AtThePlace, place.navAgentSpeedOnReachNavigationPoint);
        endCineEnemyNavAgent?.ClearPath();
        Object.MoveTo(place.Position, place.Rotation);
        if (place.shouldLevelComplete)
        {
            place.shouldSecondaryCameraLargeOnReach = true;
            Later(nameof(LevelComplete), place.waitToCompleteLevel);
        }
        else if (place.shouldLevelFail)
            Run(Hub.ShowLevelFail(place.waitToFailLevel, place.failCase));
        Play(place.AtThePlace, this);
    }

    public void LevelComplete() => Hub.mhud.ShowLevelWin();

    // -- actions

    void Move(Act act, float pace)
    {
        if (endCineEnemyAnimator.Exists())
        {
            endCineEnemyAnimator.Speed = act.Speed;
            endCineEnemyAnimator.Set("State", (int)act.State);
        }
        if (endCineEnemyNavAgent.Exists())
            endCineEnemyNavAgent.Speed = pace;
    }

    /// <summary>Speaks the act's line, and switches its objects on and off. Both stop when <paramref name="owner"/> does.</summary>
    internal void Play(Act act, Component owner)
    {
        act.SwitchThings(owner, hands: null);
        if (act.Line != null)
            owner.Run(PlayDialogueWithWait(act.Line, act.LineAfter, false));
    }

    public IEnumerator<Wait> PlayDialogueWithWait(AudioClip clip, float delay, bool isLoop)
    {
        yield return Wait.Seconds(delay);
        if (lipSyncReference is { } speech && speech.Current != clip)
            this.SayAloud(speech, clip);
    }

    public IEnumerator<Wait> ObjectManipulation(SceneObject? thing, float delay, bool enable) => DelayedSwitch.After(thing, delay, enable);

    public void lookAtTarget(float x, float y, float z, float time, bool isLocal) =>
        Tween.Rotate(Object, new(x, y, z), new() { Time = time, Local = isLocal });

    /// <summary>Does nothing. Her animation clips call this, but the stand-in has no sleeping bubbles to hide.</summary>
    public void DisableSleepingState() { }
}
