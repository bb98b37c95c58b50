/// <summary>She stands still while this is on.</summary>
public class SlowNeighbour : Component
{
    public float NeighbourSpeed = 0.1f;

    protected override void OnEnabled() => GameManager.Instance?.wayPointMovement?.SetNeighbourMoveSpeed(NeighbourSpeed);

    protected override void OnDisabled() => GameManager.Instance?.wayPointMovement?.RevertNeighbourMoveSpeed();
}
