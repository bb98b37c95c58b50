using System.Linq.Expressions;
using System.Reflection;

namespace Engine;

/// <summary>An event for which content chooses what happens: an ordered list of calls, stored as data. Code can listen too.</summary>
public sealed class SceneEvent
{
    [Authored]
    List<Call> calls = [];
    readonly List<Action> listeners = [];

    public SceneEvent(params Call[] calls) => this.calls.AddRange(calls);

    public IReadOnlyList<Call> Calls => calls;

    public SceneEvent Add(Call call)
    {
        calls.Add(call);
        return this;
    }

    public void AddListener(Action listener) => listeners.Add(listener);

    public void RemoveListener(Action listener) => listeners.Remove(listener);

    /// <summary>Removes the listeners added by code, but keeps the calls that were set up with the scene.</summary>
    public void RemoveAllListeners() => listeners.Clear();

    /// <summary>Raises the calls, then the listeners. Any that are added in the meantime are raised from the next time on.</summary>
    public void Invoke()
    {
        if (calls.Count == 1)
            calls[0].Invoke();
        else if (calls.Count > 1)
            foreach (var call in calls.ToArray())
                call.Invoke();

        if (listeners.Count == 1)
            listeners[0].Raise();
        else if (listeners.Count > 1)
            foreach (var listener in listeners.ToArray())
                listener.Raise();
    }
}

/// <summary>
/// One operation of one component or object with a fixed argument, stored as data so that it can be copied, checked and saved.
/// </summary>
public sealed class Call
{
    public object? Target;
    public string Operation = "";
    public object? Argument;

    /// <summary>Writes a call so that the compiler checks it: <c>Call.To(door, d => d.Open(3))</c>.</summary>
    public static Call To<T>(T target, Expression<Action<T>> call)
        where T : class
    {
        if (call.Body is not MethodCallExpression { Object: ParameterExpression } method || method.Arguments.Count > 1)
            throw new ArgumentException($"A bound call must be one operation of the target with at most one fixed argument: {call}");
        return new()
        {
            Target = target,
            Operation = method.Method.Name,
            Argument = method.Arguments.Count == 0 ? null : Value(method.Arguments[0]),
        };
    }

    /// <summary>Sets a public field or property: <c>Call.Set(lamp, l => l.Enabled, false)</c>.</summary>
    public static Call Set<T, TValue>(T target, Expression<Func<T, TValue>> member, TValue value)
        where T : class
    {
        if (member.Body is not MemberExpression { Expression: ParameterExpression } field)
            throw new ArgumentException($"Only a field or property of the target can be set: {member}");
        return new()
        {
            Target = target,
            Operation = field.Member.Name,
            Argument = value,
        };
    }

    public static Call Switch(SceneObject target, bool on) =>
        new()
        {
            Target = target,
            Operation = nameof(SceneObject.Active),
            Argument = on,
        };

    public void Invoke()
    {
        if (!Runaway.Begins(Target))
            return;
        try
        {
            if (Target is Component component && component.Exists())
                component.Send(Operation, Argument);
            else if (Target is SceneObject sceneObject && sceneObject.Exists())
                OnObject(sceneObject);
        }
        catch (Exception e)
        {
            Log.Failure(Target as Component, e);
        }
        finally
        {
            Runaway.Ends();
        }
    }

    /// <summary>True if the target really has the operation that this call names. A test checks this for all content.</summary>
    public bool Resolves => Found != null;

    internal bool IsPublic => Found is { IsPublic: true };

    Operation? Found =>
        Target switch
        {
            Component component => component.Traits.Find(Operation),
            SceneObject => Engine.Operation.Find(typeof(SceneObject), Operation),
            _ => null,
        };

    void OnObject(SceneObject sceneObject)
    {
        if (Operation == nameof(SceneObject.Active))
            sceneObject.Active = Argument is true;
        else if (Operation == nameof(SceneObject.Destroy))
            sceneObject.Destroy();
        else
            Engine.Operation.Find(typeof(SceneObject), Operation)?.Invoke(sceneObject, Argument);
    }

    static object? Value(Expression argument) =>
        argument switch
        {
            ConstantExpression constant => constant.Value,
            UnaryExpression { NodeType: ExpressionType.Convert } convert when convert.Operand is ConstantExpression constant =>
                constant.Value,
            MemberExpression { Member: FieldInfo field } member => field.GetValue(
                member.Expression == null ? null : Value(member.Expression)
            ),
            _ => Expression.Lambda(argument).Compile(preferInterpretation: true).DynamicInvoke(),
        };
}
