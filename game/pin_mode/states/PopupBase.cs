namespace PullTheString;

/// <summary>A popup of the pin game. It belongs to one state.</summary>
public abstract class PopupBase : Component
{
    public GameState state;

    /// <summary>The player's coins, on the popups that show them.</summary>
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
    /// Plays the click, and returns whether the press counts. No press counts once the popup has asked for another scene.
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
