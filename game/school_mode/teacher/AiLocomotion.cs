/*
 * Keeps the teacher on a round of randomly drawn waypoints, and turns her into a ragdoll when a
 * blast throws her. StartDameVorla clears old state and draws a waypoint; HeadFor stores it,
 * SetOff passes it to the agent after a wait, and OnFrame notices the arrival. Arrive then
 * performs the duty and schedules the next draw. These steps share TeacherState, IsDistracted and
 * the two waypoint indices, which decide whether a step may go on. Hold cancels the scheduled
 * steps, so an interrupted round has to be started anew.
 */
using static badStundent.InSchool;

namespace badStundent;

/// <summary>Dame Vorla at school: she strolls from one duty to the next until a prank interrupts her.</summary>
public partial class AiLocomotion : Component
{
    public const float Stroll = 0.75f;

    public static AiLocomotion? Instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>What she is doing. Whatever interrupts her calls <see cref="Hold"/>,
    /// which cancels everything that she had planned.</summary>
    public TeacherState TeacherState { get; private set; }

    public bool isMiniGame;

    [Required]
    public Agent NavAgent = null!;

    [Required]
    public Animator animator = null!;

    /// <summary>
    /// Hold stops this source, so a prank cuts short her voice and also the lines of waypoints that
    /// were given it in OnStart.
    /// </summary>
    [Required]
    public AudioSource audioSource = null!;

    [Required]
    public FieldOfView fieldOfView = null!;

    [Required]
    public AnimationHandler teacherAnimHandler = null!;

    [Required]
    public CharacterCostumeHandler characterCostumeHandler = null!;

    [Required]
    public SceneObject NormalModel = null!;

    /// <summary>The object that holds her waypoints, and the one that holds the places between which she runs in a panic.</summary>
    public SceneObject? gb,
        gb2;

    public SceneObject? classroomMiniGameWayPoints,
        tutorialPos,
        chair;
    public PrankSound? Pranksound;
    public List<Body> ragdollRigidbodies = [];

    public AudioClip[] ChaseClips = [],
        AlertClips = [],
        angryClip = [];
    public AudioClip? GettingHitAudio,
        discodance,
        catchSound;

    [Fresh]
    public List<WayPoint> wayPointsData = [];
    /// <summary>
    /// Indices into wayPointsData. Both stay -1 until the first draw, which can therefore be any
    /// waypoint.
    /// </summary>
    public int currentLocation = -1,
        nextLocation = -1;
    /// <summary>
    /// isFirstTimeMoved is true on every walk, from SetOff until she arrives or HeadFor picks
    /// another goal. While isStart is false, or she is slapping or dancing, OnFrame does nothing.
    /// </summary>
    public bool isStart,
        isFirstTimeMoved,
        isSlapping,
        isDancing,
        isInBlastRange;

    /// <summary>True when she has only just been started, so that the place where she is standing doesn't count as an arrival.</summary>
    public bool revive;

    /// <summary>True while a reaction or a catch keeps her from her rounds.</summary>
    public bool IsDistracted { get; set; }

    public bool isReached => TeacherState is TeacherState.performTask or TeacherState.CaughtPlayer or TeacherState.Idle;

    /// <summary>
    /// A disabled animator is the sign that she is a ragdoll. Hold and StartDameVorla both refuse
    /// to act until ResetDameVorla enables it again.
    /// </summary>
    public bool IsLimp => !animator.Enabled;

    bool _dameVorlaResetCall;

    /// <summary>
    /// The test goes through the getter, so a stored teacher that IfExists still returns keeps her
    /// place.
    /// </summary>
    protected override void OnWake() => Instance ??= this;

    protected override void OnEnabled() => NavAgent.Enabled = true;

    protected override void OnStart()
    {
        ToggleRigidBodies(true);
        Hub.waypointHolder.Switch(true);
        // The holder has to be exchanged before the waypoints are read from it.
        if (isMiniGame)
            gb = classroomMiniGameWayPoints;
        wayPointsData = gb!.AllInChildren<WayPoint>();
        // She speaks the lines of all waypoints that have no audio source of their own.
        foreach (var place in wayPointsData)
            place.audioSource ??= audioSource;
        // In the tutorial she is only put in place. isStart stays false, so OnFrame ignores her
        // until StartDameVorla is called.
        if (isMiniGame && PrefManagerVovAvuMode.IsMiniGameTutorial)
            Object.MoveTo(tutorialPos!.Position, tutorialPos.Rotation);
        else
            StartDameVorla();
    }

