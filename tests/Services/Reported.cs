namespace Tests;

/// <summary>What the analytics services have been told.</summary>
static class Reported
{
    const string Design = "primary: design ";

    public static List<string> Since(int mark) => [.. EventLog.Lines.Skip(mark)];

    /// <summary>Returns what follows `beginning` in each design event that begins with it, separated by spaces.</summary>
    public static string After(string beginning, int mark = 0) =>
        string.Join(' ', Since(mark).Where(l => l.StartsWith(Design + beginning)).Select(l => l[(Design + beginning).Length..]));
}
