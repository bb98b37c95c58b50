using static InLevel;

/// <summary>A panel with so much to think about that the teacher almost stops while it is open.</summary>
public class HoldsTeacher : Component
{
    protected override void OnEnabled() => Hub.wayPointMovement.SetNeighbourMoveSpeed(0.1f);

    protected override void OnDisabled() => Hub.wayPointMovement.RevertNeighbourMoveSpeed();
}
