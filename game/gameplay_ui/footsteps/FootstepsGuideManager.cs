using Gloomhall_5;
using static InLevel;

/// <summary>Lays footprints from the player to what he needs next, and hangs an arrow over it.
/// The footprints blink for a while, then disappear.</summary>
public partial class FootstepsGuideManager : Component
{
    /// The longest detour, in metres, that a trail makes to avoid the room that the teacher is in.
    const float MetresRoundHer = 40;

    /// The longest detour, in metres, that a trail makes to enter the house by a door that the player can see.
    const float MetresToADoorInView = 3;

    /// Returned by <see cref="IndexReturn"/> for a thing that isn't a target.
    const int NoTarget = 10000;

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

    /// <summary>The level's targets in order, and those that the player has used before their turn.</summary>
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

    readonly List<Vector3> path = [],
        turns = [];

    /// The danger that the trail stops in front of, if it doesn't lead all the way.
    Component? stoppedBy;

    /// True while the player has paid for a trail that can't lie there, because the teacher holds him,
    /// because she would see him on it, or because no route begins where he is.
    bool isOwed;

    /// The targets of the current step: the index of the first, and of the one after the last.
    int stepBegins,
        stepEnds;

    /// The target that the last trail led to.
    int ledToTarget = -1;

    /// Where the player was when the trail was laid.
    Vector3 laidFrom;

    /// Where the target was when the trail was laid, and where it was in the last frame.
    Vector3 ledTo,
        seenAt;

    static LevelData? Level => Hub.levelSpawner.currentLevelObject;
    static bool IsLearnt => PreferenceManager.FootstepsTutotialShown;

    /// <summary>The first levels are so small that nobody needs footprints there.</summary>
    public static bool IsTooEarly => Constant.currentEpisode == 1 && Constant.CurrLevel <= 3;

    /// <summary>True if there is a target left to lead to.</summary>
    public bool HasTarget => footstepCounter < currentItems.Count;

    /// <summary>The thing that the player needs next. It is known even while the guide isn't offered.</summary>
    public SceneObject? NextTarget => Level?.footstepsTargetPoints.ElementAtOrDefault(footstepCounter);

    /// <summary>Whether a trail leads to what the player needs, or is paid for and can be laid from where he is.</summary>
    public bool Leads(bool isPaid) => activePath || (isPaid || isOwed) && HasTarget && FindPath();

    protected override void OnWake() => instance ??= this;

    protected override void OnStart() => sheMovedAt = Time.Now;

    protected override void OnFrame()
    {
        footstepsButton.IsUsable = pathAvailable && !activePath && !isOwed && !IsPaying;
        LetHimPass();
        if (!IsLearnt && HasTarget && Hub.mhud.IsQuiet && Input.WasPressed(Key.F))
            GiveFreeTrail();
        GoOn();
    }

    // -- the level's targets

    /// <summary>Prepares the guide once the level's targets are known.</summary>
    public void CallInit()
    {
        Update_Tickets();
        if (!Constant.arrowenable)
            TargetArrowHandler_.disableArrow();
        if (Constant.footstepenable)
            Later(nameof(initialization), 2);
        else
        {
            footstepsButton.Object.Active = false;
            Hub.mhud.TicketBar.Active = false;
        }
        currentTypeUser = currentUserType.innAppUser;
        Later(nameof(InitCheckRewardType), 2);
    }

    public void initialization()
    {
        if (!IsTooEarly && Constant.footstepenable && Level is { } level)
            currentItems = level.footstepsTargetPoints;
        footstepsButton.Object.Active = HasTarget && IsLearnt;
    }

    /// <summary>Called when the player has used something. If it was the current target, the guide moves on to the next one.</summary>
    /// <remarks>Works even while the guide's button is hidden; otherwise a ticket could buy a trail to something that is gone.</remarks>
    public void DisableUsedFootsteps(bool itemCollected, SceneObject? pickedItem)
    {
        if (Level is not { footstepsTargetPoints: { Count: > 0 } targets } || pickedItem == null || AlreadyUsedSteps.Contains(pickedItem))
            return;
        if (pickedItem != targets.ElementAtOrDefault(footstepCounter))
        {
            checkIfCollectorItemNameExists(pickedItem);
            if (targets.IndexOf(pickedItem) > footstepCounter && !AlreadyUsedSteps.Contains(pickedItem))
                AlreadyUsedSteps.Add(pickedItem);
            return;
        }
        TargetArrowHandler_.disableArrow();
        if (activePath)
            Constant.LogDesignEvent("Footsteps:disable");
        if (++footstepCounter >= targets.Count)
            footstepsButton.Object.Active = false;
        footstepsDisable(false);
        isOwed = LeadsOn;
    }

    /// Whether a trail that led to one thing of the current step now leads on to the next, at no further cost.
    bool LeadsOn =>
        ledToTarget >= stepBegins
        && ledToTarget < stepEnds
        && footstepCounter < stepEnds
        && Level!.footstepsTargetPoints[footstepCounter..stepEnds].Exists(target => !AlreadyUsedSteps.Contains(target));

