/// <summary>One task of the teacher's day. Its template is named like the task.</summary>
public class Task : WayPoint
{
    public TaskName taskName;
    public bool isIterative;
}
