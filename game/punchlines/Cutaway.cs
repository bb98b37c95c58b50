using static InLevel;

/// <summary>A film in the middle of a level. The screen belongs to the teacher and the player stands still
/// until the film is over or something else needs her.</summary>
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
