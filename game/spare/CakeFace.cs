/*
 * Puts cake on a face or takes it off: both public methods go through Smear, which sets the
 * model's material and the splatter from one flag, so that the two stay in step.
 */
namespace Whiskrun;

/// <summary>Smears a face with cake, and wipes it clean again.</summary>
[Spare("Her mishaps are films, which put the cream on her face and wipe it off")]
public class CakeFace : Component
{
    [Required]
    public Model DameVorlaFace = null!;

    [Required]
    public Material FaceMaterial = null!,
        CakeMaterial = null!;

    [Required]
    public SceneObject CakeSplatter = null!;

    public void CakeFaceEnable() => Smear(true);

    public void CakeFaceDisable() => Smear(false);

    void Smear(bool isCaked)
    {
        DameVorlaFace.Material = isCaked ? CakeMaterial : FaceMaterial;
        CakeSplatter.Active = isCaked;
    }
}
