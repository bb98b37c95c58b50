using System.Diagnostics;

namespace Desktop;

/// <summary>Measures how long the main menu takes to draw, and how long its panels take to open for the first time.</summary>
static class ShownMenu
{
    static readonly string[] panels = ["Daily gift", "Settings", "More Coins", "Offers"];

    public static void Tell(GameWindow window)
    {
        PreferenceManager.FirstTimeMenuStatus = 1;
        PrefManagerVovAvuMode.VGP1stTime = 1;
        SceneNames.Menu.Load();
        var pictures = Pictures(window, 90)[30..].Order().ToArray();
        Console.WriteLine(FormattableString.Invariant($"The menu's picture takes {pictures[pictures.Length / 2]:0.0} ms"));

        var slowest = panels.Select(button => (Button: button, Took: Opening(window, button))).MaxBy(panel => panel.Took);
        Console.WriteLine(FormattableString.Invariant($"The slowest panel takes {slowest.Took:0.0} ms: {slowest.Button}"));
    }

    static double Opening(GameWindow window, string button)
    {
        Hand.Press(button);
        var took = Pictures(window, 20).Max();
        Hand.Press(Key.Escape);
        // Waits, because the buttons below a page ignore clicks for half a second after it has closed.
        Pictures(window, 20);
        return took;
    }

    /// <summary>Returns how many milliseconds each of `count` steps took together with its picture.</summary>
    static double[] Pictures(GameWindow window, int count)
    {
        var times = new double[count];
        foreach (ref var time in times.AsSpan())
        {
            var start = Stopwatch.GetTimestamp();
            GameLoop.Step();
            window.Draw();
            window.Show();
            time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        return times;
    }
}
