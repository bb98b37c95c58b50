using Gloomhall_5;
using static InLevel;

/// <summary>Walks the teacher through her day, from task to task, and to whatever calls her away from it.</summary>
public partial class WayPointMovement : Component
{
    [Required]
    public NeighbourController neighborController = null!;

    /// <summary>Her body, which can turn independently of her root object.</summary>
    [Required]
    public SceneObject body = null!;

    /// <summary>Raised when she arrives at the place of a task, and when she resumes her day after an interruption.</summary>
    public Action? OnWayPointReached;

    /// <summary>True when her day is over and she takes no further step.</summary>
    public bool isDeactive;

    /// <summary>True while the level's last film is running. Nothing calls her away from it.</summary>
    public bool IsFilmed => neighborController.Doing == Doing.Performing;

    public Task? nextTask;
    public SceneObject? playerObject;

    /// <summary>Null in the multiplayer mode.</summary>
    public TaskManager? taskManager => neighborController.taskManager;

    public Agent navAgent => field ??= Get<Agent>()!;
    public EnemyAnimationController enemyAnimationController => neighborController.animationController;
    public AnimationEvents enemyAnimationEvents => neighborController.enemyAnimationEvents;
    public Speech lipSyncReference => neighborController.lipSyncReference;

    static bool IsSingle => CentralVariables.GAME_TYPE == CentralVariables.gType.single;
    static LevelData? Level => Hub.levelSpawner.currentLevelObject;

    protected override void OnStart()
    {
        if (CentralVariables.GAME_TYPE == CentralVariables.gType.multi)
            Hub.player = World.WithTag(Constant.TAG.PLAYER);
        playerObject = Hub.player;
        getReady = false;
    }

    // -- her day

    public void Init(float startDelay) => GoOnAfter(startDelay);

    /// <summary>Waits until the time for her task is up, then sends her on.</summary>
    Routine? nextStep;

    /// When the time for her task is up; infinite while she isn't at one.
    float goesOnAt = float.PositiveInfinity;

    /// How long her task still takes if something has called her away from it; infinite if it hasn't begun.
    float secondsLeft = float.PositiveInfinity;

    /// When she goes back to her day after a pause.
    float resumesAt;

    /// <summary>How long she will stay at her task once she is there. If something has interrupted it, that is only the rest.</summary>
    public float SecondsAt(Task task) => MathF.Min(secondsLeft, task.timeForDoingTask);

    bool IsPausing => neighborController.Doing == Doing.Pausing;

    /// <summary>Seconds until she leaves the place of her task, or of what has called her; infinite while she is on her way,
    /// or if she has something else to do there.</summary>
    public float SecondsToStay =>
        (
            IsPausing ? resumesAt
            : isDistracted ? callEndsAt
            : IsAtATask && !GoesOnHere ? goesOnAt
            : float.PositiveInfinity
        ) - Time.Now;

    /// <summary>Seconds until she looks out for the player again, if she doesn't now; infinite if that isn't known.</summary>
    public float SecondsToLookUp =>
        !headsFor.Exists() ? MathF.Min(SecondsToStay, SecondsToVisit)
        : headsFor.shouldDetectOnReachNavigationPoint ? navAgent.Remaining / MathF.Max(1, navAgent.Speed)
        : float.PositiveInfinity;

    /// <summary>Where she goes then, if that is known.</summary>
    public SceneObject? NextPlace =>
        IsPausing && isDistracted ? distractPoint.IfExists()?.Object
        : isDistracted || IsPausing && secondsLeft > 0 ? nextTask.IfExists()?.Object
        : taskManager?.NextPlace;

    bool GoesOnHere => NextPlace is { } next && Vector3.Distance(next.Position, Position) < LastSteps;

    public bool IsAtATask => settledAt != null && neighborController.Doing == Doing.Working;

    /// <summary>Whether her task goes on until a prank calls her away or the level is won, or the next one is at the same place.</summary>
    public bool StaysForGood =>
        Call == null && (nextTask is not { shouldLevelComplete: false, timeForDoingTask: < Task.Endless } || IsAtATask && GoesOnHere);

    /// <summary>Where a prank or a noise will soon draw her, and in how many seconds, because she still leaves the player time to hide.</summary>
    public static (Vector3 Place, float SetsOutAfter)? Call =>
        World.FindAll<RedirectToMe>().Find(static prank => prank.IsCallingHer) is { } prank
            ? (prank.Position, prank.SetsOutAfter)
            : Hub.wayPointMovement.Noise;

    void GoOnAfter(float seconds)
    {
        goesOnAt = Time.Now + seconds;
        nextStep?.Stop();
        nextStep = Run(Move(seconds));
    }

