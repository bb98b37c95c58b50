using static badStundent.InSchool;

namespace badStundent;

/// <summary>A school level: where the player and the teacher start, who else is there, and what has to be done.</summary>
public class LevelData : Component
{
    public string title = "";

    /// <summary>What the guide says at the start, in levels where nobody would guess what to do.</summary>
    public string? tip;

    [Required]
    public SceneObject playerSpawnPoint = null!,
        teacherSpawnPoint = null!;

    /// <summary>The object that holds the teacher's waypoints.</summary>
    public SceneObject? teacherRound;

    /// <summary>The name of the <see cref="GameManager"/> method that brings in this level's classmates.</summary>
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

    /// <summary>True once the player has paid for a hint in this level.</summary>
    public bool hasPaidForHelp;

    float lastSet;

    protected override void OnEnabled() => totalTasks = tasks.Count;

    /// <summary>
    /// True while a prank is set and its victim is on the way. The player should stay and watch, so nothing leads him elsewhere.
    /// A food fight doesn't count, because he is in the middle of it. A victim who takes too long may never come.
    /// </summary>
    public bool IsVictimComing
    {
        get
        {
            const float TooLong = 40;
            if (Time.Now > lastSet + TooLong)
                return false;
            foreach (var task in tasks)
                if (task is { isSet: true, foodFight: false })
                    return true;
            return false;
        }
    }

    /// <summary>Called when a prank has been set and only waits for its victims. While it waits, no help is sold for its task.</summary>
    /// <param name="isSet">False if nobody has come, so that the prank has to be set again.</param>
    public void Await(TaskKind kind, bool isSet = true)
    {
        if (isSet)
            lastSet = Time.Now;
        foreach (var task in tasks)
            if (kind.IsOn(task))
                task.isSet = isSet;
    }

    /// <summary>Makes a task's hint free until the level is won, however often the player starts the level again.</summary>
    public void KeepHint(int row)
    {
        tasks[row].isHintPaid = hasPaidForHelp = true;
        PrefManagerVovAvuMode.PaidHints |= 1 << row;
    }

    /// <summary>Counts something that the player has done. Returns false if no task asks for it.</summary>
    /// <param name="item">If given, only tasks that list this item count.</param>
    public bool Count(TaskKind kind, ItemsEnums? item = null)
    {
        var counted = false;
        Await(kind, isSet: false);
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

    /// <summary>Whether an open task asks for this particular item, and not just for any item.</summary>
    public bool Needs(PickableItemNew item) => TaskFor(item) != null;

    /// <summary>Returns the open task that asks for this particular item, or null if there is none.</summary>
    public Tasks? TaskFor(PickableItemNew item)
    {
        foreach (var task in tasks)
            if (task.shouldUseCustomizedHint && task.Takes(item) && task.IsOpen)
                return task;
        return null;
    }

    /// <summary>Returns whether an item has served its purpose: its task is done, and no other task asks for it.</summary>
    public bool IsDoneWith(PickableItemNew item) =>
        TaskFor(item) == null && tasks.Exists(task => task.shouldUseCustomizedHint && task.IsDone && task.Takes(item));

    /// <summary>All items: those in the level and its rooms, and those that have been thrown and now lie anywhere.</summary>
    public static List<PickableItemNew> Things =>
        World.FindAll<PickableItemNew>().FindAll(item => item.Thing.Parent == null || item.Thing.IsInside(Hub.envSpawnParent!));

    /// <summary>The items that help with a task: those that it asks for, or else whatever can be fetched and thrown.
    /// For a food fight that is food, as long as there is any.</summary>
    public static List<PickableItemNew> HelpFor(Tasks task)
    {
        if (task.shouldUseCustomizedHint)
            return Things.FindAll(task.Takes);
        var all = Things.FindAll(item => item.CanBeFetched);
        return task.foodFight && all.FindAll(item => item.IsFood) is [_, ..] food ? food : all;
    }

    public void Finish()
    {
        allTasksCompleted = true;
        // If the player plays the level again, its hints are for sale again.
        PrefManagerVovAvuMode.PaidHints = 0;
        Ui.CountLevel();
        Teacher.StopAI();
        // A player whose last prank goes off while he is in the teacher's grip has won all the same, so this frees him.
        if (Ui.reviveScreen is { Active: true } && !Ui.isLeaving)
            Teacher.fieldOfView.LevelFailed();
    }
}
