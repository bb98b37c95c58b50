/// <summary>Holds things that belong to the scene, not to a level: objects without a material of their own, and a broken chair.</summary>
public class EnvironemntUtility : Component
{
    public List<SceneObject> objectsWithoutMaterials = [];

    /// <summary>The broken chair that is shown after one has given way under the teacher.</summary>
    public SceneObject? brokenChair;
}
