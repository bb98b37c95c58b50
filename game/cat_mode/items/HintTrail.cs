using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>
/// After a hint, lays paw prints on the floor that lead to the nearest thing to use, or
/// to the victim. If the goal is high up, a message at the end says how to reach it.
/// </summary>
public class HintTrail : Component
{
    const float LaidEvery = 0.4f,
        Step = 0.3f,
        Aside = 0.07f,
        BeforeTheCat = 0.6f,
        Arrived = 1.4f,
        High = 0.45f,
        Loyalty = 0.25f;

    /// <summary>The paw prints in order, starting at the cat.</summary>
    public SceneObject[] prints = [];

    readonly List<Vector3> way = [];
    SceneObject? toldOf;
    HintMark? leadsTo;
    string says = "";

    protected override void OnStart() => Every(nameof(Lay), 0, LaidEvery);

    void Lay()
    {
        var goal = Ui.IsPlayed && Hub.player.Active ? Goal() : null;
        var leadsThere = goal != null && FindWay(goal);
        for (var i = leadsThere ? LayAlong() : 0; i < prints.Length; i++)
            prints[i].Active = false;
        Tell(goal, leadsThere && Left() < Arrived ? HowToReach(goal!) : null);
    }

    /// <summary>Shows a message only once for each goal, and removes the message when it is no longer true.</summary>
    void Tell(SceneObject? goal, string? how)
    {
        if (how != says)
            Ui.toast.Withdraw(says);
        says = how ?? "";
        if (how == null || toldOf == goal)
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

    static bool IsHigh(SceneObject thing) => thing.Position.Y - Cat.Position.Y > High;

    /// <summary>What the trail should lead to: something that can currently be reached.</summary>
    SceneObject? Goal()
    {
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
        // If the cat is already up there, it needs no prints on the floor.
        return Cat.Position.Y - start.Position.Y < High ? start : null;
    }

    /// <summary>Returns the distance to a mark, but makes the trail's current goal count as nearer than it is. Otherwise, on a
    /// roundabout path to the goal, something else behind a wall might be nearer, and the trail would keep turning back.</summary>
    float Away(HintMark mark) => Vector3.Distance(mark.Position, Cat.Position) * (mark == leadsTo ? Loyalty : 1);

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
