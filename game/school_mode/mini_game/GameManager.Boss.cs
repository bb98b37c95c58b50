using static badStundent.InSchool;

namespace badStundent;

/// <summary>The switch from the mini game to its boss fight.</summary>
public partial class GameManager
{
    const float OpeningSeconds = 3.8f;

    public KIdCutsceneThrowManager? kidCutsceneManager;
    public SceneObject? waterPuddleMiniGame,
        teacherStartBossModeCutscene,
        bossBeatenFilm,
        playerSpawnPositionBossMode,
        teacherSpawnPositionBossMode;

    /// <summary>The tray, her mood and the desks' offers.</summary>
    public List<SceneObject> goneInBossMode = [];

    /// <summary>The classmate whom she blames.</summary>
    [Fresh]
    public SceneObject? kidToDetectTrans;

    /// <summary>A full meter waits for the end of her reaction. Gives true if the fight begins now.</summary>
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
        closeUp.End();
        ScreenFade.instance?.FadeIn();
        Thrower.ResetStateMiniGame();
        foreach (var item in World.FindAll<PickableItemMiniGame>())
            item.Disable();
        goneInBossMode.Switch(false);
        teacherStartBossModeCutscene.Switch(true);
        playerController.LetGo();
        player.MoveTo(playerSpawnPositionBossMode!.Position, Turn.Yaw(playerSpawnPositionBossMode.Angles.Y));
        playerCam.Rotation = playerSpawnPositionBossMode.Rotation;
        KidThrowManager.instance!.SetupKidsForBossLevel();
        Teacher.BoilOver(teacherSpawnPositionBossMode!);
        Ui.TogglePlayerHealth(true);
        Later(nameof(ShiftControlsForBossMode), OpeningSeconds);
    }

    public void ShiftControlsForBossMode()
    {
        teacherStartBossModeCutscene.Switch(false);
        Band.ChangeMusicOnFoodFight();
        Teacher.SetMiniGameBossModeForTeacher();
    }
}
