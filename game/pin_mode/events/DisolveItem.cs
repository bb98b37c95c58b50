namespace PullTheString;

/// <summary>Makes everything with one material fade away, and restores the material when this component is disabled.</summary>
public class DisolveItem : Component
{
    const string Left = "_Scan";

    [Required]
    public Material mat = null!;
    public float delay;
    public float speed = 1;

    protected override void OnStart() => Run(Dissolve());

    IEnumerator<Wait> Dissolve()
    {
        yield return Wait.Seconds(delay);
        for (var left = 1f; ; left -= Time.Delta * speed)
        {
            mat.Numbers[Left] = left;
            yield return Wait.NextFrame;
        }
    }

    protected override void OnDisabled() => mat.Numbers[Left] = 1;
}
