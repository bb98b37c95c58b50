/// <summary>Makes a picture of fireworks scroll across a surface.</summary>
public class Animate_GH_Fireworks : Component
{
    public Material? materialForAnimating;
    public float newVal;

    protected override void OnFrame()
    {
        newVal += Time.Delta;
        if (materialForAnimating != null)
            materialForAnimating.PictureOffset = new(newVal, 0);
    }
}
