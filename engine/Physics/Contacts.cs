using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Knows which colliders overlap, and tells their objects when an overlap begins, continues and ends.</summary>
/// <remarks>
/// A trigger notices colliders that belong to a body or a walker. Two solid colliders collide if at
/// least one of them belongs to a body or a walker. Switching a collider off doesn't end its contacts.
/// But if it left a trigger while it was off, that contact ends when it is switched on again.
/// </remarks>
static class Contacts
{
    /// <summary>In metres. Solid things don't overlap, so they count as touching when they are this close.</summary>
    const float Reach = 0.02f;

    /// How many pairs of bodies are looked at in one step. Our own levels stay far below, but a downloaded chapter
    /// could put hundreds of bodies in one place, and the game would stand still.
    const int MostBodies = 20_000;

    sealed class Pair
    {
        public Collider First = null!,
            Second = null!;
        public int FirstLife,
            SecondLife,
            TouchedIn;
        public bool IsSolid,
            IsHeard;
        public Vector3 Point,
            Normal;

        /// <summary>How fast the two were approaching each other, if the solver saw them hit.</summary>
        public float Speed;
    }

    static readonly List<Pair> pairs = [];
    static readonly Dictionary<(Collider, Collider), Pair> known = [];
    static readonly Stack<Pair> spare = [];
    static readonly List<Pair> begun = [],
        lasting = [],
        ended = [];
    static readonly List<Hull> near = [];
    static int step,
        bodies;

    public static void Step()
    {
        step++;
        bodies = 0;
        Colliders.Follow();
        var old = pairs.Count;
        LookAroundChanged();
        foreach (var hit in Solver.Hits)
            if (hit.First.IsRunning && hit.Second.IsRunning)
                Meet(in hit);

        // The search tree finds pairs in any order, but they must be reported in the order of their objects.
        CollectionsMarshal
            .AsSpan(pairs)[old..]
            .Sort(
                static (a, b) => Component.Compare(a.First, b.First) is not 0 and var order ? order : Component.Compare(a.Second, b.Second)
            );
        Judge();
        Tell();
    }

    static void LookAroundChanged()
    {
        foreach (var collider in Colliders.Changed)
        {
            collider.IsChanged = false;
            if (!collider.IsRunning)
                continue;
            collider.LookedIn = step;
            foreach (var hull in collider.Hulls)
            {
                near.Clear();
                Colliders.Near(new(hull.Bounds.Min - new Vector3(Reach), hull.Bounds.Max + new Vector3(Reach)), near);
                foreach (var other in near)
                    if (other.Owner.LookedIn != step)
                        Meet(hull, other);
            }
        }
        Colliders.Changed.Clear();
    }

    static void Meet(Hull hull, Hull other)
    {
        Collider own = hull.Owner,
            met = other.Owner;
        if (own.Carrier == met.Carrier)
            return; // two parts of one thing, or two parts of the house
        if (own.Carrier is Body && met.Carrier is Body && ++bodies > MostBodies)
            return;
        var solid = !own.IsTrigger && !met.IsTrigger;
        if (solid && !Layers.Collide(own.Object.Layer, met.Object.Layer))
            return;
        if (!hull.Touches(other, solid ? Reach : 0))
            return;

        var pair = PairOf(own, met, solid);
        if (!solid)
            return;
        if (own.Carrier is not Body { IsMoving: true })
            Solver.Nudge(met.Carrier);
        if (pair.IsHeard)
            return;
        (pair.Point, pair.Normal) = other.Facing(hull);
        if (pair.First != own)
            pair.Normal = -pair.Normal;
    }

    static void Meet(in Solver.Hit hit)
    {
        var pair = PairOf(hit.First, hit.Second, solid: true);
        if (pair.IsHeard || hit.Speed < pair.Speed)
            return;
        pair.Point = hit.Point;
        pair.Speed = hit.Speed;
        pair.Normal = pair.First == hit.First ? hit.Normal : -hit.Normal;
    }

    /// <summary>Returns what is known about two colliders that are touching.</summary>
    static Pair PairOf(Collider a, Collider b, bool solid)
    {
        var key = Component.Compare(a, b) <= 0 ? (a, b) : (b, a);
        if (!known.TryGetValue(key, out var pair))
        {
            pair = spare.TryPop(out var used) ? used : new();
            pair.First = key.Item1;
            pair.Second = key.Item2;
            pair.FirstLife = 0;
            pair.SecondLife = 0;
            pair.IsHeard = false;
            pair.Speed = 0;
            known[key] = pair;
            pairs.Add(pair);
        }
        pair.TouchedIn = step;
        pair.IsSolid = solid;
        return pair;
    }

