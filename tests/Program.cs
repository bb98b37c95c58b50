/*
 * Chooses a runner by the first words of the command line, hands it the words that follow, and
 * returns its result as the exit code; words that fit no pattern print the help texts and give 2.
 */
namespace Tests;

/// <summary>The program that the scripts in tools/ start.</summary>
static class Program
{
    /// <summary>
    /// The longer "monkey" patterns must stand above the bare one, which would match them too.
    /// </summary>
    static int Main(string[] words) =>
        words switch
        {
            ["film", .. var rest] => Films.Run(rest),
            ["rival", var script, var port] => Duel.PlaySecond(script, int.Parse(port)),
            ["monkey", "pairs", .. var rest] => Pairs.Run(rest),
            ["monkey", "pair", .. var rest] => Pairs.RunOne(rest),
            ["monkey", "reader", .. var rest] => Readers.Run(rest),
            ["monkey", .. var rest] => Monkeys.Run(rest),
            ["newcomer", .. var levels] => Newcomers.Run(levels),
            ["kills", .. var rest] => Kills.Run(rest),
            ["victim", var folder, var seed, var steps] => Victim.Play(folder, int.Parse(seed), int.Parse(steps)),
            _ => Refuse($"{Films.Help}\n{Monkeys.Help}\n{Pairs.Help}\n{Readers.Help}\n{Newcomers.Help}\n{Kills.Help}"),
        };

    public static int Refuse(string problem)
    {
        Console.Error.WriteLine(problem);
        return 2;
    }
}
