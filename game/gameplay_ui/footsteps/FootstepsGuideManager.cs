using Gloomhall_5;
using static InLevel;

/// <summary>Lays footprints from the player to what he needs next, and hangs an arrow over it.
/// The footprints blink for a while, then disappear.</summary>
public partial class FootstepsGuideManager : Component
{
    public static FootstepsGuideManager? instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>The template of one step, which consists of two prints.</summary>
    [Required]
    public SceneObject footstepsPrefab = null!;

    [Required]
    public Button footstepsButton = null!;

    [Required]
    public TargetArrowHandler TargetArrowHandler_ = null!;

    /// <summary>Lifts the prints off the floor.</summary>
    public Vector3 upDistance;

    /// <summary>Distance between two steps, in half metres.</summary>
    public float DistanceInSteps = 3;

    /// <summary>How far around a target, and around a footprint, to look for the floor, in metres.</summary>
    public float sampleDistance = 1.5f,
        searchDistance = 1;

    public bool pathAvailable = true;
    public AudioSource? Source;

    /// <summary>The level's targets in order, and everything that the player has used.</summary>
    [Fresh]
    public List<SceneObject> currentItems = [],
        AlreadyUsedSteps = [];

    /// <summary>All steps made so far, kept to be used again.</summary>
    [Fresh]
    public List<SceneObject> footStepsAll = [];

    /// <summary>Index of the target that the guide leads to.</summary>
    [Fresh]
    public int footstepCounter;

    /// <summary>Whether steps are being laid, and whether there is a trail, complete or not.</summary>
    [Fresh]
    public bool isCoroutineRunning,
        activePath;

    /// Nobody needs footprints for so few metres.
    const float Near = 2;

    static readonly LevelStep wholeLevel = new();

    /// The step whose way he has paid for; null if he has paid for none.
    LevelStep? paidFor;

    /// The step in the last frame.
    LevelStep? step;

    /// The way that footprints lie on, how many of its steps were behind him when they were laid, and how many prints there are.
    /// It is null once they have been taken up, so that they are laid again if he still needs them.
    Route? shown;
    int begins,
        laid;

    bool hasPaid;

    static LevelData? Level => Hub.levelSpawner.currentLevelObject;
    static bool IsLearnt => PreferenceManager.FootstepsTutotialShown;

    /// <summary>The first levels are so small that nobody needs footprints there.</summary>
    public static bool IsTooEarly => Constant.currentEpisode == 1 && Constant.CurrLevel <= 3;

    /// <summary>True if there is a target left to lead to.</summary>
    public bool HasTarget => footstepCounter < currentItems.Count;

    /// <summary>The thing that the player needs next. It is known even while the guide isn't offered.</summary>
    public SceneObject? NextTarget => Level?.footstepsTargetPoints.ElementAtOrDefault(footstepCounter);

    static LevelSteps? Steps => Level.IfExists()?.Get<LevelSteps>();
    static LevelStep Current => Steps?.Current ?? wholeLevel;

    /// <summary>Whether he has paid to be shown the way to what he has to do now.</summary>
    public bool IsPaid => paidFor == Current;

    /// <summary>Whether this is shown to him. Anyone who has paid for help in this level is warned of her from then on.</summary>
    public bool Shows(Advice advice) => IsPaid || hasPaid && (advice.Why == Reason.Her || advice.Move == Move.Hide);

    /// <summary>What the player is told while she is in his way; otherwise null.</summary>
    public string? SaysToWait => Adviser.Now is { Why: Reason.Her } advice && Shows(advice) ? advice.Says : null;

    /// <summary>Index of the footprint that the player has come to.</summary>
    public int Reached => Math.Max(0, (shown?.Reached ?? 0) - begins - 1);

    /// <summary>Whether he has come so far along the footprints that he must have noticed them.</summary>
    public bool IsFollowed => Reached > 2;

    /// <summary>Whether footprints lead him to the thing that he needs next, or will do so once no page is open.</summary>
    public bool LeadsHim => IsPaid && HasTarget && Adviser.Now is { Move: Move.Go, Way: not null };

    protected override void OnWake() => instance ??= this;

    protected override void OnFrame()
    {
        // Nobody can pay twice for one trail while his ticket is still flying.
        footstepsButton.IsUsable = pathAvailable && !activePath && !IsPaid && !coinCollectParticles.Active;
        LetHimPass();
        if (!IsLearnt && HasTarget && Hub.mhud.IsQuiet && Input.WasPressed(Key.F))
            GiveFreeTrail();
        hasFollowed |= IsBought && IsFollowed;
        if (step != (step = Current))
        {
            if (IsBought)
                EndPaidTrail();
            // A player who has paid for a trail in this level is also shown to the place where he has to hide.
            if (hasPaid && Steps is { IsToHide: true, IsToWait: false })
                paidFor = step;
            footstepsButton.Object.Active = HasTarget && IsLearnt;
        }
        ShowTheWay();
    }

