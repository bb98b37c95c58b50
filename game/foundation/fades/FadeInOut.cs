/// <summary>The white flash of the camera with which the player photographs the teacher's secret pictures.</summary>
public class FadeInOut : Component
{
    public Image? flash;

    /// <summary>The current brightness of the flash, 0 to 1.</summary>
    public float inc;

    public float startDelay = 2,
        speed = 5;

    /// <summary>A border that appears with the flash.</summary>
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
