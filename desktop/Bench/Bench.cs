/*
 * Measures a table of figures and prints each beside its target. Run picks the rows whose name
 * contains a word and calls each row's function inside a session of its own; null means that there
 * is no figure. Some functions step the game in this process and return the median of many runs.
 * Others start the program again through Ask and search its output, which is kept by command line
 * so that rows can share one run.
 */
using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;

namespace Desktop;

/// <summary>Measures how fast the game is and prints each figure beside its target.</summary>
static partial class Bench
{
    sealed record Row(string What, double Target, string Unit, Func<double?> Measure)
    {
        /// <summary>True if the target is the least that the figure should be, not the most.</summary>
        public bool IsLeast { get; init; }
    }

    /// <summary>
    /// Building the table measures nothing, since each row holds only a function. A name that says
    /// "it" or "those" leans on the row above, so such rows must stay together.
    /// </summary>
    static readonly Row[] rows =
    [
        new("a game step of a busy house", 1, "ms", GameStep),
        new("memory allocated by one of those steps", 0, "bytes", StepMemory),
        new("headless play of it", 30, "times real time", HeadlessPlay) { IsLeast = true },
        new("contacts among 800 volumes, 60 of them moving", 0.3, "ms a step", VolumesStep),
        new("a path across three floors", 0.3, "ms", PathAcrossFloors),
        new("finding the walkable ground of a house again", 1000, "ms", WalkableGround),
        new("a copy of a template of 400 objects", 3, "ms", CopyOfTemplate),
        new("the longest step while a chapter is downloaded", 50, "ms", ServiceTimes.LongestStepOfDownload),
        new("loading a chapter that was downloaded before", 500, "ms", ServiceTimes.KeptChapter),
        new("an event, written to both logs", 0.1, "ms", ServiceTimes.Event),
        new("a game step of a whole level", 1.5, "ms", LevelStep),
        new("what the help tells him to do, on average", 2, "ms a decision", AskedAdvice.Usual),
        new("the longest of these decisions", 5, "ms", AskedAdvice.Longest),
        new("a picture of the slowest room with her in it", 33, "ms", () => SlowestPicture("room")),
        new("a picture of the slowest garden with her in it", 40, "ms", () => SlowestPicture("garden")),
        new("a picture of the slowest garden in the rain", 40, "ms", () => SlowestPicture("garden in the rain")),
        new("a picture of the slowest room by night", 33, "ms", () => SlowestPicture("room by night")),
        new("a picture of the slowest garden by night", 40, "ms", () => SlowestPicture("garden by night")),
        new("the slowest second of all punchlines indoors", 33, "ms a picture", () => OfFilms("The slowest punchline indoors")),
        new("the slowest second of all punchlines outdoors", 40, "ms a picture", () => OfFilms("The slowest punchline outdoors")),
        new("the longest single picture of any punchline", 60, "ms", () => OfFilms("The slowest single picture")),
        new("loading the slowest level", 1000, "ms", () => OfFilms("The slowest load")),
        new("the most memory, over all levels and modes", 1024, "MB", () => OfFilms("The program")),
        new("a game step of the wettest pin puzzle", 2, "ms", () => Timed.Step(WettestPuzzle.GetThere, WettestPuzzle.Steps)),
        new("a picture of it", 16, "ms", () => Timed.Picture(WettestPuzzle.GetThere, WettestPuzzle.Steps)),
        new("a game step of the school's food fight", 2, "ms", () => Timed.Step(FullSchool.FoodFight)),
        new("a picture of it", 40, "ms", () => Timed.Picture(FullSchool.FoodFight)),
        new("a game step of its playground", 2, "ms", () => Timed.Step(FullSchool.Playground)),
        new("a picture of it", 40, "ms", () => Timed.Picture(FullSchool.Playground)),
        new("a game step of the cat being chased", 1.5, "ms", () => Timed.Step(ChasedCat.GetThere)),
        new("a picture of the cat being chased", 33, "ms", () => Timed.Picture(ChasedCat.GetThere)),
        new("a game step of the teaser, with her covered", 1.5, "ms", () => Timed.Step(CoveredTeacher.InHerChair)),
        new("a picture of it", 25, "ms", () => Timed.Picture(CoveredTeacher.InHerChair)),
        new("a game step of Bonkfest's full booth", 1.5, "ms", () => Timed.Step(CoveredTeacher.AtTheBooth)),
        new("a picture of it", 25, "ms", () => Timed.Picture(CoveredTeacher.AtTheBooth)),
        new("a picture of the main menu", 16, "ms", () => Ask("The menu's picture takes ([0-9.]+) ms", "bench", "pictures")),
        new("the first opening of a menu's panel", 100, "ms", () => SlowestPicture("panel")),
        new("a game step of a match", 1.5, "ms", () => Timed.Step(PlayedMatch.Begin)),
        new("a picture of a match with the small view", 33, "ms", () => SlowestPicture("match")),
        new("what a player of a match sends", 5000, "bytes a second", PlayedMatch.BytesSent),
        new("a pose through a server of 500 rooms, 99 of 100", 5, "ms", FullServer.SlowRelay),
        new("from the program's start to its first picture", 1000, "ms", FirstPicture),
    ];

