using System.Numerics;

namespace Engine;

public enum LoopKind
{
    None,
    Loop,
    PingPong,
}

/// <summary>The settings of a tween. Any of them can be left out.</summary>
public sealed record TweenOptions
{
    public static readonly TweenOptions Default = new();

    public float Time { get; init; } = 1;

    /// <summary>Units per second. If above 0, it replaces <see cref="Time"/>.</summary>
    public float Speed { get; init; }

    /// <summary>Seconds to wait before the start and again before each repeat.</summary>
    public float Delay { get; init; }

    public Ease Ease { get; init; } = Ease.OutExpo;
    public LoopKind Loop { get; init; }

    /// <summary>True if the tween keeps running while game time stands still.</summary>
    public bool RealTime { get; init; }

    /// <summary>True if positions and rotations are relative to the parent.</summary>
    public bool Local { get; init; }

    /// <summary>Called at the end of every cycle.</summary>
    public Action? Then { get; init; }

    /// <summary>A method to call by name at the end of every cycle, for tweens set up in content.</summary>
    public (Component Target, string Method)? ThenCall { get; init; }
}

/// <summary>What a tween changes. A new tween replaces the object's previous tween of that kind.</summary>
public enum TweenKind
{
    Free,
    Move,
    Rotate,
    Scale,
    Value,
    ShakePosition,
    ShakeRotation,
    ShakeScale,
}

/// <summary>Moves, turns and scales objects over time. A new tween replaces the object's previous tween of that kind.</summary>
/// <remarks>Tweens belong to the object: they run on while it is hidden or a component is off, and end when it is destroyed.</remarks>
public static class Tween
{
    public static RunningTween Move(SceneObject target, Vector3 to, TweenOptions? options = null) =>
        Start(target, TweenKind.Move, Place(target, to, options?.Local ?? false), options);

    /// <summary>Moves the object only up or down, and leaves its sideways movement alone.</summary>
    public static RunningTween Height(SceneObject target, float to, TweenOptions? options = null) =>
        Move(target, new(float.NaN, to, float.NaN), options);

    /// <summary>Moves a widget to an anchored position.</summary>
    public static RunningTween Move(Rect target, Vector2 to, TweenOptions? options = null) =>
        Start(
            target.Object,
            TweenKind.Move,
            new Shift(
                target.Object,
                new(to, 0),
                _ => new(target.AnchoredPosition, 0),
                (_, at) => target.AnchoredPosition = new(at.X, at.Y)
            ),
            options
        );

    /// <summary>
    /// Turns to these angles in degrees. Each axis takes the shorter way round, but angles of 360 or more give full turns.
    /// </summary>
    public static RunningTween Rotate(SceneObject target, Vector3 angles, TweenOptions? options = null) =>
        Start(target, TweenKind.Rotate, new Swing(target, angles, options?.Local ?? false), options);

    public static RunningTween Scale(SceneObject target, Vector3 to, TweenOptions? options = null) =>
        Start(target, TweenKind.Scale, Size(target, to), options);

    /// <summary>
    /// Calls <paramref name="set"/> with each value between the two ends. An object has
    /// only one such tween; with <see cref="On"/> it can have any number.
    /// </summary>
    public static RunningTween Value(SceneObject owner, float from, float to, Action<float> set, TweenOptions? options = null) =>
        Start(owner, TweenKind.Value, new Count(new(from), new(to), v => set(v.X)), options);

    public static RunningTween Value(SceneObject owner, Vector2 from, Vector2 to, Action<Vector2> set, TweenOptions? options = null) =>
        Start(owner, TweenKind.Value, new Count(new(from, 0, 0), new(to, 0, 0), v => set(new(v.X, v.Y))), options);

    /// <summary>Shakes an object by random offsets of up to this amount, which gradually die away.</summary>
    public static RunningTween ShakePosition(SceneObject target, Vector3 amount, TweenOptions? options = null) =>
        Start(target, TweenKind.ShakePosition, Jolt(target, amount, options?.Local ?? false), options, evenly: true);

    public static RunningTween ShakeRotation(SceneObject target, Vector3 degrees, TweenOptions? options = null) =>
        Start(target, TweenKind.ShakeRotation, new Rattle(target, degrees), options, evenly: true);

    public static RunningTween ShakeScale(SceneObject target, Vector3 amount, TweenOptions? options = null) =>
        Start(
            target,
            TweenKind.ShakeScale,
            new Shake(target, amount, static o => o.LocalScale, static (o, size) => o.LocalScale = size),
            options,
            evenly: true
        );

    /// <summary>Begins a chain of changes that follow each other. It doesn't replace any other tween.</summary>
    public static RunningTween On(SceneObject target) => Tweens.Add(new(target, TweenKind.Free));

    /// <summary>Stops the tweens of an object where they are: all of them, or those of one kind.</summary>
    public static void Stop(SceneObject target, TweenKind? kind = null) => Tweens.Stop(target, kind);

    public static bool IsRunningOn(SceneObject target, TweenKind? kind = null) => Tweens.Find(target, kind) != null;

    static RunningTween Start(SceneObject target, TweenKind kind, Change change, TweenOptions? options, bool evenly = false)
    {
        options ??= TweenOptions.Default;
        Tweens.Stop(target, kind);
        return Tweens.Add(new RunningTween(target, kind).Next(change, options.Time, evenly ? Ease.Linear : options.Ease).Take(options));
    }

    internal static Change Place(SceneObject target, Vector3 to, bool local) =>
        local
            ? new Shift(target, to, static o => o.LocalPosition, static (o, at) => o.LocalPosition = at)
            : new Shift(target, to, static o => o.Position, static (o, at) => o.Position = at);

    internal static Change Jolt(SceneObject target, Vector3 amount, bool local) =>
        local
            ? new Shake(target, amount, static o => o.LocalPosition, static (o, at) => o.LocalPosition = at)
            : new Shake(target, amount, static o => o.Position, static (o, at) => o.Position = at);

    internal static Change Size(SceneObject target, Vector3 to) =>
        new Shift(target, to, static o => o.LocalScale, static (o, size) => o.LocalScale = size);
}

static class Tweens
{
    static readonly List<RunningTween> running = [];

    public static RunningTween Add(RunningTween tween)
    {
        if (!running.Contains(tween))
            running.Add(tween);
        return tween;
    }

    public static RunningTween? Find(SceneObject target, TweenKind? kind)
    {
        foreach (var tween in running)
            if (tween.Target == target && tween.IsRunning && (kind ?? tween.Kind) == tween.Kind)
                return tween;
        return null;
    }

    public static void Stop(SceneObject target, TweenKind? kind)
    {
        while (Find(target, kind) is { } tween)
            tween.Stop();
    }

    /// <summary>Advances all tweens by one step. Any that are started during this call don't move until the next step.</summary>
    public static void Frame()
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = running[i];
            try
            {
                tween.Advance(tween.IsRealTime ? Time.RealDelta : Time.Delta);
            }
            catch (Exception e)
            {
                Log.Error($"A tween on {tween.Target.Path} failed and was stopped: {e}");
                tween.Stop();
            }
        }
        running.RemoveAll(static t => !t.IsRunning);
    }

    public static void Clear() => running.Clear();
}
