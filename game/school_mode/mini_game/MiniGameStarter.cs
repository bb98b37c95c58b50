using static badStundent.InSchool;

namespace badStundent;

/// <summary>Starts the mini game's scene with a class at its desks.</summary>
public class MiniGameStarter : Component
{
    /// <summary>How many classmates stay in the boss fight and run about.</summary>
    const int Bold = 3;

    protected override void OnStart()
    {
        Hub.SpawnGenericKids();
        KidThrowManager.instance!.classroomKids = [.. Hub.kidsToDance];
        KidThrowManager.instance.classroomKids_BossMode = [.. Hub.kidsToDance.Take(Bold)];
        Teacher.gb2 = ThisLevel.teacherRound;
        Hub.ActiveAI();
        Ui.miniGame.StartMiniGame();
        if (DestroyedClassroomSetup.IsWanted)
            Get<DestroyedClassroomSetup>()!.ShiftToBossMode();
    }
}
