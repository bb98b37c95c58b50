/// <summary>
/// Starts one shake of its object's position, rotation or scale each time the component is enabled,
/// reading the fields afresh, so a changed field counts from the next enabling.
/// </summary>
public enum ShakeType
{
    position,
    rotation,
    scale,
}

/// <summary>Shakes its object each time it is switched on; the shaking dies away.</summary>
public class ShakeTween : Component
{
    public ShakeType shakeType;
    /// <summary>
    /// waitForNextLoop is handed over as the tween's Delay.
    /// </summary>
    public float time,
        waitForNextLoop,
        speed;
    public Vector3 shakeMagnitude;
    public Ease EaseType = Ease.OutBounce;
    public LoopKind loopType;

    protected override void OnEnabled()
    {
        var options = new TweenOptions
        {
            Time = time,
            Speed = speed,
            Delay = waitForNextLoop,
            Ease = EaseType,
            Loop = loopType,
            Local = true,
        };
        // One kind runs at most; a value outside the enum starts no tween.
        if (shakeType == ShakeType.position)
            Tween.ShakePosition(Object, shakeMagnitude, options);
        else if (shakeType == ShakeType.rotation)
            Tween.ShakeRotation(Object, shakeMagnitude, options);
        else if (shakeType == ShakeType.scale)
            Tween.ShakeScale(Object, shakeMagnitude, options);
    }
}
