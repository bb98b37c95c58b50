/// <summary>The stops of such a round, in their order.</summary>
public class LinearWaypointsCircuit : Component
{
    public List<LinearWaypoints> wayPoints = [];
    public bool drawGizmos;
}