    /// <summary>
    /// The search is case-sensitive, and an empty word picks all rows. The result is 0 whether or
    /// not a target is missed, so only the printed remarks tell.
    /// </summary>
    public static int Run(string word)
    {
        Prepared.Folder = Path.Combine(Path.GetTempPath(), $"bench-{Environment.ProcessId}");
        foreach (var row in rows.Where(r => r.What.Contains(word)))
        {
            Session.Begin([], []);
            var figure = row.Measure();
            // Compares the exact figure, so 33.4 ms against 33 is missed although it is printed as
            // 33. A figure equal to its target passes, and null is never missed, because comparing
            // it gives false.
            var isMissed = row.IsLeast ? figure < row.Target : figure > row.Target;
            var told = figure is { } number
                ? number.ToString(number < 10 && row.Unit != "bytes" ? "0.00" : "0", CultureInfo.InvariantCulture)
                : "-";
            var remark =
                figure == null ? "can't be measured here"
                : isMissed ? "missed"
                : "";
            Console.WriteLine(
                $"{row.What, -48}{told, 8}  {(row.IsLeast ? "at least" : "at most"), 8} {row.Target} {row.Unit, -16} {remark}"
            );
            Session.End();
        }
        if (Directory.Exists(Prepared.Folder))
            Directory.Delete(Prepared.Folder, recursive: true);
        return 0;
    }

    // -- the busy house

    static double? GameStep()
    {
        BusyHouse.Place();
        return Median(Times(300, GameLoop.Step, warmUp: 900));
    }

    /// <summary>
    /// Counts only what this thread allocates. The target of 0 is met if at least 151 of the 300
    /// steps allocate nothing, since the median is the entry at index 150.
    /// </summary>
    static double? StepMemory()
    {
        BusyHouse.Place();
        for (var i = 0; i < 900; i++)
            GameLoop.Step();
        var taken = new double[300];
        foreach (ref var bytes in taken.AsSpan())
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            GameLoop.Step();
            bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Array.Sort(taken);
        return Median(taken);
    }

    /// <summary>
    /// Divides the time played by the time it took: if a step stood for 1/60 s, 1800 steps in one
    /// second would give 30. It takes the whole run, so that rare slow steps count too.
    /// </summary>
    static double? HeadlessPlay()
    {
        BusyHouse.Place();
        for (var i = 0; i < 300; i++)
            GameLoop.Step();
        var clock = Stopwatch.StartNew();
        for (var i = 0; i < 1800; i++)
            GameLoop.Step();
        return 1800 * Time.RealDelta / clock.Elapsed.TotalSeconds;
    }

    // -- parts of the engine

    static double? VolumesStep()
    {
        // Physics takes 50 steps a second, so each game step now contains exactly one of them.
        Time.StepsPerSecond = 50;
        BusyHouse.PlaceVolumes(800, moving: 60);
        return Median(Times(200, GameLoop.Step, warmUp: 200));
    }

    /// <summary>
    /// The ends lie at heights 3.2 and -3.2, so the path crosses the floor between them. All runs
    /// share one list, so that making it isn't timed.
    /// </summary>
    static double? PathAcrossFloors()
    {
        World.Place(PlainHouse.Build());
        var corners = new List<Vector3>();
        return Median(Times(500, () => Navigation.Path(new(13, 3.2f, 22), new(5.2f, -3.2f, 11), corners), warmUp: 500));
    }