    static void Judge()
    {
        var kept = 0;
        for (var i = 0; i < pairs.Count; i++)
        {
            var pair = pairs[i];
            Collider a = pair.First,
                b = pair.Second;
            if (!a.IsRunning || !b.IsRunning)
            {
                if (IsAwaited(pair))
                    pairs[kept++] = pair;
                else
                    Forget(pair);
                continue;
            }

            var touches = a.LookedIn != step && b.LookedIn != step || pair.TouchedIn == step;
            bool firstIsBack = pair.FirstLife != a.Life,
                secondIsBack = pair.SecondLife != b.Life;
            if (touches)
            {
                (firstIsBack || secondIsBack || !pair.IsHeard ? begun : lasting).Add(pair);
                pair.FirstLife = a.Life;
                pair.SecondLife = b.Life;
                pairs[kept++] = pair;
                continue;
            }

            var left =
                !firstIsBack && !secondIsBack
                || firstIsBack && !secondIsBack && IsVisitor(a, b)
                || secondIsBack && !firstIsBack && IsVisitor(b, a);
            if (pair.IsHeard && left)
            {
                known.Remove((a, b));
                ended.Add(pair);
            }
            else
                Forget(pair);
        }
        pairs.RemoveRange(kept, pairs.Count - kept);
    }

    /// <summary>
    /// True if one collider is inside the other, which is a trigger, and only the inner one is switched off. The
    /// pair is then kept: if the inner collider is somewhere else when it is switched on again, the contact ends.
    /// </summary>
    static bool IsAwaited(Pair pair)
    {
        Collider a = pair.First,
            b = pair.Second;
        if (!pair.IsHeard || pair.IsSolid || a.IsDestroyed || b.IsDestroyed)
            return false;
        return b.IsRunning && pair.SecondLife == b.Life && IsVisitor(a, b) || a.IsRunning && pair.FirstLife == a.Life && IsVisitor(b, a);
    }

    /// <summary>
    /// True if the volume is a trigger and the collider is what enters it. If both
    /// are triggers, the one that belongs to a body or walker enters the other.
    /// </summary>
    static bool IsVisitor(Collider collider, Collider volume) => volume.IsTrigger && (!collider.IsTrigger || collider.Carrier != null);

    static void Forget(Pair pair)
    {
        known.Remove((pair.First, pair.Second));
        Spare(pair);
    }

    /// <summary>Clears a pair that is over; otherwise its colliders would keep their whole scene in memory.</summary>
    static void Spare(Pair pair)
    {
        pair.First = pair.Second = null!;
        spare.Push(pair);
    }

    // -- calling the components

    static void Tell()
    {
        foreach (var pair in ended)
        {
            Tell(
                pair,
                static (component, pair, _, other) =>
                {
                    if (pair.IsSolid)
                        component.CollisionEnded(other);
                    else
                        component.ContactEnded(other);
                }
            );
            Spare(pair);
        }
        ended.Clear();

        foreach (var pair in begun)
        {
            // An earlier handler may have switched one of the two colliders
            // off. The contact then begins again when that collider comes back.
            pair.IsHeard = IsStillOn(pair);
            if (!pair.IsHeard)
                continue;
            Tell(
                pair,
                static (component, pair, own, other) =>
                {
                    if (pair.IsSolid)
                        component.Collided(Impact(pair, own, other));
                    else
                        component.ContactBegan(other);
                }
            );
        }
        begun.Clear();

        foreach (var pair in lasting)
            if (!pair.IsSolid && IsStillOn(pair))
                Tell(pair, static (component, _, _, other) => component.ContactStays(other));
        lasting.Clear();
    }

    static bool IsStillOn(Pair pair) =>
        pair.First.IsRunning && pair.Second.IsRunning && pair.FirstLife == pair.First.Life && pair.SecondLife == pair.Second.Life;

    static void Tell(Pair pair, Action<Component, Pair, Collider, Collider> what)
    {
        Tell(pair, pair.First, pair.Second, what);
        Tell(pair, pair.Second, pair.First, what);
    }

    /// <summary>Tells all components on the collider's own object, even disabled ones, in the order in which they were added.</summary>
    static void Tell(Pair pair, Collider own, Collider other, Action<Component, Pair, Collider, Collider> what)
    {
        var components = own.Object.ComponentList;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (component.IsDestroyed || !(pair.IsSolid ? component.Traits.HearsCollisions : component.Traits.HearsContacts))
                continue;
            try
            {
                what(component, pair, own, other);
            }
            catch (Exception e)
            {
                Log.Failure(component, e);
            }
        }
    }

    static Collision Impact(Pair pair, Collider own, Collider other)
    {
        var normal = own == pair.First ? pair.Normal : -pair.Normal;
        return new(own, other, pair.Point, normal, MathF.Max(pair.Speed, Vector3.Dot(SpeedOf(other) - SpeedOf(own), normal)));
    }

    static Vector3 SpeedOf(Collider collider) =>
        collider.Carrier switch
        {
            Body body => body.Velocity,
            Walker walker => walker.Velocity,
            _ => default,
        };

    public static void Reset()
    {
        foreach (var list in (ReadOnlySpan<List<Pair>>)[pairs, begun, lasting, ended])
            list.Clear();
        known.Clear();
    }
}
