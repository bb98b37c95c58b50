using static InLevel;

/// <summary>Makes her almost stand still while this is on.</summary>
public class SlowNeighbour : Component
{
    public float NeighbourSpeed = 0.1f;

    protected override void OnEnabled() => Hub.wayPointMovement.SetNeighbourMoveSpeed(NeighbourSpeed);

    protected override void OnDisabled() => Hub.wayPointMovement.RevertNeighbourMoveSpeed();
}
