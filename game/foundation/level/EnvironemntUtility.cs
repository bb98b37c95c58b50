/// <summary>Lists objects in the scene that have no material of their own.</summary>
public class EnvironemntUtility : Component
{
    public List<SceneObject> objectsWithoutMaterials = [];

    /// <summary>Takes the place of a chair that broke under the teacher.</summary>
    public SceneObject? brokenChair;
}
