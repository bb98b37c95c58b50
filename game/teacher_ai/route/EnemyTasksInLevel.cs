/// <summary>One step of the teacher's day in a level, numbered from 1.</summary>
public class EnemyTasksInLevel
{
    public TaskName taskName;
    public int taskNumberInSequence;

    /// <summary>The level's own place for the task. It replaces the template with the task's name.</summary>
    public Task? point;
}
