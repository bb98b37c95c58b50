using System.Globalization;

namespace Engine;

/// <summary>
/// Events that a phone would send to analytics services. They go into a local log, one line each, and never leave the machine.
/// </summary>
public static class EventLog
{
    const int Remembered = 10_000;

    static readonly List<string> lines = [];
    static KeptLines? file;

    /// <summary>The events of this run, as "service: text".</summary>
    public static IReadOnlyList<string> Lines => lines;

    /// <summary>If false, all events are dropped.</summary>
    public static bool IsOn { get; set; }

    public static void Write(string service, string text)
    {
        if (!IsOn)
            return;
        var line = $"{service}: {text.ReplaceLineEndings(" ")}";
        if (lines.Count >= 2 * Remembered)
            lines.RemoveRange(0, Remembered);
        lines.Add(line);
        file?.Add($"{Time.Today.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture)} {line}");
    }

    internal static void Open()
    {
        lines.Clear();
        IsOn = true;
        Close();
        file = new("events.txt");
    }

    internal static void Close() => file?.Dispose();
}
