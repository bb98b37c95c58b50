using System.Diagnostics;

namespace Desktop;

/// <summary>
/// Times how long each level of the career takes to load and to draw its punchline, then measures the memory of the other modes.
/// </summary>
static class PlayedFilms
{
    /// How many pictures are timed in each second. They are drawn in a row, as in play,
    /// because only some of them have to update the light of flickering flames.
    const int PicturesOfASecond = 9;

    static readonly Action[] otherModes =
    [
        FullSchool.Playground,
        ChasedCat.GetThere,
        CoveredTeacher.InHerChair,
        CoveredTeacher.AtTheBooth,
        WettestPuzzle.GetThere,
        () => PlayedLevel.Load(chapter: 7, level: 1, isLazy: false),
    ];

    /// <summary>Milliseconds for one level. `Indoors` and `Outdoors` are the median picture of the slowest second filmed there.</summary>
    sealed record Figures(string Level, double Loads, double Indoors, double Outdoors, double LongestPicture);

    /// <param name="word">Measures only levels whose names contain this word.</param>
    public static int Tell(string? word)
    {
        try
        {
            Launch.Begin();
            Ads.Settings.Fills = false;
            using var window = GameWindow.Open("bench", 1280, 720, isHidden: true);
            // The sound is on, so that its samples count towards the memory measured below.
            Sound.Open();
            SceneNames.Menu.Load();
            GameLoop.Step();
            var levels = (
                from chapter in EpisodeMetaManager.instance!.allEpisodes
                from level in chapter.epLevels.Index()
                where !level.Item.isFromDLC
                where level.Item.levelNames[0].Contains(word ?? "", StringComparison.OrdinalIgnoreCase)
                select (chapter.epNum, Number: level.Index + 1, Name: level.Item.levelNames[0])
            )
                .DistinctBy(level => level.Name)
                .ToList();
            if (levels.Count == 0)
            {
                Console.Error.WriteLine($"No level's name holds \"{word}\": try Lvl7, or nothing for all of them");
                return 1;
            }
            // One level is played first without being counted, to warm the program up.
            Play(window, chapter: 1, number: 1, "");
            var all = levels.ConvertAll(level => Play(window, level.epNum, level.Number, level.Name));
            foreach (var each in all)
                Console.WriteLine(
                    FormattableString.Invariant(
                        $"{each.Level, -20} {each.Loads, 6:0} {each.Indoors, 6:0.0} {each.Outdoors, 6:0.0} {each.LongestPicture, 6:0}"
                    )
                );
            TellWorst("load", each => each.Loads);
            TellWorst("punchline indoors", each => each.Indoors);
            TellWorst("punchline outdoors", each => each.Outdoors);
            TellWorst("single picture", each => each.LongestPicture);
            foreach (var getThere in word == null ? otherModes : [])
                Visit(window, getThere);
            Console.WriteLine($"The program takes {PeakMegabytes} MB");
            Sound.Close();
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

    static long PeakMegabytes => Process.GetCurrentProcess().PeakWorkingSet64 >> 20;

    static void Visit(GameWindow window, Action getThere)
    {
        SceneNames.Menu.Load();
        Watch(window, pictures: 60);
        getThere();
        Watch(window, pictures: 120);
        Console.WriteLine($"{Scenes.Active, -20} {Environment.WorkingSet >> 20, 6} MB, at most {PeakMegabytes} so far");
    }

    static void Watch(GameWindow window, int pictures)
    {
        for (var picture = 0; picture < pictures; picture++)
        {
            GameLoop.Step();
            window.Draw();
        }
    }

    static Figures Play(GameWindow window, int chapter, int number, string name)
    {
        // Goes through the menu, so that the end of the last level can't get in the way.
        SceneNames.Menu.Load();
        for (var step = 0; step < Time.StepsPerSecond; step++)
            GameLoop.Step();
        var clock = Stopwatch.StartNew();
        PlayedLevel.Load(chapter, number, isLazy: false);
        window.Draw();
        var loads = clock.Elapsed.TotalMilliseconds;
        PlayedLevel.SkipOpening();
        // Waits a little, because no player could set up a prank sooner.
        Watch(window, pictures: 60);

        // Picks the longest film, because that one shows a win; films of losses are short.
        var film = GameManager
            .Instance!.levelSpawner.currentLevelObject!.Object.AllInChildren<Punchline>()
            .Where(film => film.takesScreen)
            .MaxBy(film => film.seconds)!;
        film.Object.Detach();
        film.Object.Active = true;
        var times = new List<(double Took, bool IsIndoors)>();
        for (var step = 0; film is { IsDestroyed: false, IsPlaying: true } && film.Now < film.seconds - 0.3f; step++)
        {
            clock.Restart();
            GameLoop.Step();
            if (step % Time.StepsPerSecond >= PicturesOfASecond)
                continue;
            window.Draw();
            times.Add(
                (
                    clock.Elapsed.TotalMilliseconds,
                    IsIndoors(World.FindAll<Camera>().Where(c => c is { IsRunning: true, Target: null }).MaxBy(c => c.Order)!)
                )
            );
        }
        var seconds = times.Chunk(PicturesOfASecond).Select(second => second.Order().ElementAt((second.Length - 1) / 2)).ToList();
        return new(
            name,
            loads,
            seconds.Max(second => second.IsIndoors ? second.Took : 0),
            seconds.Max(second => second.IsIndoors ? 0 : second.Took),
            times.Max().Took
        );

        static bool IsIndoors(Camera camera) =>
            World.FindAll<Room>().Any(room => room.Space.Moved(room.Object.ToWorld).Contains(camera.Position));
    }
}
