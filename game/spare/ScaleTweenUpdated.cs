/// <summary>Grows or shrinks its object when switched on, and can bring it back afterwards.</summary>
[Spare("Pops makes popups and prizes appear")]
public class ScaleTweenUpdated : Component
{
    /// <summary>If true, the object returns from the end scale to the start scale. That takes <see cref="timeToReset"/> seconds.</summary>
    public bool shouldResetStartScale;

    public Vector3 startScale,
        endScale;
    public Ease EaseType = Ease.OutBounce;
    public LoopKind loopType;
    public float time,
        timeToReset,
        delay;
    public bool ignoreTimeScale;

    protected override void OnEnabled() =>
        Tween.Scale(
            Object,
            endScale,
            new()
            {
                Time = time,
                Delay = delay,
                Ease = EaseType,
                Loop = loopType,
                RealTime = ignoreTimeScale,
                ThenCall = (this, nameof(ResetScale)),
            }
        );

    public void ResetScale()
    {
        if (shouldResetStartScale)
            Tween.Scale(
                Object,
                startScale,
                new()
                {
                    Time = timeToReset,
                    Ease = EaseType,
                    Loop = loopType,
                    RealTime = true,
                }
            );
    }
}
