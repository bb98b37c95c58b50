using badStundent;
using static badStundent.InSchool;

// csharpier-ignore
public enum KidState { Idle, Walk, ChasePlayer, ChasePropSound, CaughtPlayer, performTask, GetHit, BurgerRun, CatPawHit, WalkingWithTray }

/// <summary>
/// A classmate's day: he walks to a free place, does what people do there, and moves on. Queues, devices and pranks interrupt him.
/// </summary>
public class AiLocomotionKid : Component
{
    /// <summary>How many seconds he stares at what he was called to before he goes back to his day.</summary>
    const float Patience = 9;

    public KidState KidState;

    [Required]
    public Agent NavAgent = null!;

    [Required]
    public Animator animator = null!;

    [Required]
    public SceneObject NormalModel = null!;

    public List<badStundent.WayPoint> wayPointsData = [];
    public List<SceneObject> wayPointsDataForRunning = [];
    public List<Body> ragDollRigidBodies = [];

    public float navAgentSpeed = 0.75f,
        navAgentSpeedWithTray = 1;
    public int currentLocation = -1;

    public bool isDummy,
        isBagPackKid,
        startTalking;
    public bool isStart,
        isReached,
        isFirstTimeMoved,
        isRandomRunning,
        isDancing,
        soloDancing,
        isFoodFighting,
        isKetchupHit,
        shouldClimbSlide,
        isHorseRiding,
        isInQueue;

    /// <summary>True while he is slipping, sliding or riding.</summary>
    public bool isInWaterPuddle;

    /// <summary>True while a prank or a queue interrupts his day.</summary>
    public bool IsDistracted { get; set; }

    /// <summary>The place in a queue that he is walking to or standing at.</summary>
    public SceneObject? QueuePlace { get; private set; }

    public KidHitReaction Reaction => field ??= NormalModel.Get<KidHitReaction>()!;

    public bool IsLimp => !animator.Enabled;

    /// <summary>Whether he would come if he were called, because no prank is keeping him.</summary>
    public bool IsFree => IsRunning && isStart && NavAgent.Enabled && !isInWaterPuddle && !isFoodFighting && !Reaction.IsReacting;

    /// <summary>True while he touches a chair. Removing a chair doesn't end the contact, so he has to keep feeling for it.</summary>
    public bool isChairBeneath => Time.Now - feltChairAt < 0.2f;

    float feltChairAt = float.NegativeInfinity;
    badStundent.WayPoint? place;
    Vector3? staresAt;
    Vector3 startedAt;

    protected override void OnWake() => startedAt = Position;

    protected override void OnStart()
    {
        if (isDummy)
            return;
        ToggleRigidBodies(true);
        StartKidAI();
    }

    protected override void OnFrame()
    {
        if (!isStart || IsLimp)
            return;
        animator.Set("Speed", NavAgent.Velocity.Length());
        if (isReached || isInWaterPuddle || !NavAgent.Enabled)
            return;
        if (isRandomRunning)
        {
            if (NavAgent.Remaining < 1)
                SetNewDestination();
        }
        else if (isFirstTimeMoved && NavAgent.Remaining < 0.05f)
            Arrive();
    }

    protected override void ContactStays(Collider other)
    {
        if (other.Tag == ChairTag)
            feltChairAt = Time.Now;
    }

    // -- his day

    public void StartKidAI()
    {
        if (isDummy)
            return;
        Interrupt();
        isStart = true;
        IsDistracted = isDancing = false;
        KidState = KidState.Walk;
        GetRandomWaypoint();
    }

