/// <summary>One entry in the catalogue of the teacher's tasks. Its object is where the task is done.</summary>
public class TaskMeta : Component
{
    public TaskName taskName;

    /// <summary>The tasks that must come just before and just after this one.</summary>
    public TaskName previousTask = TaskName.None,
        nextTask = TaskName.None;

    /// <summary>Only a level's script may choose it.</summary>
    public bool isLevelSpecificTask;

    /// <summary>She may do it again in the same level.</summary>
    public bool isIterative;

    public bool IsInChain => previousTask != TaskName.None || nextTask != TaskName.None;
}
