/*
 * Runs methods written as iterators, which yield a Wait whenever they want to pause. Start runs
 * the first part at once; after that, Frame and EndOfFrame resume each routine whose wait is over,
 * and Advance notes the next wait. Stopped and finished routines are only marked as done and stay
 * in the list until the end of the frame, so the list can be walked by index while routines start
 * and stop others.
 */
namespace Engine;

/// <summary>A method that runs in parts, with waits in between.</summary>
public sealed class Routine
{
    internal readonly Component Owner;
    internal readonly IEnumerator<Wait> Steps;
    internal readonly string? Method;
    internal Wait Wait;
    /// <summary>
    /// Measured on the real clock for waits in real seconds, otherwise on the game clock.
    /// </summary>
    internal double ReadyAt;
    internal int ReadyFrom;

    internal Routine(Component owner, IEnumerator<Wait> steps, string? method)
    {
        Owner = owner;
        Steps = steps;
        Method = method;
    }

    public bool IsDone { get; private set; }

    public void Stop()
    {
        if (IsDone)
            return;
        IsDone = true;
        // Disposing of the iterator runs the finally blocks around the point where it waits.
        Steps.Dispose();
    }

    /// <summary>
    /// Marks the routine as done without disposing of its steps. Advance uses it when they have
    /// finished or thrown, and Clear to drop routines without running their finally blocks.
    /// </summary>
    internal void End() => IsDone = true;
}

static class Routines
{
    static readonly List<Routine> running = [];

    public static Routine Start(Component owner, IEnumerator<Wait> steps, string? method)
    {
        var routine = new Routine(owner, steps, method);
        // The caller still gets a routine, one that is already done, so waiting for it ends
        // instead of hanging.
        if (!owner.Object.ActiveInScene)
        {
            Log.Once($"{owner} can't run {method ?? "a routine"} while it is off");
            routine.Stop();
            return routine;
        }
        // Added before its first part runs, so that this part can already stop it through Stop or
        // StopAll.
        running.Add(routine);
        Advance(routine);
        return routine;
    }

    public static Routine Start(Component owner, string method, object? argument)
    {
        if (owner.Traits.Steps(owner, method, argument) is { } steps)
            return Start(owner, steps, method);
        Log.Once($"{owner.GetType().Name} has no routine \"{method}\"");
        // An unknown name gives an empty routine that is done at once, not null.
        return Start(owner, Nothing(), method);

        static IEnumerator<Wait> Nothing()
        {
            yield break;
        }
    }

    public static void Stop(Component owner, string method)
    {
        foreach (var routine in running)
            if (routine.Owner == owner && routine.Method == method)
                routine.Stop();
    }

    public static void StopAll(Component owner)
    {
        foreach (var routine in running)
            if (routine.Owner == owner)
                routine.Stop();
    }

    public static void EndOn(SceneObject switchedOff)
    {
        foreach (var routine in running)
            if (routine.Owner.Object == switchedOff)
                routine.Stop();
    }

    public static void Frame() => Raise(Wait.Until.NextFrame);

    public static void EndOfFrame() => Raise(Wait.Until.EndOfFrame);

    static void Raise(Wait.Until moment)
    {
        // Routines started during this loop have already run their first part in Start, so they
        // are left out.
        var count = running.Count;
        for (var i = 0; i < count; i++)
            if (running[i] is { IsDone: false } routine && IsReady(routine, moment))
                Advance(routine);
        if (moment == Wait.Until.EndOfFrame)
            running.RemoveAll(static r => r.IsDone);
    }

    /// <summary>
    /// The order of the cases matters. A wait for the end of the frame ignores ReadyFrom and can
    /// end in the step it began in; the second case then holds back the other waits until a later
    /// step's Frame.
    /// </summary>
    static bool IsReady(Routine routine, Wait.Until moment) =>
        routine.Wait.Kind switch
        {
            Wait.Until.EndOfFrame => moment == Wait.Until.EndOfFrame,
            _ when moment != Wait.Until.NextFrame || Time.Step < routine.ReadyFrom => false,
            Wait.Until.Seconds => routine.Wait.Length <= 0 || Time.Exact >= routine.ReadyAt - 1e-6,
            Wait.Until.RealSeconds => Time.ExactReal >= routine.ReadyAt - 1e-6,
            Wait.Until.Routine => routine.Wait.Other!.IsDone,
            _ => true,
        };

    static void Advance(Routine routine)
    {
        try
        {
            if (!routine.Steps.MoveNext())
            {
                routine.End();
                return;
            }
        }
        catch (Exception e)
        {
            Log.Failure(routine.Owner, e);
            // A routine that throws is over, but the others go on.
            routine.End();
            return;
        }
        var wait = routine.Steps.Current;
        var (now, step) = wait.Kind == Wait.Until.RealSeconds ? (Time.ExactReal, Time.RealDelta) : (Time.Exact, Time.Delta);
        // A loop that keeps waiting for the same time makes up for each step's lateness, so that 100 waits of 0.05 s take 5 s.
        var isLoop = wait.Kind == routine.Wait.Kind && wait.Length == routine.Wait.Length;
        // With steps of 0.02 s and waits of 0.05 s, a routine due at 1.05 and resumed at 1.06 is
        // next due at 1.10, not 1.11. The clamp limits this to one step's lateness, so a long
        // delay isn't followed by a rush.
        routine.ReadyAt = wait.Length + (isLoop ? Math.Clamp(routine.ReadyAt, now - step, now) : now);
        routine.ReadyFrom = Time.Step + 1;
        routine.Wait = wait;
    }

    public static void Clear()
    {
        foreach (var routine in running)
            routine.End();
        running.Clear();
    }
}
