/// <summary>A string of glue, gum or sausages between two people. It stretches from where it hangs to the other end,
/// and gets thinner as it gets longer.</summary>
public class StretchesTo : Component
{
    const float Thickest = 1.1f;

    [Required]
    public SceneObject end = null!;

    /// <summary>The original length of the model along +z.</summary>
    public float length = 1;

    protected override void OnLateFrame()
    {
        var way = Object.Parent!.ToLocalPoint(end.Position) - Object.LocalPosition;
        var stretch = MathF.Max(0.1f, way.Length() / length);
        var thickness = MathF.Min(Thickest, 1 / MathF.Sqrt(stretch));
        Object.LocalRotation = Turn.Towards(way);
        Object.LocalScale = new(thickness, thickness, stretch);
    }
}