    /// <summary>Keeps her busy with something else for a while. Then she goes back to what she was doing.</summary>
    public void ResumeAfter(float seconds)
    {
        if (!neighborController.Begin(Doing.Pausing))
            return;
        resumesAt = Time.Now + seconds;
        Later(nameof(StartMovementAfterChaseEnd), seconds);
    }

    /// <summary>Cancels what she had planned, because she has begun something else.</summary>
    internal void DropPlans()
    {
        var doing = neighborController.Doing;
        Cancel(nameof(StartMovementAfterChaseEnd));
        Cancel(nameof(GoToItem));
        if (doing is not (Doing.Investigating or Doing.Pausing))
            StopObserving();
        // During a chase, her task's time keeps running. When it is up, she leaves the chase and goes on with her day.
        if (doing is not (Doing.Working or Doing.Chasing))
        {
            nextStep?.Stop();
            if (settledAt != null && float.IsFinite(goesOnAt))
                secondsLeft = MathF.Max(0, goesOnAt - Time.Now);
        }
        if (doing != Doing.Working)
            goesOnAt = float.PositiveInfinity;
        // If her task was about to win him the level, the win waits until she returns to it.
        if (doing == Doing.Chasing)
            Cancel(nameof(LevelComplete));
        else
            headsFor = null;
    }

    /// <summary>Sends her on after a while: to her next task, or to what has called her.</summary>
    public IEnumerator<Wait> Move(float waitTime)
    {
        // Her opening shot doesn't start before the player can see it.
        while (isCameraEnlarged && LoadingScreen.HidesTheLevel)
            yield return Wait.NextFrame;
        yield return Wait.Seconds(waitTime);
        // Otherwise she might walk in on him while he still has time to hide.
        while (!isDistracted && Call != null)
            yield return Wait.Seconds(0.2f);
        // Whatever she is answering sends her on by itself. Otherwise a lure or a booster's film would start over.
        if (isDeactive || neighborController.Doing is Doing.Answering or > Doing.Chasing)
            yield break;
        if (isDistracted)
            GoToDistraction();
        else
            MoveToNextTask();
    }

    public virtual void MoveToNextTask()
    {
        if (isGhost)
        {
            neighborController.Begin(Doing.Working);
            if (playerObject.Exists())
                search = Run(PickRandomTargetLocation(playerObject.Position, maxDistanceFromPLayer));
            return;
        }
        if (taskManager is not { } tasks)
            return;

        var done = nextTask == null ? -1 : tasks.GetTaskNumberInSequence(nextTask);
        if (isCameraEnlarged && Level?.fullScreenEndTaskNum == done + 1)
        {
            Constant.dontShowAppOpenAd = false;
            ReduceCamera();
        }
        nextTask = tasks.GetNextTask();
        secondsLeft = float.PositiveInfinity;
        if (tasks.GetNumberOfTasksDone() == 0 && !isCameraEnlarged && Level is not { hasGenericAnimationCinematics: true })
            EnlargeCamera();
        DoActionsBeforeStartNavigation();
    }

    /// <summary>Sends her to the place of her task, moving the way that the task calls for.</summary>
    public void DoActionsBeforeStartNavigation()
    {
        neighborController.Begin(Doing.Working);
        if (!nextTask.Exists())
            return;
        var way = nextTask.OnTheWay;
        enemyAnimationController.resetRotations();
        LookOut(nextTask.shouldDetectOnStartNavigation);
        Rearm(headsFor = nextTask);
        if (navAgent.Enabled)
            navAgent.Destination = nextTask.Position;
        navAgent.Speed = nextTask.navAgentSpeedToStartNavigation;
        // If one task follows another on the same spot, she doesn't get up between them.
        if (settledAt != nextTask.Position || Vector3.Distance(Position, nextTask.Position) > 0.1f)
        {
            // Warns a player who is still standing beside her chair that she is awake.
            if (enemyAnimationEvents.isSleeping)
                enemyAnimationEvents.PlayDialogueOnGetUp();
            enemyAnimationEvents.TakeOffLooks();
            way.Move(enemyAnimationController);
        }
        settledAt = null;
        if (Object.ActiveInScene)
            way.SetLayers(this, enemyAnimationController);
        way.Film(this);
        if (IsSingle && Constant.currentEpisode is not (1 or 5) && Constant.CurrLevel != 2 && SmallCamera is { } small)
            small.FieldOfView = 43.5f;
        Say(way);
        way.SwitchThings(this, enemyAnimationEvents);
    }

