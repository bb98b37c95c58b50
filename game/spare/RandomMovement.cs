/// <summary>Stores places that a thing could wander to, but moves nothing.</summary>
[Spare("Nothing reads what it stores")]
public class RandomMovement : Component
{
    public SceneObject?[] targetPoints = [];
}
