using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>
/// After a hint, lays a trail of paw prints to the nearest thing that the task needs, or to her or the dog if the task is to annoy
/// them. If the goal is high up, a message at the end says how to reach it. While she is cross, the prints lead to a box to hide in.
/// </summary>
public class HintTrail : Component
{
    const float LaidEvery = 0.4f,
        Step = 0.3f,
        Aside = 0.07f,
        BeforeTheCat = 0.6f,
        Arrived = 1.4f,
        High = 0.45f,
        Loyalty = 0.25f,
        TooNearHer = 1.5f;

    /// <summary>The paw prints in order, starting at the cat.</summary>
    public SceneObject[] prints = [];

    /// <summary>The boxes that the cat can hide in.</summary>
    public HintMark[] boxes = [];

    readonly List<Vector3> way = [];
    SceneObject? toldOf;
    HintMark? leadsTo,
        box;
    string says = "";

    /// Whether a hint is marking the nearest box to hide in. It does so until she is calm again.
    bool showsBox,
        wasCross;

    static bool IsCross => Hub.teacher.Active && Teacher.IsPranked;

    /// <summary>Whether the cat should run from her before it does anything else.</summary>
    public static bool MustRun => IsCross && !IsHiding;

    protected override void OnStart() => Every(nameof(Lay), 0, LaidEvery);

    /// <summary>Marks the nearest box that the cat can reach without passing her, until she is calm again.</summary>
    public void ShowBox() => showsBox = true;

    /// Hides every part of a hint when she has caught the cat, or when a film begins.
    protected override void OnLateFrame()
    {
        if (!Ui.IsPlayed)
            Clear(0);
        if (!MustRun)
            MarkBox(null);
    }

    void Clear(int from)
    {
        for (var i = from; i < prints.Length; i++)
            prints[i].Active = false;
    }

    void Lay()
    {
        if (wasCross && !IsCross)
        {
            showsBox = false;
            Guide.Withdraw(LessonPlan.RunOrHide);
        }
        wasCross = IsCross;
        MarkBox(showsBox && MustRun ? NearestBox() : null);
        var goal = Ui.IsPlayed && Hub.player.Active ? Goal() : null;
        var leadsThere = goal != null && FindWay(goal) && !LeadsPastHer();
        Clear(leadsThere ? LayAlong() : 0);
        Tell(goal, leadsThere && Left() < Arrived ? HowToReach(goal!) : null);
    }

    /// <summary>Shows a message only once for each goal, and removes the message when it is no longer true.</summary>
    void Tell(SceneObject? goal, string? how)
    {
        if (how != says || goal != toldOf)
            Ui.toast.Withdraw(says);
        says = how ?? "";
        if (how == null || toldOf == goal || !IsAhead(goal!))
            return;
        toldOf = goal;
        Say(how);
    }

    /// <summary>Returns null if the cat can reach the thing from where it is.</summary>
    static string? HowToReach(SceneObject goal)
    {
        const string OntoTheFurniture = "It is up there. Face it, and jump.";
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
            InView = 0.6f;
        var way = (thing.Position - Cat.Position) with { Y = 0 };
        return way.Length() < Overhead || Vector3.Dot(Vector3.Normalize(way), Cat.Object.Forward) > InView;
    }

    static bool IsHigh(SceneObject thing) => thing.Position.Y - Cat.Position.Y > High;

