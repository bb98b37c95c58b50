/// <summary>Gives people or things a new material whose colour shows bit by bit, like spreading slime.</summary>
public class MaterialLerper : Component
{
    const string Blend = "_Blend";

    public Model?[] rendererToLerpMaterial = [];
    public Material? materialToAssign;
    public float targetValue,
        currentFloat;

    /// <summary>How much the value changes per second.</summary>
    public float lerpingRatio;

    protected override void OnEnabled()
    {
        materialToAssign?.Numbers[Blend] = currentFloat;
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
        materialToAssign.Numbers[Blend] = currentFloat;
        if (currentFloat >= targetValue)
            Enabled = false;
    }
}
