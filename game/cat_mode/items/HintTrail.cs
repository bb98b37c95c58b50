using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>
/// After a hint, lays a trail of paw prints to the nearest thing that the task needs. If it is high up, a message at the end says how
/// to reach it. If the task is to annoy her or the dog, the prints lead to where she or the dog can be seen.
/// While she is after the cat, the prints lead to a box to hide in.
/// </summary>
public partial class HintTrail : Component
{
    const float LaidEvery = 0.4f,
        Step = 0.3f,
        Aside = 0.07f,
        BeforeTheCat = 0.6f,
        Arrived = 1.4f,
        High = 0.45f,
        TooNearHer = 1.5f,
        Swollen = 1.5f;

    /// A cat that has gone this many metres back from the goal isn't following the trail, so the nearest goal is chosen again.
    const float Strayed = 2;

    /// <summary>
    /// While this print is out of view, a mark at the edge of the screen shows where to turn.
    /// A mark on the first print would be gone too soon, because the cat passes that print at once.
    /// </summary>
    public const int Pointer = 3;

    /// <summary>The paw prints in order, starting at the cat.</summary>
    public SceneObject[] prints = [];

    /// <summary>The boxes that the cat can hide in.</summary>
    public HintMark[] boxes = [];

    float iconSize;
    SceneObject? toldOf,
        lastGoal;
    HintMark? leadsTo,
        box;

    /// The shortest walking distance between the cat and the current goal so far, in metres.
    float nearestYet;

    /// The cat's head start in seconds, if the trail relies on one to lead it past her; otherwise 0.
    float headStart;

    /// Whether the player has been told to run. Until she is calm again, the nearest box to hide in is marked.
    bool showsBox,
        slipsPast,
        wasCross;

    /// <summary>Whether the player has any prints to follow.</summary>
    public bool IsLaid => Array.Exists(prints, print => print.Active);

    /// <summary>Whether there is a way for the prints. A cat in its box sees them only when it comes out.</summary>
    public bool HasWay { get; private set; }

    /// <summary>How the player has to turn to see the prints, or null if they are in front of him.</summary>
    public string? TurnFirst
    {
        get
        {
            // The cat jumps straight ahead, so it has to face the furniture. Seeing it isn't enough.
            const float Ahead = 20;
            if (Jump is { } jump && YawOf(jump.to) is var yaw && MathF.Abs(yaw) > Ahead)
                return TurnBy(yaw);
            if (!prints[Pointer].Active || SeesPrints)
                return null;
            if (IsAside)
                return TurnBy(Yaw);
            // A whole trail is on the floor ahead. A single print is where the thing itself is.
            return prints[0].Active ? null
                : Turn.PitchYaw(Cat.Head.ToLocalPoint(prints[Pointer].Position)).Pitch < 0 ? "Look up"
                : "Look down";
        }
    }

    static string TurnBy(float yaw)
    {
        const float Behind = 135;
        return MathF.Abs(yaw) > Behind ? "Turn round"
            : yaw < 0 ? "Turn left"
            : "Turn right";
    }

    /// Whether any print is in view, apart from the first ones, which the cat passes at once.
    bool SeesPrints
    {
        get
        {
            const float AboveTheFloor = 0.05f;
            for (var i = Pointer; i < prints.Length; i++)
                if (
                    prints[i].Active
                    && prints[i].Position is var at
                    && Camera.Main is { } eye
                    && eye.Sees(new(at, at))
                    && IsOpen(eye, at + Vector3.UnitY * AboveTheFloor)
                )
                    return true;
            return false;
        }
    }

    /// Whether nothing is in the way, such as the arm of the sofa that the cat is on.
    static bool IsOpen(Camera eye, Vector3 place)
    {
        var way = place - eye.Position;
        return Physics.Ray(eye.Position, way, way.Length(), Layers.Mask("Default")) == null;
    }

    /// How many degrees to the right of the cat's nose the print is that shows where to turn.
    float Yaw => YawOf(prints[Pointer]);

    static float YawOf(SceneObject thing) => Turn.PitchYaw(Cat.Object.ToLocalPoint(thing.Position)).Yaw;

