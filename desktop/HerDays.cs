using System.Numerics;

namespace Desktop;

/// <summary>
/// Lets Dame Vorla live in her house for hours, without a window, and reports whether she ever stood about with nothing to do.
/// </summary>
static class HerDays
{
    public static int Live(float hours, int days)
    {
        var isFine = true;
        for (var seed = 1; seed <= days; seed++)
        {
            Launch.Begin(seed: seed);
            Constant.currentEpisode = 1;
            Constant.CurrLevel = 1;
            SceneNames.GamePlay_OptimizeEnv.Load();
            GameLoop.Step();
            GameLoop.Step();
            isFine &= LivesOn(seed, hours * 3600);
            Session.End();
        }
        return isFine ? 0 : 1;
    }

    static bool LivesOn(int seed, float seconds)
    {
        var she = GameManager.Instance!.neighbourController;
        var tasks = she.taskManager!;
        var place = she.Position;
        Task? last = null;
        var since = Time.Now;
        var longest = 0f;
        var busy = 0f;
        var doing = "";
        while (Time.RealNow < seconds)
        {
            GameLoop.Step();
            var task = she.wayPointMovement.nextTask;
            // She isn't idle if she begins a new task without moving, as when she cooks and then smells the meal on the same spot.
            if (Vector3.Distance(place, she.Position) > 0.5f || task != last)
            {
                place = she.Position;
                last = task;
                since = Time.Now;
            }
            if (task == null)
                continue;
            busy = MathF.Max(busy, task.timeForDoingTask);
            if (Time.Now - since > longest)
            {
                longest = Time.Now - since;
                doing = $"{task.taskName} at {place:0.0}";
            }
        }
        // She may stand three seconds longer than her longest task takes, because a few small steps before and after it count too.
        var isFine = longest < busy + 3;
        var kinds = tasks.trackOfDoneTasks.Select(t => t.taskName).Distinct().Count();
        Console.WriteLine(
            $"Seed {seed}: {tasks.GetNumberOfTasksDone()} tasks of {kinds} kinds; the longest task takes {busy:0} s, she stood for {longest:0} s at most ({doing}){(isFine ? "" : ": TOO LONG")}"
        );
        return isFine;
    }
}
