/// <summary>Grows or shrinks its object each time it is switched on.</summary>
[Spare("Pops makes popups and prizes appear")]
public class ScaleTween : Component
{
    public bool shouldResetStartScale;
    public Vector3 startScale,
        endScale;
    public Ease EaseType = Ease.OutBounce;
    public LoopKind loopType;
    public float time;
    public bool ignoreTimeScale;

    protected override void OnEnabled() => Begin(shouldResetStartScale, ignoreTimeScale);

    /// <summary>Plays the tween again from the start, even while the game is paused.</summary>
    public void AdjustScale() => Begin(reset: true, realTime: true);

    void Begin(bool reset, bool realTime)
    {
        if (reset)
            Object.LocalScale = startScale;
        Tween.Scale(
            Object,
            endScale,
            new()
            {
                Time = time,
                Ease = EaseType,
                Loop = loopType,
                RealTime = realTime,
            }
        );
    }
}
