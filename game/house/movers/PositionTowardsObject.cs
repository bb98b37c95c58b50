/// <summary>Moves towards its target while the target is within <see cref="offsetForMovement"/>.</summary>
public class PositionTowardsObject : Component
{
    public SceneObject? target;
    public float movementSpeed = 5,
        offsetForMovement;

    public IEnumerator<Wait> Movement()
    {
        while (target.Exists() && Vector3.Distance(Position, target.Position) <= offsetForMovement)
        {
            Position = Vector3.Lerp(Position, target.Position, Math.Clamp(movementSpeed * Time.Delta, 0, 1));
            yield return Wait.EndOfFrame;
        }
    }
}
