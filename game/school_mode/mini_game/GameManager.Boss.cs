using static badStundent.InSchool;

namespace badStundent;

/// <summary>The switch from the mini game to its boss fight.</summary>
public partial class GameManager
{
    const float OpeningSeconds = 3.8f;

    public KIdCutsceneThrowManager? kidCutsceneManager;
    public SceneObject? teacherStartBossModeCutscene,
        bossBeatenFilm,
        bossWinsFilm,
        slapFilm,
        playerSpawnPositionBossMode,
        teacherSpawnPositionBossMode;

    /// <summary>What is hidden during the boss fight, such as the tray, her temper meter and the things to throw on the desks.</summary>
    public List<SceneObject> goneInBossMode = [];

    /// <summary>The classmate whom she blames for what has just hit her.</summary>
    [Fresh]
    public SceneObject? kidToDetectTrans;

    /// <summary>Called at the end of her reactions. If her temper meter is full, starts the fight and returns true.</summary>
    public bool SwitchToBossIfDue()
    {
        if (!isBossModeStart || IsBossFight)
            return false;
        ShiftToBossMode();
        return true;
    }

    public void ShiftToBossMode()
    {
        Report("Bonkfest:BossMode:Start");
        teacherStartBossModeCutscene.Switch(true);
        TakeBossPlaces(playerSpawnPositionBossMode!, teacherSpawnPositionBossMode!);
        Later(nameof(ShiftControlsForBossMode), OpeningSeconds);
    }

    public void TakeBossPlaces(SceneObject his, SceneObject hers)
    {
        isBossModeStart = true;
        closeUp.End();
        ScreenFade.instance?.FadeIn();
        Thrower.ResetStateMiniGame();
        foreach (var item in World.FindAll<PickableItemMiniGame>())
            item.Disable();
        goneInBossMode.Switch(false);
        playerController.LetGo();
        PutPlayer(his);
        KidThrowManager.instance!.SetupKidsForBossLevel();
        Teacher.BoilOver(hers);
        Ui.miniGame.TogglePlayerHealth(true);
    }

    public void ShiftControlsForBossMode()
    {
        teacherStartBossModeCutscene.Switch(false);
        Band.ChangeMusicOnFoodFight();
        Teacher.SetMiniGameBossModeForTeacher();
    }
}
