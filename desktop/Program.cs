using Desktop;

return Options.Read(args) switch
{
    { Problem: { } problem } => Say(problem),
    { Prepare: true } options => Prepare.All(options.OnlyScene),
    { Bench: true } => Bench.Run(),
    { BenchPictures: true } => PlayedLevel.TellPictures(),
    { Day: { } day } => HerDays.Live(day.Hours, day.Days),
    { View: { } view } => View.Draw(view),
    { Pictures: [var folder, .. var part] } => Pictures.Draw(folder, part.FirstOrDefault() ?? ""),
    { Sounds: [var folder, .. var names] } => Sounds.Write(folder, names),
    var options => Play.Start(options),
};

static int Say(string problem)
{
    Console.Error.WriteLine(problem);
    return 2;
}
