/// <summary>Hides a change of place in a film: when switched on, covers the screen step by step, then clears it again.</summary>
public class FadeInOutScreen : Component
{
    const float Step = 0.05f;

    public Image? fadingImage;

    public Color color;

    protected override void OnEnabled()
    {
        if (fadingImage.Exists())
            Run(CoverAndClear(fadingImage));
    }

    IEnumerator<Wait> CoverAndClear(Image image)
    {
        for (color = image.Color; color.A < 0.95f; )
        {
            image.Color = color = color.WithAlpha(color.A + Step);
            yield return Wait.Seconds(Step);
        }
        yield return Wait.Seconds(0.5f);
        for (color = image.Color; color.A > 0; )
        {
            image.Color = color = color.WithAlpha(Math.Max(0, color.A - Step));
            yield return Wait.Seconds(Step);
        }
    }
}
