using System.Numerics;

namespace Engine;

/// The methods that chain changes one after another:
/// <code>
/// Tween.On(toaster).Scale(new(1.2f, 0.8f, 1), 0.1f).Scale(Vector3.One, 0.05f).Loops(times: 5).AtEnd(ThrowKids);
/// </code>
public sealed partial class RunningTween
{
    bool joins;

    public RunningTween Move(Vector3 to, float seconds, Ease ease = Ease.OutQuad, bool local = false) =>
        Next(Tween.Place(Target, to, local), seconds, ease);

    /// <summary>Turns to these angles in degrees, as <see cref="Tween.Rotate"/> does.</summary>
    public RunningTween Rotate(Vector3 angles, float seconds, Ease ease = Ease.OutQuad, bool local = true) =>
        Next(new Swing(Target, angles, local), seconds, ease);

    public RunningTween Scale(Vector3 to, float seconds, Ease ease = Ease.OutQuad) => Next(Tween.Size(Target, to), seconds, ease);

    public RunningTween Value(float from, float to, Action<float> set, float seconds, Ease ease = Ease.OutQuad) =>
        Next(new Count(new(from), new(to), v => set(v.X)), seconds, ease);

    public RunningTween ShakePosition(Vector3 amount, float seconds, bool local = false) =>
        Next(Tween.Jolt(Target, amount, local), seconds, Ease.Linear);

    public RunningTween Wait(float seconds) => Next(new Moment(null), seconds, Ease.Linear);

    public RunningTween Do(Action action) => Next(new Moment(action), 0, Ease.Linear);

    /// <summary>Makes the next change start together with the previous one, not after it.</summary>
    public RunningTween With()
    {
        joins = true;
        return this;
    }

    // -- options for the whole tween

    /// <summary>Repeats all changes; 0 times means for ever. Going there and back counts as two times.</summary>
    public RunningTween Loops(LoopKind kind = LoopKind.Loop, int times = 0)
    {
        loop = kind;
        this.times = times;
        return this;
    }

    /// <summary>Keeps the tween running while game time stands still.</summary>
    public RunningTween InRealTime()
    {
        IsRealTime = true;
        return this;
    }

    /// <summary>Adds an action that is called at the end of every cycle.</summary>
    public RunningTween EachTime(Action action)
    {
        eachTime += action;
        return this;
    }

    /// <summary>Adds an action that is called once, after the last cycle.</summary>
    public RunningTween AtEnd(Action action)
    {
        atEnd += action;
        return this;
    }

    internal RunningTween Next(Change change, float seconds, Ease ease)
    {
        var from = joins && parts.Count > 0 ? parts[^1].From : length;
        joins = false;
        parts.Add(new(change, ease, from, from + seconds));
        length = Math.Max(length, from + seconds);
        return this;
    }

    internal RunningTween Take(TweenOptions options)
    {
        Delay = options.Delay;
        loop = options.Loop;
        IsRealTime = options.RealTime;
        speed = options.Speed;
        eachTime = options.Then;
        if (options.ThenCall is var (component, method))
            eachTime += () =>
            {
                if (component.Exists())
                    component.Send(method);
            };
        return this;
    }
}
