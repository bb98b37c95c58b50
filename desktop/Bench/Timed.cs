using System.Diagnostics;

namespace Desktop;

/// <summary>Plays a new game up to a given moment, then returns the median
/// time that the next steps take, or that drawing them takes.</summary>
static class Timed
{
    const int Steps = 120;

    public static double? Step(Action getThere, int steps = Steps)
    {
        Launch.Begin();
        return Play(getThere, steps, GameLoop.Step, between: () => { });
    }

    public static double? Picture(Action getThere, int steps = Steps)
    {
        try
        {
            Launch.Begin();
            using var window = GameWindow.Open("bench", 1280, 720, isHidden: true);
            return Play(getThere, steps, () => window.Draw(), between: GameLoop.Step);
        }
        catch (NoWindowException)
        {
            return null;
        }
    }

    static double Play(Action getThere, int steps, Action timed, Action between)
    {
        getThere();
        var times = new double[steps];
        foreach (ref var time in times.AsSpan())
        {
            between();
            var start = Stopwatch.GetTimestamp();
            timed();
            time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[steps / 2];
    }
}
