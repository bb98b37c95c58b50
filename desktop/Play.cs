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
            using var window = GameWindow.Open("Dame Vorla");
            Begin(options);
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

    public static void Begin(Options options)
    {
        Assembly rules = Assembly.Load("Game"), content = Assembly.Load("Content");
        Session.Begin([rules], [rules, content], options.Data);
    }
}
