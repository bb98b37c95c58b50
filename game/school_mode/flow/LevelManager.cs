/*
 * Keeps the level in play and sets up the screen, camera and teacher from it. SchoolDay clones the
 * level into currentLevel before it calls CheckTasks, and the spawn point methods need it just as
 * much.
 */
using static badStundent.InSchool;

namespace badStundent;

/// <summary>Holds the current level, and shows its tasks on the screen.</summary>
public class LevelManager : Component
{
    public static LevelManager? Instance
    {
        get => field.IfExists();
        private set;
    }

    public LevelData currentLevel = null!;

    protected override void OnWake()
    {
        if (Instance == null)
            Instance = this;
        else
            Object.Destroy();
    }

    /// <summary>Writes all tasks onto the screen.</summary>
    public void CheckTasks()
    {
        Ui.tasks.SetTask(currentLevel.totalTasks);
        foreach (var (row, task) in currentLevel.tasks.Index())
        {
            // Bit number `row` holds that row's hint: for row 2 the mask is 1 << 2 = 4, so a saved
            // 5 covers rows 0 and 2. The newly cloned level gets its paid flags back this way.
            if ((PrefManagerVovAvuMode.PaidHints & 1 << row) != 0)
                currentLevel.KeepHint(row);
            Ui.tasks.SetTaskText(task.taskDescription, row, task.Kind.Done(task), task.Kind.Needed(task));
            Ui.tasks.SetMainTaskText(task.taskDescription, row, task.Kind.Done(task), task.Kind.Needed(task));
        }
    }

    public void CameraSet() => Hub.playerCam.Rotation = currentLevel.playerSpawnPoint.Rotation;

    public void SetTeacherPosition()
    {
        Hub.teacher.MoveTo(currentLevel.teacherSpawnPoint.Position, currentLevel.teacherSpawnPoint.Rotation);
        Hub.ActiveAI();
    }

    public void SpeedZero() => Teacher.SetNavMeshSpeed(0);

    public void SetTeacherSpeedForTutorial()
    {
        SetTeacherPosition();
        Later(nameof(SpeedZero), 0.1f);
    }
}
