/// <summary>Lists the scene's objects that have no material of their own, and holds its broken chair.</summary>
public class EnvironemntUtility : Component
{
    public List<SceneObject> objectsWithoutMaterials = [];

    /// <summary>The broken chair that is shown after one has given way under the teacher.</summary>
    public SceneObject? brokenChair;
}
