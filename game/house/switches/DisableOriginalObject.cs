/// <summary>Hides the thing in the house that this object replaces.</summary>
public class DisableOriginalObject : Component
{
    public Model? OriginalObjectMesh;
    public Collider? OriginalObjectCollider;

    protected override void OnEnabled()
    {
        if (OriginalObjectMesh.Exists())
            OriginalObjectMesh.Enabled = false;
        if (OriginalObjectCollider.Exists())
            OriginalObjectCollider.Enabled = false;
    }
}
