/// <summary>Gives her clothes a costume's colours when that costume is shown.</summary>
public class CostumeCloth : Component
{
    [Required]
    public Model body = null!;

    [Required]
    public Material cloth = null!;

    protected override void OnEnabled() => body.Material = cloth;
}
