using static InLevel;

/// <summary>The screens that the back key knows.</summary>
// csharpier-ignore
public enum MenuStates
{
    MAIN_MENU = 0, GAME_QUIT, SETTINGS, FORTUNE_WHEEL, TEASER_MODE, IAP_STORE, INVENTORY_STORE, PLAYER_SELECTION, DAILY_REWARD, VGP,
    PRIVACY_POLICY = 11, CHAPTER_SELECTION, LEVEL_SELECTION, GAMEPLAY, PAUSE_MENU, HINTS, HINTS_VGP, BOOSTERS, LOADING_SCREEN,
    NOT_ENOUGH_COINS_STARS, CLOSE_TEASER_MODE, TEASER_INVENTORY_STORE, TEASER_MODE_VGP, DLC_DOWNLOADING, GDPR,
}

/// <summary>What the back key does on one screen.</summary>
public class StatesData
{
    public MenuStates state;

    /// <summary>The button that the back key presses on this screen.</summary>
    public ButtonClickEvent? backButton;

    /// <summary>The screen that is shown again when this one closes.</summary>
    public MenuStates previousState;

    /// <summary>If true, the screen that the player came from is remembered when this one opens.</summary>
    public bool storePreviousState = true;
}

/// <summary>Knows which screen is on top, so that the back key closes exactly that one, through the screen's own button.</summary>
public class BackButtonHandler : Component
{
    /// Seconds until a closed screen gives way to the one below, which mustn't react to the same key press.
    const float ClosingSeconds = 0.2f;

    public static BackButtonHandler? Instance
    {
        get => field.IfExists();
        private set;
    }

    public MenuStates currentState;

    /// <summary>One entry for each screen of the scene.</summary>
    public StatesData[] statesData = [];

    [Fresh]
    public MenuStates previousState;

    /// <summary>True while the hints are open.</summary>
    public bool isHints;

    protected override void OnWake()
    {
        Instance = this;
        previousState = currentState;
    }

    public StatesData? GetStateData(MenuStates state) => Array.Find(statesData, s => s.state == state);

    /// <summary>Called when a screen opens.</summary>
    public void ChangeState(MenuStates state)
    {
        if (GetStateData(state) is not { } entry)
            return;
        if (entry.storePreviousState)
            previousState = currentState;
        else if (state == MenuStates.IAP_STORE)
        {
            if (currentState == MenuStates.IAP_STORE)
                return;
            previousState = currentState;
        }
        currentState = state;
        if (state == MenuStates.HINTS)
            isHints = true;
    }

    /// <summary>Called when a screen is closed by its own button. Only the screen on top can be closed.</summary>
    public void BackButtonTabbed(MenuStates state)
    {
        if (state != currentState || GetStateData(state) is not { } closed)
            return;
        currentState = state == MenuStates.IAP_STORE ? previousState : closed.previousState;
        if (closed.storePreviousState)
            previousState = Below(currentState);
    }

    MenuStates Below(MenuStates state) => GetStateData(state)?.previousState ?? state;

    public void IAPStoreClose() => Run(GoBack(MenuStates.IAP_STORE));

    public void FortuneWheelClose() => Run(GoBack(MenuStates.FORTUNE_WHEEL));

    IEnumerator<Wait> GoBack(MenuStates closed)
    {
        yield return Wait.RealSeconds(ClosingSeconds);
        if (currentState != closed)
            yield break;
        var below = Below(Below(currentState));
        currentState = previousState;
        previousState = below;
    }

    public void HintsClose()
    {
        Logger.Log("Back button: Hints: " + currentState);
        Later(nameof(HintsCloseFunction), ClosingSeconds);
        Later(nameof(ResetHintsMenu), 0.25f);
    }

    public void HintsCloseFunction()
    {
        currentState = MenuStates.GAMEPLAY;
        previousState = MenuStates.PAUSE_MENU;
    }

    public void ResetHintsMenu()
    {
        Logger.Log("Back button: Hints Reset: " + currentState);
        isHints = false;
    }

    protected override void OnFrame()
    {
        if (!Input.WasReleased(Key.Escape) || isHints && PreferenceManager.GetIsGamePlayedFirstTime())
            return;
        Logger.Log("Back button: " + currentState);
        switch (currentState)
        {
            case MenuStates.FORTUNE_WHEEL
            or MenuStates.IAP_STORE
            or MenuStates.HINTS
            or MenuStates.BOOSTERS
            or MenuStates.DLC_DOWNLOADING
            or MenuStates.GDPR:
                return;
            case MenuStates.MAIN_MENU:
                MainMenu.Instance?.ShowGameQuitPopup();
                break;
            case MenuStates.GAMEPLAY:
                Hub.mhud.OnPausePressed();
                break;
            default:
                if (GetStateData(currentState)?.backButton is { Object.ActiveInScene: true } button)
                    button.CallButtonClickEvent();
                break;
        }
        Input.Take(Key.Escape);
    }

    /// <summary>A player who comes back to the window finds the game paused,
    /// unless a film is running, because films can't be paused.</summary>
    protected override void OnPaused(bool paused)
    {
        if (paused || Session.WasInterrupted)
            return;
        if (currentState == MenuStates.GAMEPLAY)
            Hub.mhud.OnPausePressed();
        else if (currentState == MenuStates.TEASER_MODE)
            World.Find<TeaserModeUIController>()?.PauseForAd();
    }
}
