using System.Diagnostics;

namespace Desktop;

/// <summary>Times how each level of the career loads, and the pictures of its punchline.</summary>
static class PlayedFilms
{
    /// They follow each other, as in play: flames light their room anew in only some of them.
    const int PicturesOfASecond = 9;

    sealed record Figures(string Level, double Loads, double SlowestSecond, double LongestPicture);

    public static int Tell()
    {
        try
        {
            Launch.Begin();
            using var window = GameWindow.Open("bench", 1280, 720, isHidden: true);
            SceneNames.Menu.Load();
            GameLoop.Step();
            var levels = (
                from chapter in EpisodeMetaManager.instance!.allEpisodes
                from level in chapter.epLevels.Index()
                where !level.Item.isFromDLC
                select (chapter.epNum, Number: level.Index + 1, Name: level.Item.levelNames[0])
            ).DistinctBy(level => level.Name);
            // Once before, so that the program itself is warm.
            Play(window, chapter: 1, number: 1, "");
            var all = levels.ToList().ConvertAll(level => Play(window, level.epNum, level.Number, level.Name));
            foreach (var each in all)
                Console.WriteLine(
                    FormattableString.Invariant(
                        $"{each.Level, -20} {each.Loads, 6:0} {each.SlowestSecond, 6:0.0} {each.LongestPicture, 6:0}"
                    )
                );
            TellWorst("load", each => each.Loads);
            TellWorst("punchline", each => each.SlowestSecond);
            TellWorst("single picture", each => each.LongestPicture);
            Console.WriteLine($"The program takes {Process.GetCurrentProcess().PeakWorkingSet64 >> 20} MB");
            return 0;

            void TellWorst(string what, Func<Figures, double> of) =>
                Console.WriteLine(FormattableString.Invariant($"The slowest {what} takes {all.Max(of):0.0} ms: {all.MaxBy(of)!.Level}"));
        }
        catch (NoWindowException e)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
    }

    static Figures Play(GameWindow window, int chapter, int number, string name)
    {
        // Through the menu, so that the last level's end can't come in between.
        SceneNames.Menu.Load();
        for (var step = 0; step < Time.StepsPerSecond; step++)
            GameLoop.Step();
        var clock = Stopwatch.StartNew();
        PlayedLevel.Load(chapter, number, isLazy: false);
        window.Draw();
        var loads = clock.Elapsed.TotalMilliseconds;
        PlayedLevel.SkipOpening();
        for (var picture = 0; picture < 5; picture++)
        {
            GameLoop.Step();
            window.Draw();
        }

        // Losses are short.
        var film = GameManager
            .Instance!.levelSpawner!.currentLevelObject!.Object.AllInChildren<Punchline>()
            .Where(film => film.takesScreen)
            .MaxBy(film => film.seconds)!;
        film.Object.Detach();
        film.Object.Active = true;
        var times = new List<double>();
        for (var step = 0; film is { IsDestroyed: false, IsPlaying: true } && film.Now < film.seconds - 0.3f; step++)
        {
            clock.Restart();
            GameLoop.Step();
            if (step % Time.StepsPerSecond >= PicturesOfASecond)
                continue;
            window.Draw();
            times.Add(clock.Elapsed.TotalMilliseconds);
        }
        return new(
            name,
            loads,
            times.Chunk(PicturesOfASecond).Max(second => second.Order().ElementAt((second.Length - 1) / 2)),
            times.Max()
        );
    }
}
