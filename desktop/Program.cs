using Desktop;

return Options.Read(args) switch
{
    { Problem: { } problem } => Say(problem),
    { Prepare: true } => Prepare.All(),
    { View: { } view } => View.Draw(view),
    var options => Play.Start(options),
};

static int Say(string problem)
{
    Console.Error.WriteLine(problem);
    return 2;
}
