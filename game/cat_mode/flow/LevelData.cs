using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>A level: where the cat and the teacher begin, and the mischief to do, task by task.</summary>
public class LevelData : Component
{
    public string title = "";

    [Required]
    public SceneObject playerSpawnPoint = null!,
        teacherSpawnPoint = null!;

    public Video? cutSceneVideo;

    /// <summary>The film shown after the last task.</summary>
    [Required]
    public Punchline finale = null!;

    public List<Tasks> tasks = [];
    public int taskNo;
    public bool allTasksCompleted,
        isDogLevel;

    /// <summary>The walls that keep the cat on the path of a lesson, and the arrow that shows the path.</summary>
    public SceneObject? collidersForTutorial,
        arrow;

    public SideQuestDogPick? sideQuestTaskDogPick;
    public SideQuestDogAnnoy? sideQuestTasksDogAnnoy;

    public bool isCutSceneAvailable => cutSceneVideo != null;
    public int totalTasks => tasks.Count;
    public Tasks? Current => taskNo < totalTasks ? tasks[taskNo] : null;

    /// <summary>Called when the cat has done a deed. The deed counts if the current task asks for it, and for this item.</summary>
    public void Count(TaskKind deed, ItemsEnums? item = null)
    {
        if (Current is not { } task || task.kind != deed || item is { } thrown && !task.thrownItemName.Contains(thrown))
            return;
        task.done++;
        Ui.tasks.UpdateTaskText(task);
        if (task.done < task.needed)
            return;
        ChangeTask();
        // A throw counts as soon as the thing leaves the cat's mouth, but the level doesn't end until the crash.
        if (deed != TaskKind.Throw)
            EndIfDone();
    }

    void ChangeTask()
    {
        if (Current!.taskRelatedItems is { } things)
            Run(TakeAway(things));
        taskNo++;
        Current?.Begin();
        Ui.tasks.ObjectiveCompletedUI();
    }

    /// <summary>Removes the things of a finished task, each while the player isn't looking at it. Otherwise,
    /// when he has smashed enough plates, the others would vanish before his eyes.</summary>
    static IEnumerator<Wait> TakeAway(SceneObject things)
    {
        foreach (var mark in things.AllInChildren<HintMark>())
            mark.Hide();
        while (true)
        {
            foreach (var thing in things.Children)
                if (thing.Active && !IsSeen(thing))
                    thing.Active = false;
            if (!things.Children.Any(thing => thing.Active))
                break;
            yield return Wait.Seconds(0.2f);
        }
        things.Active = false;
    }

    static bool IsSeen(SceneObject thing) =>
        Camera.Main is { } eye && thing.AllInChildren<Model>().Exists(model => eye.Sees(model.WorldBounds));

    public void EndIfDone()
    {
        if (Current != null || allTasksCompleted)
            return;
        allTasksCompleted = true;
        Teacher.StopAI();
        Ui.LevelCompleteUIScenerio();
    }
}