    bool IsAside => MathF.Abs(Yaw) > 37;

    /// <summary>What the player has to do if the cat can take or use its goal from where it is; otherwise null.</summary>
    public string? Press => Ui.IsPlayed && !IsCross ? leadsTo?.Press : null;

    /// <summary>The jump that the cat has to make next, if it is close enough for it; otherwise null.</summary>
    public ClimbingJump? Jump =>
        Ui.IsPlayed
        && !IsCross
        && leadsTo?.NextJump is { } jump
        && ((jump.to.Position - Cat.Position) with { Y = 0 }).Length() < JumpAim.Farthest
            ? jump
            : null;

    /// <summary>Whether the cat is so close to its goal that there is no room for prints, but can't take or use it yet.</summary>
    public bool IsAlmostThere { get; private set; }

    /// <summary>Whether the cat already sees something that the task needs.</summary>
    public bool IsAnswerInView { get; private set; }

    /// <summary>How to reach a thing that is high up, once the cat has come to the end of the trail; otherwise empty.</summary>
    public string HowToReachIt { get; private set; } = "";

    /// <summary>The only thing with an arrow over it. During a chase, that is the box to hide in.</summary>
    public HintMark? Target => IsCross ? box : leadsTo;

    public static bool IsCross => Hub.teacher.Active && Teacher.IsPranked;

    /// <summary>Whether the cat should run from her before it does anything else.</summary>
    public static bool MustRun => IsCross && !IsHiding;

    /// <summary>Whether the cat should stay in its box. Once she is calm, she does nothing to a cat that comes out.</summary>
    public static bool MustStay => IsHiding && IsCross;

    /// <summary>Whether the cat, in its box, sees her close by and from behind, so that it could come out and scratch her.</summary>
    public static bool IsBehindHer
    {
        get
        {
            const float Near = 4;
            if (!IsHiding || IsCross || !SeesHer)
                return false;
            var way = Hub.hiding.currentHidingSpot!.spawnPoint.Position - Teacher.Position;
            return way.Length() < Near && Vector3.Dot(Teacher.Object.Forward, way) < 0;
        }
    }

    /// <summary>Whether she is in the player's view, even if he is looking out of a box.</summary>
    public static bool SeesHer
    {
        get
        {
            if (!Hub.teacher.Active || Camera.Main is not { } eye)
                return false;
            var (feet, face) = (Teacher.Position, Teacher.face.Position);
            return eye.Sees(new(feet, feet with { Y = face.Y })) && IsOpen(eye, face);
        }
    }

    protected override void OnStart()
    {
        iconSize = prints[Pointer].Get<OffscreenMarker>()!.IconSize;
        Every(nameof(Lay), 0, LaidEvery);
    }

    /// <summary>Until she is calm again, marks the nearest box to hide in that the cat can reach without passing her.</summary>
    public void ShowBox() => showsBox = true;

    /// <summary>Lays the prints when the player asks for a hint. They still lead to the same thing, unless he now sees another one.</summary>
    public void Ask()
    {
        if (leadsTo is { IsInView: false } && IsAnswerInView)
            leadsTo = null;
        Lay();
    }

    /// <summary>Makes the arrow over the goal swell and shrink, or the mark at the edge of the screen if the goal is out of view.</summary>
    public void Pulse()
    {
        if (Target is { } mark)
            TaskStrip.Pulse(mark.arrow, Swollen, times: 4);
        var atTheEdge = prints[Pointer].Get<OffscreenMarker>()!;
        Tween.Stop(atTheEdge.Object);
        Tween
            .On(atTheEdge.Object)
            .Value(iconSize, iconSize / Swollen, size => atTheEdge.IconSize = size, 0.3f, Ease.InOutSine)
            .Loops(LoopKind.PingPong, 4);
    }

    /// Hides the paw prints while nobody plays, such as during a film, and the arrow over a box as soon as the cat needn't run any more.
    protected override void OnLateFrame()
    {
        if (!Ui.IsPlayed)
            Clear(0);
        PointAside();
        if (MustRun)
            return;
        MarkBox(null);
        slipsPast = false;
    }

