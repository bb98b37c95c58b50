using static Whiskrun.InCatGame;

namespace Whiskrun;

// csharpier-ignore
public enum TeacherState
{
    Idle,
    Walk,
    ChasePlayer,
    ChasePropSound,
    CaughtPlayer,
    performTask,
    GetHit,
    BurgerRun,
    CatPawHit,
    ChaseDog,
}

/// <summary>Dame Vorla at home: she potters about the house and doesn't go looking for the cat until it has pranked her.</summary>
/// <remarks>She does one thing at a time, each as a routine. Starting something new ends whatever she was doing.</remarks>
public partial class AiLocomotion : Component
{
    const float Stroll = 0.75f;

    [Required]
    public Agent NavAgent = null!;

    [Required]
    public Animator animator = null!;

    [Required]
    public AudioSource audioSource = null!;

    [Required]
    public Speech speech = null!;

    [Required]
    public CharacterCostumeHandler characterCostumeHandler = null!;

    [Required]
    public CostumeProps costumeProps = null!;

    [Required]
    public AIPropManager props = null!;

    /// <summary>The parts of her that the cat looks at.</summary>
    [Required]
    public SceneObject face = null!,
        chest = null!;

    public List<WayPoint> wayPointsData = [];
    public TeacherState TeacherState;
    public int currentLocation = -1;

    int? lentCostume;

    /// <summary>The costume that she wears in this level; a lesson can lend her another one.</summary>
    public int Costume
    {
        get => Math.Clamp(lentCostume ?? PrefManager.SelectedCostumeNumber, 0, characterCostumeHandler.Costumes.Count - 1);
        set => lentCostume = value;
    }

    protected override void OnEnabled()
    {
        Calm();
        SelectAnimator();
        StartDameVorla();
    }

    protected override void OnDisabled()
    {
        CancelAll();
        film?.Interrupt();
    }

    public void SelectAnimator()
    {
        characterCostumeHandler.ActivateCostumeForTutorial(Costume);
        animator.Rules = characterCostumeHandler.costumeData[Costume].animatorOverride;
    }

    protected override void OnFrame()
    {
        animator.Set("Speed", NavAgent.IsStopped ? 0 : NavAgent.Velocity.Length());
        if (MaySetOff)
            AnimateOnHit();
    }

    public void StartDameVorla()
    {
        if (!Object.Active)
            return;
        Calm();
        if (Teaching.HoldsTeacher || ThisLevel.allTasksCompleted)
            Begin(TeacherState.Idle);
        else
            Begin(TeacherState.Walk, Round());
    }

    /// <summary>Makes her stay where she is, unless a joke has begun, because jokes are always played to the end.</summary>
    public void StopAI()
    {
        if (
            Object.Active
            && TeacherState is not (TeacherState.GetHit or TeacherState.CatPawHit or TeacherState.CaughtPlayer or TeacherState.ChaseDog)
        )
        {
            Calm();
            Begin(TeacherState.Idle);
        }
    }

    void Begin(TeacherState state, IEnumerator<Wait>? steps = null)
    {
        StopAll();
        CancelAll();
        Tween.Stop(Object);
        LeaveTheStage();
        DisablePreviousObjects();
        Halt();
        animator.Play("Movement");
        TeacherState = state;
        arrivesAt = null;
        hasBat = false;
        if (steps != null)
            Run(steps);
    }

    void Halt()
    {
        NavAgent.ClearPath();
        NavAgent.IsStopped = true;
        animator.Set("Speed", 0);
    }

    void GoTo(Vector3 place, float speed)
    {
        SetNavMeshSpeed(speed);
        NavAgent.IsStopped = false;
        NavAgent.Destination = place;
    }

    public void SetNavMeshSpeed(float speed) => NavAgent.Speed = speed;

    void TurnTo(float yaw, float seconds) => badStundent.InSchool.TurnTo(Object, yaw, seconds);

    void Face(Vector3 place, float seconds) => badStundent.InSchool.Face(Object, place, seconds);

    // -- her round

    IEnumerator<Wait> Round()
    {
        while (wayPointsData.Count > 0)
        {
            var place = GetRandomWaypoint();
            TeacherState = TeacherState.Walk;
            yield return Wait.Seconds(place.waitTime);
            GoTo(place.Position, Stroll);
            while (NavAgent.Remaining > 0.1f)
                yield return Wait.NextFrame;
            performTaskonWaypointReached(place);
            yield return Wait.Seconds(place.TaskTime);
            DisablePreviousObjects();
            animator.Play("Movement");
        }
    }

    void performTaskonWaypointReached(WayPoint place)
    {
        TeacherState = TeacherState.performTask;
        Halt();
        TurnTo(Turn.PitchYaw(place.Object.Forward).Yaw, 0.25f);
        animator.Play(place.animationOnReach.ToString());
        if (place.holds is { } prop)
            props.SetPropStatus(prop, true);
        if (place.animationOnReach == Enemy_States.Task6 && Costume > 0)
        {
            costumeProps.Show((CoustumeTypes)Costume);
            speech.Say(Hub.costumeManager.customDataClips[Costume].CharactersClips);
        }
        else
            Run(place.PlayFirstClip(speech));
    }

    /// <summary>Picks a random place, but never the same one twice in a row.</summary>
    WayPoint GetRandomWaypoint()
    {
        var count = wayPointsData.Count;
        currentLocation =
            currentLocation < 0 || count == 1 ? Chance.Between(0, count) : (currentLocation + Chance.Between(1, count)) % count;
        return wayPointsData[currentLocation];
    }

    void DisablePreviousObjects()
    {
        costumeProps.Show(null);
        if (currentLocation >= 0 && wayPointsData[currentLocation].holds is { } prop)
            props.SetPropStatus(prop, false);
    }

    // -- things that a level can switch on or off, each after its own delay

    public List<SceneObject> ObjectsToEnableOnFail = [],
        ObjectsToDisableOnFail = [];

    public List<float> TimeToEnableOnFail = [],
        TimeToDisableOnFail = [];

    public void ActivationObjects() => DelayedSwitch.Run(this, ObjectsToEnableOnFail, TimeToEnableOnFail, true);

    public void DeActivationObjects() => DelayedSwitch.Run(this, ObjectsToDisableOnFail, TimeToDisableOnFail, false);
}
