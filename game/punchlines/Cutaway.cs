using static InLevel;

/// <summary>A film in the middle of a level. It fills the screen, and the player stands still until it is over or interrupted.</summary>
public class Cutaway : Punchline
{
    bool hasScreen;

    protected override void SetStage()
    {
        hasScreen = true;
        Hub.wayPointMovement.TakeScreen();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!hasScreen || IsPlaying)
            return;
        hasScreen = false;
        Hub.wayPointMovement.LeaveScreen();
    }
}
