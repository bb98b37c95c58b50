public class LinearWaypointsCircuit : Component
{
    public List<LinearWaypoints> wayPoints = [];
    public bool drawGizmos;
}
