/*
 * Brings the school to a busy moment of level 11 or 5, from which Bench times steps and pictures.
 * The level and the tutorial flags are set before the scene loads, so that it starts with them.
 */
using badStundent;

namespace Desktop;

/// <summary>The school at its fullest, seen from where the player begins a level.</summary>
static class FullSchool
{
    const int WarmUp = 600;

    public static void FoodFight() => GetThere(level: 11);

    public static void Playground() => GetThere(level: 5);

    static void GetThere(int level)
    {
        PrefManagerVovAvuMode.LevelNumber = level;
        PrefManagerVovAvuMode.IsTutorialLevel = PrefManagerVovAvuMode.isSwipeTutorialShown = PrefManagerVovAvuMode.TutorialShown = true;
        PrefManagerVovAvuMode.isObjectiveTutorialShown = PrefManagerVovAvuMode.isUITutorialShown = true;
        PrefManagerVovAvuMode.ShouldShowChapterPanel = ConstantDivadizediGame.isGameStarted = false;
        Scenes.Load(SchoolScenes.School);
        while (UIManager.instance is not { hud.Active: true })
            GameLoop.Step();
        // Comes after the wait for the hud; on a level without a bully it does nothing.
        InSchool.ThisLevel.bully?.OnHitReaction();
        for (var i = 0; i < WarmUp; i++)
            GameLoop.Step();
    }
}
