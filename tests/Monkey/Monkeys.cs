/*
 * Runs one monkey per seed and adds up what they saw and which faults they met. Run checks the
 * words, then has Choose pick each seed's start, and prints each fault with the command that
 * repeats it. The exit code is 0 only if no run had a fault.
 */
namespace Tests;

/// <summary>The command behind <c>tools/monkey</c>.</summary>
static class Monkeys
{
    public const string Help = """
        tools/monkey START FIRST-SEED RUNS MINUTES   plays with random input; START is first, all, a mode or a level
          --trace                                    prints the log and every press
        """;

    public static int Run(string[] words)
    {
        if (
            words.Where(w => w != "--trace").ToArray() is not [var start, var firstText, var runsText, var minutesText]
            || !int.TryParse(firstText, out var first)
            || !int.TryParse(runsText, out var runs)
            || !float.TryParse(minutesText, out var minutes)
            || first < 0
        )
            return Program.Refuse(Help);
        // Whether Choose returns null depends on the start alone and not on the seed, so this one
        // check covers the whole loop below.
        if (Choose(start, first) == null)
            return Program.Refuse(
                $"There is no start \"{start}\". Starts: all, {string.Join(", ", MonkeyMode.All().SelectMany(m => m.Starts.Prepend(m.Name)).Distinct())}"
            );

        var seen = new SortedDictionary<string, int>();
        List<Monkey.Fault> faults = [];
        for (var seed = first; seed < first + runs; seed++)
        {
            var chosen = Choose(start, seed)!;
            var monkey = new Monkey(seed) { Traces = words.Contains("--trace") };
            monkey.Plays(chosen, minutes * 60);
            foreach (var fault in monkey.Faults)
                Console.WriteLine($"{fault}\n    again: tools/monkey {chosen} {seed} 1 {minutes}");
            faults.AddRange(monkey.Faults);
            foreach (var (what, count) in monkey.Seen)
                seen[what] = seen.GetValueOrDefault(what) + count;
        }
        foreach (var (what, count) in seen)
            Console.WriteLine($"seen {count} {what}");
        // A monkey records each kind once, so these counts are numbers of runs.
        var kinds = faults.CountBy(f => f.Kind).ToList();
        foreach (var (what, count) in kinds)
            Console.WriteLine($"fault {count} {what}");
        Console.WriteLine($"{runs * minutes / 60:0.0} hours played, {kinds.Count} distinct faults");
        return kinds.Count == 0 ? 0 : 1;
    }

    /// <summary>Returns the place where the run with this seed starts; null if the command line names an unknown one.</summary>
    public static string? Choose(string start, int seed)
    {
        Launch.Begin();
        var modes = MonkeyMode.All();
        // An exact start wins over a mode of the same name, and the seed then has no say.
        if (modes.Exists(m => m.Starts.Contains(start)))
            return start;
        var turns = modes.Where(m => start == "all" || m.Name == start).SelectMany(m => Enumerable.Repeat(m, m.Weight)).ToList();
        if (turns.Count == 0)
            return null;
        // Two seeds in a row share a start, because monkeys with even seeds leave the menus alone during play, and the others don't.
        var (round, turn) = Math.DivRem(seed / 2, turns.Count);
        var mode = turns[turn];
        var starts = mode.Starts.ToList();
        // The index counts the turns this mode has had before, so it goes through its starts in
        // order. With weights 1 and 2, the turns are A, B, B: seed 10 gives 5, thus round 1, turn
        // 2, mode B and index 1 * 2 + 2 - 1 = 3. Seeds 2, 4 and 8 gave B the indexes 0, 1 and 2.
        return starts[(round * mode.Weight + turn - turns.IndexOf(mode)) % starts.Count];
    }
}
