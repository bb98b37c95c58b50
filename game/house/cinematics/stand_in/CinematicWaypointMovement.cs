/// <summary>Moves the stand-in from stop to stop until the chain ends.</summary>
public class CinematicWaypointMovement : StandInMovement
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.WayPoint || other.Get<ChainedWayPoint>() is not { } stop)
            return;
        Arrive(stop, other);
        if (stop.nextPointToMove.Exists())
            Run(MoveToNextWaypoint(stop.nextPointToMove, stop.timeForDoingTask));
    }
}
