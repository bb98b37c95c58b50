/// <summary>Marks models that share their light with another model.
/// The light of each model is worked out separately here, so there is nothing to share.</summary>
[Spare("The light is worked out for the whole house at once")]
public class LightmapScript : Component
{
    public Model? sourceMesh;
    public List<Model?> bakingMeshes = [];
}
