/// <summary>Lists models that were meant to copy the light of another model. Nothing reads the list.</summary>
[Spare("The light is worked out for the whole house at once")]
public class LightmapScript : Component
{
    public Model? sourceMesh;
    public List<Model?> bakingMeshes = [];
}
