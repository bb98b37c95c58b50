/// <summary>A screen that comes out of the dark.</summary>
[Spare("The story's pictures slide by like pages")]
public class FadeInReshail : Component
{
    public Image? flash;

    /// <summary>How dark it is now.</summary>
    public float inct = 1;

    public float startDelay,
        speed = 0.5f;

    /// <summary>Appears at once.</summary>
    public SceneObject? Border;

    protected override void OnStart() => Run(Clear());

    IEnumerator<Wait> Clear()
    {
        Border.Switch(true);
        while (inct >= 0 && flash.Exists())
        {
            inct -= Time.Delta * speed;
            flash.Color = Color.Black.WithAlpha(Math.Max(0, inct));
            yield return Wait.NextFrame;
        }
    }
}
