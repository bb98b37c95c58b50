/// The capture-the-flag game: the power-ups that the player takes into a match, the screen before it, and its counters.
public partial class HUD
{
    const int StarterTickets = 20;

    /// <summary>The power-ups chosen for this match, and those of them that start by themselves.</summary>
    public static HashSet<PowerUpType> selectedPowerUps = [],
        autoActivatedPowerUps = [];

    public SceneObject? powerupSelectionPanelCanvas,
        badgesColelction,
        invisibilityEffectImage,
        particleImageFlag;

    public Label? noOfFlagsPlaced,
        noOfFlagsCarried;

    /// <summary>The flag on the HUD, which grows while the player carries a flag.</summary>
    public AnimateScale? FlagOnUi;

    /// <summary>Resets the counters for a new flag hunt. A first-time player gets some tickets and a few power-ups to try.</summary>
    protected override void OnEnabled()
    {
        if (!Constant.isEventsBasedGame)
            return;
        ClearSelectedPowerUps();
        Constant.RewardTickets = Constant.totalGadgetsUsed = Constant.BestScores = Constant.badgeTicketReward = 0;
        if (!PreferenceManager.GetNotInEventSceneFirstTime())
        {
            PreferenceManager.SetTicketCount(StarterTickets);
            PreferenceManager.AddPowerUp(PowerUpType.Magnet, 1);
            PreferenceManager.AddPowerUp(PowerUpType.Sprint, 1);
            PreferenceManager.SetNotInEventSceneFirstTime(1);
        }
        ticketCountText?.Text = PreferenceManager.GetTicketCount().ToString();
        powerupSelectionPanelCanvas.Switch(true);
    }

    // -- power-ups

    public static void ClearSelectedPowerUps()
    {
        selectedPowerUps.Clear();
        autoActivatedPowerUps.Clear();
    }

    public static void SelectPowerUp(PowerUpType type) => selectedPowerUps.Add(type);

    public static void UnselectPowerUp(PowerUpType type) => selectedPowerUps.Remove(type);

    public static bool IsPowerUpSelected(PowerUpType type) => selectedPowerUps.Contains(type);

    public static bool CanUsePowerUp(PowerUpType type) => IsPowerUpSelected(type) && PreferenceManager.GetPowerUp(type) > 0;

    // -- the screen before a match

    public void ShowBadgesCollection()
    {
        Constant.LogDesignEvent("RuriviRedu:PowerUpScreen:BadgeCollection:Tap");
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.NEW_BUTTONCLICK);
        powerupSelectionPanelCanvas.Switch(false);
        badgesColelction.Switch(true);
    }

    public void MainMenuScene()
    {
        Constant.LogDesignEvent("RuriviRedu:PowerUpScreen:BackPressed");
        Constant.LogDesignEvent("RuriviRedu:PowerUpScreenToMenu");
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.NEW_BUTTONCLICK);
        Constant.isEventsBasedGame = false;
        SceneNames.Menu.Load();
    }
}
