public class RatManager : Component
{
    public List<SceneObject?> pointsForMovement = [];
}
