using static CentralVariables;

/// <summary>Tells the player who he is in this match, and lets him in ten seconds later.</summary>
public class GameModePopup : Component
{
    [Required] public SceneObject theifPanel = null!, NeighborPanel = null!;
    [Required] public Label timerText = null!;
    [Required] public MultiplayerUIController mUIController = null!;
    [Required] public GameManagerMultiplayer mGameManagerMultiplayer = null!;

    protected override void OnEnabled()
    {
        theifPanel.Active = GAME_MODE == MP_MODE.Theif;
        NeighborPanel.Active = GAME_MODE == MP_MODE.Neighbor;
        Constant.IsGiftBoxAlreadyCollected = false;
        Constant.LogDesignEvent("Multiplayer:Objective");
        Run(Launch());
    }

    IEnumerator<Wait> Launch()
    {
        yield return Wait.For(Run(Countdown.On(timerText, 10)));
        mUIController.ShowGameLaunchPopup();
        Object.Active = false;
        mGameManagerMultiplayer.launchControls();
    }
}