    /// <summary>Returns the thing that the trail should lead to, or null if nothing useful can be reached at the moment.</summary>
    SceneObject? Goal()
    {
        if (showsBox && MustRun)
            return box?.Object;
        if (ThisLevel.Current is { taskOnHint: true, kind: TaskKind.ScratchTeacher or TaskKind.HitTeacher or TaskKind.BlameDog } task)
        {
            // While she is cross, the trail would lead the cat to her bat.
            if (Teacher.IsPranked)
                return null;
            if (task.kind == TaskKind.ScratchTeacher || Picker.m_Pick)
                return task.kind == TaskKind.BlameDog ? Hub.DogAI : Hub.teacher;
        }
        HintMark? nearest = null;
        foreach (var mark in ThisLevel.Current?.taskRelatedItems?.AllInChildren<HintMark>() ?? [])
            if (
                mark.IsShown
                && mark.Object.Parent?.Get<Balloon>() is not { NeedsHotAir: true }
                // With something in its mouth, the cat can't take another item.
                && (!Picker.m_Pick || mark.Get<PickableItem>() == null)
                && (nearest == null || Away(mark) < Away(nearest))
            )
                nearest = mark;
        leadsTo = nearest;
        if (nearest?.wayUp is not { } start)
            return nearest?.Object;
        // The prints lead to where the climb begins. Once the cat is up there, it needs no prints.
        return Cat.Position.Y - start.Position.Y < High ? start : null;
    }

    /// <summary>Returns the distance to a mark, but makes the trail's current goal count as nearer than it is. Otherwise, on a
    /// roundabout path to the goal, something else behind a wall might be nearer, and the trail would keep turning back.</summary>
    float Away(HintMark mark) => Vector3.Distance(mark.Position, Cat.Position) * (mark == leadsTo ? Loyalty : 1);

    // -- while she is cross

    void MarkBox(HintMark? nearest)
    {
        if (nearest == box)
            return;
        box?.Hide();
        nearest?.Show();
        box = nearest;
    }

    HintMark? NearestBox()
    {
        HintMark? nearest = null;
        var least = float.MaxValue;
        foreach (var each in boxes)
            if (FindWay(each.Object) && !LeadsPastHer() && Left() * (each == box ? Loyalty : 1) is var metres && metres < least)
                (nearest, least) = (each, metres);
        return nearest;
    }

    /// <summary>Whether the trail would bring the cat closer to her while she is cross.</summary>
    bool LeadsPastHer()
    {
        if (!IsCross)
            return false;
        var near = MathF.Min(TooNearHer, Vector3.Distance(Cat.Position, Teacher.Position) - 0.1f);
        for (var i = 1; i < way.Count; i++)
        {
            var (from, along) = (way[i - 1], way[i] - way[i - 1]);
            var share = Math.Clamp(Vector3.Dot(Teacher.Position - from, along) / MathF.Max(along.LengthSquared(), 0.0001f), 0, 1);
            if (Vector3.Distance(from + along * share, Teacher.Position) < near)
                return true;
        }
        return false;
    }

    // -- the path

    bool FindWay(SceneObject goal)
    {
        // Measured from the foot of a balloon's string, because the highest balloon is closer to the floor above.
        var foot = goal.InParents<Balloon>()?.Position ?? goal.Position;
        // If the cat is up on the furniture, the trail starts on the floor below it.
        return (Navigation.Nearest(Cat.Position, 1) ?? Navigation.Nearest(Cat.Position - Vector3.UnitY, 1.2f)) is { } start
            && Navigation.Nearest(foot, 2.5f) is { } end
            && Navigation.Path(start, end, way);
    }

    float Left()
    {
        var metres = 0f;
        for (var i = 1; i < way.Count; i++)
            metres += Vector3.Distance(way[i - 1], way[i]);
        return metres;
    }

    /// <returns>How many prints were used.</returns>
    int LayAlong()
    {
        var (laid, next) = (0, BeforeTheCat);
        for (var i = 1; i < way.Count; i++)
        {
            var (from, length) = (way[i - 1], Vector3.Distance(way[i - 1], way[i]));
            var ahead = Vector3.Normalize(way[i] - from);
            for (; next < length && laid < prints.Length; next += Step, laid++)
            {
                var aside = Vector3.Cross(Vector3.UnitY, ahead) * (laid % 2 == 0 ? Aside : -Aside);
                prints[laid].MoveTo(from + ahead * next + aside + Vector3.UnitY * 0.012f, Turn.Towards(ahead with { Y = 0 }));
                prints[laid].Active = true;
            }
            next -= length;
        }
        return laid;
    }
}
