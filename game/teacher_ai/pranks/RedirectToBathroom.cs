/// <summary>The teacher washes her hair, and it comes out a different colour.</summary>
public class RedirectToBathroom : RedirectToMe
{
    [Required]
    public Material coloredHairMaterial = null!;

    public override void ActionOnReach()
    {
        neighbourController.secondaryCamera.Active = false;
        neighbourController.bodyMesh.Material = coloredHairMaterial;
        base.ActionOnReach();
    }
}
