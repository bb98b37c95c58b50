using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;

namespace Engine;

public sealed record Reminder(DateTime At, string Title, string Text);

/// <summary>
/// Reminders that are shown later, in place of a phone's notifications. They are listed in the
/// data folder, and the desktop shows those that are due while the window is minimised.
/// </summary>
public static class Reminders
{
    const string Name = "reminders.txt";

    static readonly List<Reminder> waiting = [];

    public static IReadOnlyList<Reminder> Waiting => waiting;

    /// <summary>Replaces all waiting reminders.</summary>
    public static void Set(IEnumerable<Reminder> reminders)
    {
        waiting.Clear();
        waiting.AddRange(reminders);
        Keep();
    }

    public static void CancelAll() => Set([]);

    /// <summary>Removes and returns the reminders whose time has come.</summary>
    public static List<Reminder> TakeDue()
    {
        var due = waiting.FindAll(reminder => reminder.At <= Time.Today);
        if (waiting.RemoveAll(due.Contains) > 0)
            Keep();
        return due;
    }

    internal static void ShowDue()
    {
        try
        {
            foreach (var reminder in TakeDue())
                Process.Start("notify-send", ["--icon=starred", "--", reminder.Title, reminder.Text]).Dispose();
        }
        catch (Win32Exception)
        {
            Log.Once("Reminders are not shown: this desktop has no notify-send");
        }
    }

    static void Keep() =>
        KeptText.Write(
            Name,
            waiting.Select(r =>
                KeyValuePair.Create(r.At.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture), $"{r.Title}: {r.Text}")
            )
        );

    internal static void Reset() => waiting.Clear();
}
