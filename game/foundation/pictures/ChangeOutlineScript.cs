/// <summary>Makes the outline round a thing swell and shrink, as on the flags of a flag hunt.</summary>
public class ChangeOutlineScript : Component
{
    public bool shouldAnimate;
    public float magnitude,
        speed,
        limit = 0.1f;

    protected override void OnFrame()
    {
        if (!shouldAnimate || limit <= 0 || Get<Model>() is not { } model)
            return;
        magnitude += Time.Delta * speed;
        model.OwnMaterial().Numbers["_Outline"] = limit - MathF.Abs(magnitude % (2 * limit) - limit);
    }
}
