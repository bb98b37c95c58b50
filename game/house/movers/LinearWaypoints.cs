public class LinearWaypoints : Component
{
    public float gizmoRadius = 1;
}
