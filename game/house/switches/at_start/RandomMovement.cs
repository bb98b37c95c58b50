public class RandomMovement : Component
{
    public SceneObject?[] targetPoints = [];
}
