using static InLevel;

/// <summary>A panel that is so much to think about that the teacher waits while it is open.</summary>
public class HoldsTeacher : Component
{
    protected override void OnEnabled() => Hub.wayPointMovement.SetNeighbourMoveSpeed(0.1f);

    protected override void OnDisabled() => Hub.wayPointMovement.RevertNeighbourMoveSpeed();
}
