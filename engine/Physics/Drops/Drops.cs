using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Moves all drops of liquids: they fall, make room for each other, cling a little, and come to rest.</summary>
/// <remarks>Between two checks for walls, no drop moves further than its radius, so none gets through a wall, however thin.</remarks>
public static class Drops
{
    const int Parts = 3;
    const float TopSpeed = 8;

    /// <summary>Drops that are closer to each other than this, in metres, affect each other.</summary>
    const float Feel = 0.45f;

    /// <summary>
    /// How crowded a drop likes to be, how hard it pushes when it is more crowded, and how much it clings when it is less.
    /// </summary>
    const float Comfort = 1.55f,
        Push = 0.03f,
        Cling = 0.0005f;

    /// <summary>The drops count as at rest once none has strayed further than this many metres for `CalmSteps` steps.</summary>
    const float Stray = 0.035f,
        CalmSteps = 30;

    struct Moving
    {
        public Drop Drop;
        public Vector2 At,
            Before,
            Rested;
        public float Crowding,
            Walled;
    }

    static readonly List<Drop> all = [];
    static readonly List<Moving> moving = [];
    static readonly List<(int First, int Second)> pairs = [];
    static readonly List<FlatBox> walls = [],
        triggers = [];
    static readonly List<(SceneObject Hearer, Drop Drop)> news = [];
    static int knownWalls,
        calm;
    static bool isChanged;

    public static IReadOnlyList<Drop> All => all;
    public static bool AreAtRest => all.Count == 0 || calm >= CalmSteps;

    /// <summary>Fills the buffer with drops whose colour reaches into a circle. Returns how many there are.</summary>
    public static int Near(Vector3 center, float radius, Span<Drop> found, int mask = Layers.Everything)
    {
        var count = 0;
        foreach (var drop in all)
            if (
                count < found.Length
                && (mask >> drop.Object.Layer & 1) != 0
                && Vector3.Distance(drop.Position, center) < radius + drop.Reach
            )
                found[count++] = drop;
        return count;
    }

    internal static void Add(Drop drop)
    {
        all.Add(drop);
        isChanged = true;
    }

    internal static void Remove(Drop drop)
    {
        all.Remove(drop);
        isChanged = true;
    }

    internal static void Step(float seconds)
    {
        if (all.Count == 0)
            return;
        Gather();
        if (!AreAtRest)
        {
            FindPairs(seconds);
            FeelWalls();
            for (var i = 0; i < Parts; i++)
                Flow(seconds / Parts);
            PutDown();
            NoteTouches();
        }
        NoteEntries();
        Tell();
    }

    static void Gather()
    {
        walls.Clear();
        triggers.Clear();
        var shape = new HashCode();
        for (var i = 0; i < Colliders.All.Count; i++)
        {
            if (Colliders.All[i] is not BoxCollider box || FlatBox.Of(box) is not { } flat)
                continue;
            (box.IsTrigger ? triggers : walls).Add(flat);
            if (!box.IsTrigger)
                shape.Add((flat.Center, flat.Along));
        }
        if (isChanged || shape.ToHashCode() != knownWalls)
            calm = 0;
        knownWalls = shape.ToHashCode();
        if (!isChanged)
            return;
        isChanged = false;
        moving.Clear();
        foreach (var drop in all)
            moving.Add(new() { Drop = drop, At = drop.Position.AsVector2() });
    }

    /// <summary>
    /// Finds the drops that are near each other. They are sorted from the lowest up, so the neighbours of a drop come right after it.
    /// </summary>
    static void FindPairs(float seconds)
    {
        var drops = CollectionsMarshal.AsSpan(moving);
        drops.Sort(static (a, b) => a.At.Y.CompareTo(b.At.Y));
        pairs.Clear();
        var reach = Feel + TopSpeed * seconds / 4;
        for (var i = 0; i < drops.Length; i++)
        {
            for (var j = i + 1; j < drops.Length && drops[j].At.Y - drops[i].At.Y < reach; j++)
                if (Vector2.DistanceSquared(drops[i].At, drops[j].At) < reach * reach)
                    pairs.Add((i, j));
        }
    }

    /// <summary>Makes a wall crowd a drop as much as neighbours on that side would; otherwise liquids would creep up walls.</summary>
    static void FeelWalls()
    {
        const float Reach = 0.3f;
        foreach (ref var each in CollectionsMarshal.AsSpan(moving))
        {
            var nearest = 0f;
            foreach (ref readonly var wall in CollectionsMarshal.AsSpan(walls))
                nearest = MathF.Max(nearest, wall.WayOut(each.At, Reach).LengthSquared());
            each.Walled = Comfort * 0.3f * MathF.Sqrt(nearest) / (Reach - each.Drop.Radius);
        }
    }

