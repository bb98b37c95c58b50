using static Constant;

/// <summary>The main menu: choosing a character, the popups, and the ways to the shops and out of the game.</summary>
public class MainMenu : WalletWatcher
{
    const int FreeCoins = 50;

    public static MainMenu? Instance
    {
        get => field.IfExists();
        private set;
    }

    [Required]
    public Label CoinsValueInMenu = null!,
        StarValueInMenu = null!;

    [Required]
    public WaysIn modes = null!;

    /// <summary>Everything that is hidden while the player chooses a character.</summary>
    public SceneObject[] canvases = [];

    /// <summary>The main panel, and what covers it while a scene loads.</summary>
    [Required]
    public SceneObject intro = null!,
        waitingBG = null!;

    /// <summary>Shows the chosen child's face.</summary>
    [Required]
    public Image playerSelection = null!;

    public Picture[] selectionSprite = [];

    /// <summary>The figures of the children on the stage, by character.</summary>
    [Beside(nameof(selectionSprite))]
    public SceneObject[] characterModels = [];

    /// <summary>The popups. Each tells the back-key handler itself when it opens and closes.</summary>
    [Required]
    public SceneObject playerSelectionCanvas = null!,
        gameQuitPopup = null!;

    /// <summary>While this popup is there, the back key doesn't ask whether to quit.</summary>
    [Fresh]
    public SceneObject? haltingPopup;

    /// <summary>Whether the player is looking at the menu: no page covers it, and he isn't on his way into a mode.</summary>
    public static bool IsInView => !WidgetLayer.HasModal && Instance is { waitingBG.Active: false, modes.paying.Active: false };

    static MediationHandler? Ads => MediationHandler.Instance;

    // -- start

    protected override void OnWake()
    {
        Instance = this;
        allEpisodesUnlocked = Saved.AllEpisodesOpen.IsOn;
        SetLandscapeOnly();
        ShowChosenCharacter();
        if (PreferenceManager.FirstTimeMenuStatus == 0)
            PlayerSelectionPressed();
    }

    protected override void OnStart()
    {
        isEventsBasedGame = false;
        CentralVariables.GAME_TYPE = CentralVariables.gType.single;
        PreferenceManager.mainMenuCounter++;
        LogDesignEvent("MainMenu");
        Ads?.CloseCrossPromotion();
        Later(nameof(LoadAds), 2);
    }

    public void LoadAds()
    {
        AskForAd();
        if (AdmobAdsManagerForSecondInter.instance is not { } loadingScreen)
            return;
        loadingScreen.LoadInterstitial_scnd();
        AdmobAdsManagerForSecondInter.isMainMenu = true;
    }

    internal static void AskForAd()
    {
        if (!Economy.IsAdReady)
            Ads?.LoadRewardedVideo();
    }

    protected override void ShowWallet(LocalInventory wallet)
    {
        CoinsValueInMenu.Text = wallet.currentCoins.ToString();
        StarValueInMenu.Text = wallet.currentStars.ToString();
    }

    public void updateCoinsValue() => Refresh();

    // -- choosing a character

    public void PlayerSelectionPressed()
    {
        Tap("MainMenu:PlayerSelectionScreen:Show");
        PreferenceManager.FirstTimeMenuStatus = 1;
        canvases.Switch(false);
        playerSelectionCanvas.Active = true;
    }

    public void ShowChosenCharacter()
    {
        var chosen = Math.Clamp(PreferenceManager.CurrentCharacterIndex, 0, selectionSprite.Length - 1);
        playerSelection.Picture = selectionSprite[chosen];
        for (var i = 0; i < characterModels.Length; i++)
            characterModels[i].Active = i == chosen;
    }

    // -- quitting

    public void ShowGameQuitPopup()
    {
        if (!haltingPopup.Exists())
            gameQuitPopup.Active = true;
    }

    public void GameQuitBtnPressed() => Session.WantsToEnd = true;

    public void GameQuitBackButtonPressed() => gameQuitPopup.Active = false;

    // -- the shops and the wheel

    public void StoreBtn() => Leave(SceneNames.MenuStore, "Menu:InventoryTap");

    public void ShowFortuneWheel() => Leave(SceneNames.FortuneWheel, "MainMenu:FortuneWheel:Tap");

    public void Offers()
    {
        LogDesignEvent("MainMenu:OffersButton:Pressed");
        StoreMenu.Instance!.ShowStoreMenu(MenuTab.OFFER_MENU);
    }

    void Leave(SceneNames scene, string designEvent)
    {
        Tap(designEvent);
        waitingBG.Active = true;
        scene.Load();
    }

    // -- coins for an ad

    public void GetFreeCoins()
    {
        LogDesignEvent("Menu:GetFreeCoins:Tap");
        EnableRadShowConfirmationPopUp();
        OnShowRewardedVideo();
    }

    public void OnShowRewardedVideo() => Economy.ShowAd("MainMenu", UpdateCoins);

    public void EnableRadShowConfirmationPopUp()
    {
        if (Economy.IsAdReady)
            return;
        LogDesignEvent("Menu:GetFreeCoins:VideoNotAvailable");
        Ads?.LoadRewardedVideo();
    }

    void UpdateCoins()
    {
        LogDesignEvent("Menu:NotEnoughCoins:FreeCoinsReceived");
        LogResourceEvent(ResourceFlow.Source, Currency, FreeCoins, RewardedVid, RewardedVid);
        Economy.ReportEarned(Currency, FreeCoins, "MainMenu", "Ad");
        Economy.Wallet.currentCoins += FreeCoins;
        PreferenceManager.setFreeCoinsReceived(1);
        Logger.Log("Berrit:Coins_Updating_After_Rad");
        Economy.Say("50 coins have been added successfully.");
    }

    // -- small actions for buttons

    public void EpisodeIndexRegister(int index)
    {
        currentEpisode = index;
        PreferenceManager.SetLastEpisodePlayed(index == 0 ? 4 : index);
    }

    public void ButtonSound() => Economy.Click();

    public void NotEnoughCoinsCancelPressed() => LogDesignEvent("Menu:Multiplayer:NotEnoughCoins:Cancel");

    public void SpecialOfferCancelPressed() => LogDesignEvent("Menu:Multiplayer:SpecialOffer:Cancel");

    public void BuyCoinsForTeaserMode() => LogDesignEvent("MainMenu:TeaserMode:PayFee:NotEnoughCoins:BuyCoinsForTeaserMode");

    internal static void Tap(string designEvent)
    {
        Economy.Click();
        LogDesignEvent(designEvent);
    }
}
