/*
 * Plays a run of seeds through Obedient.PlaysFromAnywhere and prints a line for each, then a tally
 * of the outcomes. The exit code is 1 if she saw him in at least one of them, otherwise 0.
 */
namespace Tests;

/// <summary>The command behind <c>tools/monkey reader</c>: plays for people who need a few seconds to read each new message.</summary>
static class Readers
{
    public const string Help = """
        tools/monkey reader FIRST-SEED COUNT         buys all help at random moments, reads it for 4 s and obeys; tells where she saw him
        """;

    public static int Run(string[] words)
    {
        if (words is not [var first, var count] || !int.TryParse(first, out var from) || !int.TryParse(count, out var many))
            return Program.Refuse(Help);
        Launch.Begin();
        var outcomes = new List<Obedient.Outcome>();
        // The seeds are consecutive: the words "5 3" play 5, 6 and 7.
        foreach (var seed in Enumerable.Range(from, many))
        {
            var (level, outcome, diary) = Obedient.PlaysFromAnywhere(seed);
            outcomes.Add(outcome);
            Console.WriteLine($"{seed} {level} {outcome}");
            // This compares by the order of the Outcome members, so moving one across LedOn
            // changes which diaries are printed. A lone seed prints its diary whatever the
            // outcome.
            if (outcome > Obedient.Outcome.LedOn || many == 1)
                Console.WriteLine(diary);
        }
        Console.WriteLine(string.Join(", ", outcomes.CountBy(outcome => outcome).Select(each => $"{each.Key}: {each.Value}")));
        return outcomes.Contains(Obedient.Outcome.Seen) ? 1 : 0;
    }
}
