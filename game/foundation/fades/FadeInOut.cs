/// <summary>A white flash, as of a camera.</summary>
public class FadeInOut : Component
{
    public Image? flash;

    /// <summary>How strong it is now.</summary>
    public float inc;

    public float startDelay = 2,
        speed = 5;

    /// <summary>Appears with the flash.</summary>
    public SceneObject? Border;

    protected override void OnStart() => Run(Flash());

    IEnumerator<Wait> Flash()
    {
        yield return Wait.Seconds(startDelay);
        Border.Switch(true);
        while (inc < 1)
        {
            Show(inc += Time.Delta * speed);
            yield return Wait.NextFrame;
        }
        yield return Wait.Seconds(0.4f);
        while (inc >= 0)
        {
            Show(inc -= Time.Delta * speed);
            yield return Wait.NextFrame;
        }
    }

    void Show(float alpha)
    {
        if (flash.Exists())
            flash.Color = Color.White.WithAlpha(alpha);
    }
}
