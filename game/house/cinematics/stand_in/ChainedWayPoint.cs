/// <summary>A stop on the way of the teacher's stand-in in an end film.</summary>
public class ChainedWayPoint : WayPoint
{
    /// <summary>The next stop; null at the last one.</summary>
    public WayPoint? nextPointToMove;
}
