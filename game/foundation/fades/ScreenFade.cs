/// <summary>The fade that scenes ask for by name.</summary>
public class ScreenFade : FullScreenFade
{
    public static ScreenFade? instance
    {
        get => field.IfExists();
        private set;
    }

    public ScreenFade() => speedScale = 0.7f;

    protected override void OnWake() => instance = this;

    /// <summary>The picture appears. Nothing happens while another fade runs.</summary>
    public void FadeIn() => Fade(fadeInCurve);

    /// <summary>The picture is covered. Nothing happens while another fade runs.</summary>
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
            // It goes on while the game is paused, or the pause would lie in the dark.
            time += Time.RealDelta * speedScale;
            alpha = curve.At(time);
            Draw();
            yield return Wait.NextFrame;
        }
        isFading = false;
    }
}
