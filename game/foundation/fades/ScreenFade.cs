/// <summary>Darkens and clears the screen in the cat game and at school. Other components use it through <see cref="instance"/>.</summary>
public class ScreenFade : FullScreenFade
{
    public static ScreenFade? instance
    {
        get => field.IfExists();
        private set;
    }

    public ScreenFade() => speedScale = 0.7f;

    protected override void OnWake() => instance = this;

    /// <summary>Uncovers the picture. Does nothing while another fade is running.</summary>
    public void FadeIn() => Fade(fadeInCurve);

    /// <summary>Covers the picture. Does nothing while another fade is running.</summary>
    public void FadeOut() => Fade(fadeOutCurve);

    void Fade(FadeCurve curve)
    {
        if (!isFading)
            Run(Steps(curve));
    }

    IEnumerator<Wait> Steps(FadeCurve curve)
    {
        isFading = true;
        for (var time = 0f; time < 1; )
        {
            // Uses real time; otherwise a pause during the fade would leave the screen dark.
            time += Time.RealDelta * speedScale;
            alpha = curve.At(time);
            Draw();
            yield return Wait.NextFrame;
        }
        isFading = false;
    }
}
