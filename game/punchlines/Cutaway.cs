using static InLevel;

/// <summary>A film in the middle of a level. It fills the screen, and the player stands still until it is over or interrupted.</summary>
public class Cutaway : Punchline
{
    protected override void SetStage() => Hub.wayPointMovement.TakeScreen(this);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!IsPlaying)
            Hub.wayPointMovement.LeaveScreen(this);
    }
}
