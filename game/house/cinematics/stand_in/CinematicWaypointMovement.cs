/// <summary>Moves the teacher's stand-in from stop to stop through an end film, until there is no next stop.</summary>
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
