using static badStundent.InSchool;

namespace badStundent;

/// <summary>A school level: where player and teacher begin, who else is there, and what has to be done.</summary>
public class LevelData : Component
{
    public string title = "";

    /// <summary>What the guide says at the start, if nobody would guess what to do.</summary>
    public string? tip;

    [Required]
    public SceneObject playerSpawnPoint = null!,
        teacherSpawnPoint = null!;

    /// <summary>Holds her waypoints.</summary>
    public SceneObject? teacherRound;

    /// <summary>Name of the hub's method that brings in this level's classmates.</summary>
    public string spawnKids = "";

    public Video? cutSceneVideo;
    public List<Tasks> tasks = [];
    public int taskNo,
        totalTasks;
    public bool allTasksCompleted;

    public SceneObject? objectsForTutorial,
        collidersForTutorial,
        arrow,
        waterPuddleParent;
    public BullyHitReaction? bully;

    protected override void OnEnabled() => totalTasks = tasks.Count;

    /// <summary>Counts something that has been done. Returns false if no task asks for it.</summary>
    /// <param name="item">If it is given, only tasks that list this item count.</param>
    public bool Count(TaskKind kind, ItemsEnums? item = null)
    {
        var counted = false;
        foreach (var (row, task) in tasks.Index())
        {
            if (!kind.IsOn(task) || item is { } thrown && !task.thrownItemName.Contains(thrown))
                continue;
            counted = true;
            var done = ++kind.Done(task);
            Ui.tasks.SetTaskText(task.taskDescription, row, done, kind.Needed(task));
            if (done != kind.Needed(task))
                continue;
            task.taskRelatedItems.Switch(false);
            Ui.tasks.TaskComplete(task.taskDescription, row, done, done);
        }
        return counted;
    }

    /// <summary>Whether an open task asks for this item, and not for just any.</summary>
    public bool Needs(PickableItemNew item)
    {
        foreach (var task in tasks)
            if (task.shouldUseCustomizedHint && task.Takes(item) && !task.IsDone)
                return true;
        return false;
    }

    /// <summary>All items: those that the level has brought, and those in its rooms.</summary>
    public static List<PickableItemNew> Things => Hub.envSpawnParent!.AllInChildren<PickableItemNew>(activeOnly: true);

    public void Finish()
    {
        allTasksCompleted = true;
        Ui.CountLevel();
        Teacher.StopAI();
        // A player whose last prank goes off while he is in her grip has won all the same.
        if (Ui.reviveScreen is { Active: true } && !Ui.isLeaving)
            Teacher.fieldOfView.LevelFailed();
    }
}
