namespace Engine;

/// <summary>
/// A tween that has been started: one change, or several in a row. It keeps
/// running while its object is hidden, and ends when the object is destroyed.
/// </summary>
public sealed partial class RunningTween
{
    sealed class Part(Change change, Ease ease, double from, double to)
    {
        public readonly Change Change = change;
        public readonly Ease Ease = ease;
        public double From = from,
            To = to;
        public bool HasBegun,
            IsDone;
    }

    /// In seconds. Because of rounding, the steps can fall short of the tween's length by this much at most.
    const double Blink = 1e-4;

    readonly List<Part> parts = [];
    double at,
        length,
        wait;
    float pace = 1,
        speed;
    int cycles,
        times;
    bool isBack,
        isUnderWay;
    LoopKind loop;
    Action? eachTime,
        atEnd;

    internal RunningTween(SceneObject target, TweenKind kind)
    {
        Target = target;
        Kind = kind;
    }

    public SceneObject Target { get; }
    internal TweenKind Kind { get; }
    internal bool IsRealTime { get; private set; }

    public bool IsRunning { get; private set; } = true;
    public bool Paused { get; set; }

    /// <summary>Seconds to wait before the start and again before each repeat.</summary>
    public float Delay { get; set; }

    /// <summary>The length of one cycle in seconds. If changed midway, the tween carries on from where it is at the new pace.</summary>
    public float Duration
    {
        get => (float)(length / pace);
        set => pace = value > 0 ? (float)(length / value) : float.MaxValue;
    }

    public void Pause() => Paused = true;

    public void Resume() => Paused = false;

    /// <summary>Stops the tween where it is, without calling its end actions.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        if (Target.IsDestroyed)
            return;
        foreach (var part in parts)
            if (part is { HasBegun: true, IsDone: false })
                part.Change.BreakOff();
    }

    /// <summary>Plays the tween again from where it first began, even after it has ended.</summary>
    public void Restart()
    {
        Rewind();
        at = 0;
        cycles = 0;
        isBack = false;
        isUnderWay = false;
        Paused = false;
        IsRunning = true;
        Tweens.Add(this);
    }

    internal void Advance(double seconds)
    {
        if (Target.IsDestroyed)
            Stop();
        if (!IsRunning || Paused)
            return;

        if (!isUnderWay)
            wait = Delay;
        isUnderWay = true;
        if (wait > 0)
        {
            wait -= seconds;
            if (wait > Blink)
                return;
            seconds = Math.Max(0, -wait);
        }
        at += seconds * pace;
        if (speed > 0)
            TimeBySpeed();
        if (at < length - Blink)
        {
            Show(at);
            return;
        }
        Show(length);
        if (IsRunning)
            EndCycle();
    }

    void EndCycle()
    {
        Raise(eachTime);
        if (!IsRunning)
            return;
        if (loop == LoopKind.None || ++cycles == times)
        {
            IsRunning = false;
            Raise(atEnd);
            return;
        }

        // The remaining time of this step belongs to the next cycle; otherwise the rhythm would drift.
        at = Delay > 0 || at >= 2 * length ? 0 : Math.Max(0, at - length);
        isUnderWay = false;
        if (loop == LoopKind.PingPong)
            isBack = !isBack;
        else
            Rewind();
        foreach (var part in parts)
            part.IsDone = false;
        if (at > 0)
            Show(at);
    }

    /// <summary>
    /// Shows the moment <paramref name="now"/> of this cycle. On the way back, the parts play from last to first.
    /// </summary>
    void Show(double now)
    {
        for (var i = 0; i < parts.Count && IsRunning; i++)
        {
            var part = parts[isBack ? parts.Count - 1 - i : i];
            var (from, to) = isBack ? (length - part.To, length - part.From) : (part.From, part.To);
            if (part.IsDone || now < from)
                continue;

            if (!part.HasBegun)
                part.Change.Begin();
            part.HasBegun = true;
            part.IsDone = now >= to;
            var share = Eases.At(part.Ease, part.IsDone ? 1 : (float)((now - from) / (to - from)));
            part.Change.Show(isBack ? 1 - share : share);
        }
    }

    void Rewind()
    {
        for (var i = parts.Count - 1; i >= 0; i--)
        {
            if (parts[i].HasBegun && parts[i].Change is not Moment)
                parts[i].Change.Show(0);
            parts[i].IsDone = false;
        }
    }

    void TimeBySpeed()
    {
        parts[0].To = length = parts[0].Change.Begin() / speed;
        parts[0].HasBegun = true;
        speed = 0;
    }

    void Raise(Action? action)
    {
        try
        {
            action?.Invoke();
        }
        catch (Exception e)
        {
            Log.Error($"An action at the end of a tween on {Target.Path} failed: {e}");
        }
    }
}
