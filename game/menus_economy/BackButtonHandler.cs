/// <summary>The screens that the back key knows. Scenes store the numbers.</summary>
public enum MenuStates
{
    MAIN_MENU = 0, GAME_QUIT, SETTINGS, FORTUNE_WHEEL, TEASER_MODE, IAP_STORE, INVENTORY_STORE, PLAYER_SELECTION, DAILY_REWARD, VGP,
    PRIVACY_POLICY = 11, CHAPTER_SELECTION, LEVEL_SELECTION, GAMEPLAY, PAUSE_MENU, HINTS, HINTS_VGP, BOOSTERS, LOADING_SCREEN,
    NOT_ENOUGH_COINS_STARS, CLOSE_TEASER_MODE, TEASER_INVENTORY_STORE, TEASER_MODE_VGP, DLC_DOWNLOADING, GDPR,
}

/// <summary>Knows which screen is on top, so that the back key closes exactly that one.</summary>
public class BackButtonHandler : Component
{
    public static BackButtonHandler? Instance { get => field.IfExists(); private set; }

    public MenuStates currentState;

    protected override void OnWake() => Instance = this;

    /// <summary>A screen opened.</summary>
    public void ChangeState(MenuStates state) => currentState = state;
}
