namespace Engine;

/// <summary>The engine's log: kept for the developer's view and tests, and passed on to whoever listens.</summary>
public static class Log
{
    const int Kept = 500;
    static readonly Queue<string> lines = [];
    static readonly HashSet<string> said = [];

    public static event Action<string>? Written;

    public static IReadOnlyCollection<string> Lines => lines;

    /// <summary>How many errors were logged since the game began; a test that plays expects none.</summary>
    public static int Errors { get; private set; }

    public static void Write(string text)
    {
        if (lines.Count >= Kept) lines.Dequeue();
        lines.Enqueue(text);
        Written?.Invoke(text);
    }

    public static void Warn(string text) => Write("warning: " + text);

    public static void Error(string text)
    {
        Errors++;
        Write("error: " + text);
    }

    /// <summary>Says a warning that would come back often only the first time.</summary>
    public static void Once(string text)
    {
        if (said.Add(text)) Warn(text);
    }

    /// <summary>An exception in a callback ends that callback, not the step.</summary>
    public static void Failure(Component? where, Exception e) => Error($"{where?.ToString() ?? "a listener"}: {e}");

    internal static void Reset()
    {
        lines.Clear();
        said.Clear();
        Errors = 0;
    }
}
