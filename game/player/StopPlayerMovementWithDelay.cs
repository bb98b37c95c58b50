using static InLevel;

/// <summary>Stops the player from walking for a while when switched on.</summary>
public class StopPlayerMovementWithDelay : Component
{
    /// <summary>Seconds until he is stopped, and for how long.</summary>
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
