/// <summary>She washes her hair, and it has changed.</summary>
public class RedirectToBathroom : RedirectToMe
{
    public Material? coloredHairMaterial;

    public override void ActionOnReach()
    {
        neighbourController.secondaryCamera.Active = false;
        if (coloredHairMaterial != null)
            neighbourController.bodyMesh.Material = coloredHairMaterial;
        base.ActionOnReach();
    }
}
