/// <summary>Slides its object from one place to another each time it is switched on; pop-ups and tray items come in that way.</summary>
public class MoveTween : Component
{
    /// <summary>Jumps to the start first. Played backwards it always begins at the end.</summary>
    public bool shouldResetStartPos;

    public bool reverse;
    public bool ignoreTimeScale = true;

    /// <summary>Seconds of the way, and of the wait before each run of it.</summary>
    public float time,
        waitForNextLoop;

    public Vector3 StartPos,
        EndPos;
    public Ease EaseType = Ease.OutBounce,
        EaseTypeReverse = Ease.OutBounce;
    public LoopKind loopType;

    protected override void OnEnabled()
    {
        if (reverse)
            Object.LocalPosition = EndPos;
        else if (shouldResetStartPos)
            Object.LocalPosition = StartPos;
        Tween.Move(
            Object,
            reverse ? StartPos : EndPos,
            new()
            {
                Time = time,
                Delay = waitForNextLoop,
                Ease = reverse ? EaseTypeReverse : EaseType,
                Loop = loopType,
                RealTime = ignoreTimeScale,
                Local = true,
            }
        );
    }
}
