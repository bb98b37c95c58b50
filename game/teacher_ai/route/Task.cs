/// <summary>One task of the teacher's day. Its template has the same name.</summary>
public class Task : WayPoint
{
    public TaskName taskName;
    public bool isIterative;
}
