/// <summary>The stops on the round of something that moves in straight lines, in order.</summary>
public class LinearWaypointsCircuit : Component
{
    public List<LinearWaypoints> wayPoints = [];
    public bool drawGizmos;
}
