/// <summary>Marks models that share their light with another one. Light is traced for each of them here, so it has nothing to hand over.</summary>
[Spare("Light is added up for the whole house")]
public class LightmapScript : Component
{
    public Model? sourceMesh;
    public List<Model?> bakingMeshes = [];
}
