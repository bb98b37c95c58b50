/// <summary>The places in the cellar that the rats scurry between.</summary>
public class RatManager : Component
{
    public List<SceneObject?> pointsForMovement = [];
}
