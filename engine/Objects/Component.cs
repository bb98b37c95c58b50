using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Engine;

/// <summary>
/// Makes an object do something. Public fields are set by content and carried over to copies; private fields start fresh.
/// </summary>
/// <remarks>
/// Callbacks come in this order: wake (once, when first active), enabled, start (once, before the first frame), frame,
/// late frame (after animation), physics step, disabled, destroyed. Only overridden callbacks cost anything.
/// </remarks>
public abstract class Component
{
    [Authored]
    bool enabled = true;

    public SceneObject Object { get; private set; } = null!;

    internal ComponentTraits Traits => traits ??= ComponentTraits.Of(GetType());
    ComponentTraits? traits;

    // -- callbacks

    protected internal virtual void OnWake() { }

    protected internal virtual void OnEnabled() { }

    protected internal virtual void OnStart() { }

    protected internal virtual void OnFrame() { }

    protected internal virtual void OnLateFrame() { }

    protected internal virtual void OnStep() { }

    protected internal virtual void OnDisabled() { }

    protected internal virtual void OnDestroyed() { }

    /// <summary>Called when the window is minimised (true) or restored (false).</summary>
    protected internal virtual void OnPaused(bool paused) { }

    protected internal virtual void OnQuit() { }

    /// <summary>
    /// Called when a collider begins to overlap a collider on this object, even while this component is disabled.
    /// </summary>
    protected internal virtual void ContactBegan(Collider other) { }

    /// <summary>Called in each physics step while the overlap lasts.</summary>
    protected internal virtual void ContactStays(Collider other) { }

    protected internal virtual void ContactEnded(Collider other) { }

    /// <summary>Called when a solid collider on this object and another one hit each other.</summary>
    protected internal virtual void Collided(Collision collision) { }

    protected internal virtual void CollisionEnded(Collider other) { }

    /// <summary>Called when a camera begins to see the object's model, and when none sees it any more.</summary>
    protected internal virtual void OnSeen(bool seen) { }

    // -- state

    /// <summary>Whether the component itself is switched on, regardless of its object.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value || IsDestroyed)
                return;
            enabled = value;
            if (Object is { IsAlive: true })
                Activation.Refresh(Object, this);
        }
    }

    public bool IsDestroyed { get; internal set; }

    /// <summary>True if the component is switched on and awake, and its object is active in the scene.</summary>
    public bool IsRunning { get; internal set; }

    /// <summary>What this component holds now; null if nothing.</summary>
    internal List<Holds>? Holding { get; set; }

    internal bool IsAwake { get; set; }
    internal bool HasStarted { get; set; }
    internal bool WasSeen { get; set; }
    internal int Index { get; set; }

    /// <summary>
    /// Compares two components by the <see cref="SceneObject.Order"/> of their objects, then by their positions on the same object.
    /// </summary>
    internal static int Compare(Component a, Component b) =>
        a.Object.Order != b.Object.Order ? a.Object.Order.CompareTo(b.Object.Order) : a.Index.CompareTo(b.Index);

    public string Name => Object.Name;
    public string Tag => Object.Tag;
    public Vector3 Position
    {
        get => Object.Position;
        set => Object.Position = value;
    }
    public Quaternion Rotation
    {
        get => Object.Rotation;
        set => Object.Rotation = value;
    }

    public T? Get<T>()
        where T : class => Object.Get<T>();

    public T? InParents<T>()
        where T : class => Object.InParents<T>();

    public T? InChildren<T>(bool activeOnly = false)
        where T : class => Object.InChildren<T>(activeOnly);

    /// <summary>Removes just this component, at the end of the step.</summary>
    public void Destroy() => World.Destroy(this);

    // -- routines: they end when the object is switched off or destroyed, but not if only the component is

    public Routine Run(IEnumerator<Wait> steps) => Routines.Start(this, steps, null);

    /// <summary>Starts a routine by the name of its method, so that it can be stopped by that name.</summary>
    public Routine Run(string method, object? argument = null) => Routines.Start(this, method, argument);

    public void Stop(string method) => Routines.Stop(this, method);

    public void Stop(Routine? routine) => routine?.Stop();

    public void StopAll() => Routines.StopAll(this);

    // -- delayed calls: they keep waiting while the object is off, and are dropped when the component is destroyed

    /// <summary>
    /// Calls a method by name after this many game seconds; 0 always means the next frame.
    /// With <paramref name="inRealTime"/>, the call comes even while game time stands still.
    /// </summary>
    public void Later(string method, float seconds, bool inRealTime = false) => DelayedCalls.Add(this, method, seconds, 0, inRealTime);

    public void Every(string method, float firstAfter, float every) => DelayedCalls.Add(this, method, firstAfter, every);

    public void Cancel(string method) => DelayedCalls.Cancel(this, method);

    public void CancelAll() => DelayedCalls.Cancel(this, null);

    public bool IsPending(string? method = null) => DelayedCalls.IsPending(this, method);

    /// <summary>
    /// Calls an operation by name, as content and clip events do. If the operation is a routine, it is started. Unknown names are logged.
    /// </summary>
    public void Send(string operation, object? argument = null) => Traits.Call(this, operation, argument);

    public override string ToString() => Object == null ? GetType().Name : $"{Object.Path} ({GetType().Name})";

    internal void Join(SceneObject owner, int index)
    {
        if (Object != null)
            throw new InvalidOperationException($"{this} already belongs to an object");
        Object = owner;
        Index = index;
    }
}

/// <summary>
/// Marks a private field or an automatic property that is set by content and carried over to copies, as public fields are.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AuthoredAttribute : Attribute;

/// <summary>Marks a public field that isn't copied, so that it starts afresh in every copy.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class FreshAttribute : Attribute;

/// <summary>
/// Marks a reference that content must set. The content check makes sure of that,
/// so code needs no check for null: <c>[Required] public Label title = null!;</c>
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class RequiredAttribute : Attribute;

/// <summary>
/// Marks a list that has one entry for each entry of another list, such
/// as a delay for each object. The content check compares their lengths.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class BesideAttribute(string list) : Attribute
{
    public string List => list;
}

public static class Existence
{
    /// <summary>True if the component is set and not destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this Component? component) => component is { IsDestroyed: false };

    /// <summary>
    /// Returns the component, or null once it is destroyed: <c>static HUD? Instance { get => field.IfExists(); set; }</c>
    /// </summary>
    public static T? IfExists<T>(this T? component)
        where T : Component => component is { IsDestroyed: false } ? component : null;

    /// <summary>True if the object is set and not destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this SceneObject? sceneObject) => sceneObject is { IsDestroyed: false };

    /// <summary>Switches an object on or off, if there is one. For objects that content may leave out.</summary>
    public static void Switch(this SceneObject? sceneObject, bool on)
    {
        if (sceneObject.Exists())
            sceneObject.Active = on;
    }

    /// <summary>Switches all these objects on or off. Missing ones are skipped.</summary>
    public static void Switch(this IReadOnlyList<SceneObject?> objects, bool on)
    {
        for (var i = 0; i < objects.Count; i++)
            objects[i].Switch(on);
    }
}