    /// <summary>Moves the guide to the targets of the level's current step,
    /// because the player may have lost something again or skipped a step.</summary>
    public void KeepWithin(int first, int count)
    {
        // A player who has paid for a trail in this level is also shown to the place where he has to hide.
        var isShownWhereToHide = ledToTarget >= 0 && Steps is { IsToHide: true, IsToWait: false };
        isOwed |= isShownWhereToHide && first != stepBegins;
        (stepBegins, stepEnds) = (first, first + count);
        if (Level is not { footstepsTargetItems: var targets } || footstepCounter >= first && footstepCounter < first + count)
            return;
        var next = count > 0 ? first : targets.Count;
        if (next == footstepCounter)
            return;
        footstepCounter = next;
        var own = targets.GetRange(next, count);
        if (own.TrueForAll(AlreadyUsedSteps.Contains))
            AlreadyUsedSteps.RemoveAll(own.Contains);
        TargetArrowHandler_.disableArrow();
        footstepsDisable(false);
        isOwed = isShownWhereToHide;
        footstepsButton.Object.Active = HasTarget && IsLearnt;
    }

    public int IndexReturn(SceneObject pickedItem) => currentItems.IndexOf(pickedItem) is >= 0 and var index ? index : NoTarget;

    /// <summary>Returns whether a later target asks for the same item as the given one. If so, that target counts as used.</summary>
    public bool checkIfCollectorItemNameExists(SceneObject current) =>
        UseTwin<LevelBasedItemCollection>(current) ?? UseTwin<DependancyBasedItemCollection>(current) ?? false;

    bool? UseTwin<T>(SceneObject taken)
        where T : ItemCollection
    {
        if (taken.Get<T>() is not { } item)
            return null;
        var twin = currentItems
            .Skip(footstepCounter + 1)
            .FirstOrDefault(target => target.Get<T>()?.itemName == item.itemName && !AlreadyUsedSteps.Contains(target));
        if (twin != null)
            AlreadyUsedSteps.Add(twin);
        return twin != null;
    }

    public void updateFootstepsCounter()
    {
        while (HasTarget && AlreadyUsedSteps.Contains(currentItems[footstepCounter]))
            footstepCounter++;
        if (HasTarget)
            return;
        footstepsButton.Object.Active = false;
        Economy.Say("No more footsteps available!");
    }

    // -- laying a trail

    /// <summary>Lays a trail without asking for payment, because it comes with a hint or replaces one that was paid for.</summary>
    public void LeadForFree()
    {
        TurnToNextTarget();
        footstepsAsReward();
    }

    void TurnToNextTarget()
    {
        refuge = FindRefuge();
        footstepsDisable(false);
        TargetArrowHandler_.disableArrow();
        if (HasTarget)
            updateFootstepsCounter();
    }

    /// <summary>Finds a route, then asks for payment. If there is no route, the player pays nothing.</summary>
    public void updatePath()
    {
        TurnToNextTarget();
        if (!HasTarget)
            return;
        if (!FindPath())
            Economy.Say("Footsteps not available in this area!");
        else if (MustWait(path) && !footstepsButtonTutorial.Object.Active)
            Economy.Say(HerWay.SaysToWait(Player.Position), hideDelay: 3);
        else if (IsLearnt)
            Pay();
        else
            footstepsAsReward();
    }

    /// Of several things, he is led to one that he can fetch without meeting the teacher, if there is one.
    bool FindPath()
    {
        var isFound = FindPath(out var isClear);
        if (isClear || Steps is not { Wanted.Count: > 1 })
            return isFound;
        for (var other = footstepCounter + 1; other < stepEnds; other++)
        {
            if (AlreadyUsedSteps.Contains(currentItems[other]))
                continue;
            Level!.SwapTargets(footstepCounter, other);
            if (FindPath(out isClear) && isClear)
                return true;
            Level.SwapTargets(footstepCounter, other);
        }
        return FindPath(out _);
    }

    /// <param name="isClear">Whether the teacher wouldn't see him on the way.</param>
    bool FindPath(out bool isClear)
    {
        isClear = false;
        Vector3 from = Player.Position,
            to = Goal;
        var barred = DoorManual.Barred();
        if (Room.At(from + Vector3.UnitY) == null && Room.At(to) != null)
            barred.AddRange(DoorManual.WaysInOutOfView(MetresToADoorInView));
        Room? hers = Room.At(Hub.neighbor.Position + Vector3.UnitY),
            next = Room.At(Hub.neighbourController.NavAgent.Destination + Vector3.UnitY);
        // A trail avoids the room that she is in and the one that she is going to, if the detour is short.
        // But a trail to a hiding place makes no detour, because he has to get there before her.
        if (hers != null && refuge == null)
            barred.AddRange(DoorManual.Into(hers, MetresRoundHer));
        if (next != null && next != hers && refuge == null)
            barred.AddRange(DoorManual.Into(next, MetresRoundHer));
        to = DoorManual.BeforeTheLock(to);
        if (!FindPath(from, to, barred))
            return false;
        refuge?.TurnTowards(path);
        isClear = refuge != null || HerWay.Meets(path, isOnHisWay: IsOnHisWay) is not { } meeting || AvoidsHer(from, to, barred, meeting);
        return isClear || FindPath(from, to, barred);
    }

