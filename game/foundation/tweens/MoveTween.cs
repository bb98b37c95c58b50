/// <summary>Slides its object from one place to another each time it is switched on, as pop-ups and tray items do.</summary>
public class MoveTween : Component
{
    /// <summary>If true, the object jumps to its start before it moves. In reverse, it always begins at the end.</summary>
    public bool shouldResetStartPos;

    public bool reverse;
    public bool ignoreTimeScale = true;

    /// <summary>Seconds that the move takes, and seconds to wait before each move.</summary>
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
