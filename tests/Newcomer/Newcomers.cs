/*
 * Plays career levels with a scripted pilot set up as a newcomer and prints one table row per
 * level. Run reads the options, takes the levels from InOrder and has Meets play each one once per
 * seed. Meets wraps the level's winning script, so that the pilot looks round the house first, and
 * may play a second time. The table goes to standard output, while problems and chases go to the
 * error output, so the table can be redirected by itself.
 */
using Content.Episodes;

namespace Tests;

/// <summary>The command behind <c>tools/newcomer</c>: shows how hard the career is for somebody new to each level.</summary>
static class Newcomers
{
    public const string Help = """
        tools/newcomer [LEVEL...]   plays like somebody who is new to the game, all levels if none is named
          --seeds 1,2,3             one play for each
          --tell                    also says where she saw him and where she caught him
        """;

    /// <param name="Problem">Why he gave up; null if he won.</param>
    sealed record Play(int Catches, float Minutes, float InSight, IReadOnlyList<string> Chases, string? Problem);

    public static int Run(string[] words)
    {
        int[] seeds = [1, 2, 3, 4];
        var names = words.ToList();
        // Options are taken out of the list first, so that whatever remains must be a level name.
        var tells = names.Remove("--tell");
        if (names.IndexOf("--seeds") is >= 0 and var at)
        {
            if (at + 1 >= names.Count || !TryRead(names[at + 1], out seeds))
                return Program.Refuse(Help);
            names.RemoveRange(at, 2);
        }
        Launch.Begin();
        var levels = InOrder().Where(level => names.Count == 0 || names.Contains(level.Template)).ToList();
        // One unknown name refuses the whole command, even if the other names are levels.
        if (levels.Count == 0 || names.Except(levels.Select(level => level.Template)).FirstOrDefault() is { })
            return Program.Refuse($"Levels: {string.Join(", ", InOrder().Select(level => level.Template))}\n{Help}");

        Console.WriteLine($"Seeds {string.Join(", ", seeds)}\n");
        Console.WriteLine("| Chapter, level | | Catches per win | Minutes | Seconds in her sight | Wins |");
        Console.WriteLine("|---|---|---|---|---|---|");
        foreach (var (chapter, number, template) in levels)
        {
            // The list matters: each later sum or count over a lazy query would play the level
            // again.
            var plays = seeds.Select(seed => Meets(template, seed)).ToList();
            var wins = plays.Count(play => play.Problem == null);
            // Catches from lost plays count too: 6 catches and 3 wins in 4 plays give 2.0. Without
            // a win the divisor is 1, so the cell shows all catches.
            Console.WriteLine(
                $"| {chapter}, {number} | {template} | {plays.Sum(play => play.Catches) / Math.Max(1f, wins):0.0} "
                    + $"| {plays.Average(play => play.Minutes):0.0} | {plays.Average(play => play.InSight):0} | {wins} of {plays.Count} |"
            );
            foreach (var (play, seed) in plays.Zip(seeds))
            {
                if (play.Problem != null)
                    Console.Error.WriteLine($"{template}, seed {seed}: {play.Problem}");
                if (tells)
                    Console.Error.WriteLine(string.Join('\n', play.Chases.Select(chase => $"{template}, seed {seed}: {chase}")));
            }
        }
        // Lost levels don't change the exit code; this is a report and not a test.
        return 0;
    }

    static bool TryRead(string text, out int[] seeds)
    {
        // Text that is no number becomes -1 and is then refused like a negative seed: "1,x,3"
        // reads as 1, -1, 3 and returns false.
        var read = text.Split(',').Select(each => int.TryParse(each, out var seed) ? seed : -1).ToArray();
        seeds = read;
        return read.All(seed => seed >= 0);
    }

    /// <summary>All levels with a winning script, in the career's order, except the guided ones, which lead him by the hand.</summary>
    static List<(int Chapter, int Number, string Template)> InOrder()
    {
        var ways = LevelScripts.All.Where(script => script.Mark is WinsAttribute).Select(script => script.Mark.Name).ToHashSet();
        // Numbers count from 1 within a chapter, and templates of the same level share one. A
        // template that comes up again keeps only its first place.
        return
        [
            .. (
                from chapter in EpisodeRecords.All
                from level in chapter.epLevels.Index()
                from template in level.Item.levelNames
                where ways.Contains(template) && !template.EndsWith("Tutorial")
                select (chapter.epNum, level.Index + 1, template)
            ).DistinctBy(level => level.template),
        ];
    }

    /// <summary>Plays a level. If he loses it through a mistake and not because she catches him, he starts again.</summary>
    static Play Meets(string template, int seed, bool hasLearnt = false)
    {
        var pilot = Pilot.Plays(template, seed).WatchesTheOpening().IsNewHere();
        var begun = Time.Now;
        var (mark, script) = LevelScripts.Named(template);
        var problem = pilot.TriesToWin(himself => script(himself.LooksRoundTheHouse(new(seed))), mark.Within, hasLearnt);
        // The second try passes hasLearnt, so there is never a third. Its result replaces the
        // first one, whose catches and minutes are dropped.
        return problem != null && SceneNames.LevelCompleteFail.IsActive() && !hasLearnt
            ? Meets(template, seed, hasLearnt: true)
            : new(pilot.TimesCaught, (Time.Now - begun) / 60, pilot.SecondsInHerSight, pilot.Chases, problem);
    }
}
