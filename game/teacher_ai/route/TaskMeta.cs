/// <summary>One entry in the catalogue of the teacher's tasks. Its object stands where she does the task.</summary>
public class TaskMeta : Component
{
    public TaskName taskName;

    /// <summary>The tasks that must come just before and just after this one.</summary>
    public TaskName previousTask = TaskName.None,
        nextTask = TaskName.None;

    /// <summary>True if only a level's script may choose this task.</summary>
    public bool isLevelSpecificTask;

    /// <summary>True if she may do this task again in the same level.</summary>
    public bool isIterative;

    public bool IsInChain => previousTask != TaskName.None || nextTask != TaskName.None;
}
