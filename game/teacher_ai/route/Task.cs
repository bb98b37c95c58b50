/// <summary>One task of the teacher's day. It is a copy of the template "Tasks/" + <see cref="taskName"/>.</summary>
public class Task : WayPoint
{
    /// <summary>A task that takes this many seconds or more goes on until a prank calls her away.</summary>
    public const int Endless = 600;

    public TaskName taskName;
    public bool isIterative;
}