    /// <summary>Called when she has arrived at the place of her task.</summary>
    public void DoActionOnEndNavigation(WayPoint reached)
    {
        if (!nextTask.Exists())
            return;
        var here = reached.AtThePlace;
        LookOut(nextTask.shouldDetectOnReachNavigationPoint);
        if (reached.Get<BoxCollider>() is { } trigger)
            trigger.Enabled = false;
        here.Move(enemyAnimationController);
        here.SetLayers(this, enemyAnimationController);
        Say(here);
        if (IsSingle)
        {
            here.Film(this);
            if (reached.shouldPan)
                makePanSecondaryCamera(
                    reached.navigationEndCameraPanAngle,
                    reached.navigationEndCameraPanPosition,
                    reached.timeToPan,
                    reached.delayBeforePan
                );
        }
        Settle(reached, 0.2f);
        GoOnAfter(MathF.Min(secondsLeft, nextTask.timeForDoingTask));
        if (reached.shouldLevelComplete)
        {
            reached.shouldSecondaryCameraLargeOnReach = true;
            Later(nameof(LevelComplete), reached.waitToCompleteLevel);
        }
        neighborController.intellegentSecondaryCam.Enabled = reached.shouldSecondaryCamIntelligentOnReach;
        if (reached.shouldSecondaryCameraLargeOnReach)
        {
            ShowCamera(1, true);
            ActionForFullScreenCinematics(true);
        }
        nextTask.AtThePlace.SwitchThings(this, enemyAnimationEvents);
        reached.BeginPunchline();
    }

    /// <summary>Sends her back to her day after a chase, a hit or something she noticed.</summary>
    public void StartMovementAfterChaseEnd()
    {
        // Otherwise a step that is still to come would skip the task that she sets out for now.
        nextStep?.Stop();
        if (isDistracted)
            GoToDistraction();
        else if (nextTask.Exists() && secondsLeft > 0)
            DoActionsBeforeStartNavigation();
        else
            MoveToNextTask();
    }

    public void redowayPointsMovement()
    {
        GoOnAfter(5);
        OnWayPointReached?.Invoke();
    }

    public void redowayPointsMovementWithoutWait() => GoOnAfter(0);

    /// <summary>Starts her next task after this many seconds, however long the current one was meant to take.</summary>
    public void CutTaskShort(float seconds)
    {
        StopAll();
        headsFor = null;
        nextTask?.Get<Collider>()?.Enabled = false;
        secondsLeft = 0;
        GoOnAfter(seconds);
    }

    public void Deactivate() => isDeactive = true;

    public void LevelComplete() => Hub.mhud.ShowLevelWin();

    public void ObjectsHandlingForTaskEnd() { }

    public IEnumerator<Wait> ObjectManipulation(SceneObject? thing, float time, bool enableStatus) =>
        DelayedSwitch.After(thing, time, enableStatus);

    // -- holding her still while something else is going on

    public float NeighbourNavMeshSpeed;
    float heldAt = float.NaN;

    public void SetNeighbourMoveSpeed(float speed)
    {
        // She may already be held, for example because a second puzzle opens over the first. Then this isn't the speed that she walks at.
        if (navAgent.Speed != heldAt)
            NeighbourNavMeshSpeed = navAgent.Speed;
        navAgent.Speed = speed;
        heldAt = speed;
        navAgent.IsStopped = true;
    }

    public void RevertNeighbourMoveSpeed()
    {
        // If she has been given a new pace in the meantime, she keeps it.
        if (navAgent.Speed == heldAt)
            navAgent.Speed = NeighbourNavMeshSpeed;
        heldAt = float.NaN;
        navAgent.IsStopped = false;
    }

    // -- her body and her voice

    /// <summary>Turns only her body if the angles are local; otherwise all of her, with her eyes and the cameras that follow her.</summary>
    public void lookAtTarget(Vector3 angles, float time, bool isLocal)
    {
        if (!isLocal)
            Tween.Rotate(Object, new(0, angles.Y, 0), new() { Time = time });
        Tween.Rotate(body, isLocal ? angles : Vector3.Zero, new() { Time = time, Local = true });
    }

    void Say(Act act)
    {
        if (act.Line != null)
            Run(PlayDialogueWithWait(act.Line, act.LineAfter));
    }

    /// <summary>Says a line after a while, unless it was the last thing she said.</summary>
    public IEnumerator<Wait> PlayDialogueWithWait(AudioClip clip, float delay)
    {
        yield return Wait.Seconds(delay);
        if (lipSyncReference.Current != clip)
            this.SayAloud(lipSyncReference, clip);
    }

    void LookOut(bool on)
    {
        if (on)
            neighborController.EnableLineOfSight();
        else
            neighborController.DisableLineOfSight();
    }
}
