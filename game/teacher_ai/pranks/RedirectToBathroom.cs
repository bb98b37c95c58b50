/// <summary>She washes her hair, and it has changed.</summary>
public class RedirectToBathroom : RedirectToMe
{
    public Material? coloredHairMaterial;

    public override void ActionOnReach()
    {
        if (neighbourController?.secondaryCamera is { } camera)
            camera.Active = false;
        if (neighbourController?.bodyMesh is { } body && coloredHairMaterial != null)
            body.Material = coloredHairMaterial;
        base.ActionOnReach();
    }
}
