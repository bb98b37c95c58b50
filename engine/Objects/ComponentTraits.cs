/*
 * Answers by reflection which callbacks a component type overrides and what a given name stands
 * for on it, and caches both. Of returns the one shared ComponentTraits of a type, whose flags
 * decide which callback lists a component joins. Call and Steps look a name up through Find, which
 * builds an Operation on first use, and then invoke it on the target. An Operation wraps a method,
 * field or property setter and converts the argument to the type it wants.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>What the engine knows about a component type: the callbacks it hears, and its operations by name.</summary>
sealed class ComponentTraits
{
    static readonly ConcurrentDictionary<Type, ComponentTraits> kinds = [];
    const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    readonly Type type;
    /// <summary>
    /// Null is stored for names that lead nowhere, so a failed search isn't repeated either.
    /// </summary>
    readonly ConcurrentDictionary<string, Operation?> operations = [];

    public readonly bool HearsFrame,
        HearsLateFrame,
        HearsStep,
        HearsContacts,
        HearsCollisions,
        HearsSeen,
        HearsPaused,
        HearsQuit;

    ComponentTraits(Type type)
    {
        this.type = type;
        HearsFrame = Overrides(nameof(Component.OnFrame));
        HearsLateFrame = Overrides(nameof(Component.OnLateFrame));
        HearsStep = Overrides(nameof(Component.OnStep));
        // One flag covers the group: overriding any of the three is enough, and the others stay
        // empty virtual methods.
        HearsContacts =
            Overrides(nameof(Component.ContactBegan))
            || Overrides(nameof(Component.ContactEnded))
            || Overrides(nameof(Component.ContactStays));
        HearsCollisions = Overrides(nameof(Component.Collided)) || Overrides(nameof(Component.CollisionEnded));
        HearsSeen = Overrides(nameof(Component.OnSeen));
        HearsPaused = Overrides(nameof(Component.OnPaused));
        HearsQuit = Overrides(nameof(Component.OnQuit));
    }

    public static ComponentTraits Of(Type type) => kinds.GetOrAdd(type, static t => new ComponentTraits(t));

    /// <summary>
    /// Looks at each level's own declarations and stops before Component, whose empty versions
    /// would otherwise make every callback count as heard.
    /// </summary>
    bool Overrides(string callback)
    {
        for (var at = type; at != null && at != typeof(Component); at = at.BaseType)
            if (at.GetMethod(callback, Members | BindingFlags.DeclaredOnly) != null)
                return true;
        return false;
    }

    public bool Has(string operation) => Find(operation) != null;

    /// <summary>Calls a method, or sets a public field or property, by name. Unknown names are logged once and ignored.</summary>
    public void Call(Component target, string operation, object? argument)
    {
        // Invoking an iterator method runs none of its body; the steps begin only once they are
        // handed to Run.
        if (Find(operation) is not { } found)
            Log.Once($"{type.Name} has no operation \"{operation}\" (called on {target})");
        else if (found.Invoke(target, argument) is IEnumerator<Wait> steps)
            target.Run(steps);
    }

    /// <summary>Calls a routine method and returns its steps, or null if the method isn't a routine.</summary>
    public IEnumerator<Wait>? Steps(Component target, string operation, object? argument) =>
        Find(operation)?.Invoke(target, argument) as IEnumerator<Wait>;

    public Operation? Find(string name) => operations.GetOrAdd(name, static (n, t) => Operation.Find(t, n), type);
}

/// <summary>One method, field or property of a type, ready to be called with at most one argument.</summary>
sealed class Operation
{
    const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Just one of plain, invoker and field is set, and Invoke picks its path by that.
    /// </summary>
    readonly Action<object>? plain;
    readonly MethodInvoker? invoker;
    readonly FieldInfo? field;
    readonly Type? parameter;
    readonly object? defaultArgument;

    /// <summary>
    /// True if other components may call the operation.
    /// Private operations are for the component itself, which can call them by name after a delay.
    /// </summary>
    public bool IsPublic { get; }

    Operation(MethodInfo method)
    {
        IsPublic = method.IsPublic;
        var parameters = method.GetParameters();
        // Only a void method without parameters fits an Action. A routine has none either, but its
        // returned steps are needed, so it goes through the invoker.
        if (parameters.Length == 0 && method.ReturnType == typeof(void) && !method.DeclaringType!.IsValueType)
            plain = Plain(method);
        else
            invoker = MethodInvoker.Create(method);
        if (parameters.Length == 0)
            return;
        parameter = parameters[0].ParameterType;
        defaultArgument = parameters[0].HasDefaultValue ? parameters[0].DefaultValue : null;
    }

    Operation(FieldInfo field)
    {
        this.field = field;
        IsPublic = field.IsPublic;
        parameter = field.FieldType;
    }

    /// <summary>
    /// The most derived type wins, and within one type methods come before fields and fields before
    /// properties. Among overloads the fewest parameters win: of Play() and Play(int) on one type,
    /// Play() is taken, yet Play(int) on a derived type hides a Play() on its base. Read-only
    /// fields and properties without a setter are passed over.
    /// </summary>
    public static Operation? Find(Type type, string name)
    {
        for (var at = type; at != null && at != typeof(object); at = at.BaseType)
        {
            MethodInfo? best = null;
            foreach (var method in at.GetMethods(Members))
            {
                var count = method.GetParameters().Length;
                if (method.Name == name && count <= 1 && (best == null || count < best.GetParameters().Length))
                    best = method;
            }
            if (best != null)
                return new(best);
            if (at.GetField(name, Members) is { IsInitOnly: false } field)
                return new(field);
            if (at.GetProperty(name, Members)?.SetMethod is { } setter)
                return new(setter);
        }
        return null;
    }

    /// <summary>
    /// An argument given to a method without parameters is dropped. A null argument gives way to
    /// the parameter's default value, if it has one; a field is set to null as it stands.
    /// </summary>
    public object? Invoke(object target, object? argument)
    {
        if (plain != null)
        {
            plain(target);
            return null;
        }
        if (field != null)
        {
            field.SetValue(target, Fit(argument));
            return null;
        }
        return parameter == null ? invoker!.Invoke(target) : invoker!.Invoke(target, Fit(argument) ?? defaultArgument);
    }

    object? Fit(object? argument)
    {
        // An int? parameter is treated as int, since a boxed value never has a nullable type.
        var wanted = Nullable.GetUnderlyingType(parameter!) ?? parameter!;
        if (argument == null || wanted.IsInstanceOfType(argument))
            return argument;
        // Numbers become the enum member of that value. Text works only if it is a number: "2"
        // passes, a member's name throws.
        if (wanted.IsEnum)
            return Enum.ToObject(wanted, Convert.ToInt32(argument, null));
        // Convert rounds rather than truncates, so 2.6 for an int parameter arrives as 3.
        if (argument is IConvertible && wanted.IsPrimitive)
            return Convert.ChangeType(argument, wanted, null);
        if (wanted == typeof(SceneObject) && argument is Component component)
            return component.Object;
        // What can't be converted goes on unchanged, and the reflection call throws if the type
        // doesn't match.
        return argument;
    }

    // An open delegate allocates nothing when it is called. It must be made for the declaring type.
    static Action<object> Plain(MethodInfo method) =>
        (Action<object>)
            typeof(Operation)
                .GetMethod(nameof(Open), BindingFlags.Static | BindingFlags.NonPublic)!
                .MakeGenericMethod(method.DeclaringType!)
                .Invoke(null, [method])!;

    /// <summary>
    /// T is the type that declares the method, so the cast also accepts targets of derived types.
    /// The class constraint is why the constructor keeps value types away from this path.
    /// </summary>
    static Action<object> Open<T>(MethodInfo method)
        where T : class
    {
        var call = method.CreateDelegate<Action<T>>();
        return target => call((T)target);
    }
}
