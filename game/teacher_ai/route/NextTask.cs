using static InLevel;

/// <summary>
/// When this is switched on, the task becomes the next step of the teacher's day, and she soon leaves her current one for it.
/// </summary>
public class NextTask : Component
{
    public TaskName task;

    /// <summary>The level's own place for this task, or null for the usual one.</summary>
    public Task? point;

    public float setsOutAfter = 2;

    protected override void OnEnabled()
    {
        if (World.Find<TaskManager>() is not { } day)
            return;
        var next = day.taskNumber + 1;
        day.SetLevelSpecificTasks([
            .. day.specificTasksInLevel.Where(t => t.taskNumberInSequence != next),
            new()
            {
                taskName = task,
                taskNumberInSequence = next,
                point = point,
            },
        ]);
        Hub.wayPointMovement.CutTaskShort(setsOutAfter);
    }
}
