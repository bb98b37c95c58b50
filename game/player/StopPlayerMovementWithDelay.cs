using static InLevel;

/// <summary>Holds the player for a while when switched on.</summary>
public class StopPlayerMovementWithDelay : Component
{
    /// <summary>In seconds.</summary>
    public float delayToStop,
        stopDuration;

    protected override void OnEnabled() => Later(nameof(StopPlayerMovement), delayToStop);

    public void StopPlayerMovement()
    {
        Player.StopPlayerMovement();
        Later(nameof(ResumePlayerMovement), stopDuration);
    }

    public void ResumePlayerMovement() => Player.ResumePlayerMovement();
}
