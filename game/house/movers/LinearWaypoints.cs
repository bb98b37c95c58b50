/// <summary>One stop on the circuit of something that moves in straight lines.</summary>
public class LinearWaypoints : Component
{
    public float gizmoRadius = 1;
}
