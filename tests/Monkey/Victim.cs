using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;

namespace Tests;

/// <summary>The game process that <see cref="Kills"/> kills. In it, the monkey plays as a new player.
/// After each change, it prints the state that should be saved.</summary>
static class Victim
{
    /// <summary>Printed once the game has been played for as long as requested.</summary>
    public const string Ripe = "ripe";

    /// <summary>If nobody kills the game, it ends after this many seconds of play.</summary>
    const int Forgotten = 3600;

    /// <param name="At">The time, by the clock that all processes on the machine share.</param>
    public sealed record State(long At, string Sum, int Coins)
    {
        public override string ToString() => $"state {At} {Sum} {Coins}";

        public static bool IsTold(string line) => line.StartsWith("state ");

        public static State Parse(string line)
        {
            var words = line.Split(' ');
            return new(long.Parse(words[1]), words[2], int.Parse(words[3]));
        }
    }

    public static int Play(string folder, int seed, int steps)
    {
        Launch.Begin(folder, seed);
        Settings.Read();
        var last = "";
        Tell();
        // Some changes are saved in the middle of a step, when a scene is about to be built or the window is minimised.
        // Their state must be printed at once, and not only after the step.
        Preferences.Settled += Tell;
        var monkey = new Monkey(seed);
        monkey.AfterStep = () =>
        {
            Tell();
            if (Time.Step == steps + 1)
                Console.WriteLine(Ripe);
        };
        Log.Written += line =>
        {
            if (line.StartsWith("error: "))
                Console.WriteLine(line);
        };
        monkey.Plays(new FirstStartMonkey(), "first", Forgotten);
        monkey.Faults.ForEach(Console.WriteLine);
        return 1;

        void Tell()
        {
            var sum = SumOfSaved();
            if (sum != last)
                Console.WriteLine(new State(Stopwatch.GetTimestamp(), last = sum, Saved.Coins.Value));
        }
    }

    public static string SumOfSaved()
    {
        var text = string.Join('\n', Preferences.All.OrderBy(saved => saved.Key, StringComparer.Ordinal));
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)), 0, 8);
    }
}