    void GetRandomWaypoint()
    {
        if (isDancing || IsDistracted || wayPointsData.Count == 0)
            return;
        if (place != null && FirstLessons.AwaitsFirstThrow)
        {
            Later(nameof(GetRandomWaypoint), 1);
            return;
        }
        if (KidState != KidState.WalkingWithTray)
            KidState = KidState.Walk;

        var before = place;
        LeavePlace();
        // His day begins at the place where he is standing.
        var here = currentLocation < 0 ? wayPointsData.FindIndex(stop => stop.Position == startedAt) : -1;
        var drawn = here >= 0 ? here : Chance.Between(0, wayPointsData.Count);
        for (var i = 0; i < wayPointsData.Count; i++)
        {
            currentLocation = (drawn + i) % wayPointsData.Count;
            place = wayPointsData[currentLocation];
            // If he carries a tray, he needs a place at a table.
            if (!place.isOccupied && place != before && (KidState != KidState.WalkingWithTray || place.foodTray != null))
                break;
        }
        place!.isOccupied = true;
        place.occupyingKid = Object;
        Walk(place.Position, KidState == KidState.WalkingWithTray ? navAgentSpeedWithTray : navAgentSpeed);
    }

    void LeavePlace()
    {
        if (place?.occupyingKid == Object)
        {
            place.isOccupied = false;
            place.occupyingKid = null;
            place.foodTray.Switch(false);
        }
        place = null;
    }

    public void Walk(Vector3 to, float speed)
    {
        animator.Act("Movement");
        isReached = false;
        isFirstTimeMoved = true;
        NavAgent.Speed = speed;
        NavAgent.IsStopped = false;
        NavAgent.TurnsWithPath = true;
        NavAgent.Destination = to;
    }

    void Arrive()
    {
        isReached = true;
        isFirstTimeMoved = false;
        NavAgent.ClearPath();
        if (staresAt is { } sight)
        {
            Object.Face(sight, 0.3f);
            animator.Act("Stare");
            this.After(Patience, Reaction.RestartKidAI);
        }
        else if (place != null)
            PerformTask(place);
    }

    void PerformTask(badStundent.WayPoint at)
    {
        KidState = KidState.performTask;
        // The last few steps, onto a chair or into the sand, lead off the walkable ground.
        Object.Glide(at.Position, 0.4f);
        Object.TurnTo(at.Object.Angles.Y, 0.25f);
        // He puts down what he was carrying. Only a tray means that he has something to eat.
        at.foodTray.Switch(Reaction is { isInCafe: true, inHandTray.Active: true });
        Reaction.ToggleInHandTray(false);
        Reaction.ToggleInHandSoda(false);
        animator.Act(
            !startTalking ? at.animationOnReach.ToString()
            : Chance.Between(0, 11) % 2 == 1 ? "Task17"
            : "Task5"
        );
        at.PlayAudioClips();
        Later(nameof(GetRandomWaypoint), startTalking ? 30 : at.TaskTime);
        startTalking = false;
    }

    /// <summary>Makes him abandon whatever he had in mind, and stand still.</summary>
    public void Interrupt()
    {
        StopAllCorroutinesOfAI();
        Tween.Stop(Object);
        LeavePlace();
        Reaction.ToggleInHandTray(false);
        Reaction.ToggleInHandSoda(false);
        NavAgent.ClearPath();
        QueuePlace = null;
        staresAt = null;
        IsDistracted = true;
        isInQueue = isRandomRunning = isFirstTimeMoved = isReached = false;
    }

    /// <summary>Makes him walk to something that has aroused his curiosity, and stare at it.</summary>
    public void ComeTo(Vector3 standAt, Vector3 sight, float speed)
    {
        Interrupt();
        staresAt = sight;
        KidState = KidState.Walk;
        Walk(standAt, speed);
    }

    public void SetNavMeshSpeed(float speeds) => NavAgent.Speed = speeds;

    public void StopAllCorroutinesOfAI()
    {
        StopAll();
        CancelAll();
    }

    // -- queues

    public void MoveToFoodCounter(SceneObject destinationPoint)
    {
        Interrupt();
        KidState = KidState.Walk;
        QueuePlace = destinationPoint;
        isInQueue = true;
        Walk(destinationPoint.Position, 0.75f);
    }

