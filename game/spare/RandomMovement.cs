/// <summary>Keeps places that a thing could wander to; it moves nothing.</summary>
[Spare("It notes down what nobody reads")]
public class RandomMovement : Component
{
    public SceneObject?[] targetPoints = [];
}
