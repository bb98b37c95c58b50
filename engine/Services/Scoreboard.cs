using System.Globalization;

namespace Engine;

/// <summary>The player's best scores in a local table. There are no other players to compare them with.</summary>
public static class Scoreboard
{
    const string Name = "scores.txt";

    static Dictionary<string, string> best = [];

    public static long Best(string board) =>
        long.TryParse(best.GetValueOrDefault(board), CultureInfo.InvariantCulture, out var score) ? score : 0;

    public static void Report(string board, long score)
    {
        if (best.ContainsKey(board) && score <= Best(board))
            return;
        best[board] = score.ToString(CultureInfo.InvariantCulture);
        KeptText.Write(Name, best);
    }

    internal static void Open() => best = KeptText.Read(Name);
}
