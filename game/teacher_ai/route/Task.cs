/// <summary>One task of the teacher's day. It is a copy of the template "Tasks/" + <see cref="taskName"/>.</summary>
public class Task : WayPoint
{
    public TaskName taskName;
    public bool isIterative;
}
