namespace Tests;

/// <summary>What the analytics services have heard.</summary>
static class Reported
{
    const string Design = "primary: design ";

    public static List<string> Since(int mark) => [.. EventLog.Lines.Skip(mark)];

    /// <summary>The rest of each design event that begins so, with blanks between them.</summary>
    public static string After(string beginning, int mark = 0) =>
        string.Join(' ', Since(mark).Where(l => l.StartsWith(Design + beginning)).Select(l => l[(Design + beginning).Length..]));
}
