using System.Diagnostics;
using PullTheString;

namespace Desktop;

/// <summary>Times the pin puzzle with the most liquid while its water pours into its lava and all of it turns to stone.</summary>
static class WettestPuzzle
{
    const int Level = 3,
        Steps = 60;

    public static double? Step()
    {
        Launch.Begin();
        return Pour(GameLoop.Step, between: () => { });
    }

    public static double? Picture()
    {
        try
        {
            Launch.Begin();
            using var window = GameWindow.Open("bench", 1280, 720, isHidden: true);
            return Pour(() => window.Draw(), between: GameLoop.Step);
        }
        catch (NoWindowException)
        {
            return null;
        }
    }

    /// <summary>The mean of the last of some rounds; those before it warm the program up.</summary>
    static double Pour(Action timed, Action between)
    {
        var clock = new Stopwatch();
        for (var round = 0; round < 6; round++)
        {
            PreferenceHandler.currentLevel = Level;
            Utilities.IsStartTap = true;
            Scenes.Load(Utilities.GameplayScene);
            for (var i = 0; i < 2 * Time.StepsPerSecond; i++)
                GameLoop.Step();
            timed();
            World.Find<PinHandler>()!.PointerClicked();
            clock.Reset();
            for (var i = 0; i < Steps; i++)
            {
                between();
                clock.Start();
                timed();
                clock.Stop();
            }
        }
        return clock.Elapsed.TotalMilliseconds / Steps;
    }
}
