using static InLevel;

/// <summary>Shakes the player's camera some time after it is switched on.</summary>
public class ShakePlayerCamera : Component
{
    /// <summary>In seconds.</summary>
    public float delayBeforeShake,
        shakingDuration = 2;

    protected override void OnEnabled() => Later(nameof(Shake), delayBeforeShake);

    void Shake() => Hub.ShakeCameraForTime(shakingDuration);
}
