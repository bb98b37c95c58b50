/// <summary>A picture that pulses. If it ignores the game's clock, it also switches between two sprites,
/// to invite a tap even while the game is paused.</summary>
[Spare("Pops makes popups and prizes appear")]
public class TransitionScale1 : BaseTween
{
    static readonly Color called = "43FF00";

    /// <summary>
    /// startTween scales towards `from` and ResetScale towards `to`, so both are targets and the
    /// size set in the scene is where the first tween begins.
    /// </summary>
    public Vector3 from,
        to;
    public float duration = 1,
        delay;
    public LoopKind Looptype = LoopKind.Loop;
    public Ease easing = Ease.InQuad;
    public bool runOnStart = true,
        isIgnoreTimeScale;
    public Picture? One,
        two;

    protected override void OnEnabled()
    {
        if (runOnStart)
            startTween();
    }

    /// <summary>
    /// Heads for `to` in 0.1 seconds whatever duration says, and leaves RealTime unset even if
    /// isIgnoreTimeScale is on.
    /// </summary>
    protected override void OnDisabled() =>
        Tween.Scale(
            Object,
            to,
            new()
            {
                Time = 0.1f,
                Ease = easing,
                Loop = Looptype,
            }
        );

    public void startTween()
    {
        // The real-time pulse has two legs that name each other as the next call: startTween shows
        // One and waits for delay, ResetScale shows two and doesn't wait. The other branch leaves
        // picture and colour alone.
        if (isIgnoreTimeScale)
            Pulse(One, called, from, delay, nameof(ResetScale));
        else
            Tween.Scale(
                Object,
                from,
                new()
                {
                    Time = duration,
                    Delay = delay,
                    Ease = easing,
                    Loop = Looptype,
                }
            );
    }

    public void ResetScale() => Pulse(two, Color.White, to, 0, nameof(startTween));

    /// <summary>
    /// `next` is looked up by name on this component, so it must name one of its methods.
    /// </summary>
    void Pulse(Picture? picture, Color color, Vector3 scale, float wait, string next)
    {
        // An object without an Image still changes its size.
        if (Get<Image>() is { } image)
        {
            image.Picture = picture;
            image.Color = color;
        }
        Tween.Scale(
            Object,
            scale,
            new()
            {
                Time = duration,
                Delay = wait,
                Ease = easing,
                Loop = Looptype,
                RealTime = true,
                ThenCall = (this, next),
            }
        );
    }
}
