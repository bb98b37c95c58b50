/// <summary>One step of the teacher's day in a level, numbered from 1.</summary>
public class EnemyTasksInLevel
{
    public TaskName taskName;
    public int taskNumberInSequence;
}
