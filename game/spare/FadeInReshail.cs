/// <summary>Gradually clears a dark screen.</summary>
[Spare("The story's pictures slide by like pages")]
public class FadeInReshail : Component
{
    public Image? flash;

    /// <summary>How dark the screen is now, 0 to 1.</summary>
    public float inct = 1;

    public float startDelay,
        speed = 0.5f;

    /// <summary>A border that is shown before the screen begins to clear.</summary>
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