    protected override void OnFrame()
    {
        if (!isStart || isSlapping || isDancing || IsLimp)
            return;
        // Set before the test of isReached, so that the animator also learns her speed while she
        // performs a duty.
        animator.Set("Speed", NavAgent.Velocity.Length());
        if (isReached)
            return;
        if (isRandomRunning)
        {
            // On a panic run she turns to a new place within a distance of 1, without stopping; a
            // duty needs less than 0.1.
            if (NavAgent.Remaining < 1)
                SetNewDestination();
        }
        else if (isFirstTimeMoved && !revive && !IsDistracted && !isHitByObjectByPlayer && NavAgent.Remaining < 0.1f)
            Arrive();
    }

    // -- her rounds

    public void StartDameVorla()
    {
        if (IsLimp)
            return;
        DisableProps();
        isDancing = IsDistracted = false;
        fieldOfView.canSeePlayer = fieldOfView.isAlert = false;
        Hub.isPlayerCaught = false;
        Hub.thirdPersonController.DisableAttack();
        isStart = revive = true;
        NavAgent.Speed =
            !isMiniGame ? Stroll
            : IsBossFight ? 1.2f
            : 1;
        Pranksound?.ResumeAllSounds();
        // Must precede the next two calls, because it would cancel what they schedule. Without
        // ReviveCHECK, revive would stay true and she would never arrive.
        StopAllCorroutinesOfAI();
        GetRandomWaypoint();
        Later(nameof(ReviveCHECK), 0.2f);
    }

    void ReviveCHECK() => revive = false;

    void GetRandomWaypoint()
    {
        int drawn;
        // Draws again if the result is where she already is or is heading. With a single waypoint
        // that would never end, hence the test of Count.
        do drawn = Chance.Between(0, wayPointsData.Count);
        while (drawn == nextLocation && wayPointsData.Count > 1);
        HeadFor(drawn);
    }

    void HeadFor(int waypoint, bool waits = true)
    {
        isFirstTimeMoved = false;
        TeacherState = TeacherState.Walk;
        // A distracted teacher keeps her old indices, although her state has already become Walk.
        if (IsDistracted || wayPointsData.Count == 0)
            return;
        NavAgent.TurnsWithPath = true;
        currentLocation = nextLocation;
        // An index outside the list becomes 0: with five waypoints, both 5 and -1 lead to the
        // first.
        nextLocation = waypoint >= 0 && waypoint < wayPointsData.Count ? waypoint : 0;
        if (hitByAbility)
            return;
        animator.Act("Movement");
        NavAgent.ClearPath();
        // The wait belongs to the waypoint ahead, but she spends it before leaving. If she goes
        // from 2 to 4, currentLocation is 2 until SetOff makes it 4.
        this.After(waits ? wayPointsData[nextLocation].waitTime : 0, SetOff);
    }

    void SetOff()
    {
        if (!NavAgent.Enabled)
        {
            Log.Error("NavAgent is disabled.");
            return;
        }
        NavAgent.Destination = wayPointsData[nextLocation].Position;
        NavAgent.IsStopped = false;
        isFirstTimeMoved = true;
        currentLocation = nextLocation;
    }

    void Arrive()
    {
        isFirstTimeMoved = false;
        NavAgent.IsStopped = true;
        // Otherwise the agent could work against the turn to the waypoint's own angle.
        NavAgent.TurnsWithPath = false;
        var place = wayPointsData[currentLocation];
        TeacherState = TeacherState.performTask;
        Object.TurnTo(place.Object.Angles.Y, 0.25f);
        // The name of the enum value is also the name of the animator state, so the two must be
        // renamed together.
        animator.Act(place.animationOnReach.ToString());
        chair.Switch(place.animationOnReach == Enemy_States.Task2);
        place.PlayAudioClips();
        // The clearing up reads currentLocation, so it has to happen before SetOff moves on to the
        // next waypoint.
        Later(nameof(DisablePreviousObjects), place.TaskTime);
        Later(nameof(GetRandomWaypoint), place.TaskTime);
    }

