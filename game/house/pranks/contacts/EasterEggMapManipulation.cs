/// <summary>She waits while the player studies the map.</summary>
public class EasterEggMapManipulation : Component
{
    static readonly Color red = new(1, 0, 0),
        green = new(0, 1, 0);

    protected override void OnEnabled() => GameManager.Instance?.wayPointMovement?.SetNeighbourMoveSpeed(0.1f);

    protected override void OnDisabled() => GameManager.Instance?.wayPointMovement?.RevertNeighbourMoveSpeed();

    public void Button1(Image image) => image.Color = image.Color == red ? green : red;
}
