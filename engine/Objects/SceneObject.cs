using System.Numerics;

namespace Engine;

/// <summary>A thing in a scene: a name, a place, children, and the components that make it do something.</summary>
/// <remarks>
/// An object made with <c>new</c> is inert: it can be filled, kept as a template and copied. It comes to life when it is
/// placed in the running scene (<see cref="World.Place"/>) or put under a living parent.
/// </remarks>
public sealed partial class SceneObject
{
    readonly List<Component> components = [];
    readonly List<SceneObject> children = [];
    bool active = true;

    public SceneObject(string name = "Object") => Name = name;

    public string Name { get; set; }
    public string Tag { get; set; } = "Untagged";
    public int Layer { get; set; }

    /// <summary>
    /// The object's number in the authored order, in which callbacks are called: as objects are put
    /// into the running scene, they are numbered one after the other, each before its children.
    /// </summary>
    internal int Order { get; private set; }

    public bool IsAlive { get; private set; }
    public bool IsDestroyed { get; private set; }
    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;
    public int ChildCount => children.Count;
    public bool ActiveInScene { get; private set; }

    /// <summary>The object's own switch; it is only active in the scene while all its parents are on too.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || IsDestroyed)
                return;
            active = value;
            Activation.Refresh(this);
        }
    }

    public SceneObject Root => Parent?.Root ?? this;

    /// <summary>The names from the root down, for messages.</summary>
    public string Path => Parent == null ? Name : $"{Parent.Path}/{Name}";

    public SceneObject Child(int index) => children[index];

    public SceneObject? Child(string name)
    {
        foreach (var child in children)
            if (child.Name == name)
                return child;
        return null;
    }

    /// <summary>Finds a child by a path of names such as "Arm/Hand".</summary>
    public SceneObject? Below(string path)
    {
        var at = this;
        foreach (var name in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            at = at.Child(name);
            if (at == null)
                return null;
        }
        return at;
    }

    public bool IsInside(SceneObject other)
    {
        for (var at = this; at != null; at = at.Parent)
            if (at == other)
                return true;
        return false;
    }

    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null)
                return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
        }
    }

    /// <summary>Puts the object under another object, or at the top level if <paramref name="parent"/> is null.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPose = true)
    {
        if (parent == Parent || IsDestroyed)
            return;
        if (parent != null && parent.IsInside(this))
            throw new InvalidOperationException($"{Path} can't be put under its own child {parent.Path}");

        var (position, rotation, scale) = keepWorldPose ? (Position, Rotation, WorldScale) : default;
        Parent?.children.Remove(this);
        if (IsAlive)
            World.Hangs(this, isFree: parent == null);
        Parent = parent;
        parent?.children.Add(this);
        if (keepWorldPose)
        {
            var outer = parent?.WorldScale ?? Vector3.One;
            LocalScale = new(Ratio(scale.X, outer.X), Ratio(scale.Y, outer.Y), Ratio(scale.Z, outer.Z));
            Position = position;
            Rotation = rotation;
        }
        MarkMoved();

        if (parent is { IsAlive: true } && !IsAlive)
            World.Enliven(this);
        else
            Activation.Refresh(this);

        static float Ratio(float inner, float outer) => outer == 0 ? inner : inner / outer;
    }

    public void Detach() => SetParent(null);

    // -- components

    public T Add<T>()
        where T : Component, new() => Add(new T());

    /// <summary>Adds a component and sets its fields before it wakes.</summary>
    public T Add<T>(Action<T> fill)
        where T : Component, new()
    {
        var component = new T();
        fill(component);
        Add(component);
        return component;
    }

    /// <summary>Adds a component whose fields have already been set: <c>Add(new Lamp { Strength = 2 })</c>.</summary>
    public T Add<T>(T component)
        where T : Component
    {
        component.Join(this, components.Count);
        components.Add(component);
        if (IsAlive)
            Activation.Refresh(this, component);
        return component;
    }

    public T? Get<T>()
        where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.IsDestroyed)
                return found;
        return null;
    }

    /// <summary>Returns the component on this object or on the nearest parent that has such a component.</summary>
    public T? InParents<T>()
        where T : class
    {
        for (var at = this; at != null; at = at.Parent)
            if (at.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The first component on this object or below it.</summary>
    public T? InChildren<T>(bool activeOnly = false)
        where T : class
    {
        if (activeOnly && IsAlive && !ActiveInScene)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in children)
            if (child.InChildren<T>(activeOnly) is { } found)
                return found;
        return null;
    }

    public List<T> AllInChildren<T>(bool activeOnly = false)
        where T : class
    {
        var found = new List<T>();
        Gather(this);
        return found;

        void Gather(SceneObject at)
        {
            if (activeOnly && at.IsAlive && !at.ActiveInScene)
                return;
            foreach (var component in at.components)
                if (component is T fits && !component.IsDestroyed)
                    found.Add(fits);
            foreach (var child in at.children)
                Gather(child);
        }
    }

    public IEnumerable<T> All<T>()
        where T : class => components.OfType<T>();

    /// <summary>Returns an inert copy of this object and everything below it, to build with.</summary>
    public SceneObject Copy() => Copier.Copy(this);

    /// <summary>Returns a living copy of this object and everything below it, with "(Clone)" added to its name.</summary>
    public SceneObject Clone(SceneObject? parent = null, Vector3? position = null, Quaternion? rotation = null)
    {
        Runaway.CheckCopy(this, parent);
        var copy = Copier.Copy(this);
        copy.Name = Name + "(Clone)";
        if (parent != null)
        {
            copy.Parent = parent;
            parent.children.Add(copy);
        }
        if (position is { } place)
            copy.Position = place;
        if (rotation is { } turn)
            copy.Rotation = turn;
        if (parent is not { IsAlive: false })
            World.Enliven(copy);
        return copy;
    }

    /// <summary>Returns a living copy in the pose of another object.</summary>
    public SceneObject CloneAt(SceneObject place) => Clone(position: place.Position, rotation: place.Rotation);

    /// <summary>Removes the object at the end of this step, or after this many game seconds.</summary>
    public void Destroy(float afterSeconds = 0) => World.Destroy(this, afterSeconds);

    public override string ToString() => Path;

    // -- used by the world

    internal List<Component> ComponentList => components;
    internal List<SceneObject> ChildList => children;

    internal void Live(int order)
    {
        World.Alive += IsAlive ? 0 : 1;
        IsAlive = true;
        Order = order;
    }

    internal void SetActiveInScene(bool value) => ActiveInScene = value;

    internal void Die()
    {
        World.Alive -= IsAlive ? 1 : 0;
        IsAlive = false;
        IsDestroyed = true;
        ActiveInScene = false;
    }

    internal void LeaveParent()
    {
        Parent?.children.Remove(this);
        Parent = null;
    }

    internal void AdoptWithoutNotice(SceneObject child)
    {
        child.Parent = this;
        children.Add(child);
    }
}
