/// <summary>Fades the picture in or out whenever this component is switched on, for example as the view changes.</summary>
public class CameraFade : FullScreenFade
{
    public bool isFadeIn = true;

    FadeCurve activeCurve;
    float time;

    protected override void OnEnabled()
    {
        activeCurve = isFadeIn ? fadeInCurve : fadeOutCurve;
        time = 0;
        isFading = true;
        alpha = activeCurve.From;
        Draw();
    }

    protected override void OnFrame()
    {
        if (!isFading)
            return;
        time += Time.Delta * speedScale;
        alpha = activeCurve.At(time);
        Draw();
        isFading = time < 1;
    }
}