    /// The mark of a print beside the cat or behind it belongs at the edge of the screen to which the cat should turn.
    /// The print is on the floor, so the mark would otherwise be at the bottom, and would seem to mean something there.
    void PointAside()
    {
        const float FarOut = 9;
        var eye = Cat.Head;
        var mark = prints[Pointer].Get<OffscreenMarker>()!;
        mark.IsHidden = SeesPrints;
        mark.Place = IsAside ? eye.Position + eye.Forward + eye.Right * (Yaw < 0 ? -FarOut : FarOut) : null;
    }

    void Clear(int from)
    {
        for (var i = from; i < prints.Length; i++)
            prints[i].Active = false;
    }

    /// <summary>Chooses what to mark and lays the prints that lead there.</summary>
    public void Lay()
    {
        if (wasCross && !IsCross)
        {
            showsBox = false;
            Guide.Withdraw(LessonPlan.RunOrHide);
        }
        wasCross = IsCross;
        FindStarts();
        FindQuarry();
        MarkBox(MustRun && (showsBox || ThisLevel.tasks.Exists(static task => task.taskOnHint)) ? SafeBox() : null);
        var goal = Goal();
        if (!Ui.IsPlayed)
            goal = null;
        var leadsThere = goal != null && FindWayRoundHer(goal) && !LeadsPastHer();
        HasWay = leadsThere;
        IsSheInTheWay = leadsThere && IsHiding && IsInTheWay();
        leadsThere &= Hub.player.Active;
        var endsBefore = goal == Hub.teacher ? FirstPersonController.AtHerSkirt : 0;
        var laid = leadsThere ? LayAlong(Navigation.Length(way) - endsBefore) : 0;
        Clear(laid);
        laidTo = laid > 0 ? goal : null;
        IsAlmostThere = leadsThere && laid == 0 && goal == leadsTo?.Object;
        // If the trail is too short for the print that shows where to turn, that print goes to the trail's end.
        if (leadsThere && !prints[Pointer].Active && !IsInView(goal!))
            Put(prints[Pointer], way[^1], goal!.Position - Cat.Position);
        if ((Press != null || IsQuarryInSight ? leadsTo!.Object : Jump?.to) is { } next && !IsInView(next))
            Put(prints[Pointer], next.Position, next.Position - Cat.Position);
        Ui.tasks.CheckAnswer(LaidEvery);
        var reached =
            Press != null ? leadsTo!.Object
            : leadsThere && Navigation.Length(way) < Arrived ? goal
            : null;
        Tell(reached ?? goal, reached == null ? null : HowToReach(reached));
    }

    bool IsInView(SceneObject goal)
    {
        var top = goal.Get<HintMark>()?.arrow.Position ?? goal.Position;
        return Camera.Main is { } eye && eye.Sees(new(goal == Quarry ? goal.Position : top, top));
    }

    /// <summary>Shows a message only once for each goal, and removes the message when it is no longer true.</summary>
    void Tell(SceneObject? goal, string? how)
    {
        if (how != HowToReachIt || goal != lastGoal)
            Ui.toast.Withdraw(HowToReachIt);
        HowToReachIt = how ?? "";
        lastGoal = goal;
        // While the dog explains the hair dryer, it already says to stand below a balloon.
        if (
            how == null
            || toldOf == goal
            || Guide.IsSaying(ObjectPicker.HotAir)
            || !IsAhead(goal!)
            || how == OntoTheFurniture && !IsAJumpAway(goal!)
        )
            return;
        toldOf = goal;
        Ui.tasks.EndHint();
        Say(how);
    }

    /// <summary>Says again how to reach the thing, if the cat is at the end of the trail and faces it.</summary>
    /// <returns>Whether there was anything to say.</returns>
    public bool TellAgain()
    {
        if (HowToReachIt == "" || !IsAhead(lastGoal!))
            return false;
        toldOf = lastGoal;
        Say(HowToReachIt);
        return true;
    }

    const string OntoTheFurniture = "It is up there. Face it, and jump.";

