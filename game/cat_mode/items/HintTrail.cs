using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>
/// After a hint, lays a trail of paw prints to the nearest thing that the task needs, or to her or the dog if the task is to annoy
/// them. If the goal is high up, a message at the end says how to reach it.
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
    SceneObject? toldOf;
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

    /// <summary>How the player has to turn to see the prints, or null if they are in front of him.</summary>
    public string? TurnFirst
    {
        get
        {
            const float Ahead = 37,
                Behind = 135;
            var degrees = Turn.PitchYaw(Cat.Object.ToLocalPoint(prints[Pointer].Position)).Yaw;
            return !prints[Pointer].Active || MathF.Abs(degrees) < Ahead ? null
                : MathF.Abs(degrees) > Behind ? "Turn round"
                : degrees < 0 ? "Turn left"
                : "Turn right";
        }
    }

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

    /// <summary>Whether the cat could come out of its box behind her back, close enough to scratch her.</summary>
    public static bool IsBehindHer
    {
        get
        {
            const float Near = 4;
            if (!IsHiding || IsCross || !Hub.teacher.Active)
                return false;
            var eyes = Teacher.face.Position;
            var way = Hub.hiding.currentHidingSpot!.spawnPoint.Position + Vector3.UnitY * FirstPersonController.EyeHeight - eyes;
            return way.Length() < Near
                && Vector3.Dot(Teacher.Object.Forward, way) < 0
                && Physics.Ray(eyes, way, way.Length(), Layers.Mask("Default")) == null;
        }
    }

    protected override void OnStart()
    {
        iconSize = prints[Pointer].Get<OffscreenMarker>()!.IconSize;
        Every(nameof(Lay), 0, LaidEvery);
    }

    /// <summary>Until she is calm again, marks the nearest box to hide in that the cat can reach without passing her.</summary>
    public void ShowBox() => showsBox = true;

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

    /// Hides every part of a hint when she has caught the cat, or when a film begins.
    protected override void OnLateFrame()
    {
        if (!Ui.IsPlayed)
            Clear(0);
        if (MustRun)
            return;
        MarkBox(null);
        slipsPast = false;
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
        BlockHer();
        MarkBox(MustRun && (showsBox || ThisLevel.Current is { taskOnHint: true }) ? SafeBox() : null);
        var goal = Goal();
        if (!Ui.IsPlayed || !Hub.player.Active)
            goal = null;
        var leadsThere = goal != null && FindWay(goal) && !LeadsPastHer();
        var endsBefore = goal == Hub.teacher ? FirstPersonController.AtHerSkirt : 0;
        var laid = leadsThere ? LayAlong(Navigation.Length(way) - endsBefore) : 0;
        Clear(laid);
        IsAlmostThere = leadsThere && laid == 0 && goal == leadsTo?.Object;
        // If the trail is too short for the print that shows where to turn, that print goes to the trail's end.
        if (leadsThere && !prints[Pointer].Active && !IsInView(goal!))
            Put(prints[Pointer], way[^1], goal!.Position - Cat.Position);
        if ((Press != null ? leadsTo!.Object : Jump?.to) is { } next && !IsInView(next))
            Put(prints[Pointer], next.Position, next.Position - Cat.Position);
        Ui.tasks.CheckAnswer(LaidEvery);
        var reached =
            Press != null ? leadsTo!.Object
            : leadsThere && Navigation.Length(way) < Arrived ? goal
            : null;
        Tell(reached ?? goal, reached == null ? null : HowToReach(reached));
    }

    static bool IsInView(SceneObject goal)
    {
        var top = goal.Get<HintMark>()?.arrow.Position ?? goal.Position;
        return Camera.Main is { } eye && eye.Sees(new(top, top));
    }

    /// <summary>Shows a message only once for each goal, and removes the message when it is no longer true.</summary>
    void Tell(SceneObject? goal, string? how)
    {
        if (how != HowToReachIt || goal != toldOf)
            Ui.toast.Withdraw(HowToReachIt);
        HowToReachIt = how ?? "";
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

    const string OntoTheFurniture = "It is up there. Face it, and jump.";

    /// <summary>Returns null if the cat can reach the thing from where it is.</summary>
    static string? HowToReach(SceneObject goal)
    {
        if (goal.InParents<Balloon>() is { } balloon)
            return !balloon.IsOverhead ? null
                : Picker.IsBlowing ? "It is up there. Stand below it, and blow!"
                : IsHigh(balloon.Object) ? OntoTheFurniture
                : "It is up there. Jump, and scratch!";
        return IsHigh(goal) && goal.Get<PickableItem>() is { IsShutAway: false } item && !Picker.Reaches(item) ? OntoTheFurniture : null;
    }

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

    /// <summary>Returns the thing that the trail should lead to, or null if nothing useful can be reached at the moment.</summary>
    SceneObject? Goal()
    {
        if (MustRun)
            return CanHideHere ? null : box?.Object;
        if (
            ThisLevel.Current is { taskOnHint: true, kind: TaskKind.ScratchTeacher or TaskKind.HitTeacher or TaskKind.BlameDog } task
            // Anything can be thrown at her, but she blames the dog only for broken china.
            && (
                task.kind == TaskKind.ScratchTeacher
                || Picker.pickedItem is { } item && (task.kind == TaskKind.HitTeacher || item.isBreakable)
            )
        )
        {
            leadsTo = null;
            return task.kind == TaskKind.BlameDog ? Hub.DogAI : Hub.teacher;
        }
        var marks = ThisLevel.Current?.taskRelatedItems?.AllInChildren<HintMark>() ?? [];
        IsAnswerInView = marks.Exists(mark => IsOfUse(mark) && mark.IsInView);
        leadsTo = WithinReach(marks) ?? Nearest(marks, leadsTo);
        return Press != null || Jump != null ? null : leadsTo?.NextJump?.from ?? leadsTo?.Object;
    }

    /// <summary>Returns the thing that the cat can take or use from where it is, or null. If there are several, the one in front of it.</summary>
    static HintMark? WithinReach(List<HintMark> marks)
    {
        var nose = Cat.Head.Position + Cat.Head.Forward;
        return marks
            .FindAll(mark => mark.IsShown && IsOfUse(mark) && mark.Press != null)
            .MinBy(mark => Vector3.Distance(mark.Position, nose));
    }

    /// <summary>Returns the mark with the shortest path from the cat. A straight line would lead through walls and floors.
    /// The trail keeps to its current goal, even if something else comes nearer on the way.</summary>
    HintMark? Nearest(IEnumerable<HintMark> marks, HintMark? current)
    {
        HintMark? nearest = null;
        var least = float.MaxValue;
        foreach (var mark in marks)
        {
            if (!(mark.IsShown && IsOfUse(mark) || boxes.Contains(mark)) || !FindWay(mark.NextJump?.from ?? mark.Object) || LeadsPastHer())
                continue;
            var metres = Navigation.Length(way);
            // Up on the furniture, the path can be long even if the cat is right beside the thing.
            if (mark == current && (metres < nearestYet + Strayed || Vector3.Distance(mark.Position, Cat.Position) < Strayed))
            {
                nearestYet = MathF.Min(nearestYet, metres);
                return mark;
            }
            if (metres < least)
                (nearest, least) = (mark, metres);
        }
        nearestYet = least;
        return nearest;
    }

    /// With something in its mouth, the cat can't take another item, so it needn't climb to the attic for one either.
    static bool IsOfUse(HintMark mark) =>
        mark.Object.Parent?.Get<Balloon>() is not { NeedsHotAir: true }
        && (!Picker.m_Pick || mark.Get<PickableItem>() == null && mark.Object.InParents<AtticDoorOpener>() == null);

    // -- which box the cat can hide in while she is cross

    static bool CanHideHere => Hub.hiding.hideButton!.IsRunning;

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
        if (!slipsPast && Nearest(boxes, box) is { } safe)
            return safe;
        slipsPast = true;
        headStart = Teacher.SetsOffIn;
        return Nearest(boxes, box);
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
