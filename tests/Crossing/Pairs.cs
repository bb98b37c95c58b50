/*
 * Chooses pairs of a situation and an event, plays them and reports the results. A Pair is drawn
 * from its seed or looked up by name, and the mode it belongs to plays it, returning null or what
 * went wrong. Run and RunOne check the words of the command, call Launch.Begin before they create
 * any mode, and build a lazy query of pairs. The private Play runs through that query and turns
 * the number of failures into the exit code.
 */
using System.Security.Cryptography;
using System.Text;

namespace Tests;

/// <summary>One thing that goes on, another that comes in between, and the seed that chooses the moment.</summary>
sealed record Pair(Crossing Mode, Crossing.Situation Situation, Crossing.Event What, int Seed)
{
    /// <summary>The command that plays this pair again.</summary>
    public string Again => $"tools/monkey pair \"{Situation.Name}\" \"{What.Name}\" {Seed}";

    public string? Play() => Mode.Play(Situation, What, Seed);

    /// <summary>The pair that this seed chooses among those of a mode, or of all modes.</summary>
    public static Pair Of(IReadOnlyList<Crossing> modes, int seed)
    {
        // The modes take turns: with 5 modes, seed 7 takes index 2. The seed must not be negative,
        // and adding a mode changes which seeds fall to which mode.
        var mode = modes[seed % modes.Count];
        // A draw depends on the seed and the row's name, not on its place in the table. So rows
        // can be reordered freely, but a renamed row draws anew.
        return new(mode, mode.Situations.MaxBy(s => Draw(seed, s.Name))!, mode.All.MaxBy(e => Draw(seed, e.Name))!, seed);
    }

    /// <summary>The pair that this seed chooses in a situation.</summary>
    public static Pair In(string situation, int seed)
    {
        // Named needs an event to find the mode and the row. "nothing" serves because it is among
        // the events of all modes; the next line replaces it.
        var any = Named(situation, "nothing", seed);
        return any with { What = any.Mode.All.MaxBy(e => Draw(seed, e.Name))! };
    }

    /// Each row draws a number, and the highest wins. So a new row changes only the few pairs that it wins, and no other seed.
    static ulong Draw(int seed, string row) => BitConverter.ToUInt64(SHA256.HashData(Encoding.UTF8.GetBytes($"{seed} {row}")));

    /// <summary>
    /// Takes the first match in the order of the modes' names and throws if there is none. An event
    /// matches just within the situation's own mode.
    /// </summary>
    public static Pair Named(string situation, string what, int seed) =>
        (
            from mode in Crossing.Modes()
            from row in mode.Situations
            where row.Name == situation
            from comes in mode.All
            where comes.Name == what
            select new Pair(mode, row, comes, seed)
        ).First();
}

/// <summary>The commands behind <c>tools/monkey pairs</c> and <c>tools/monkey pair</c>.</summary>
static class Pairs
{
    public const string Help = """
        tools/monkey pairs MODE FIRST-SEED COUNT     lets things come in between others; MODE is all or a mode
        tools/monkey pairs MODE                      lists what can go on there, and what can come in between
        tools/monkey pair SITUATION EVENT SEED       plays one such pair; "every" plays every situation or event
        tools/monkey pair SITUATION EVENT SEED COUNT plays it with that many seeds
        """;

    public static int Run(string[] words)
    {
        Launch.Begin();
        var modes = Crossing.Modes();
        // Without any words all modes stay in the list, and the check of the three words below
        // answers with the help.
        if (words is [var mode, ..] && mode != "all")
            modes.RemoveAll(m => m.Name != mode);
        if (modes.Count == 0)
            return Program.Refuse($"There is no such mode. Modes: all, {string.Join(", ", Crossing.Modes().Select(m => m.Name))}");
        if (words.Length == 1)
        {
            foreach (var each in modes)
                Console.WriteLine(
                    $"{each.Name}\n  {string.Join("\n  ", each.Situations.Select(s => s.Name))}\n"
                        + $"  crossed with\n  {string.Join("\n  ", each.All.Select(e => e.Name))}"
                );
            return 0;
        }
        // A negative seed is refused because -1 % 5 is -1 in C#, which is no index into the modes.
        if (words is not [_, var first, var count] || !int.TryParse(first, out var from) || !int.TryParse(count, out var many) || from < 0)
            return Program.Refuse(Help);
        return Play(Enumerable.Range(from, many).Select(seed => Pair.Of(modes, seed)));
    }

    public static int RunOne(string[] words)
    {
        if (words is not [var situation, var what, var first, .. var rest] || !int.TryParse(first, out var lowest) || rest.Length > 1)
            return Program.Refuse(Help);
        var many = 1;
        if (rest is [var count] && !int.TryParse(count, out many))
            return Program.Refuse(Help);
        Launch.Begin();
        // The seed is the outermost loop, so all pairs of one seed are played before the next seed
        // begins.
        var chosen =
            from seed in Enumerable.Range(lowest, many)
            from mode in Crossing.Modes()
            from row in mode.Situations
            where situation == "every" || row.Name == situation
            from comes in mode.All
            where what == "every" || comes.Name == what
            select new Pair(mode, row, comes, seed);
        // Any() runs the query up to its first match and plays nothing; Play then starts it again
        // from the beginning.
        return chosen.Any() ? Play(chosen) : Program.Refuse("There is no such pair; tools/monkey pairs all lists them");
    }

    static int Play(IEnumerable<Pair> pairs)
    {
        var (played, failed) = (0, 0);
        // A failed pair is printed and counted, and the next one is played all the same.
        foreach (var pair in pairs)
        {
            played++;
            var watch = System.Diagnostics.Stopwatch.StartNew();
            var problem = pair.Play();
            Console.WriteLine($"{(problem == null ? "ok    " : "FAILED")} {pair.Again}  ({watch.Elapsed.TotalSeconds:0.0} s)");
            if (problem == null)
                continue;
            failed++;
            Console.WriteLine($"    {problem.Replace("\n", "\n    ")}");
        }
        Console.WriteLine($"{played} pairs played, {failed} failed");
        return failed == 0 ? 0 : 1;
    }
}