    /// <summary>Returns null if the cat can reach the thing from where it is.</summary>
    static string? HowToReach(SceneObject goal)
    {
        if (goal.InParents<Balloon>() is { } balloon)
            return !balloon.IsOverhead || !IsClose(balloon) ? null
                : Picker.IsBlowing ? "It is up there. Stand below it, and blow!"
                : IsHigh(balloon.Object) ? OntoTheFurniture
                : "It is up there. Jump, and scratch!";
        return IsHigh(goal) && goal.Get<PickableItem>() is { IsShutAway: false } item && !Picker.Reaches(item) ? OntoTheFurniture : null;
    }

    static bool IsClose(Balloon balloon) => ((balloon.Position - Cat.Position) with { Y = 0 }).Length() < Arrived;

    /// Whether the thing is in front of the cat or right above it. Only then does a message that begins with "It is up there" make sense.
    static bool IsAhead(SceneObject thing)
    {
        const float Overhead = 0.5f,
            InView = 0.8f;
        var way = (thing.Position - Cat.Position) with { Y = 0 };
        return way.Length() < Overhead || Vector3.Dot(Vector3.Normalize(way), Cat.Object.Forward) > InView;
    }

    /// Whether a jump from here would end on the furniture that the thing is on, and in front of the thing.
    /// If the cat is too close to the table, for example, it would land beyond the thing, with its back to it.
    static bool IsAJumpAway(SceneObject thing)
    {
        var foot = thing.InParents<Balloon>()?.Position ?? thing.Position;
        return Cat.jumpAim.Place is { } place && foot.Y - place.Y <= High && Away(place) < Away(foot);

        static float Away(Vector3 place) => ((place - Cat.Position) with { Y = 0 }).Length();
    }

    static bool IsHigh(SceneObject thing) => thing.Position.Y - Cat.Position.Y > High;

    /// When the player last saw the thing that the trail leads to, or nothing else that would do.
    float sawItAt;

    /// <summary>Returns the thing that the trail should lead to, or null if nothing useful can be reached at the moment.</summary>
    SceneObject? Goal()
    {
        if (MustRun)
            return CanHideHere ? null : box?.Object;
        if (Quarry != null)
        {
            leadsTo = Quarry.Get<HintMark>();
            return IsQuarryInSight ? null : Quarry;
        }
        var marks = ThisLevel.Current?.taskRelatedItems?.AllInChildren<HintMark>() ?? [];
        // Nobody needs the hair dryer while claws can burst a balloon.
        if (marks.Exists(static mark => mark.Object.ActiveInScene && mark.Object.InParents<Balloon>() is { NeedsHotAir: false }))
            marks.RemoveAll(static mark => mark.Get<PickableItem>() is { itemName: ItemsEnums.Blower });
        if (marks.Exists(static mark => mark is { IsShown: true, isWayOut: false }))
            marks.RemoveAll(static mark => mark.isWayOut);
        IsAnswerInView = marks.Exists(mark => IsOfUse(mark) && mark.IsInView);
        // A player who has looked away from the thing for a while takes another one that he sees to be the one that is meant.
        const float LooksAway = 2.5f;
        if (!IsAnswerInView || leadsTo is { IsInView: true })
            sawItAt = Time.Now;
        if (!marks.Exists(mark => mark == leadsTo) || Time.Now - sawItAt > LooksAway || !IsKept(leadsTo))
            leadsTo = Nearest(marks);
        // Nobody goes away for a thing if another one that will do is right in front of him.
        if (leadsTo is { Press: null })
            leadsTo = marks.Find(mark => mark is { IsShown: true, IsInView: true, Press: not null } && IsOfUse(mark)) ?? leadsTo;
        return Press != null || Jump != null ? null : leadsTo?.NextJump?.from ?? leadsTo?.Object;
    }

    /// <summary>Whether the trail keeps to its current goal, even if something else has come nearer on the way.</summary>
    bool IsKept(HintMark? current)
    {
        if (current == null || MetresTo(current) is not { } metres)
            return false;
        // Up on the furniture, the path can be long even if the cat is right beside the thing.
        if (metres > nearestYet + Strayed && Vector3.Distance(current.Position, Cat.Position) > Strayed)
            return false;
        nearestYet = MathF.Min(nearestYet, metres);
        return true;
    }

