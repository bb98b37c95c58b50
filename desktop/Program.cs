using Desktop;

Terminal.Join();
Launch.Introduce();
if (args is ["prepare-beside"])
    return Prepare.Beside();
if (args is ["rooms"])
    return Serve.RoomsWhileUsed();
if (args is ["serve", .. var asked] && !asked.Contains("--help"))
    return Serve.Run(asked);
return Options.Read(args) switch
{
    { WantsHelp: true } => Tell(Options.Help),
    { Problem: { } problem } => Refuse(problem),
    { Prepare: true } options => Prepare.All(options.OnlyScene),
    { Bench: true } options => Bench.Run(options.BenchWord ?? ""),
    { BenchFilms: true } options => PlayedFilms.Tell(options.BenchWord),
    { BenchPictures: true } => PlayedLevel.TellPictures(),
    { Day: { } day } => HerDays.Live(day.Hours, day.Days),
    { View: { } view } => Writes(() => View.Draw(view)),
    { Pictures: [var folder, .. var part] } => Writes(() => Pictures.Draw(folder, part.FirstOrDefault() ?? "")),
    { Sounds: [var folder, .. var names] } => Writes(() => Sounds.Write(folder, names)),
    var options => Play.Start(options),
};

static int Tell(string text)
{
    Console.WriteLine(text);
    return 0;
}

static int Refuse(string problem)
{
    Console.Error.WriteLine(problem);
    return 2;
}

// A folder that isn't there or takes nothing is no fault of the program.
static int Writes(Func<int> files)
{
    try
    {
        return files();
    }
    catch (Exception e) when (e is IOException or UnauthorizedAccessException)
    {
        return Refuse(e.Message);
    }
}
