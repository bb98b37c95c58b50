using System.Diagnostics;
using badStundent;

namespace Desktop;

/// <summary>Times the school where it is fullest, as the player sees it from where a level begins.</summary>
static class FullSchool
{
    public const int FoodFight = 11,
        Playground = 5;
    const int WarmUp = 600,
        Steps = 120;

    public static double? Step(int level)
    {
        Launch.Begin();
        return Play(level, GameLoop.Step, between: () => { });
    }

    public static double? Picture(int level)
    {
        try
        {
            Launch.Begin();
            using var window = GameWindow.Open("bench", 1280, 720, isHidden: true);
            return Play(level, () => window.Draw(), between: GameLoop.Step);
        }
        catch (NoWindowException)
        {
            return null;
        }
    }

    /// <summary>The middle one of some steps.</summary>
    static double Play(int level, Action timed, Action between)
    {
        PrefManagerVovAvuMode.LevelNumber = level;
        PrefManagerVovAvuMode.IsTutorialLevel = PrefManagerVovAvuMode.isSwipeTutorialShown = PrefManagerVovAvuMode.TutorialShown = true;
        PrefManagerVovAvuMode.isObjectiveTutorialShown = PrefManagerVovAvuMode.isUITutorialShown = true;
        PrefManagerVovAvuMode.ShouldShowChapterPanel = ConstantDivadizediGame.isGameStarted = false;
        Scenes.Load(SchoolScenes.School);
        while (UIManager.instance is not { hud.Active: true })
            GameLoop.Step();
        InSchool.ThisLevel.bully?.OnHitReaction();
        for (var i = 0; i < WarmUp; i++)
            GameLoop.Step();

        var times = new double[Steps];
        foreach (ref var time in times.AsSpan())
        {
            between();
            var start = Stopwatch.GetTimestamp();
            timed();
            time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[Steps / 2];
    }
}
