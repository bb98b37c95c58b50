using System.Reflection;

namespace Desktop;

/// <summary>Plays the game in its window.</summary>
static class Play
{
    const string FirstScene = "SplashScene";

    public static int Start(Options options)
    {
        try
        {
            Log.Written += Tell;
            Begin(options.Data ?? DataFolder.OfUser("dame-vorla"));
            Device.Measure();
            Settings.Read(options.Settings);
            using var window = GameWindow.Open("Dame Vorla", Screen.Width, Screen.Height);
            Scenes.Load(FirstScene);
            window.Run();
            Session.End();
            return 0;
        }
        catch (NoWindowException e)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
    }

    /// <summary>Readies the game; without a data folder it keeps nothing.</summary>
    public static void Begin(string? dataFolder = null)
    {
        Assembly rules = Assembly.Load("Game"), content = Assembly.Load("Content");
        Session.Begin([], [rules, content], dataFolder);
    }

    /// <summary>Problems are told on the terminal; the whole log lies in the data folder.</summary>
    static void Tell(string line)
    {
        if (line.StartsWith("warning: ") || line.StartsWith("error: ")) Console.Error.WriteLine(line);
    }
}