    void DisablePreviousObjects()
    {
        chair.Switch(false);
        var worn = (CoustumeTypes)PrefManagerVovAvuMode.SelectedCostumeNumber;
        if (worn == CoustumeTypes.TiktokGranny)
            wayPointsData[currentLocation].objectsToEnableForTitktokGranny.Switch(false);
        else if (worn == CoustumeTypes.CowGirl)
            wayPointsData[currentLocation].objectsToEnableForCowGirl.Switch(false);
    }

    /// <summary>Called when the level is completed. She stays where she is.</summary>
    public void StopAI()
    {
        TeacherState = TeacherState.Idle;
        // Scheduled steps are not cancelled here. A later draw ends in HeadFor because of this
        // flag, and a late SetOff can't move her at speed 0.
        IsDistracted = true;
        NavAgent.Speed = 0;
        NavAgent.IsStopped = false;
        NavAgent.TurnsWithPath = true;
    }

    public void SetNavMeshSpeed(float speeds) => NavAgent.Speed = speeds;

    public void StopAllCorroutinesOfAI()
    {
        StopAll();
        CancelAll();
    }

    // -- being thrown through the air

    /// <summary>
    /// Throws her away from a blast. Returns false if nothing can reach her, for example while she is holding somebody by the collar.
    /// </summary>
    public bool BlowAway(Vector3 from)
    {
        if (!Hold(TeacherState.PerformReaction))
            return false;
        // Mirrors the blast at her position: if she is at x = 3 and it is at x = 1, she faces x =
        // 5. The push along Forward then leads away from it.
        Object.Face(Position * 2 - from, seconds: 0);
        // The animator has to let go before her limbs can fall freely. From here on she is limp,
        // so Hold rejects further pranks.
        NavAgent.Enabled = animator.Enabled = Get<CapsuleCollider>()!.Enabled = false;
        ToggleRigidBodies(false);
        AddForceToRagdollNewCustom(80, 70);
        // The scream and the dizziness come after Hold, which would silence the one and hide the
        // other.
        teacherAnimHandler.PlayShortScream();
        teacherAnimHandler.ActiveDizzyParticles();
        return true;
    }

    /// <summary>True returns her body to the animator's control; false makes her go limp.</summary>
    public void ToggleRigidBodies(bool state) => ragdollRigidbodies.Fix(state);

    public void AddForceToRagdollNewCustom(float forwardForce, float upwardForce) =>
        ragdollRigidbodies.PushEach(Object.Forward * forwardForce + Object.Up * upwardForce, twist: 10);

    public void ResetDameVorla()
    {
        Log.Write("Resetting Teacher");
        ToggleRigidBodies(true);
        Position = ThisLevel.teacherSpawnPoint.Position;
        // Has to precede StartDameVorla, which returns at once while the animator is disabled.
        NavAgent.Enabled = animator.Enabled = Get<CapsuleCollider>()!.Enabled = true;
        // A remaining hitByAbility would make HeadFor return before she sets off, and a remaining
        // isHitByObjectByPlayer would keep her from arriving.
        ForgetPranks();
        StartDameVorla();
        // Comes last because StartDameVorla clears all effects that were shown before.
        teacherAnimHandler.EnableFallSmokeEffect();
    }

    public IEnumerator<Wait> DameVorlaReset()
    {
        // A second call during the three seconds ends here, so she is reset once.
        if (_dameVorlaResetCall)
            yield break;
        _dameVorlaResetCall = true;
        yield return Wait.Seconds(3);
        ResetDameVorla();
        _dameVorlaResetCall = false;
    }

    // -- her voice

    public void PlayTeacherAudio(AudioClip? clip) => audioSource.Play(clip);

    public void PlayHitAudio() => audioSource.PlayOnce(GettingHitAudio);

    public void PlayAlertAudio() => audioSource.PlayOnce(Chance.Of(AlertClips));

    public void PlayAngrySound() => PlayTeacherAudio(Chance.Of(angryClip));

    public void PlayCatchSound() => audioSource.PlayOnce(catchSound);

    public void PlayDiscoDance() => Board.DiscoMusicAudioSource.Play(discodance, loop: true);
}