    static void Flow(float seconds)
    {
        var drops = CollectionsMarshal.AsSpan(moving);
        foreach (ref var each in drops)
        {
            each.Before = each.At;
            each.Crowding = each.Walled;
            each.At += (each.Drop.Velocity + Physics.Gravity.AsVector2() * seconds) * seconds;
        }
        foreach (var (first, second) in pairs)
        {
            var near = MathF.Max(0, 1 - Vector2.Distance(drops[first].At, drops[second].At) / Feel);
            drops[first].Crowding += near * near;
            drops[second].Crowding += near * near;
        }
        foreach (var (first, second) in pairs)
            Meet(ref drops[first], ref drops[second]);
        foreach (ref var each in drops)
        {
            var way = each.At - each.Before;
            each.At = each.Before + way * MathF.Min(1, TopSpeed * seconds / MathF.Max(way.Length(), 1e-9f));
            foreach (ref readonly var wall in CollectionsMarshal.AsSpan(walls))
                each.At += wall.WayOut(each.At, each.Drop.Radius);
            each.Drop.Velocity = (each.At - each.Before) / seconds;
        }
    }

    /// <summary>
    /// Drops react to how crowded they are rather than to each single touch.
    /// Otherwise they would pile up like marbles and never become level.
    /// </summary>
    static void Meet(ref Moving one, ref Moving other)
    {
        var between = other.At - one.At;
        var distance = between.Length();
        if (distance >= Feel)
            return;
        var towards = distance > 1e-5f ? between / distance : Vector2.UnitX;
        var near = 1 - distance / Feel;

        var overlap = MathF.Max(0, (one.Drop.Radius + other.Drop.Radius) * 0.72f - distance);
        var pressure = MathF.Max(-Cling, Push * ((one.Crowding + other.Crowding) / 2 - Comfort)) * near;

        var slip = other.At - other.Before - (one.At - one.Before);
        var drag = slip * (0.03f * near * (one.Drop.Thickness + other.Drop.Thickness));
        // Drops lose part of the speed at which they approach each other or move apart; otherwise they would bounce like marbles.
        drag += towards * (Vector2.Dot(slip, towards) * (overlap > 0 ? 0.12f : 0.06f * near));
        var move = drag - towards * (pressure + overlap * 0.22f);
        one.At += move;
        other.At -= move;
    }

    static void PutDown()
    {
        var drops = CollectionsMarshal.AsSpan(moving);
        var hasStrayed = false;
        foreach (ref var each in drops)
        {
            // Slows the drop down; otherwise a lone drop on a flat floor would slide for ever, and a pool would never stop trembling.
            each.Drop.Velocity *= each.Drop.Velocity.LengthSquared() < 0.02f ? new(0.8f) : new Vector2(0.992f, 1);
            each.Drop.Position = new(each.At, 0);
            hasStrayed |= Vector2.DistanceSquared(each.At, each.Rested) > Stray * Stray;
        }
        calm = hasStrayed ? 0 : calm + 1;
        foreach (ref var each in drops)
        {
            if (hasStrayed)
                each.Rested = each.At;
            if (AreAtRest)
                each.Drop.Velocity = default;
        }
    }

    static void NoteTouches()
    {
        foreach (var (first, second) in pairs)
        {
            Drop one = moving[first].Drop,
                other = moving[second].Drop;
            if (one.Tag == other.Tag || Vector2.Distance(moving[first].At, moving[second].At) > (one.Radius + other.Radius) * 1.25f)
                continue;
            news.Add((one.Object, other));
            news.Add((other.Object, one));
        }
    }

    static void NoteEntries()
    {
        foreach (ref readonly var trigger in CollectionsMarshal.AsSpan(triggers))
        foreach (ref var each in CollectionsMarshal.AsSpan(moving))
        {
            var inside = each.Drop.Inside;
            if (trigger.WayOut(each.At, each.Drop.Radius) == default)
            {
                if (inside.Count > 0)
                    inside.Remove(trigger.Owner);
            }
            else if (!inside.Contains(trigger.Owner))
            {
                inside.Add(trigger.Owner);
                news.Add((trigger.Owner.Object, each.Drop));
            }
        }
    }

    /// <summary>Calls the components only after the step, because they make and remove drops.</summary>
    static void Tell()
    {
        foreach (var (hearer, drop) in news)
            for (var i = 0; i < hearer.ComponentList.Count && drop.IsRunning; i++)
            {
                try
                {
                    (hearer.ComponentList[i] as IHearsDrops)?.Touched(drop);
                }
                catch (Exception e)
                {
                    Log.Failure(hearer.ComponentList[i], e);
                }
            }
        news.Clear();
    }
}
