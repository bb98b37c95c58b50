namespace Engine;

/// <summary>The engine's log. It keeps the latest lines for tests, and passes each line on to listeners. Any thread may write.</summary>
public static class Log
{
    const int Kept = 500;
    static readonly Queue<string> lines = [];
    static readonly HashSet<string> said = [];
    static KeptLines? file;
    static bool keepsAll;

    public static event Action<string>? Written;

    public static IReadOnlyList<string> Lines
    {
        get
        {
            lock (lines)
                return [.. lines];
        }
    }

    /// <summary>How many errors have been logged since the game began. Tests that play the game expect none.</summary>
    public static int Errors { get; private set; }

    /// <summary>True if the player doesn't want his actions logged. Then only warnings and errors are written.</summary>
    public static bool TellsOnlyOfTrouble { get; set; }

    public static void Write(string text)
    {
        if (!TellsOnlyOfTrouble)
            Add(text);
    }

    static void Add(string text)
    {
        lock (lines)
        {
            if (lines.Count >= Kept)
                lines.Dequeue();
            lines.Enqueue(text);
        }
        if (keepsAll || IsTrouble(text))
            file?.Add(text);
        Written?.Invoke(text);
    }

    public static void Warn(string text) => Add("warning: " + text);

    public static void Error(string text)
    {
        Errors++;
        Add("error: " + text);
    }

    /// <summary>Writes a warning only the first time. For warnings that would otherwise be repeated often.</summary>
    public static void Once(string text)
    {
        lock (lines)
            if (!said.Add(text))
                return;
        Warn(text);
    }

    /// <summary>Logs an exception that a callback has thrown. The exception ends that callback, but not the game step.</summary>
    public static void Failure(Component? where, Exception e) => Error($"{where?.ToString() ?? "a listener"}: {e}");

    /// <summary>Writes warnings and errors to a file in the data folder as well, including those logged so far.</summary>
    internal static void Open()
    {
        Close();
        file = new("log.txt");
        file.Add($"-- {DateTime.Now:yyyy-MM-dd HH:mm:ss}");
        foreach (var line in Lines.Where(IsTrouble))
            file.Add(line);
    }

    /// <summary>Writes every line to the log file, not only warnings and errors, for a developer.</summary>
    public static void KeepAll()
    {
        keepsAll = true;
        foreach (var line in Lines.Where(line => !IsTrouble(line)))
            file?.Add(line);
    }

    public static bool IsTrouble(string line) => line.StartsWith("warning: ") || line.StartsWith("error: ");

    internal static void Close() => file?.Dispose();

    internal static void Reset()
    {
        lock (lines)
        {
            lines.Clear();
            said.Clear();
            Errors = 0;
        }
        TellsOnlyOfTrouble = keepsAll = false;
    }
}
