namespace Engine;

/// <summary>
/// Raises start, frame, late frame and physics step on the components that hear them, in the order of <see cref="SceneObject.Order"/>.
/// </summary>
static class Callbacks
{
    static readonly List<Component> toStart = [];
    static readonly CallbackList frame = new(c => c.OnFrame()),
        lateFrame = new(c => c.OnLateFrame()),
        step = new(c => c.OnStep()),
        sight = new(Camera.Notice);

    static readonly (CallbackList List, Func<ComponentTraits, bool> IsFor)[] lists =
    [
        (frame, static traits => traits.HearsFrame),
        (lateFrame, static traits => traits.HearsLateFrame),
        (step, static traits => traits.HearsStep),
        (sight, static traits => traits.HearsSeen),
    ];

    public static void Join(Component component)
    {
        if (!component.HasStarted)
            toStart.Add(component);
        foreach (var (list, isFor) in lists)
            if (isFor(component.Traits))
                list.Add(component);
    }

    public static void Leave(Component component)
    {
        foreach (var (list, isFor) in lists)
            if (isFor(component.Traits))
                list.Remove(component);
    }

    /// <summary>Raises start on all components that wait for it, including those that another component's start switches on.</summary>
    public static void Start()
    {
        for (var i = 0; i < toStart.Count; i++)
        {
            var component = toStart[i];
            if (!component.IsRunning || component.HasStarted)
                continue;
            component.HasStarted = true;
            try
            {
                component.OnStart();
            }
            catch (Exception e)
            {
                Log.Failure(component, e);
            }
        }
        toStart.Clear();
    }

    public static void Frame() => frame.Raise();

    public static void LateFrame() => lateFrame.Raise();

    public static void Step() => step.Raise();

    /// <summary>Tells components when a camera begins to see them, and when none does any more.</summary>
    public static void Sight() => sight.Raise();

    public static void Clear()
    {
        toStart.Clear();
        foreach (var (list, _) in lists)
            list.Clear();
    }
}

/// <summary>The components that hear one callback. Components that join during a pass are called from the next pass on.</summary>
sealed class CallbackList(Action<Component> call)
{
    readonly List<Component?> components = [];
    bool sorted = true,
        full = true;

    public void Add(Component component)
    {
        sorted = sorted && (components.Count == 0 || components[^1] is { } last && Component.Compare(last, component) <= 0);
        components.Add(component);
    }

    public void Remove(Component component)
    {
        // Searches from the end, because the components that joined last are the most likely to leave.
        var at = components.LastIndexOf(component);
        if (at < 0)
            return;
        components[at] = null;
        full = false;
    }

    public void Raise()
    {
        if (!full)
            components.RemoveAll(static c => c == null);
        if (!sorted)
            components.Sort(static (a, b) => Component.Compare(a!, b!));
        full = sorted = true;

        var count = components.Count;
        for (var i = 0; i < count; i++)
        {
            if (components[i] is not { HasStarted: true } component)
                continue;
            try
            {
                call(component);
            }
            catch (Exception e)
            {
                Log.Failure(component, e);
            }
        }
    }

    public void Clear()
    {
        components.Clear();
        sorted = full = true;
    }
}
