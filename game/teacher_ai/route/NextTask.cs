/// <summary>Switched on, it makes a task the next step of the teacher's day.</summary>
public class NextTask : Component
{
    public TaskName task;

    protected override void OnEnabled()
    {
        if (World.Find<TaskManager>() is not { } day)
            return;
        var next = day.taskNumber + 1;
        day.SetLevelSpecificTasks([
            .. day.specificTasksInLevel.Where(t => t.taskNumberInSequence != next),
            new() { taskName = task, taskNumberInSequence = next },
        ]);
    }
}
