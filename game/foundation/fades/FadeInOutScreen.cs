/// <summary>Covers the screen in steps, holds it for a moment and clears it, each time it is switched on.</summary>
public class FadeInOutScreen : Component
{
    const float Step = 0.05f;

    public Image? fadingImage;

    protected override void OnEnabled()
    {
        if (fadingImage.Exists()) Run(CoverAndClear(fadingImage));
    }

    static IEnumerator<Wait> CoverAndClear(Image image)
    {
        while (image.Color.A < 0.95f)
        {
            image.Color = image.Color.WithAlpha(image.Color.A + Step);
            yield return Wait.Seconds(Step);
        }
        yield return Wait.Seconds(0.5f);
        while (image.Color.A > 0)
        {
            image.Color = image.Color.WithAlpha(Math.Max(0, image.Color.A - Step));
            yield return Wait.Seconds(Step);
        }
    }
}
