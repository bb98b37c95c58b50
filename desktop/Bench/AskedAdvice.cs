using System.Diagnostics;

namespace Desktop;

/// <summary>Measures how long the help takes to decide what the player should do. She goes about her day, and he is in one room after another.</summary>
static class AskedAdvice
{
    const int Rounds = 8,
        StepsBetween = 15;

    /// <summary>The times of all decisions in milliseconds, the longest last.</summary>
    static double[] Times
    {
        get
        {
            if (field != null)
                return field;
            Launch.Begin();
            PlayedLevel.Begin();
            var rooms = World.FindAll<Room>();
            List<double> times = [];
            for (var round = -1; round < Rounds; round++)
                foreach (var room in rooms)
                {
                    if (
                        Navigation.Nearest(room.Object.ToWorldPoint(room.Space.Center with { Y = room.Space.Min.Y }), within: 2)
                        is not { } floor
                    )
                        continue;
                    GameManager.Instance!.player!.Position = floor;
                    for (var i = 0; i < StepsBetween; i++)
                        GameLoop.Step();
                    // The first round only warms up the program.
                    var took = Enumerable.Range(0, 3).Min(_ => Decision());
                    if (round >= 0)
                        times.Add(took);
                }
            return field = [.. times.Order()];
        }
    }

    /// Whatever the machine does besides makes some decisions seem longer, so each is made again, and the shortest time counts.
    static double Decision()
    {
        Adviser.Forget();
        var start = Stopwatch.GetTimestamp();
        _ = Adviser.Now;
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public static double? Usual() => Times.Average();

    public static double? Longest() => Times[^1];
}
