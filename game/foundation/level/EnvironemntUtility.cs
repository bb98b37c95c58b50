/// <summary>Lets levels find things that belong to the scene, such as a broken chair.</summary>
public class EnvironemntUtility : Component
{
    public List<SceneObject> objectsWithoutMaterials = [];

    /// <summary>The broken chair that is shown after one has given way under the teacher.</summary>
    public SceneObject? brokenChair;
}