    public IEnumerator<Wait> MoveFromFoodCounter(float timeDelayFirst, float timeDelaySecond, SceneObject destinationPoint) =>
        BeServed(timeDelayFirst, timeDelaySecond, destinationPoint, withTray: true);

    public IEnumerator<Wait> MoveFromVendingMachine(float timeDelayFirst, float timeDelaySecond, SceneObject destinationPoint) =>
        BeServed(timeDelayFirst, timeDelaySecond, destinationPoint, withTray: false);

    IEnumerator<Wait> BeServed(float chooses, float waits, SceneObject counter, bool withTray)
    {
        yield return Wait.Seconds(chooses);
        Object.Face(counter.Position);
        animator.Act("Order");
        yield return Wait.Seconds(waits);

        KidState = withTray ? KidState.WalkingWithTray : KidState.Walk;
        QueuePlace = null;
        IsDistracted = false;
        GetRandomWaypoint();
        Reaction.ToggleInHandTray(withTray);
        Reaction.ToggleInHandSoda(!withTray);
        yield return Wait.Seconds(1.5f);
        isInQueue = false;
    }

    // -- fleeing

    /// <summary>Makes him run about because of a prank. If no reason is given, he runs between the same places as last time.</summary>
    public void GetRandomWaypointForBurgerEndRun(
        bool isKetchup = false,
        bool isMicrowaveBlast = false,
        bool isSodaBlast = false,
        bool isPlungerRun = false,
        bool isSandBlast = false
    )
    {
        if (isRandomRunning)
            return;
        var places =
            isSandBlast ? Hub.sandBlastWayPoints
            : isSodaBlast ? Hub.sodaBlastWayPoints
            : isMicrowaveBlast ? Hub.microwaveBlastWayPoints
            : null;
        if (places != null)
            wayPointsDataForRunning = [.. places.Select(p => p.Object)];
        else if ((isKetchup || isPlungerRun) && Hub.AICafeKids.Count > 1)
            wayPointsDataForRunning = [.. Hub.AICafeKids];

        isRandomRunning = true;
        isReached = false;
        KidState = KidState.BurgerRun;
        NavAgent.TurnsWithPath = true;
        NavAgent.Speed = 2;
        SetNewDestination();
    }

    public void SetNewDestination()
    {
        NavAgent.IsStopped = false;
        if (wayPointsDataForRunning.Count > 1)
            NavAgent.Destination = wayPointsDataForRunning[Chance.Between(1, wayPointsDataForRunning.Count)].Position;
    }

    public void AnimateOnHit()
    {
        if (ThisLevel.allTasksCompleted)
            return;
        animator.Act("Movement");
        isRandomRunning = false;
    }

    // -- being thrown through the air

    /// <summary>True returns his body to the animator's control; false makes him go limp.</summary>
    public void ToggleRigidBodies(bool state)
    {
        ragDollRigidBodies.Fix(state);
        animator.Enabled = NavAgent.Enabled = Get<CapsuleCollider>()!.Enabled = state;
    }

    public void AddForceToRagdollNew(float forwardForce, float upwardForce) => Push(Hub.playerCam, forwardForce, upwardForce, twist: 5);

    public void AddForceToRagdollTowardsTeacher(float forwardForce, float upwardForce) =>
        Push(Hub.dummyTeacher!, forwardForce, upwardForce, twist: 5);

    public void AddForceToRagdollNewCustom(float forwardForce, float upwardForce) =>
        Push(NormalModel, forwardForce, upwardForce, twist: 10);

    public void AddForceToRagdollVendingMachine(Vector3 direction) => ragDollRigidBodies.PushEach(direction * 25, twist: 5);

    void Push(SceneObject along, float forward, float up, float twist) =>
        ragDollRigidBodies.PushEach(along.Forward * forward + along.Up * up, twist);
}
