/// <summary>Raises its event once the player has left the objective screen, behind which the level is already running.</summary>
public class WhenLevelStarts : Component
{
    public SceneEvent then = new();

    protected override void OnFrame()
    {
        if (BackButtonHandler.Instance is { currentState: MenuStates.LOADING_SCREEN })
            return;
        Enabled = false;
        then.Invoke();
    }
}
