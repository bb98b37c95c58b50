namespace Desktop;

/// <summary>Plays the game in its window.</summary>
static class Play
{
    public static int Start(Options options)
    {
        try
        {
            using var window = GameWindow.Open("Dame Vorla");
            Begin(options);
            Launch.FirstScene.Load();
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
        Launch.Begin(options.Data);
    }
}
