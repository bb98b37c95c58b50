using Gloomhall_5;
using static InLevel;

/// <summary>Walks the teacher through her day, from task to task, and to whatever calls her away from it.</summary>
public partial class WayPointMovement : Component
{
    [Required]
    public NeighbourController neighborController = null!;

    /// <summary>The first is moved about while she wanders.</summary>
    public WayPoint?[] wayPointsData = [];

    public SceneObject? playerObject;
    public Agent? navAgent;

    /// <summary>Her day is over; no further step is taken.</summary>
    public bool isDeactive;

    /// <summary>The level's last film runs; nothing calls her away from it.</summary>
    public bool IsFilmed => neighborController.Doing == Doing.Performing;

    /// <summary>What has called her away from her day. After a chase or a pause she comes back to it.</summary>
    public RedirectToMe? distractPoint;

    public bool isDistracted => distractPoint != null;

    /// <summary>Raised when she comes to a place of her day, and when her day goes on.</summary>
    public Action? OnWayPointReached;

    /// <summary>Her body, which can turn on its own within her.</summary>
    [Required]
    public SceneObject body = null!;

    public bool isCamera,
        getReady;

    /// <summary>She has no tasks and wanders about near the player.</summary>
    public bool isGhost;

    [Fresh]
    public Vector3 randomPosition;
    public float minDistanceFromPlayer,
        maxDistanceFromPLayer = 10;

    /// <summary>While she wanders and hasn't noticed him, her way leads past him at this distance or more.</summary>
    public float passesHimAt;

    /// <summary>The line towards the street that she doesn't cross while she wanders.</summary>
    public float wandersUpTo = float.PositiveInfinity;

    /// <summary>Her opening shot fills the screen.</summary>
    public bool isCameraEnlarged;

    public bool moveRandomInWayPoints;

    /// <summary>Carries the cameras that follow her: first the one for the small picture, then the one for the whole screen.</summary>
    [Required]
    public SceneObject SecondaryCamera = null!;

    public SceneObject?[] CollectCanvases = [];
    public EnemyAnimationController? enemyAnimationController;
    public AnimationEvents? enemyAnimationEvents;
    public Speech? lipSyncReference;

    /// <summary>Set while she deals with something that she noticed; places of her day don't count meanwhile.</summary>
    public EnemyObservence? enemyObservence;

    public TaskManager? taskManager;
    public Task? nextTask;

    /// <summary>Seconds until she comes to see what the player does, and how many they are at first.</summary>
    public int remainingTimeToMoveToPlayer,
        remainingTimeValue = 80;

    /// <summary>She comes to see him. A visit that a catch or a prank breaks off leaves it set, and is her last.</summary>
    public bool isMovingToPlayer;

    public float NeighbourNavMeshSpeed;

    static bool IsSingle => CentralVariables.GAME_TYPE == CentralVariables.gType.single;
    static LevelData? Level => Hub.levelSpawner.currentLevelObject;

    protected override void OnStart()
    {
        lipSyncReference = Get<Speech>();
        navAgent = Get<Agent>();
        if (CentralVariables.GAME_TYPE == CentralVariables.gType.multi)
            Hub.player = World.WithTag(Constant.TAG.PLAYER);
        playerObject = Hub.player;
        if (IsSingle)
        {
            taskManager = neighborController.taskManager;
            enemyAnimationEvents = neighborController.enemyAnimationEvents;
        }
        enemyAnimationController = neighborController.animationController;
        getReady = false;
    }

    // -- her day

    public void Init(float startDelay) => GoOnAfter(startDelay);

    /// <summary>Waits until the time of her task is up.</summary>
    Routine? nextStep;

    void GoOnAfter(float seconds)
    {
        nextStep?.Stop();
        nextStep = Run(Move(seconds));
    }

    /// <summary>She is busy with something else for so many seconds, and then goes back to what she was doing.</summary>
    public void ResumeAfter(float seconds)
    {
        if (neighborController.Begin(Doing.Pausing))
            Later(nameof(StartMovementAfterChaseEnd), seconds);
    }

