/// <summary>The places in the cellar between which the rats scurry.</summary>
public class RatManager : Component
{
    public List<SceneObject?> pointsForMovement = [];
}
