using System.Numerics;
using Jitter2.Collision;
using Jitter2.DataStructures;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// All colliders that are switched on, which can be looked up by position. Those that have moved are updated before a look-up.
/// </summary>
static class Colliders
{
    static readonly List<Collider> all = [];
    static readonly List<Collider> stale = [];
    static DynamicTree tree = new(static (_, _) => false);

    /// <summary>The colliders that have been added, moved or changed since contacts were last checked.</summary>
    public static readonly List<Collider> Changed = [];

    public static IReadOnlyList<Collider> All => all;

    public static void Add(Collider collider)
    {
        collider.Slot = all.Count;
        all.Add(collider);
        MarkStale(collider);
    }

    public static void Remove(Collider collider)
    {
        all[collider.Slot] = all[^1];
        all[collider.Slot].Slot = collider.Slot;
        all.RemoveAt(all.Count - 1);
        Forget(collider.Hulls);
    }

    /// <summary>
    /// Marks the colliders of an object as out of date, because it has moved. An object reports only its first move after each update.
    /// </summary>
    public static void HasMoved(SceneObject moved)
    {
        moved.TellsColliders = false;
        foreach (var component in moved.ComponentList)
            if (component is Collider { IsRunning: true } collider)
                MarkStale(collider);
    }

    /// <summary>
    /// Call this when an object has got or lost a body, because its colliders and those below it can now belong to another body.
    /// </summary>
    public static void HasNewCarrier(SceneObject at)
    {
        HasMoved(at);
        foreach (var child in at.ChildList)
            HasNewCarrier(child);
    }

    public static void MarkStale(Collider collider)
    {
        if (collider.IsStale)
            return;
        collider.IsStale = true;
        stale.Add(collider);
    }

    /// <summary>Finds colliders whose fields have changed.</summary>
    public static void FindNewShapes()
    {
        foreach (var collider in all)
            if (collider.HasNewShape)
                MarkStale(collider);
    }

    /// <summary>Moves all colliders to where their objects are now.</summary>
    public static void Follow()
    {
        for (var i = 0; i < stale.Count; i++)
        {
            var collider = stale[i];
            collider.IsStale = false;
            if (!collider.IsRunning)
                continue;

            var before = collider.Hulls;
            collider.Refresh();
            if (before != collider.Hulls)
                Forget(before);
            foreach (var hull in collider.Hulls)
            {
                if (!hull.IsMeasurable)
                {
                    Log.Once($"Nothing bumps into {collider}: it is too large or too far away");
                    Forget(hull);
                    continue;
                }
                Solver.HasMoved(hull);
                if (!hull.OutgrowsTree())
                    continue;
                if (hull.IsInTree)
                    tree.Update(hull);
                else
                    tree.AddProxy(hull, false);
                hull.IsInTree = true;
            }
            collider.Object.TellsColliders = true;
            if (collider.IsChanged)
                continue;
            collider.IsChanged = true;
            Changed.Add(collider);
        }
        stale.Clear();
    }

    static void Forget(Hull[] hulls)
    {
        foreach (var hull in hulls)
            Forget(hull);
    }

    static void Forget(Hull hull)
    {
        Solver.Release(hull);
        if (!hull.IsInTree)
            return;
        tree.RemoveProxy(hull);
        hull.LeaveTree();
    }

    // -- look-ups; they find things in no particular order

    /// <summary>Adds the hulls whose bounds touch a box.</summary>
    public static void Near(Box box, List<Hull> found)
    {
        var sink = new Sink(found, box);
        tree.Query(ref sink, new JBoundingBox(Geometry.ToJitter(box.Min), Geometry.ToJitter(box.Max)));
    }

    /// <summary>Adds the hulls whose bounds might be hit by a ray, or by a moving sphere.</summary>
    public static void Along(Vector3 from, float radius, Vector3 direction, float length, List<Hull> found)
    {
        const float Short = 4,
            Endless = 1000;
        if (length <= Short || radius > 0)
        {
            Vector3 to = from + direction * MathF.Min(length, Endless),
                room = new(radius);
            Near(new(Vector3.Min(from, to) - room, Vector3.Max(from, to) + room), found);
            return;
        }
        var sink = new Sink(found, null);
        tree.Query(ref sink, Geometry.ToJitter(from), Geometry.ToJitter(direction));
    }

    readonly struct Sink(List<Hull> found, Box? within) : ISink<IDynamicTreeProxy>
    {
        public void Add(in IDynamicTreeProxy proxy)
        {
            var hull = (Hull)proxy;
            if (within is not { } box || box.Touches(hull.Bounds))
                found.Add(hull);
        }
    }

    public static void Reset()
    {
        all.Clear();
        stale.Clear();
        Changed.Clear();
        tree = new(static (_, _) => false);
    }
}
