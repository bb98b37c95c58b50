/// <summary>Makes slime visible, or nearly invisible.</summary>
public class EnableSlimeEffect : Component
{
    public float opacityValue = 1;
    public List<Material> slimeMaterials = [];

    protected override void OnEnabled()
    {
        foreach (var slime in slimeMaterials)
            slime.Numbers["_Opacity"] = opacityValue;
    }
}
