using static Whiskrun.InCatGame;

namespace Whiskrun;

/// The way that a trail takes: from where the cat can walk, round the teacher while she is calm,
/// to a place from which the cat can reach the thing.
public partial class HintTrail
{
    List<Vector3> way = [],
        other = [];
    readonly List<Vector3> starts = [];

    /// Lines across the place where she was when the prints were laid, so that the trail leads round her while she is calm.
    /// They don't move with her, because the trail would otherwise change sides while the cat follows it.
    readonly Hurdle[] aroundHer = new Hurdle[2];

    /// What the prints on the floor lead to.
    SceneObject? laidTo;

    /// <summary>Whether she stands where the prints would lead a cat that came out of its box now.</summary>
    public bool IsSheInTheWay { get; private set; }

    bool IsSheCalm => Hub.teacher.Active && !IsCross && Quarry != Hub.teacher;

    bool IsInTheWay()
    {
        const float Near = 4,
            Beside = 1;
        return IsSheCalm && Vector3.Distance(Teacher.Position, way[0]) < Near && Navigation.Distance(Teacher.Position, way) < Beside;
    }

    /// <summary>Finds the way for the prints. Only a new trail leads round her, or one on which she has stopped.</summary>
    bool FindWayRoundHer(SceneObject goal)
    {
        const float Blocks = 0.5f;
        if (goal != laidTo)
            BlockHer();
        if (!FindWay(goal, aroundHer))
            return false;
        if (!IsSheCalm || !Teacher.NavAgent.IsStopped || Navigation.Distance(Teacher.Position, way) > Blocks)
            return true;
        BlockHer();
        return FindWay(goal, aroundHer);
    }

    void BlockHer()
    {
        const float Width = 0.6f,
            Detour = 4;
        for (var i = 0; i < aroundHer.Length; i++)
        {
            var side = (i == 0 ? Vector3.UnitX : Vector3.UnitZ) * Width;
            aroundHer[i] = IsSheCalm ? new(Teacher.Position - side, Teacher.Position + side, Detour) : default;
        }
    }

    bool FindWay(SceneObject goal, Hurdle[]? hurdles = null)
    {
        // The trail to a balloon ends at the foot of its string, because the highest balloon is closer to the floor above.
        // The trail to a box ends in front of it, where the cat gets in, because the way round to its back can be much longer.
        var foot =
            goal == Quarry
                ? headsFor
                : goal.InParents<Balloon>()?.Position ?? goal.InChildren<HidingSpot>()?.spawnPoint.Position ?? goal.Position;
        way.Clear();
        if (leadsTo?.NextJump is { } jump && jump.from == goal && jump != leadsTo.climb[0])
        {
            // The cat is already up on the furniture, and stays there.
            way.AddRange([Cat.Position, foot]);
            return true;
        }
        if (End(goal, foot) is not { } end)
            return false;
        var least = float.MaxValue;
        foreach (var start in starts)
        {
            if (!Navigation.Path(start, end, other, hurdles))
                continue;
            // Under a table, the first prints lead out from below it.
            if (MathF.Abs(Cat.Position.Y - start.Y) < High && Vector3.Distance(Cat.Position, start) > 0.2f)
                other.Insert(0, Cat.Position with { Y = start.Y });
            if (Navigation.Length(other) is var metres && metres >= least)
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
