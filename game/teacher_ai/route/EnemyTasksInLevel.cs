/// <summary>One step of the teacher's day in a level, numbered from 1.</summary>
public class EnemyTasksInLevel
{
    public TaskName taskName;
    public int taskNumberInSequence;

    /// <summary>A place that the level brings for this task. If null, the template named after the task is used.</summary>
    public Task? point;
}
