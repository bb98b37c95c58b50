/// <summary>Makes the two prints of a step blink.</summary>
public class footstepsMaterialChanger : Component
{
    /// <summary>How many seconds the prints glow before they go dark for half a second.</summary>
    public float timebeforeBlink = 0.5f;

    public Material? simpleColor,
        glowColor;

    protected override void OnEnabled() => Run(nameof(blink));

    protected override void OnDisabled()
    {
        Stop(nameof(blink));
        Paint(simpleColor);
    }

    IEnumerator<Wait> blink()
    {
        while (true)
        {
            Paint(glowColor);
            yield return Wait.Seconds(timebeforeBlink);
            Paint(simpleColor);
            yield return Wait.Seconds(0.5f);
        }
    }

    void Paint(Material? color)
    {
        foreach (var print in Object.Children)
            print.Get<Model>()?.Material = color;
    }
}
