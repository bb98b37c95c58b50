using static InLevel;

/// <summary>Slows the teacher almost to a standstill while this panel is open, so that the player has time to think.</summary>
public class HoldsTeacher : Component
{
    protected override void OnEnabled() => Hub.wayPointMovement.SetNeighbourMoveSpeed(0.1f);

    protected override void OnDisabled() => Hub.wayPointMovement.RevertNeighbourMoveSpeed();
}
