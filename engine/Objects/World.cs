/*
 * Keeps the running scene as trees of objects under a list of roots, and look-ups walk down from
 * there. Placing takes two steps: a whole tree is listed and numbered first, and only then does
 * Activation start it. Destroying something alive, or anything with a delay, only queues it until
 * RemoveDestroyed empties the queues; the rest is buried at once. Both ways lead to Bury, which
 * unhooks the object and ends its components before its children. The lists are static, so there
 * is one scene at a time, and Clear empties them.
 */
using System.Numerics;

namespace Engine;

/// <summary>Holds all living objects: brings them to life, finds them and removes them.</summary>
public static class World
{
    static readonly List<SceneObject> roots = [];
    /// <summary>
    /// At is a moment on the clock of Time.Now, not a remaining time: a delay of 2 asked for at 10
    /// is stored as 12.
    /// </summary>
    static readonly List<(SceneObject Object, float At)> dyingLater = [];
    static readonly List<SceneObject> dying = [];
    static readonly List<Component> dyingComponents = [];
    static int lastOrder;

    public static IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>How many objects there are in the running scene.</summary>
    internal static int Alive { get; set; }

    /// <summary>Puts an object that was built with <c>new</c> into the running scene.</summary>
    public static SceneObject Place(SceneObject made, Vector3? position = null, Quaternion? rotation = null)
    {
        // The pose is set before the object comes to life, so code that runs on waking already
        // sees it. Null keeps the pose that the object has.
        if (position is { } place)
            made.Position = place;
        if (rotation is { } turn)
            made.Rotation = turn;
        Enliven(made);
        return made;
    }

    /// <summary>Places many objects together: all wake, then all are enabled.</summary>
    public static void PlaceAll(IReadOnlyList<SceneObject> made)
    {
        foreach (var each in made)
            BringIn(each);
        Activation.Begin(made);
    }

    internal static void Enliven(SceneObject made)
    {
        if (made.IsAlive)
            return;
        BringIn(made);
        Activation.Begin([made]);
    }

    /// <summary>
    /// Expects an object that isn't alive yet, because a root is added without a check whether it
    /// is listed already.
    /// </summary>
    static void BringIn(SceneObject made)
    {
        if (made.IsDestroyed)
            throw new InvalidOperationException($"{made.Path} was destroyed and can't be placed again");
        if (made.Parent == null)
            roots.Add(made);
        Number(made);

        static void Number(SceneObject at)
        {
            // Parents get lower numbers than their children. In an empty scene, a root with
            // children A and B, where A has a child C, gives root 1, A 2, C 3 and B 4.
            at.Live(++lastOrder);
            foreach (var child in at.ChildList)
                Number(child);
        }
    }

    /// <summary>Updates the list of roots after an object has been put under a parent, or taken away from its parent.</summary>
    internal static void Hangs(SceneObject living, bool isFree)
    {
        // A freed object goes to the end of the roots, so look-ups reach it after the others.
        if (!isFree)
            roots.Remove(living);
        else if (!roots.Contains(living))
            roots.Add(living);
    }

    // -- look-ups

    /// <summary>The first component of this type on an active object.</summary>
    public static T? Find<T>()
        where T : class
    {
        foreach (var root in roots)
            if (root.ActiveInScene && root.InChildren<T>(activeOnly: true) is { } found)
                return found;
        return null;
    }

    public static List<T> FindAll<T>(bool activeOnly = true)
        where T : class
    {
        var found = new List<T>();
        // Inactive roots aren't skipped here as they are in Find, because with activeOnly false
        // their components count too.
        foreach (var root in roots)
            found.AddRange(root.AllInChildren<T>(activeOnly));
        return found;
    }

    public static SceneObject? WithName(string name) => First(o => o.Name == name);

    public static SceneObject? WithTag(string tag) => First(o => o.Tag == tag);

    public static List<SceneObject> AllWithTag(string tag)
    {
        var found = new List<SceneObject>();
        foreach (var root in roots)
            Gather(root);
        return found;

        void Gather(SceneObject at)
        {
            // Ends the whole branch, so nothing below an inactive object is looked at.
            if (!at.ActiveInScene)
                return;
            if (at.Tag == tag)
                found.Add(at);
            foreach (var child in at.ChildList)
                Gather(child);
        }
    }

