using System.Globalization;

namespace Engine;

/// <summary>Reminders for later, kept in a local list in place of a phone's notifications.</summary>
public static class Reminders
{
    const string Name = "reminders.txt";

    static readonly Dictionary<string, (DateTime At, string Text)> waiting = [];

    public static IReadOnlyDictionary<string, (DateTime At, string Text)> Waiting => waiting;

    public static void Set(string id, string text, DateTime at)
    {
        waiting[id] = (at, text);
        Keep();
    }

    public static void Cancel(string id)
    {
        if (waiting.Remove(id))
            Keep();
    }

    public static void CancelAll()
    {
        if (waiting.Count == 0)
            return;
        waiting.Clear();
        Keep();
    }

    static void Keep() =>
        KeptText.Write(
            Name,
            waiting
                .OrderBy(r => r.Value.At)
                .Select(r => KeyValuePair.Create(r.Value.At.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture), r.Value.Text))
        );

    internal static void Reset() => waiting.Clear();
}
