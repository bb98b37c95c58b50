/*
 * Keeps a list of calls that Add fills and Raise works through once per game step, sending each
 * due method name to its component. Cancelling only marks a call, and Raise removes marked calls
 * at its end, so methods may add or cancel calls while the list is being walked.
 */
namespace Engine;

/// <summary>Calls methods by name after a delay, even on an object that is switched off.</summary>
static class DelayedCalls
{
    sealed class Pending
    {
        public required Component Target;
        public required string Method;
        public double At;
        public float Every;
        /// <summary>
        /// The first step in which the call may happen, always later than the one it was added in.
        /// </summary>
        public int From;
        public bool InRealTime,
            NextFrame,
            Cancelled;

        public double Now => InRealTime ? Time.ExactReal : Time.Exact;
    }

    static readonly List<Pending> pending = [];

    public static void Add(Component target, string method, float seconds, float every, bool inRealTime = false)
    {
        if (target.IsDestroyed)
            return;
        var call = new Pending
        {
            Target = target,
            Method = method,
            Every = every,
            From = Time.Step + 1,
            InRealTime = inRealTime,
            NextFrame = seconds <= 0,
        };
        call.At = call.Now + seconds;
        pending.Add(call);
    }

    public static void Cancel(Component target, string? method)
    {
        foreach (var call in pending)
            if (call.Target == target && (method == null || call.Method == method))
                call.Cancelled = true;
    }

    public static bool IsPending(Component target, string? method)
    {
        foreach (var call in pending)
            if (!call.Cancelled && call.Target == target && (method == null || call.Method == method))
                return true;
        return false;
    }

    public static void Raise()
    {
        // Calls added by the methods raised here lie beyond this count and wait for a later step.
        var count = pending.Count;
        for (var i = 0; i < count; i++)
        {
            var call = pending[i];
            if (call.Cancelled || Time.Step < call.From || !call.NextFrame && call.Now < call.At - 1e-6)
                continue;
            if (call.Every > 0)
            {
                // Counts from the due time, not the actual one, so lateness doesn't add up: due at
                // 1.0, raised at 1.02 and repeated every 0.5, it is next due at 1.5.
                call.At = (call.NextFrame ? call.Now : call.At) + call.Every;
                call.NextFrame = false;
            }
            else
                call.Cancelled = true;

            try
            {
                // The call was rescheduled or marked before this, so a repeating method that
                // throws stays scheduled, and one that cancels itself stays cancelled.
                call.Target.Send(call.Method);
            }
            catch (Exception e)
            {
                Log.Failure(call.Target, e);
            }
        }
        pending.RemoveAll(static c => c.Cancelled);
    }

    public static void Clear() => pending.Clear();
}
