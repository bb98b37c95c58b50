using static InLevel;

/// <summary>
/// Decides what the teacher does next: the steps of the level's script, and between them any suitable task near the player.
/// </summary>
public class TaskManager : Component
{
    /// <summary>How far from the player her random tasks can be, in metres. The harder the level, the nearer she stays.</summary>
    public float maxDistanceFromPlayer = 100;

    /// <summary>The current step of the level's script; a chain of tasks counts as one.</summary>
    public int taskNumber;

    public List<TaskMeta> allTasksMeta = [];
    public List<EnemyTasksInLevel> specificTasksInLevel = [];

    /// <summary>The tasks whose places she has reached, in order.</summary>
    [Fresh]
    public List<Task> trackOfDoneTasks = [];

    /// <summary>Tasks that can still be drawn at random.</summary>
    [Fresh]
    public List<TaskMeta> temporaryAllTaskMeta = [];

    public TaskMeta? taskToSend;

    readonly Dictionary<TaskName, TaskMeta> byName = [];
    Task? last;

    /// A random task that she does once the level's script has none for her. It is drawn early, so that the help can foresee it.
    TaskMeta? drawn;

    protected override void OnStart() => Index();

    void Index()
    {
        if (byName.Count > 0)
            return;
        foreach (var meta in allTasksMeta)
            byName.TryAdd(meta.taskName, meta);
        // Random draws cross tasks out of this copy, so that the full list stays complete.
        temporaryAllTaskMeta = [.. allTasksMeta];
    }

    public Task? GetNextTask()
    {
        Index();
        var done = trackOfDoneTasks.Count > 0 ? trackOfDoneTasks[^1] : null;
        taskToSend = done == null ? null : Successor(done.taskName);
        var step = taskToSend == null ? Scripted() : null;
        if (step?.point is { } own)
        {
            var copy = own.Object.Clone(Object);
            copy.Active = true;
            return last = copy.Get<Task>();
        }
        taskToSend ??= (step == null ? null : Named(step.taskName)) ?? TakeDrawn(done);
        taskToSend = BeginningOf(taskToSend, done);

        if (taskToSend != null && Resources.Clone("Tasks/" + taskToSend.taskName, Object)?.Get<Task>() is { } next)
        {
            drawn ??= Draw(next);
            return last = next;
        }
        Log.Error($"The teacher has nothing to do in level {Constant.CurrLevel}: there is no template \"Tasks/{taskToSend?.taskName}\"");
        return last;
    }

    /// <summary>Where she goes after the task that she has now.</summary>
    public SceneObject? NextPlace
    {
        get
        {
            if (last.Exists() && Successor(last.taskName) is { } successor)
                return successor.Object;
            var step = specificTasksInLevel.Find(t => t.taskNumberInSequence == taskNumber + 1);
            return step?.point?.Object ?? BeginningOf(step == null ? drawn : Named(step.taskName), last.IfExists())?.Object;
        }
    }

    /// <summary>If the task belongs to a chain that she hasn't begun, returns the first task of the chain.</summary>
    TaskMeta? BeginningOf(TaskMeta? task, Task? done) =>
        task is { previousTask: not TaskName.None } && task.previousTask != done?.taskName ? Named(task.previousTask) ?? task : task;

    /// <summary>Returns the task that was drawn early, unless it no longer suits her.</summary>
    TaskMeta? TakeDrawn(Task? done)
    {
        var early = drawn;
        drawn = null;
        return early != null && Suits(early, done) ? early : Draw(done);
    }

    TaskMeta? Draw(Task? done) => Drawn(done) ?? Nearest(done);

    TaskMeta? Named(TaskName name) => byName.GetValueOrDefault(name);

    TaskMeta? Successor(TaskName done) => Named(done) is { nextTask: not TaskName.None } meta ? Named(meta.nextTask) : null;

    EnemyTasksInLevel? Scripted()
    {
        taskNumber++;
        return specificTasksInLevel.Find(t => t.taskNumberInSequence == taskNumber);
    }

    /// <summary>Draws tasks at random until one suits.
    /// Crosses out those that can never be chosen at random, which also shortens the search.</summary>
    TaskMeta? Drawn(Task? done)
    {
        for (var i = 0; i < temporaryAllTaskMeta.Count; i++)
        {
            var at = Chance.Between(0, temporaryAllTaskMeta.Count);
            var drawn = temporaryAllTaskMeta[at];
            if (IsInScript(drawn) || drawn.IsInChain || drawn.isLevelSpecificTask && done == null)
            {
                temporaryAllTaskMeta.RemoveAt(at);
                continue;
            }
            if (Suits(drawn, done) && IsNear(drawn))
                return drawn;
        }
        return null;
    }

    /// <summary>Used when the random choice found no task, perhaps because they are all far away, so that she never stands idle.</summary>
    TaskMeta? Nearest(Task? done)
    {
        var fitting = allTasksMeta.Where(m => !IsInScript(m) && !m.IsInChain).ToList();
        return fitting.Where(m => Suits(m, done)).MinBy(Distance)
            ?? fitting.Where(m => m.isIterative).MinBy(Distance)
            ?? (done == null ? null : Named(done.taskName));
    }

    bool IsInScript(TaskMeta meta) => specificTasksInLevel.Exists(t => t.taskName == meta.taskName);

    bool Suits(TaskMeta meta, Task? done) =>
        !meta.isLevelSpecificTask && meta.taskName != done?.taskName && (meta.isIterative || !CheckTaskExistInDone(meta));

    bool IsNear(TaskMeta meta) => Distance(meta) < maxDistanceFromPlayer - 2 * Hub.enemyAI.enemyAI_Level;

    static float Distance(TaskMeta meta) => Vector3.Distance(meta.Position, Player.Position);

    public bool CheckTaskPrefNearPlayerOnAILevelBase() => taskToSend != null && IsNear(taskToSend);

    public void SetLevelSpecificTasks(List<EnemyTasksInLevel> tasks) => specificTasksInLevel = tasks;

    public void UpdateDoneTasksList(Task task) => trackOfDoneTasks.Add(task);

    public int GetTaskNumberInSequence(Task task) => trackOfDoneTasks.IndexOf(task);

    public int GetNumberOfTasksDone() => trackOfDoneTasks.Count;

    public bool CheckTaskExistInDone(TaskMeta meta) => trackOfDoneTasks.Exists(t => t.taskName == meta.taskName);
}
