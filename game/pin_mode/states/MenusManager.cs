namespace PullTheString;

/// <param name="popupName">The resource's name under "Popups/".</param>
public record struct MenuData(GameState state, string popupName);

/// <summary>Opens the popup that belongs to each new state. Popups close themselves, or disappear with their scene.</summary>
public class MenusManager : Component
{
    public static MenusManager? Instance
    {
        get => field.IfExists();
        private set;
    }

    public MenuData[] menusData = [];
    public PopupBase? currentActivePopup;

    /// <summary>The HUD comes and goes with the gameplay scene, while the manager stays.</summary>
    public HUDRavezedAve? gameplayHud => HUDRavezedAve.instance;

    protected override void OnStart()
    {
        if (Instance != null)
            return;
        Instance = this;
        Scenes.Keep(Object);
    }

    protected override void OnEnabled() => GameStateManager.OnGameStateChangedEvent += Open;

    protected override void OnDisabled() => GameStateManager.OnGameStateChangedEvent -= Open;

    void Open(GameState state)
    {
        if (Array.Find(menusData, menu => menu.state == state && !string.IsNullOrEmpty(menu.popupName)).popupName is { } name)
            currentActivePopup = Resources.Clone("Popups/" + name)?.Get<PopupBase>();
    }

    /// <summary>
    /// Closes any open popup, because the puzzle has gone on behind it. Only a popup that is loading another scene stays.
    /// </summary>
    public void ShowLevelEnd(GameState outcome)
    {
        if (currentActivePopup.IfExists() is not LoadingPopup)
            OnPopupClosed(true);
        GameStateManager.Instance!.ChangeGameState(outcome);
    }

    public void CallUpdateUI()
    {
        gameplayHud?.UpdateUI();
        currentActivePopup.IfExists()?.UpdateUI();
    }

    public void OnPopupClosed(bool closePopup)
    {
        if (closePopup)
            currentActivePopup.IfExists()?.OnBackButtonPressed();
        currentActivePopup = null;
    }
}
