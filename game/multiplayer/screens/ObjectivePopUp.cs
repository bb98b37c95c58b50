using static CentralVariables;

/// <summary>Shows the thief his whole plan while he waits to be let in.</summary>
public class ObjectivePopUp : Component
{
    public int mTimer = 15;

    [Required]
    public GameManagerMultiplayer mGameManagerMultiplayer = null!;

    [Required]
    public Label mtimerText = null!,
        objective = null!;

    protected override void OnStart()
    {
        objective.Text += MISSION_OBJECTIVE;
        Run(Launch());
    }

    IEnumerator<Wait> Launch()
    {
        yield return Wait.For(Run(Countdown.On(mtimerText, mTimer)));
        yield return Wait.Seconds(1);
        Object.Active = false;
        mGameManagerMultiplayer.launchControls();
    }
}