    /// Prints that he has passed aren't shown; otherwise he might follow them back after a turn.
    protected override void OnLateFrame()
    {
        for (var i = 0; i < footStepsAll.Count; i++)
            footStepsAll[i].Active = i >= Reached && i < laid;
    }

    // -- the level's targets

    /// <summary>Prepares the guide once the level's targets are known.</summary>
    public void CallInit()
    {
        Later(nameof(initialization), 2);
        Later(nameof(InitCheckRewardType), 2);
    }

    public void initialization()
    {
        if (!IsTooEarly && Constant.footstepenable && Level is { } level)
            currentItems = level.footstepsTargetPoints;
        footstepsButton.Object.Active = HasTarget && IsLearnt;
    }

    /// <summary>Called when the player has used something. If it is what the trail leads to, the trail goes at once.</summary>
    public void DisableUsedFootsteps(bool itemCollected, SceneObject? pickedItem)
    {
        if (pickedItem == null || AlreadyUsedSteps.Contains(pickedItem))
            return;
        AlreadyUsedSteps.Add(pickedItem);
        if (pickedItem != NextTarget)
            return;
        if (activePath)
            Constant.LogDesignEvent("Footsteps:disable");
        TargetArrowHandler_.disableArrow();
        TakeUp();
        Adviser.Forget();
    }

    /// <summary>The next target of a level without steps, by its index.</summary>
    public List<int> NotUsed =>
        [.. Enumerable.Range(0, currentItems.Count).Where(target => !AlreadyUsedSteps.Contains(currentItems[target])).Take(1)];

    /// <summary>Returns the index of a target, or 10000 for anything else.</summary>
    public int IndexReturn(SceneObject pickedItem) => currentItems.IndexOf(pickedItem) is >= 0 and var index ? index : 10000;

    /// <summary>Returns whether a later target asks for the same item as the given one.</summary>
    public bool checkIfCollectorItemNameExists(SceneObject current) =>
        current.Get<ItemCollection>() is { itemName: var item }
        && currentItems.Skip(footstepCounter + 1).Any(target => target.Get<ItemCollection>()?.itemName == item);

    public void updateFootstepsCounter()
    {
        if (HasTarget)
            return;
        footstepsButton.Object.Active = false;
        Economy.Say("No more footsteps available!");
    }

    // -- laying a trail

    /// <summary>Asks for payment, if there is a way that he could take now.</summary>
    public void updatePath()
    {
        Adviser.Forget();
        updateFootstepsCounter();
        if (!HasTarget)
            return;
        var advice = Adviser.Now;
        if ((advice.Why == Reason.Step ? null : advice.Says) is { } says && !footstepsButtonTutorial.Object.Active)
            Economy.Say(says, seconds: 3);
        else if (advice.Way is { Metres: < Near })
            Economy.Say("It is right in front of you!");
        else if (advice.Way == null)
            Economy.Say(advice.Move == Move.StayHidden ? advice.Line : "Footsteps not available in this area!");
        else if (IsFree || !IsLearnt)
            footstepsAsReward();
        else if (CostsAnAd)
            adQuestion.Ask(() => ShowAd(LayBoughtTrail));
        else
            StartFootPrintWorking();
    }

    /// <summary>Searches below the target, because a picture on a wall is nearer to the floor above than to its own floor.</summary>
    public Vector3? FloorBelow(Vector3 target) => Navigation.Nearest(target - new Vector3(0, 0.7f, 0), sampleDistance);

    /// <summary>Lays the trail that was paid for, from where the player is standing to what he needs now.</summary>
    public void footstepsAsReward()
    {
        if (!HasTarget)
            return;
        // What he has paid for isn't used up where a hint would bring the trail for free.
        IsBought |= Till.Owes(Debt) != null && !Hub.hintManager.ShowsTheWayForFree;
        LeadForFree();
        ShowTheWay();
    }

    /// <summary>Shows him the way during this step, because he has paid for it or for a hint.</summary>
    public void LeadForFree()
    {
        Adviser.Forget();
        hasPaid = true;
        paidFor = Current;
    }

    void ShowTheWay()
    {
        var advice = hasPaid && HasTarget && !Hub.neighbourController.HoldsHim ? Adviser.Now : null;
        var way = advice != null && Shows(advice) ? advice.Way : null;
        if (way == shown)
            return;
        TakeUp();
        TargetArrowHandler_.disableArrow();
        shown = way;
        if (way == null)
            return;
        begins = way.Reached;
        if (Constant.arrowenable)
            TargetArrowHandler_.SetTarget(
                advice!.Spot?.thing ?? way.Unlocks?.KeyHeNeeds?.Object ?? Level!.footstepsTargetItems[footstepCounter]
            );
        while (footStepsAll.Count < way.Steps.Count)
        {
            var print = footstepsPrefab.Clone(Object);
            print.Active = false;
            footStepsAll.Add(print);
        }
        Run(nameof(SetTransformOfFootsteps));
    }

