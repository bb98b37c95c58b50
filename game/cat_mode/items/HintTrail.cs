using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>
/// After a hint, lays a trail of paw prints to the nearest thing that the task needs, or to her or the dog if the task is to annoy
/// them. If the goal is high up, a message at the end says how to reach it.
/// While she is after the cat, the prints lead to a box to hide in.
/// </summary>
public class HintTrail : Component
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

    List<Vector3> way = [],
        other = [];
    readonly List<Vector3> starts = [];
    float iconSize;
    SceneObject? toldOf;
    HintMark? leadsTo,
        box;

    /// How near the cat has come to the current goal so far, in metres on foot.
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
            const float Behind = 135;
            if (!prints[Pointer].Active || IsAhead(prints[Pointer]))
                return null;
            var degrees = Turn.PitchYaw(Cat.Object.ToLocalPoint(prints[Pointer].Position)).Yaw;
            return MathF.Abs(degrees) > Behind ? "Turn round"
                : degrees < 0 ? "Turn left"
                : "Turn right";
        }
    }

    /// <summary>How to reach a thing that is high up, once the cat has come to the end of the trail; otherwise empty.</summary>
    public string HowToReachIt { get; private set; } = "";

    /// <summary>The only thing with an arrow over it. During a chase, that is the box to hide in.</summary>
    public HintMark? Target => IsCross ? box : leadsTo;

    public static bool IsCross => Hub.teacher.Active && Teacher.IsPranked;

    /// <summary>Whether the cat should run from her before it does anything else.</summary>
    public static bool MustRun => IsCross && !IsHiding;

    /// <summary>Whether the cat should stay in its box, because she is cross or would see it come out.</summary>
    public static bool MustStay => IsHiding && (IsCross || Hub.teacher.Active && SeesTheWayOut());

    static bool SeesTheWayOut()
    {
        const float SomeMetres = 3;
        var eyes = Teacher.face.Position;
        var way = Hub.hiding.currentHidingSpot!.spawnPoint.Position + Vector3.UnitY * FirstPersonController.EyeHeight - eyes;
        var hasLeft = way.Length() > SomeMetres && Vector3.Dot(Teacher.Object.Forward, way) < 0;
        return !hasLeft && Physics.Ray(eyes, way, way.Length(), Layers.Mask("Default")) == null;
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
        Clear(leadsThere ? LayAlong(Length(way) - endsBefore) : 0);
        // If the trail is too short for the print that shows where to turn, that print goes to the trail's end.
        if (leadsThere && !prints[Pointer].Active && !IsInView(goal!))
            Put(prints[Pointer], way[^1], goal!.Position - Cat.Position);
        if (IsClimbing && !leadsTo!.IsInView)
            Put(prints[Pointer], leadsTo.Position, leadsTo.Position - Cat.Position);
        Ui.tasks.CheckAnswer(LaidEvery);
        Tell(goal, leadsThere && Length(way) < Arrived ? HowToReach(goal!) : null);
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
        if (how == null || toldOf == goal || !IsAhead(goal!) || how == OntoTheFurniture && !IsAJumpAway(goal!))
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
        return IsHigh(goal) && goal.Get<PickableItem>() is { } item && !Picker.Reaches(item) ? OntoTheFurniture : null;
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
            return box?.Object;
        if (
            ThisLevel.Current is { taskOnHint: true, kind: TaskKind.ScratchTeacher or TaskKind.HitTeacher or TaskKind.BlameDog } task
            && (task.kind == TaskKind.ScratchTeacher || Picker.m_Pick)
        )
        {
            leadsTo = null;
            return task.kind == TaskKind.BlameDog ? Hub.DogAI : Hub.teacher;
        }
        leadsTo = Nearest(ThisLevel.Current?.taskRelatedItems?.AllInChildren<HintMark>() ?? [], leadsTo);
        // The prints lead to where the climb begins.
        return IsClimbing ? null : leadsTo?.wayUp ?? leadsTo?.Object;
    }

    /// Whether the cat is already up on the furniture that leads to its goal.
    /// It then needs no prints, only a mark that shows where to turn.
    bool IsClimbing => Ui.IsPlayed && !IsCross && leadsTo?.wayUp is { } foot && Cat.Position.Y - foot.Position.Y >= High;

    /// <summary>Returns the mark with the shortest path from the cat. A straight line would lead through walls and floors.
    /// The trail keeps to its current goal, even if something else comes nearer on the way.</summary>
    HintMark? Nearest(IEnumerable<HintMark> marks, HintMark? current)
    {
        HintMark? nearest = null;
        var least = float.MaxValue;
        foreach (var mark in marks)
        {
            if (!(mark.IsShown && IsOfUse(mark) || boxes.Contains(mark)) || !FindWay(mark.wayUp ?? mark.Object) || LeadsPastHer())
                continue;
            var metres = Length(way);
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

    void MarkBox(HintMark? nearest)
    {
        if (nearest == box)
            return;
        box?.Hide();
        nearest?.Show();
        box = nearest;
    }

    /// <summary>Returns the nearest box that the cat reaches before her without passing her. If there is none,
    /// the cat has to slip past her while she is still stamping her feet.</summary>
    HintMark? SafeBox()
    {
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
            var (from, along) = (way[i - 1], way[i] - way[i - 1]);
            var share = Math.Clamp(Vector3.Dot(Teacher.Position - from, along) / MathF.Max(along.LengthSquared(), 0.0001f), 0, 1);
            if (walked + along.Length() * share > safeFor && Vector3.Distance(from + along * share, Teacher.Position) < near)
                return true;
            walked += along.Length();
        }
        return Navigation.Path(Teacher.Position, way[^1], other) && headStart + Length(other) / AiLocomotion.Hurry < walked / pace;
    }

    // -- the path

    /// Lines across the place where she is, so that the trail leads round her while she is calm.
    readonly Hurdle[] aroundHer = new Hurdle[2];

    void BlockHer()
    {
        const float Width = 0.6f,
            Detour = 4;
        var isInTheWay = Hub.teacher.Active && !IsCross;
        for (var i = 0; i < aroundHer.Length; i++)
        {
            var side = (i == 0 ? Vector3.UnitX : Vector3.UnitZ) * Width;
            aroundHer[i] = isInTheWay ? new(Teacher.Position - side, Teacher.Position + side, Detour) : default;
        }
    }

    bool FindWay(SceneObject goal)
    {
        // The trail to a balloon ends at the foot of its string, because the highest balloon is closer to the floor above.
        // The trail to a box ends in front of it, where the cat gets in, because the way round to its back can be much longer.
        var foot = goal.InParents<Balloon>()?.Position ?? goal.InChildren<HidingSpot>()?.spawnPoint.Position ?? goal.Position;
        way.Clear();
        if (End(goal, foot) is not { } end)
            return false;
        var least = float.MaxValue;
        foreach (var start in starts)
        {
            if (!Navigation.Path(start, end, other, aroundHer))
                continue;
            // Under a table, the first prints lead out from below it.
            if (MathF.Abs(Cat.Position.Y - start.Y) < High && Vector3.Distance(Cat.Position, start) > 0.2f)
                other.Insert(0, Cat.Position with { Y = start.Y });
            if (Length(other) is var metres && metres >= least)
                continue;
            least = metres;
            (way, other) = (other, way);
        }
        return way.Count > 0;
    }

    /// <summary>Returns where a trail ends: beside the thing. If the thing is on a table, the cat must have room to jump there.</summary>
    static Vector3? End(SceneObject goal, Vector3 foot)
    {
        var nearest = Navigation.Nearest(foot, 2.5f);
        if (nearest is not { } beside || !IsHigh(goal) || HasRoomToJump(beside))
            return nearest;
        var least = float.MaxValue;
        for (var yaw = 0; yaw < 360; yaw += 45)
        for (var metres = 0.4f; metres < MathF.Min(2, least); metres += 0.2f)
            if (
                Navigation.Nearest((foot + Vector3.Transform(Vector3.UnitZ * metres, Turn.Yaw(yaw))) with { Y = beside.Y }, 0.1f)
                    is { } place
                && HasRoomToJump(place)
            )
                (nearest, least) = (place, metres);
        return nearest;
    }

    static bool HasRoomToJump(Vector3 place)
    {
        const float Body = 0.15f,
            Jump = 1;
        return Physics.SphereSweep(place + Vector3.UnitY * 0.25f, Body, Vector3.UnitY, Jump, Layers.Mask("Default")) == null;
    }

    /// <summary>
    /// Finds the places where a trail can start. Trails lead only where a person could walk, so from under a table
    /// there are several ways out, and chairs may block some of them.
    /// </summary>
    void FindStarts()
    {
        starts.Clear();
        if (Navigation.Nearest(Cat.Position, 0.2f) is { } here)
        {
            starts.Add(here);
            return;
        }
        for (var yaw = 0; yaw < 360; yaw += 45)
        for (var metres = 0.4f; metres < 1.7f; metres += 0.4f)
            if (Navigation.Nearest(Cat.Position + Vector3.Transform(Vector3.UnitZ * metres, Turn.Yaw(yaw)), 0.3f) is { } place)
            {
                if (IsFree(place))
                    starts.Add(place);
                break;
            }
        // If the cat is up on the furniture, the trail starts on the floor below it.
        if (
            starts.Count == 0
            && (Navigation.Nearest(Cat.Position, 1) ?? Navigation.Nearest(Cat.Position - Vector3.UnitY, 1.2f)) is { } below
        )
            starts.Add(below);
    }

    /// Whether the cat can walk straight to a place.
    static bool IsFree(Vector3 place)
    {
        const float Body = 0.15f,
            Middle = 0.25f;
        var way = (place - Cat.Position) with { Y = 0 };
        return Physics.SphereSweep(Cat.Position + Vector3.UnitY * Middle, Body, way, way.Length(), Layers.Mask("Default")) == null;
    }

    static float Length(List<Vector3> path)
    {
        var metres = 0f;
        for (var i = 1; i < path.Count; i++)
            metres += Vector3.Distance(path[i - 1], path[i]);
        return metres;
    }

    /// <summary>Lays prints along this many metres of the path.</summary>
    /// <returns>How many prints were used.</returns>
    int LayAlong(float metres)
    {
        var (laid, next) = (0, BeforeTheCat);
        for (var i = 1; i < way.Count; i++)
        {
            var (from, length) = (way[i - 1], Vector3.Distance(way[i - 1], way[i]));
            var ahead = Vector3.Normalize(way[i] - from);
            for (; next < MathF.Min(length, metres) && laid < prints.Length; next += Step, laid++)
            {
                var aside = Vector3.Cross(Vector3.UnitY, ahead) * (laid % 2 == 0 ? Aside : -Aside);
                Put(prints[laid], from + ahead * next + aside, ahead);
            }
            next -= length;
            metres -= length;
        }
        return laid;
    }

    static void Put(SceneObject print, Vector3 at, Vector3 ahead)
    {
        print.MoveTo(at + Vector3.UnitY * 0.012f, Turn.Towards(ahead with { Y = 0 }));
        print.Active = true;
    }
}