    bool FindPath(Vector3 from, Vector3 to, List<Hurdle> barred) =>
        FloorBelow(to) is { } floor && SafeWay.Find(from, floor, barred, path, turns, out stoppedBy)
        || SafeWay.Find(from, to, barred, path, turns, out stoppedBy);

    /// Looks for a longer way round the rooms in which she would see him. Returns false if there is none,
    /// or if he would rather wait for her to go.
    bool AvoidsHer(Vector3 from, Vector3 to, List<Hurdle> barred, Vector3 meeting)
    {
        const int Rooms = 3;
        const float LongestDetour = 20;
        var longest = Navigation.Length(path) + LongestDetour;
        var avoided = barred.ToList();
        Room? last = null;
        for (var i = 0; i < Rooms; i++)
        {
            if (Room.At(meeting + Vector3.UnitY) is not { } room || room == last)
                return false;
            last = room;
            avoided.AddRange(DoorManual.Into(room, MetresRoundHer));
            if (!FindPath(from, to, avoided) || Navigation.Length(path) > longest)
                return false;
            if (HerWay.Meets(path, isOnHisWay: IsOnHisWay) is not { } next)
                return true;
            meeting = next;
        }
        return false;
    }

    /// <summary>Searches below the target, because a picture on a wall is nearer to the floor above than to its own floor.</summary>
    public Vector3? FloorBelow(Vector3 target) => Navigation.Nearest(target - new Vector3(0, 0.7f, 0), sampleDistance);

    /// <summary>Lays the trail that was paid for, from where the player is standing to what he needs now.</summary>
    public void footstepsAsReward()
    {
        if (!HasTarget || activePath || !FindPath())
            return;
        isOwed = MustWait(path);
        if (isOwed)
            return;
        sentTo = refuge == null ? footstepCounter : -1;
        Reached = 0;
        laidFrom = Player.Position;
        ledTo = Goal;
        ledToTarget = footstepCounter;
        if (Constant.arrowenable)
            TargetArrowHandler_.SetTarget(refuge?.thing ?? Level!.footstepsTargetItems[footstepCounter]);
        for (var needed = allSegmentsCount(path) + path.Count; footStepsAll.Count < needed; )
        {
            var step = footstepsPrefab.Clone(Object);
            step.Active = false;
            footStepsAll.Add(step);
        }
        Run(nameof(SetTransformOfFootsteps));
    }

    public static int allSegmentsCount(IReadOnlyList<Vector3> corners) => corners.Zip(corners.Skip(1), HalfMetres).Sum();

    static int HalfMetres(Vector3 from, Vector3 to) => (int)MathF.Round(2 * Vector3.Distance(from, to));

    /// <summary>Returns the positions of the steps along a path.</summary>
    public IEnumerable<Vector3> StepsAlong(IReadOnlyList<Vector3> corners)
    {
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
        var laid = 0;
        foreach (var place in StepsAlong(path))
        {
            yield return Wait.Seconds(0.15f);
            if (FindNearestPointOnNavMesh(place) is var at && at == Vector3.Zero)
                continue;
            var before = laid > 0 ? footStepsAll[laid - 1] : null;
            var way = (at - (before?.Position ?? path[0])) with { Y = 0 };
            var heading = Turn.Yaw(Turn.PitchYaw(way).Yaw);
            before?.Rotation = heading;
            footStepsAll[laid].MoveTo(at, heading);
            footStepsAll[laid++].Active = true;
        }
        isCoroutineRunning = false;
        Run(nameof(disableFootStepsAfterDelay), Constant.footstepTimer);
        blinkFootSteps();
    }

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
        yield return Wait.RealSeconds(seconds);
        TargetArrowHandler_.disableArrow();
        Constant.LogDesignEvent("Footsteps:disable");
        footstepsDisable(false);
        // A player who has set out along the trail still needs it, so it is laid again.
        isOwed = Vector3.Distance(laidFrom, Player.Position) > Astray;
    }

    /// <summary>Removes the trail at once.</summary>
    public void footstepsDisable(bool revive)
    {
        if (revive)
        {
            TargetArrowHandler_.disableArrow();
            Constant.LogDesignEvent("Footsteps:disableafterRevive");
        }
        Stop(nameof(SetTransformOfFootsteps));
        Stop(nameof(disableFootStepsAfterDelay));
        isCoroutineRunning = activePath = false;
        foreach (var step in footStepsAll)
        {
            step.Get<footstepsMaterialChanger>()!.Enabled = false;
            step.Active = false;
        }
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
