namespace badStundent;

/// <summary>Makes a button pulse after it has been shown for a long time.</summary>
public class ScaleAnim : global::ScaleAnim
{
    float calmFor = 20;

    protected override void OnEnabled()
    {
        if (calmFor <= 0)
            base.OnEnabled();
    }

    protected override void OnFrame()
    {
        if (calmFor > 0 && (calmFor -= Time.Delta) <= 0)
            base.OnEnabled();
    }
}
