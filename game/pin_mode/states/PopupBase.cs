namespace PullTheString;

/// <summary>A popup of the pin game, which belongs to one state.</summary>
public abstract class PopupBase : Component
{
    public GameState state;

    /// <summary>Shows the player's coins, on popups that have such a label.</summary>
    public Label? coinsTxt;

    bool isLeaving;

    public virtual void UpdateUI() => coinsTxt?.Text = PreferenceHandler.coins.ToString();

    public virtual void OnBackButtonPressed()
    {
        if (GameStateManager.Instance!.GetCurrentGameState() != state)
            return;
        MenusManager.Instance!.OnPopupClosed(false);
        GameStateManager.Instance.BackState();
        Object.Destroy();
    }

    /// <summary>
    /// Plays the click, and returns whether the press counts. Once the popup has asked for another scene, no press does.
    /// </summary>
    protected bool TakesPress()
    {
        SoundsManager.Click();
        return !isLeaving;
    }

    protected void LeaveFor(string scenePath)
    {
        if (isLeaving)
            return;
        isLeaving = true;
        if (scenePath == nameof(SceneNames.Menu))
            Utilities.LeaveForMainGame();
        else
            Utilities.Load(scenePath);
    }
}
