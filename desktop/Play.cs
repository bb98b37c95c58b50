/*
 * Takes the game from its options to its exit code. Start hooks up the log, sets up the game
 * through Begin, opens the window and the sound, and makes sure through HasTheFolder that no other
 * game uses the same saved games. Run then shows a first picture before it starts the slower
 * background work and the main loop.
 */
namespace Desktop;

/// <summary>Plays the game in its window.</summary>
static class Play
{
    public static int Start(PlayOptions options)
    {
        try
        {
            // Hooked up first, so that trouble during the setup reaches the terminal too.
            Log.Written += Tell;
            AppDomain.CurrentDomain.UnhandledException += static (_, crash) => Keep(crash.ExceptionObject);
            // Made before the setup, so that the code compiled from here to the first picture gets
            // into its profile.
            var quick = new QuickStart();
            Begin(options);
            using var window = GameWindow.Open("Dame Vorla", Screen.Width, Screen.Height);
            Sound.Open();
            if (HasTheFolder(options, window))
                Run(options, window, quick);
            Sound.Close();
            Session.End();
            return 0;
        }
        catch (NoWindowException e)
        {
            Terminal.Complain(e.Message);
            return 1;
        }
    }

    static void Begin(PlayOptions options)
    {
        // Runs again after each wait in HasTheFolder, so everything in this method must bear
        // repeating. The clock as seed makes games differ from start to start.
        Launch.Begin(options.Data ?? DataFolder.OfUser, seed: Environment.TickCount);
        Launch.IsDeveloperRun = options.IsDeveloperRun;
        if (options.IsDeveloperRun)
            Log.KeepAll();
        Device.Measure();
        Downloads.IsInStep = false;
        Settings.Read(options.Settings);
        Serve.NameRooms();
    }

    /// <summary>Waits while another window is using this player's saved games. Returns false if he gives up waiting.</summary>
    static bool HasTheFolder(PlayOptions options, GameWindow window)
    {
        // Checks again after each wait, since yet another game may have taken the folder
        // meanwhile.
        while (DataFolder.IsInUse)
        {
            Scenes.Load("AlreadyRunning");
            window.Run();
            if (!WaitsForTheOtherGame.IsOver)
                return false;
            Begin(options);
        }
        return true;
    }

    static void Run(PlayOptions options, GameWindow window, QuickStart quick)
    {
        if (Sound.IsHeard)
            Content.SoundLibrary.PrepareBeside();
        // Null when only the first picture is wanted or nothing needs preparing. The helper
        // process quits once its standard input closes, as it does when this process ends.
        using var preparing = options.UntilFirstPicture ? null : Prepare.StartBeside();
        Scenes.Load(options.TestsNetwork ? "NetworkTest" : Launch.FirstScene.ToString());
        ShowOnePicture(window);
        if (options.UntilFirstPicture)
            TellTheTime();
        quick.End();
        if (options.UntilFirstPicture)
            return;
        // Comes after the first picture, so as not to compete with it, and after quick.End, so
        // that this code stays out of the profile.
        QuickStart.CompileTheRest();
        window.Run();
    }

    static void ShowOnePicture(GameWindow window)
    {
        // The window is shown last, so that it appears with a picture already in it.
        GameLoop.Step();
        window.Draw();
        window.Show();
    }

    static void TellTheTime()
    {
        // Counts from the start of the process, so the runtime's own start is included.
        var start = System.Diagnostics.Process.GetCurrentProcess().StartTime;
        Console.WriteLine(FormattableString.Invariant($"The first picture came after {(DateTime.Now - start).TotalMilliseconds:0} ms"));
    }

    /// <summary>Writes a crash to the log, because a player who starts the game from his desktop has no terminal to read it on.</summary>
    static void Keep(object crash)
    {
        // The runtime prints an unhandled exception on the terminal itself, so Tell is taken off
        // first to avoid a second copy.
        Log.Written -= Tell;
        Log.Error($"The game crashed: {crash}");
    }

    /// <summary>Prints problems on the terminal as well.</summary>
    static void Tell(string line)
    {
        if (Log.IsTrouble(line))
            Console.Error.WriteLine(line);
    }
}
