using System.Diagnostics;
using Xunit.Sdk;

namespace Tests;

/// <summary>The command behind <c>tools/kills</c>: a player whose game is killed again and again, in a new process each time.</summary>
sealed class Kills
{
    public const string Help = "tools/kills FIRST-SEED ROUNDS                kills the game at random moments while the monkey plays";

    /// The game is killed after at most this many seconds of play.
    const int LongestLife = 400;

    static readonly TimeSpan mostLost = TimeSpan.FromSeconds(1);

    readonly Pilot pilot = Pilot.InTheMenu(() =>
    {
        PreferenceManager.CoinsBalance = 700;
        PreferenceManager.StarsInPrefs = 90;
        PreferenceManager.levelCountForMinigames = Constant.miniGameEnableLevelCount;
    });

    int earnings,
        spendings,
        losses;
    TimeSpan oldestLoss;

    /// <summary>How often there was something new to save.</summary>
    public int Changes { get; private set; }

    public static int Run(string[] words)
    {
        if (
            words is not [var firstText, var roundsText]
            || !int.TryParse(firstText, out var first)
            || !int.TryParse(roundsText, out var rounds)
        )
            return Program.Refuse(Help);

        var kills = new Kills();
        var faults = 0;
        for (var seed = first; seed < first + rounds; seed++)
        {
            try
            {
                kills.Round(seed);
            }
            catch (XunitException fault)
            {
                faults++;
                Console.WriteLine($"FAULT at kill {seed}: {fault.Message}");
            }
        }
        Console.WriteLine($"Of {kills.Changes} changes {kills.earnings} earned coins and {kills.spendings} spent some.");
        Console.WriteLine($"{kills.losses} kills lost a change; the oldest was {kills.oldestLoss.TotalMilliseconds:0} ms old.");
        Console.WriteLine($"{rounds} kills, {faults} faults");
        return faults == 0 ? 0 : 1;
    }

    /// <summary>Plays and kills the game. Afterwards the disk must hold what he had at some moment of the last second.</summary>
    public void Round(int seed)
    {
        var folder = DataFolder.Path!;
        Session.End();
        var (states, killedAt) = PlaysUntilKilled(folder, seed);

        Launch.Begin(folder);
        var found = Victim.SumOfSaved();
        var complaints = Log.Lines.Where(line => line.StartsWith("error: ") || line.StartsWith("warning: ")).ToList();
        pilot.Restarts().WaitsUntil(() => SceneNames.Menu.IsActive(), within: 30);

        Assert.True(complaints.Count == 0, string.Join('\n', complaints));
        var kept = states.FindLastIndex(state => state.Sum == found);
        Assert.True(kept >= 0, "What was saved is not what he had at the end of any step");
        foreach (var (before, after) in states.Zip(states.Skip(1)))
        {
            Changes++;
            earnings += after.Coins > before.Coins ? 1 : 0;
            spendings += after.Coins < before.Coins ? 1 : 0;
        }
        if (kept == states.Count - 1)
            return;
        var age = Stopwatch.GetElapsedTime(states[kept + 1].At, killedAt);
        losses++;
        oldestLoss = age > oldestLoss ? age : oldestLoss;
        Assert.True(age <= mostLost, $"A change was lost that was {age.TotalMilliseconds:0} ms old");
    }

    static (List<Victim.State> States, long KilledAt) PlaysUntilKilled(string folder, int seed)
    {
        var dice = new Random(seed);
        string[] words = [typeof(Kills).Assembly.Location, "victim", folder, $"{seed}", $"{dice.Next(LongestLife * Time.StepsPerSecond)}"];
        using var game = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true })!;

        List<string> told = [];
        while (game.StandardOutput.ReadLine() is { } line and not Victim.Ripe)
            told.Add(line);
        var rest = game.StandardOutput.ReadToEndAsync();
        // The game plays on in the meantime, so the kill can come in the middle of anything.
        var hasEnded = game.WaitForExit(dice.Next(600));
        var killedAt = Stopwatch.GetTimestamp();
        game.Kill();
        game.WaitForExit();

        // The game may have been killed in the middle of its last line.
        told.AddRange(rest.Result.Split(Environment.NewLine).SkipLast(1));
        var complaints = told.FindAll(line => !Victim.State.IsTold(line));
        Assert.False(hasEnded || complaints.Count > 0, $"The game went wrong by itself:\n{string.Join('\n', complaints)}");
        return (told.ConvertAll(Victim.State.Parse), killedAt);
    }
}
