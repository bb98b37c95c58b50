/// <summary>Turns its object each time it is switched on.</summary>
public class RotateTween : Component
{
    public bool shouldResetStartRotation;
    public Vector3 startRotation,
        endRotation;
    public Ease EaseType = Ease.OutBounce;
    public LoopKind loopType;
    public float time;

    /// <summary>If true, each turn takes a different random time, so that several objects fall out of step.</summary>
    public bool randomizeTime;

    protected override void OnEnabled()
    {
        if (randomizeTime)
            time = Chance.Between(time / 2, time + 1);
        if (shouldResetStartRotation)
            Object.LocalAngles = startRotation;
        Tween.Rotate(
            Object,
            endRotation,
            new()
            {
                Time = time,
                Ease = EaseType,
                Loop = loopType,
                Local = true,
            }
        );
    }
}