    /// <summary>The first active object that fits. Each object is tried before its children.</summary>
    static SceneObject? First(Predicate<SceneObject> fits)
    {
        // Goes down before it goes on: a fitting grandchild of the first root wins over the second
        // root itself.
        foreach (var root in roots)
            if (Below(root) is { } found)
                return found;
        return null;

        SceneObject? Below(SceneObject at)
        {
            if (!at.ActiveInScene)
                return null;
            if (fits(at))
                return at;
            foreach (var child in at.ChildList)
                if (Below(child) is { } found)
                    return found;
            return null;
        }
    }

    // -- destroying objects

    internal static void Destroy(SceneObject doomed, float afterSeconds)
    {
        if (doomed.IsDestroyed)
            return;
        // Zero or a negative delay means the end of this step for a living object. The same object
        // may be queued twice, since RemoveNow skips what is already destroyed.
        if (afterSeconds > 0)
            dyingLater.Add((doomed, Time.Now + afterSeconds));
        else if (doomed.IsAlive)
            dying.Add(doomed);
        else
            Bury(doomed);
    }

    internal static void Destroy(Component doomed)
    {
        if (doomed.Object.IsAlive)
            dyingComponents.Add(doomed);
        else
            Bury(doomed);
    }

    /// <summary>Removes everything that was destroyed during this step.</summary>
    internal static void RemoveDestroyed()
    {
        // Runs backwards so that RemoveAt doesn't shift entries that are still to be checked.
        for (var i = dyingLater.Count - 1; i >= 0; i--)
        {
            if (dyingLater[i].At > Time.Now)
                continue;
            dying.Add(dyingLater[i].Object);
            dyingLater.RemoveAt(i);
        }
        // The count is read again on each pass, so components that get queued by an OnDestroyed
        // during this loop are still handled in it; a foreach would throw. The loop over objects
        // below works likewise.
        for (var i = 0; i < dyingComponents.Count; i++)
            Bury(dyingComponents[i]);
        dyingComponents.Clear();
        for (var i = 0; i < dying.Count; i++)
            RemoveNow(dying[i]);
        dying.Clear();
    }

    /// <summary>Destroys an object without waiting for the end of the step.</summary>
    public static void RemoveNow(SceneObject doomed)
    {
        if (doomed.IsDestroyed)
            return;
        if (doomed.IsAlive)
            Activation.SwitchOffForEver(doomed);
        Bury(doomed);
    }

    /// <summary>Removes many objects: all are disabled before the first is destroyed.</summary>
    internal static void RemoveAll(IReadOnlyList<SceneObject> doomed)
    {
        foreach (var each in doomed)
            Activation.SwitchOffForEver(each);
        // An object whose parent was buried earlier in this loop has already ended with it, and
        // Bury returns at once.
        foreach (var each in doomed)
            Bury(each);
    }

    static void Bury(SceneObject dead)
    {
        if (dead.IsDestroyed)
            return;
        if (dead.Parent == null)
            roots.Remove(dead);
        dead.LeaveParent();
        End(dead);

        static void End(SceneObject at)
        {
            foreach (var component in at.ComponentList)
                EndComponent(component);
            at.Die();
            // Walks a copy, so the loop survives changes to the list of children while they end.
            foreach (var child in at.ChildList.ToArray())
                End(child);
        }
    }

    static void Bury(Component dead)
    {
        if (dead.IsDestroyed)
            return;
        // Switches the component off first, so that it is no longer enabled when OnDestroyed runs.
        if (dead.IsRunning)
            dead.Enabled = false;
        EndComponent(dead);
        dead.Object.ComponentList.Remove(dead);
    }

    /// <summary>
    /// Leaves the component in its object's list, because End is looping over that list; Bury takes
    /// a single component out afterwards.
    /// </summary>
    static void EndComponent(Component dead)
    {
        if (dead.IsDestroyed)
            return;
        // A component that never woke isn't told of its end.
        if (dead.IsAwake)
        {
            try
            {
                dead.OnDestroyed();
            }
            catch (Exception e)
            {
                // A failure is only logged, so the rest of the tree still gets destroyed.
                Log.Failure(dead, e);
            }
        }
        dead.IsDestroyed = true;
        // Comes after OnDestroyed, so that routines started there are stopped too.
        Routines.StopAll(dead);
        DelayedCalls.Cancel(dead, null);
    }

    internal static void Clear()
    {
        // Needs a copy, because Bury takes each object out of the roots during the loop.
        RemoveAll(roots.ToArray());
        roots.Clear();
        dying.Clear();
        dyingLater.Clear();
        dyingComponents.Clear();
        lastOrder = 0;
    }
}