    /// <summary>What she meant to do next ends with what she did until now.</summary>
    internal void DropPlans()
    {
        var doing = neighborController.Doing;
        Cancel(nameof(StartMovementAfterChaseEnd));
        if (doing is not (Doing.Investigating or Doing.Pausing))
            StopObserving();
        // The time of her task runs on in a chase, and may call her off.
        if (doing is not (Doing.Working or Doing.Chasing))
            nextStep?.Stop();
        // A win that her task was to bring waits until she is back at it.
        if (doing == Doing.Chasing)
            Cancel(nameof(LevelComplete));
        else
            headsFor = null;
    }

    /// <summary>One step of her day, after a while: on to the next task, or on to what calls her.</summary>
    public IEnumerator<Wait> Move(float waitTime)
    {
        // Her opening shot takes its time once it is seen.
        while (isCameraEnlarged && LoadingScreen.HidesTheLevel)
            yield return Wait.NextFrame;
        yield return Wait.Seconds(waitTime);
        if (isDeactive || neighborController.Doing > Doing.Chasing)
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
                Run(PickRandomTargetLocation(playerObject.Position, maxDistanceFromPLayer));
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
        if (tasks.GetNumberOfTasksDone() == 0 && !isCameraEnlarged && Level is not { hasGenericAnimationCinematics: true })
            EnlargeCamera();
        DoActionsBeforeStartNavigation();
    }

