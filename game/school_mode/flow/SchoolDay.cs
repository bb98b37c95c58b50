using static badStundent.InSchool;

namespace badStundent;

/// <summary>
/// Starts the school scene: loads the player's level and its crowd, waits until he starts it, and shows the opening film.
/// </summary>
public class SchoolDay : Component
{
    /// <summary>Returns the path of a level's template. The tutorial is level 0.</summary>
    public static string PathOf(int level) => $"School/Levels/Level{level}";

    /// <summary>The level whose opening film was shown last. A player who retries that level has already seen the film.</summary>
    static int openingSeen = -1;

    protected override void OnWake()
    {
        // Earlier versions saved the level of the cat game under the same key, so the number may be too high.
        if (PrefManagerVovAvuMode.LevelNumber < 1 || PrefManagerVovAvuMode.LevelNumber > ConstantDivadizediGame.totalLevels)
            PrefManagerVovAvuMode.LevelNumber = Chance.Between(1, ConstantDivadizediGame.totalLevels + 1);
    }

    protected override void OnStart()
    {
        var number = PrefManagerVovAvuMode.IsTutorialLevel ? PrefManagerVovAvuMode.LevelNumber : 0;
        var level = LevelManager.Instance!.currentLevel = Resources.Clone(PathOf(number), Hub.envSpawnParent)!.Get<LevelData>()!;
        Hub.PutPlayer(level.playerSpawnPoint);
        Hub.teacher.MoveTo(level.teacherSpawnPoint.Position, level.teacherSpawnPoint.Rotation);
        Teacher.gb = Teacher.gb2 = level.teacherRound;
        if (number == 1)
            PrefManagerVovAvuMode.isInteractionTutorialFirstStep = true;

        Hub.Send(level.spawnKids);
        // The bully and his girls belong to the cafeteria, so they disappear with it after the food fight.
        level.bully?.Court.SetParent(Hub.mainCafeteria);
        LevelManager.Instance.CheckTasks();
        Run(Begin(number));
    }

    IEnumerator<Wait> Begin(int number)
    {
        var hasJustWon = ConstantDivadizediGame.isGameStarted && !PrefManagerVovAvuMode.ShouldShowChapterPanel;
        Ui.NameLevel(number, ThisLevel.title);
        Ui.DelayedStartFirstTime();
        Ui.DelayedStart();
        while (!Ui.isLevelStarted)
            yield return Wait.NextFrame;

        // Shows the costume page only if a costume is complete, because half a costume is no reason
        // to keep the player from his next lesson. The second level shows the page as a lesson of its own.
        if (hasJustWon && number > 2 && Wardrobe.HasFilled(Teacher.characterCostumeHandler.costumeData))
            Ui.lessons.CostumeFillerTutorial.Switch(true);
        while (Ui.lessons.CostumeFillerTutorial is { Active: true })
            yield return Wait.NextFrame;

        if (openingSeen == number)
            Ui.lessons.DisableCutscene();
        else
            Ui.lessons.ShowIntroCutScene();
        openingSeen = number;
        if (number > 0)
            FlyingInventoryManager.instance!.ShowFlyingInventory();
    }
}
