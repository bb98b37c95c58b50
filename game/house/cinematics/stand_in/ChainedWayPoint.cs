/// <summary>A stop on the route that the teacher's stand-in takes in an end film.</summary>
public class ChainedWayPoint : WayPoint
{
    /// <summary>The next stop; null at the last one.</summary>
    public WayPoint? nextPointToMove;
}
