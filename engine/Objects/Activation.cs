/*
 * Keeps the ActiveInScene flags in step with the objects' own switches and their parents, and
 * turns changes into wake, enable and disable calls on components. Begin brings in a batch of
 * roots; the Refresh methods handle later changes to one object or component. Mark settles the
 * flags down the tree before callbacks run. Callbacks may switch more objects and so re-enter this
 * class, which is why loops reread state and nested calls borrow lists of their own.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Switches objects and components on and off, and raises wake, enabled and disabled in the right order.</summary>
static class Activation
{
    static readonly Stack<List<SceneObject>> spare = [];

    /// <summary>
    /// Roots whose turn to wake hasn't come yet.
    /// Objects that are switched on below these roots wait as well, so that all wake in the order of <see cref="SceneObject.Order"/>.
    /// </summary>
    static readonly HashSet<SceneObject> waiting = [];

    /// <summary>Brings objects to life together: all wake in the order of <see cref="SceneObject.Order"/>, then all are enabled.</summary>
    public static void Begin(IReadOnlyList<SceneObject> roots)
    {
        if (!Runaway.Begins(roots.Count == 0 ? null : roots[0]))
            return;
        foreach (var root in roots)
        {
            // The flags of all roots are set before the first wake, so callbacks on the first root
            // already see the last one as active.
            Mark(root, root.Parent?.ActiveInScene ?? true, null, null);
            if (root.Parent == null)
                waiting.Add(root);
        }
        var on = Borrow();
        foreach (var root in roots)
        {
            // Once out of the set, objects that this root's own callbacks switch on wake at once
            // through Refresh, while later roots still wait.
            waiting.Remove(root);
            var first = on.Count;
            GatherActive(root, on);
            WakeAll(on, first);
        }
        EnableAll(on);
        Return(on);
        Runaway.Ends();
    }

    /// <summary>Call this when an object has been switched on or off, or has been put under another parent.</summary>
    public static void Refresh(SceneObject changed)
    {
        if (!changed.IsAlive || !Runaway.Begins(changed))
            return;
        List<SceneObject> on = Borrow(),
            off = Borrow();
        Mark(changed, changed.Parent?.ActiveInScene ?? true, on, off);
        Runaway.Reaches(on);
        Runaway.Reaches(off);
        SwitchOff(off);
        // Under a waiting root only the flags change here; GatherActive finds the object when
        // Begin reaches that root.
        if (!waiting.Contains(changed.Root))
        {
            WakeAll(on, 0);
            EnableAll(on);
        }
        Return(on);
        Return(off);
        Runaway.Ends();
    }

    /// <summary>Call this when a component has been switched on or off, or has just been added.</summary>
    public static void Refresh(SceneObject owner, Component component)
    {
        if (!Runaway.Begins(component))
            return;
        // Enabled isn't asked here, so a disabled component wakes too. The next test reads the
        // state again, as OnWake may have changed it.
        if (owner.ActiveInScene && !component.IsAwake)
            Wake(component);
        if (owner.ActiveInScene && component.Enabled)
            Enable(component);
        else
            Disable(component);
        Runaway.Ends();
    }

    public static void SwitchOffForEver(SceneObject root)
    {
        var off = Borrow();
        Mark(root, false, null, off);
        SwitchOff(off);
        Return(off);
    }

    /// <summary>
    /// Lists only objects whose flag flips, parents first. If an object was inactive and stays so,
    /// nothing below it can change, and the walk stops.
    /// </summary>
    static void Mark(SceneObject at, bool parentActive, List<SceneObject>? on, List<SceneObject>? off)
    {
        var active = parentActive && at.Active;
        if (active != at.ActiveInScene)
        {
            at.SetActiveInScene(active);
            (active ? on : off)?.Add(at);
        }
        else if (!active)
            return;
        foreach (var child in at.ChildList)
            Mark(child, active, on, off);
    }

    static void GatherActive(SceneObject at, List<SceneObject> on)
    {
        if (!at.ActiveInScene)
            return;
        on.Add(at);
        foreach (var child in at.ChildList)
            GatherActive(child, on);
    }

    /// <summary>
    /// Skips the objects of earlier roots: after 3 objects from one root, the next call starts at
    /// index 3. Count is reread because a wake may add components.
    /// </summary>
    static void WakeAll(List<SceneObject> objects, int first)
    {
        foreach (var each in CollectionsMarshal.AsSpan(objects)[first..])
            for (var i = 0; i < each.ComponentList.Count && each.ActiveInScene; i++)
                if (!each.ComponentList[i].IsAwake)
                    Wake(each.ComponentList[i]);
    }

    static void EnableAll(List<SceneObject> objects)
    {
        foreach (var each in objects)
            for (var i = 0; i < each.ComponentList.Count && each.ActiveInScene; i++)
                if (each.ComponentList[i] is { IsAwake: true, Enabled: true } component)
                    Enable(component);
    }

    static void SwitchOff(List<SceneObject> objects)
    {
        foreach (var each in objects)
        {
            for (var i = 0; i < each.ComponentList.Count; i++)
                Disable(each.ComponentList[i]);
            // OnDisabled may have switched the object on again, and then its routines go on.
            if (!each.ActiveInScene)
                Routines.EndOn(each);
        }
    }

    static void Wake(Component component)
    {
        if (component.IsDestroyed)
            return;
        // Set before the call, so that a refresh from within OnWake can't wake the component
        // twice.
        component.IsAwake = true;
        try
        {
            component.OnWake();
        }
        catch (Exception e)
        {
            Log.Failure(component, e);
        }
    }

    static void Enable(Component component)
    {
        if (component.IsRunning || component.IsDestroyed)
            return;
        // Set before OnEnabled, so that a component which switches itself off there is taken out
        // again by Disable.
        component.IsRunning = true;
        Callbacks.Join(component);
        try
        {
            component.OnEnabled();
        }
        catch (Exception e)
        {
            Log.Failure(component, e);
        }
    }

    static void Disable(Component component)
    {
        if (!component.IsRunning)
            return;
        component.IsRunning = false;
        Holds.EndAll(component);
        Callbacks.Leave(component);
        try
        {
            component.OnDisabled();
        }
        catch (Exception e)
        {
            Log.Failure(component, e);
        }
    }

    static List<SceneObject> Borrow() => spare.TryPop(out var list) ? list : [];

    static void Return(List<SceneObject> list)
    {
        list.Clear();
        spare.Push(list);
    }
}
