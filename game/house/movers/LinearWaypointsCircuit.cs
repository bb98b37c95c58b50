/// <summary>The circuit of something that moves in straight lines from stop to stop.</summary>
public class LinearWaypointsCircuit : Component
{
    public List<LinearWaypoints> wayPoints = [];
    public bool drawGizmos;
}