    /// <summary>Sends her to the place of her task, in the task's own manner.</summary>
    public void DoActionsBeforeStartNavigation()
    {
        neighborController.Begin(Doing.Working);
        if (!nextTask.Exists())
            return;
        var way = nextTask.OnTheWay;
        enemyAnimationController?.resetRotations();
        LookOut(nextTask.shouldDetectOnStartNavigation);
        Rearm(headsFor = nextTask);
        if (navAgent is { Enabled: true } agent)
            agent.Destination = nextTask.Position;
        if (navAgent != null)
            navAgent.Speed = nextTask.navAgentSpeedToStartNavigation;
        // Where one task follows another on the same spot, she doesn't get up between them.
        if (settledAt != nextTask.Position || Vector3.Distance(Position, nextTask.Position) > 0.1f)
        {
            // Who still stands beside her chair hears that she is awake.
            if (enemyAnimationEvents is { isSleeping: true } sleeper)
                sleeper.PlayDialogueOnGetUp();
            enemyAnimationEvents?.TakeOffLooks();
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

    /// <summary>She has come to the place of her task.</summary>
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
        GoOnAfter(nextTask.timeForDoingTask);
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

    /// <summary>She comes to rest on the very spot, as the furniture and the cameras there expect it; her trigger is felt some steps before.</summary>
    internal void Settle(WayPoint place, float secondsToTurn)
    {
        headsFor = null;
        settledAt = place.Position;
        navAgent?.ClearPath();
        Tween.Move(Object, place.Position, new() { Time = 0.3f });
        lookAtTarget(place.Object.Angles, secondsToTurn, false);
    }

    /// <summary>Back to her day after a chase, a hit or something she noticed.</summary>
    public void StartMovementAfterChaseEnd()
    {
        if (isDistracted)
            GoToDistraction();
        else if (nextTask.Exists())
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

    /// <summary>Her next task comes after so many seconds, however long this one was meant to take.</summary>
    public void CutTaskShort(float seconds)
    {
        StopAll();
        headsFor = null;
        nextTask?.Get<Collider>()?.Enabled = false;
        GoOnAfter(seconds);
    }

    public void Deactivate() => isDeactive = true;

    public void LevelComplete() => Hub.mhud.ShowLevelWin();

    public void ObjectsHandlingForTaskEnd() { }

    public IEnumerator<Wait> ObjectManipulation(SceneObject? thing, float time, bool enableStatus) =>
        DelayedSwitch.After(thing, time, enableStatus);

    // -- where she comes to

    /// <summary>Where she was sent last, unless she left it for something else.</summary>
    WayPoint? headsFor;

    Vector3? settledAt;
    float standsSince;

    /// <summary>Metres from the end of her way to a place on or behind furniture, which she still makes in a step or two.</summary>
    const float LastSteps = 1.3f;

    /// <summary>Notices that her way has ended before she came to her place.</summary>
    protected override void OnFrame()
    {
        var stands =
            !neighborController.isAlert
            && navAgent is { IsRunning: true, IsStopped: false, Speed: > 0 } agent
            && (agent.Remaining <= agent.StoppingDistance + 0.1f || !agent.HasPath);
        if (!stands)
            standsSince = Time.Now;
        if (Time.Now - standsSince < 0.15f)
            return;

        if (neighborController.Doing == Doing.Investigating)
        {
            if (navAgent!.HasPath && enemyObservence?.GetObservingItem()?.InChildren<Collider>(activeOnly: true) is { } item)
                ReachItem(item);
            else
                StartMovementAfterChaseEnd();
        }
        else if (headsFor.Exists() && headsFor.Get<Collider>() is { Enabled: true })
        {
            var wasPutElsewhere =
                !navAgent!.HasPath && navAgent.Destination == Position && Vector3.Distance(headsFor.Position, Position) > LastSteps;
            if (!headsFor.Object.ActiveInScene)
            {
                if (headsFor == distractPoint)
                    CallOff();
            }
            else if (wasPutElsewhere)
                navAgent.Destination = headsFor.Position;
            else
                StepUpTo(headsFor);
        }
    }

    /// <summary>The prank went away while she was on her way, perhaps with her eyes shut.</summary>
    void CallOff()
    {
        DistractEnd(true);
        neighborController.alert.lineOfSight.ResetMeMethod(0);
    }

    void StepUpTo(WayPoint place)
    {
        navAgent!.ClearPath();
        if (Vector3.Distance(Position, place.Position) <= LastSteps)
        {
            Position += Vector3.Normalize(place.Position - Position + new Vector3(0, 1e-5f, 0)) * navAgent.Speed * Time.Delta;
            if (Vector3.Distance(Position, place.Position) < 0.1f)
                Rearm(place);
            return;
        }
        Log.Error($"The teacher can't reach {place.Object.Path} at {place.Position}: her way ends at {Position}. Move it onto the floor.");
        headsFor = null;
        DistractEnd(true);
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ItemObservingPoint && enemyObservence.Exists())
            ReachItem(other);
        else if (other.Tag != Constant.TAG.WayPoint)
            return;
        else if (CentralVariables.GAME_TYPE == CentralVariables.gType.multi || isGhost)
            ReachWanderPoint(other);
        else if (IsSingle)
            ReachTask(other);
    }

    void ReachTask(Collider place)
    {
        if (
            !nextTask.Exists()
            || place.Object != nextTask.Object
            || neighborController is { isAlert: true } or { HoldsHim: true }
            || OnWayPointReached == null
            || isDistracted
            || enemyObservence.Exists()
        )
            return;
        Logger.Log("Waypoint has been reached");
        OnWayPointReached();
        taskManager?.UpdateDoneTasksList(nextTask);
        if (place.Get<WayPoint>() is { } reached)
            DoActionOnEndNavigation(reached);
    }

    // -- what calls her away from her day

    public void DistractStart(RedirectToMe? point)
    {
        neighborController.Begin(Doing.Answering);
        enemyAnimationController?.resetRotations();
        StopAll();
        headsFor = distractPoint = point;
        settledAt = null;
        if (point.Exists())
        {
            Rearm(point);
            enemyAnimationEvents?.DisableAllHoldingItems();
            point.OnTheWay.Move(enemyAnimationController);
            point.OnTheWay.Film(this);
            if (navAgent is { } agent)
            {
                agent.Speed = point.navAgentSpeedToStartNavigation;
                if (agent.IsOnMesh)
                    agent.Destination = point.Position;
                Hurry(agent, point);
            }
        }
        lookAtTarget(Vector3.Zero, 0.3f, true);
    }

    /// <summary>From far away she walks faster, so that nobody waits long for the joke.</summary>
    void Hurry(Agent agent, RedirectToMe point)
    {
        const float Fastest = 3.6f;
        if (point.longestWalk <= 0 || !agent.HasPath || agent.Remaining / point.longestWalk <= agent.Speed)
            return;
        agent.Speed = MathF.Min(Fastest, agent.Remaining / point.longestWalk);
        point.animationSpeedToStartNavigation = agent.Speed / point.navAgentSpeedToStartNavigation;
        point.OnTheWay.Move(enemyAnimationController);
    }

    public void DistractEnd(bool shouldStartMovement)
    {
        distractPoint = null;
        neighborController.End(Doing.Answering);
        if (shouldStartMovement)
            GoOnAfter(0);
    }

    /// <summary>What holds her now; while nothing does, a plain point that belongs to no object.</summary>
    public RedirectToMe GetCurrentRedirectPoint() => isDistracted && distractPoint.Exists() ? distractPoint : new();

    public bool GetDistract() => isDistracted;

    public bool GetDistractStatus() => isDistracted;

    public void SetDistract(bool on)
    {
        if (!on)
            DistractEnd(false);
    }

    void GoToDistraction() => DistractStart(distractPoint);

    /// <summary>Switches the place's trigger off and on, so that it notices her also when she stands in it already.</summary>
    static void Rearm(WayPoint place)
    {
        if (place.Get<Collider>() is not { } trigger)
            return;
        trigger.Enabled = false;
        trigger.Enabled = true;
    }

    // -- her pace while something else needs her to wait

    float heldAt = float.NaN;

    public void SetNeighbourMoveSpeed(float speed)
    {
        if (navAgent is not { } agent)
            return;
        // A second panel must not take the first one's hold for her own pace.
        if (agent.Speed != heldAt)
            NeighbourNavMeshSpeed = agent.Speed;
        agent.Speed = speed;
        heldAt = speed;
        agent.IsStopped = true;
    }

    public void RevertNeighbourMoveSpeed()
    {
        if (navAgent is not { } agent)
            return;
        // A pace that she was given meanwhile is the newer one.
        if (agent.Speed == heldAt)
            agent.Speed = NeighbourNavMeshSpeed;
        heldAt = float.NaN;
        agent.IsStopped = false;
    }

    // -- her cameras, her body, her voice

    Camera? SmallCamera => SecondaryCamera is { ChildCount: > 0 } rig ? rig.Child(0).Get<Camera>() : null;
    SceneObject? FullScreenCamera => SecondaryCamera is { ChildCount: > 1 } rig ? rig.Child(1) : null;

    public void SetSecondaryCameraProperties(Vector3 angle, Vector3 position, float fieldOfView)
    {
        if (!SecondaryCamera.Exists())
            return;
        SecondaryCamera.LocalAngles = new(0, angle.Y, 0);
        for (var i = 0; i < Math.Min(2, SecondaryCamera.ChildCount); i++)
        {
            var each = SecondaryCamera.Child(i);
            each.LocalAngles = new(angle.X, 0, angle.Z);
            each.LocalPosition = position;
            if (each.Get<Camera>() is { } camera)
                camera.FieldOfView = fieldOfView;
        }
    }

    public void makePanSecondaryCamera(Vector3 panAngle, Vector3 panPosition, float timeToPan, float delayBeforePan) =>
        Run(Pan(panAngle, panPosition, timeToPan, delayBeforePan));

    IEnumerator<Wait> Pan(Vector3 angle, Vector3 position, float seconds, float delay)
    {
        yield return Wait.Seconds(delay);
        if (FullScreenCamera is not { ActiveInScene: true } camera)
            yield break;
        var slide = new TweenOptions
        {
            Time = seconds,
            Ease = Ease.Linear,
            Local = true,
        };
        Tween.Move(camera, position, slide);
        Tween.Rotate(camera, angle, slide);
    }

    /// <summary>Turns her body within her, or her as she stands, with her eyes and the cameras that hang on her.</summary>
    public void lookAtTarget(Vector3 angles, float time, bool isLocal)
    {
        if (!isLocal)
            Tween.Rotate(Object, new(0, angles.Y, 0), new() { Time = time });
        if (body.Exists())
            Tween.Rotate(body, isLocal ? angles : Vector3.Zero, new() { Time = time, Local = true });
    }

    void Say(Act act)
    {
        if (act.Line != null)
            Run(PlayDialogueWithWait(act.Line, act.LineAfter));
    }

    /// <summary>Says a line after a while, unless it is the last one said.</summary>
    public IEnumerator<Wait> PlayDialogueWithWait(AudioClip clip, float delay)
    {
        yield return Wait.Seconds(delay);
        if (lipSyncReference is { } speech && speech.Current != clip)
            this.SayAloud(speech, clip);
    }

    void LookOut(bool on)
    {
        if (on)
            neighborController.EnableLineOfSight();
        else
            neighborController.DisableLineOfSight();
    }
}
