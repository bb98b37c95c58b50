/// <summary>Sets how opaque slime is, such as the jelly in the teacher's bath.</summary>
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
