/// <summary>Keeps places that a thing could wander to; it moves nothing.</summary>
public class RandomMovement : Component
{
    public SceneObject?[] targetPoints = [];
}
