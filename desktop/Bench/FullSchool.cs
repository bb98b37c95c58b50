using badStundent;

namespace Desktop;

/// <summary>Times the school where it is fullest, as the player sees it from where a level begins.</summary>
static class FullSchool
{
    public const int FoodFight = 11,
        Playground = 5;
    const int WarmUp = 600;

    public static double? Step(int level) => Timed.Step(() => GetThere(level));

    public static double? Picture(int level) => Timed.Picture(() => GetThere(level));

    public static void GetThere(int level)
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
    }
}
