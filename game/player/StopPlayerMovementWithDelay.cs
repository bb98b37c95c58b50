using static InLevel;

/// <summary>Stops the player from walking for a while after this component is switched on.</summary>
public class StopPlayerMovementWithDelay : Component
{
    /// <summary>In seconds: the delay before he is stopped, and how long he is held.</summary>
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
