/// <summary>Fades a widget once from one opacity to another. Both are numbers from 0 to 255.</summary>
[Spare("The story's pictures slide by like pages")]
public class FadeGraphic : Component
{
    public Widget? targetGraphic;
    public int initialAlphaValue = 255,
        finalAlphaValue;

    /// <summary>If true, the fade begins at the widget's current opacity.</summary>
    public bool getCurrentAlphaValue;

    public float fadeDuration = 1,
        delayBeforeFade;
    public bool disableObjectAfterFade;

    protected override void OnStart()
    {
        targetGraphic ??= Get<Widget>();
        if (targetGraphic == null)
            return;
        // Opacity runs from 0 to 1 in the colour but from 0 to 255 here. The cast drops the
        // fraction, so 0.5 becomes 127.
        if (getCurrentAlphaValue)
            initialAlphaValue = (int)(targetGraphic.Color.A * 255);
        Run(Fade(targetGraphic));
    }

    IEnumerator<Wait> Fade(Widget widget)
    {
        // The widget keeps its own opacity during the delay and takes on the initial one only
        // afterwards.
        yield return Wait.Seconds(delayBeforeFade);
        float from = initialAlphaValue / 255f,
            to = finalAlphaValue / 255f;
        SetAlpha(from);
        // With the default values, 0.25 seconds into the fade the opacity is 1 + (0 - 1) * 0.25 =
        // 0.75. A duration of 0 skips the loop, which also avoids dividing by zero.
        for (var passed = 0f; passed < fadeDuration; )
        {
            yield return Wait.NextFrame;
            passed += Time.Delta;
            SetAlpha(from + (to - from) * Math.Clamp(passed / fadeDuration, 0, 1));
        }
        // Sets the final opacity even when the loop never ran.
        SetAlpha(to);
        if (disableObjectAfterFade)
            Object.Active = false;

        void SetAlpha(float alpha) => widget.Color = widget.Color.WithAlpha(alpha);
    }
}
