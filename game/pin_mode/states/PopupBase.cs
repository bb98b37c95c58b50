namespace PullTheString;

/// <summary>A popup of the pin game; it serves one state.</summary>
public abstract class PopupBase : Component
{
    public GameState state;

    /// <summary>The balance, on the popups that show it.</summary>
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

    /// <summary>Sounds the click, and tells whether the press counts: none does once the popup has asked for another scene.</summary>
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
