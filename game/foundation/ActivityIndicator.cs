/// <summary>Remembers the last ten things the player did, so that a trace can be printed when something goes wrong.</summary>
public class ActivityIndicator : Component
{
    const int Kept = 10;

    public static ActivityIndicator? instance;

    [Fresh]
    public Queue<string> activityLogs = [];

    protected override void OnWake() => instance = this;

    public void QueueActivity(string activity)
    {
        if (activityLogs.Count >= Kept)
            activityLogs.Dequeue();
        activityLogs.Enqueue(activity);
    }

    public string DeQueueActivity() => activityLogs.Dequeue();

    /// <summary>Logs the remembered actions, oldest first, and forgets them.</summary>
    public void PrintStackTrace(string tracePoint)
    {
        Logger.LogError($"Trace On {tracePoint} {string.Join('\n', activityLogs)}");
        activityLogs.Clear();
    }

    public void Print() => PrintStackTrace("GameMenu");
}
