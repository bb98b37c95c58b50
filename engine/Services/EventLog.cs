using System.Globalization;

namespace Engine;

/// <summary>Events that a phone would send to analytics services: one local log, a line each; nothing leaves the machine.</summary>
public static class EventLog
{
    const string Name = "events.txt";
    const int Kept = 10_000, MostBytes = 4_000_000;

    static readonly List<string> lines = [];
    static StreamWriter? file;

    /// <summary>The events of this run, as "service: text".</summary>
    public static IReadOnlyList<string> Lines => lines;

    public static void Write(string service, string text)
    {
        var line = $"{service}: {text.ReplaceLineEndings(" ")}";
        if (lines.Count >= 2 * Kept) lines.RemoveRange(0, Kept);
        lines.Add(line);
        try
        {
            file?.WriteLine($"{Time.Today.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture)} {line}");
        }
        catch (IOException e)
        {
            Log.Once($"Events are no longer kept in {DataFolder.File(Name)}: {e.Message}");
            file = null;
        }
    }

    internal static void Open()
    {
        Close();
        lines.Clear();
        if (!DataFolder.CanWrite) return;
        try
        {
            var path = DataFolder.File(Name);
            if (File.Exists(path) && new FileInfo(path).Length > MostBytes) File.Move(path, DataFolder.File("events.old.txt"), overwrite: true);
            file = new(path, append: true) { AutoFlush = true };
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"Events can't be kept in {DataFolder.File(Name)}: {e.Message}");
        }
    }

    internal static void Close()
    {
        file?.Dispose();
        file = null;
    }
}
