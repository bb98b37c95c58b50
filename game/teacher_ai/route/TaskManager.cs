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
        taskToSend ??= (step == null ? null : Named(step.taskName)) ?? Drawn(done) ?? Nearest(done);

        // A chain of tasks has to start at its beginning.
        if (taskToSend is { previousTask: not TaskName.None } && taskToSend.previousTask != done?.taskName)
            taskToSend = Named(taskToSend.previousTask) ?? taskToSend;

        if (taskToSend != null && Resources.Clone("Tasks/" + taskToSend.taskName, Object)?.Get<Task>() is { } next)
            return last = next;
        Log.Error($"The teacher has nothing to do in level {Constant.CurrLevel}: there is no template \"Tasks/{taskToSend?.taskName}\"");
        return last;
    }

    /// <summary>Where the level's script sends her next; null if it doesn't say.</summary>
    public SceneObject? NextPlace =>
        specificTasksInLevel.Find(t => t.taskNumberInSequence == taskNumber + 1) is { } step
            ? step.point?.Object ?? Named(step.taskName)?.Object
            : null;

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
