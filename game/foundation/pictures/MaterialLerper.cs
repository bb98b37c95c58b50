/// <summary>Puts a new material on people or things and lets it show bit by bit, such as slime that spreads.</summary>
public class MaterialLerper : Component
{
    public SkinnedModel?[] rendererToLerpMaterial = [];
    public Material? materialToAssign;
    public float targetValue,
        currentFloat;

    /// <summary>Change a second.</summary>
    public float lerpingRatio;

    protected override void OnEnabled()
    {
        foreach (var model in rendererToLerpMaterial)
            if (model.Exists())
                model.Materials = Enumerable.Repeat(materialToAssign, Math.Max(1, model.Mesh?.Materials.Length ?? 0)).ToList();
    }

    protected override void OnFrame()
    {
        if (materialToAssign == null)
            return;
        var most = lerpingRatio * Time.Delta;
        currentFloat += Math.Clamp(targetValue - currentFloat, -most, most);
        materialToAssign.Numbers["_Blend"] = currentFloat;
        if (currentFloat >= targetValue)
            Enabled = false;
    }
}