    /// <summary>Returns the nearest mark. A player takes whatever he can see to be the one that is meant,
    /// so a thing out of view has to be a good deal nearer. So does a box on the teacher's side, because nobody runs towards her,
    /// unless it is only a few steps away.</summary>
    HintMark? Nearest(IEnumerable<HintMark> marks)
    {
        const float OutOfView = 3,
            TowardsHer = 4,
            AFewSteps = 3;
        HintMark? nearest = null;
        var least = float.MaxValue;
        foreach (var mark in marks)
        {
            if (MetresTo(mark) is not { } metres)
                continue;
            var isWorse = MustRun ? metres > AFewSteps && IsNearerToHer(mark) : !mark.IsInView;
            var seems =
                metres
                + (
                    !isWorse ? 0
                    : MustRun ? TowardsHer
                    : OutOfView
                );
            if (seems < least)
                (nearest, least, nearestYet) = (mark, seems, metres);
        }
        return nearest;
    }

    static bool IsNearerToHer(HintMark mark) =>
        Vector3.Distance(mark.Position, Teacher.Position) < Vector3.Distance(Cat.Position, Teacher.Position);

    /// <summary>Returns the length of the path to a thing, because a straight line would lead through walls and floors.
    /// If the cat can take or use the thing at once, returns how far it is from its nose. Returns null if no hint can lead there.</summary>
    float? MetresTo(HintMark mark)
    {
        if (!boxes.Contains(mark))
        {
            if (!mark.IsShown || !IsOfUse(mark))
                return null;
            if (mark.Press != null)
                return Vector3.Distance(mark.Position, Cat.Head.Position + Cat.Head.Forward);
        }
        return FindWay(mark.NextJump?.from ?? mark.Object) && !LeadsPastHer() ? Navigation.Length(way) : null;
    }

    /// With something in its mouth, the cat can't take another item, so it needn't climb to the attic for one either.
    static bool IsOfUse(HintMark mark) =>
        mark.Object.Parent?.Get<Balloon>() is not { NeedsHotAir: true }
        && (!Picker.m_Pick || mark.Get<PickableItem>() == null && mark.Object.InParents<AtticDoorOpener>() == null);

    // -- which box the cat can hide in while she is cross

    /// <summary>Whether the cat is so close to a box that it can get in at once.</summary>
    public static bool CanHideHere => Hub.hiding.hideButton!.IsRunning;

    void MarkBox(HintMark? nearest)
    {
        if (nearest == box)
            return;
        box?.Hide();
        nearest?.Show();
        box = nearest;
    }

    /// <summary>Returns the box that the cat could get into at once, or the nearest one that it reaches before her without passing her.
    /// If there is none, the cat has to slip past her while she is still stamping her feet.</summary>
    HintMark? SafeBox()
    {
        if (CanHideHere)
            return boxes.MinBy(static box => Vector3.Distance(box.Position, Cat.Position));
        headStart = 0;
        if (!slipsPast && NearestBox() is { } safe)
            return safe;
        slipsPast = true;
        headStart = Teacher.SetsOffIn;
        return NearestBox();

        HintMark? NearestBox() => IsKept(box) ? box : Nearest(boxes);
    }

    /// <summary>Whether the trail would bring the cat closer to her while she is after it, or to a place that she reaches first.</summary>
    bool LeadsPastHer()
    {
        if (!MustRun)
            return false;
        var near = MathF.Min(TooNearHer, Vector3.Distance(Cat.Position, Teacher.Position) - 0.1f);
        // Many players stop and look round on the way, which makes them half as fast as the cat can be.
        var pace = Cat.m_WalkSpeed / 2;
        var (walked, safeFor) = (0f, headStart * pace);
        for (var i = 1; i < way.Count; i++)
        {
            var nearest = Geometry.NearestOfSegment(Teacher.Position, way[i - 1], way[i]);
            if (walked + Vector3.Distance(way[i - 1], nearest) > safeFor && Vector3.Distance(nearest, Teacher.Position) < near)
                return true;
            walked += Vector3.Distance(way[i - 1], way[i]);
        }
        return Navigation.Path(Teacher.Position, way[^1], other)
            && headStart + Navigation.Length(other) / AiLocomotion.Hurry < walked / pace;
    }
}