    /// <summary>
    /// The first house and its Prepare stay off the clock, so that one-time costs don't count.
    /// Building and placing the second house are part of the figure.
    /// </summary>
    static double? WalkableGround()
    {
        World.Place(PlainHouse.Build());
        Navigation.Prepare();
        var clock = Stopwatch.StartNew();
        World.Place(PlainHouse.Build(furniture: 201));
        Navigation.Prepare();
        return clock.Elapsed.TotalMilliseconds;
    }

    static double? CopyOfTemplate()
    {
        var template = BusyHouse.Props(400);
        var copies = new Queue<SceneObject>();
        // Only the cloning is timed. After each run, warm-up included, the copy is destroyed and
        // the game takes a step, so copies don't pile up and the queue holds one at most.
        var times = Times(
            60,
            () => copies.Enqueue(template.Clone()),
            warmUp: 30,
            after: () =>
            {
                copies.Dequeue().Destroy();
                GameLoop.Step();
            }
        );
        return Median(times);
    }

    // -- the game itself

    static double? LevelStep()
    {
        Launch.Begin();
        PlayedLevel.Begin();
        return Median(Times(900, GameLoop.Step, warmUp: 900));
    }

    /// <summary>
    /// The word "takes" right after the kind keeps kinds apart: "garden" doesn't match a line about
    /// the "garden in the rain". All kinds share one command and so one run.
    /// </summary>
    static double? SlowestPicture(string kind) => Ask($"The slowest {kind} takes ([0-9.]+) ms", "bench", "pictures");

    static double? OfFilms(string what) => Ask($"{what} takes ([0-9.]+)", "bench", "films");

    /// <summary>
    /// Each run gets an empty data folder. Its new name also makes the command differ, so Ask can't
    /// answer from an earlier run.
    /// </summary>
    static double? FirstPicture()
    {
        var times = new List<double?>();
        for (var i = 0; i < 4; i++)
            times.Add(
                Ask(
                    "The first picture came after ([0-9.]+) ms",
                    "--until-first-picture",
                    "--data",
                    Directory.CreateTempSubdirectory().FullName
                )
            );
        // Leaves out the first run and takes the fastest of the other three. Min skips runs
        // without a figure and gives null if none has one.
        return times.Skip(1).Min();
    }

    /// <summary>Starts the program again and finds a figure in what it prints.</summary>
    static double? Ask(string pattern, params string[] arguments)
    {
        var command = string.Join(' ', arguments);
        // A failed run is kept too, so later rows with the same command report its problem again
        // instead of starting the program once more.
        if (!answers.TryGetValue(command, out var answer))
            answers[command] = answer = Answer(arguments);
        var (said, problems) = answer;
        // Searches from the end, so the last match wins if a figure is printed more than once.
        var figure = Regex.Match(said, pattern, RegexOptions.RightToLeft);
        if (figure.Success)
            return double.Parse(figure.Groups[1].Value, CultureInfo.InvariantCulture);
        Console.Error.WriteLine(problems.Split('\n').FirstOrDefault(l => l != "") ?? said);
        return null;
    }

    /// The output of each run of the program. One run can contain the figures of several rows.
    static readonly Dictionary<string, (string Said, string Problems)> answers = [];

    static (string Said, string Problems) Answer(string[] arguments)
    {
        var start = Itself.With(arguments);
        start.RedirectStandardOutput = start.RedirectStandardError = true;
        using var program = Process.Start(start)!;
        // Both streams must be read at the same time: if one were left to fill its pipe, the
        // program would wait for it to be emptied and never end.
        var problems = program.StandardError.ReadToEndAsync();
        var said = program.StandardOutput.ReadToEnd();
        program.WaitForExit();
        return (said, problems.Result);
    }

    // -- clocks

    /// <summary>Returns the sorted times of `count` runs, in milliseconds.</summary>
    static double[] Times(int count, Action run, int warmUp, Action? after = null)
    {
        var times = new double[count];
        // Runs with a negative number warm up and aren't kept: with a count of 300 and a warm-up
        // of 900, i goes from -900 to 299. The action `after` follows each run, off the clock.
        for (var i = -warmUp; i < count; i++)
        {
            var start = Stopwatch.GetTimestamp();
            run();
            if (i >= 0)
                times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            after?.Invoke();
        }
        Array.Sort(times);
        return times;
    }

    /// <summary>
    /// Needs a sorted array with at least one entry. With an even length it takes the upper of the
    /// two middle entries, not their mean: index 150 of 300.
    /// </summary>
    static double Median(double[] sorted) => sorted[sorted.Length / 2];
}