    public static int allSegmentsCount(IReadOnlyList<Vector3> corners) => corners.Zip(corners.Skip(1), HalfMetres).Sum();

    static int HalfMetres(Vector3 from, Vector3 to) => (int)MathF.Round(2 * Vector3.Distance(from, to));

    /// <summary>Returns the positions of the steps along a path.</summary>
    public IEnumerable<Vector3> StepsAlong(IReadOnlyList<Vector3> corners, List<Vector3> turns)
    {
        corners = DoorManual.RoundTheLeaves(corners, SafeWay.IsSafe);
        var last = corners[0];
        for (var i = 1; i < corners.Count; i++)
        {
            // Each corner gets a print, because the straight line past it could lead through a wall or a banister.
            // Of several corners close together, one is enough, unless the trail turns there to go round a danger.
            var needsPrint = HalfMetres(last, corners[i]) > 0 || turns.Contains(corners[i]);
            var segmentsToCreate = Math.Max(HalfMetres(corners[i - 1], corners[i]) / (int)DistanceInSteps, needsPrint ? 1 : 0);
            for (var step = 1; step <= segmentsToCreate; step++)
                yield return last = Vector3.Lerp(corners[i - 1], corners[i], step / (float)segmentsToCreate);
        }
    }

    IEnumerator<Wait> SetTransformOfFootsteps()
    {
        isCoroutineRunning = activePath = true;
        var last = shown!.Steps[begins];
        foreach (var place in shown.Steps.Skip(begins + 1))
        {
            yield return Wait.Seconds(0.15f);
            if (FindNearestPointOnNavMesh(place) is var at && (at == Vector3.Zero || laid > 0 && IsOnAThing(at)))
                continue;
            var before = laid > 0 ? footStepsAll[laid - 1] : null;
            var way = (at - (before?.Position ?? last)) with { Y = 0 };
            var heading = Turn.Yaw(Turn.PitchYaw(way).Yaw);
            before?.Rotation = heading;
            footStepsAll[laid++].MoveTo(at, heading);
        }
        isCoroutineRunning = false;
        Run(nameof(disableFootStepsAfterDelay), Constant.footstepTimer);
        blinkFootSteps();
    }

    /// A print would hide a key on the lawn, so the trail ends a step before it.
    static bool IsOnAThing(Vector3 print) => World.FindAll<ItemCollection>().Exists(item => Vector3.Distance(item.Position, print) < 0.4f);

    /// <summary>Returns the floor near a position, or zero if there is none.</summary>
    public Vector3 FindNearestPointOnNavMesh(Vector3 targetPos) =>
        Navigation.Nearest(targetPos, searchDistance) + upDistance ?? Vector3.Zero;

    public void blinkFootSteps()
    {
        foreach (var step in footStepsAll)
            step.Get<footstepsMaterialChanger>()!.Enabled = !isCoroutineRunning;
    }

    IEnumerator<Wait> disableFootStepsAfterDelay(float seconds)
    {
        yield return Wait.Seconds(seconds);
        TargetArrowHandler_.disableArrow();
        Constant.LogDesignEvent("Footsteps:disable");
        // A player who has set out along the trail still needs it, so it is laid again.
        if (!IsFollowed)
            paidFor = null;
        TakeUp();
    }

    /// <summary>Removes the trail at once.</summary>
    public void footstepsDisable(bool revive)
    {
        if (revive)
        {
            TargetArrowHandler_.disableArrow();
            Constant.LogDesignEvent("Footsteps:disableafterRevive");
        }
        paidFor = null;
        TakeUp();
    }

    void TakeUp()
    {
        Stop(nameof(SetTransformOfFootsteps));
        Stop(nameof(disableFootStepsAfterDelay));
        isCoroutineRunning = activePath = false;
        shown = null;
        laid = 0;
        foreach (var step in footStepsAll)
            step.Get<footstepsMaterialChanger>()!.Enabled = false;
    }

    // -- called by scenes

    public void FootstepButtonState(bool state) => footstepsButton.IsUsable = state;

    public IEnumerator<Wait> ActiveButton()
    {
        yield return Wait.Seconds(0.5f);
        footstepsButton.Enabled = true;
    }

    public void StopEnemyAi(bool stoped, float Speed, bool ScriptEnabler)
    {
        Hub.neighbourController.NavAgent.IsStopped = stoped;
        Hub.neighbourController.NavAgent.Speed = Speed;
    }

    public void PassAudioClip(AudioClip audioClip) => Source?.Clip = audioClip;

    public void PlayAudioClip() => Source?.Play();
}
