/// <summary>When switched on, waits for a moment and then keeps the player from walking for a while.</summary>
public class StopPlayerMovementWithDelay : Component
{
    /// <summary>In seconds: the delay before he is stopped, and how long he is held.</summary>
    public float delayToStop,
        stopDuration;

    protected override void OnEnabled() => Later(nameof(StopPlayerMovement), delayToStop);

    public void StopPlayerMovement()
    {
        Controls.Take(this, Control.Walk);
        Later(nameof(ResumePlayerMovement), stopDuration);
    }

    public void ResumePlayerMovement() => Controls.GiveBack(this);
}
