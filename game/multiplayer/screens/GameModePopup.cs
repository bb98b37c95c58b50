using static CentralVariables;

/// <summary>Tells the player which role he has in this match, and starts the match ten seconds later.
/// Against the bot, nobody else is waiting, so he may start at once.</summary>
public class GameModePopup : Component
{
    const int Seconds = 10;

    [Required]
    public SceneObject theifPanel = null!,
        NeighborPanel = null!;

    /// <summary>The button that starts the match at once.</summary>
    [Required]
    public SceneObject startButton = null!;

    /// <summary>Says that the thief's opponent is the computer.</summary>
    [Required]
    public SceneObject computerPlaysHer = null!;

    [Required]
    public Label timerText = null!;

    [Required]
    public MultiplayerUIController mUIController = null!;

    [Required]
    public GameManagerMultiplayer mGameManagerMultiplayer = null!;

    float shownAt;

    /// <summary>Seconds left of the countdown. It goes on after the neighbour has closed this page to lay her traps,
    /// because the thief can't set out before it ends.</summary>
    public float SecondsLeft => isLocalMultiplayer ? 0 : MathF.Max(0, shownAt + Seconds - Time.Now);

    protected override void OnEnabled()
    {
        shownAt = Time.Now;
        theifPanel.Active = GAME_MODE == MP_MODE.Theif;
        NeighborPanel.Active = GAME_MODE == MP_MODE.Neighbor;
        startButton.Active = computerPlaysHer.Active = isLocalMultiplayer;
        Constant.IsGiftBoxAlreadyCollected = false;
        Constant.LogDesignEvent("Multiplayer:Objective");
        Run(LaunchInTime());
    }

    IEnumerator<Wait> LaunchInTime()
    {
        yield return Wait.For(Run(Countdown.On(timerText, Seconds)));
        Launch();
    }

    public void Launch()
    {
        mUIController.ShowGameLaunchPopup();
        Object.Active = false;
        mGameManagerMultiplayer.launchControls();
    }
}
