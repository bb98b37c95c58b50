/// <summary>One step of the teacher's day in a level, numbered from 1.</summary>
public class EnemyTasksInLevel
{
    public TaskName taskName;
    public int taskNumberInSequence;

    /// <summary>The level's own point, in place of the template of that name.</summary>
    public Task? point;
}
