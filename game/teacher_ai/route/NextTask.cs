using static InLevel;

/// <summary>Switched on, it makes a task the next step of the teacher's day, and she soon leaves the one at hand for it.</summary>
public class NextTask : Component
{
    public TaskName task;

    /// <summary>The level's own point for it.</summary>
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
