using Gloomhall_5;

/// <summary>The parts of the store.</summary>
public enum MenuTab
{
    NONE,
    COINS_MENU,
    STARS_MENU,
    ENERGY_MENU,
    NOT_ENOUGH_COINS_MENU,
    NOT_ENOUGH_STARS_MENU,
    OFFER_MENU,
    TICKETS,
}

/// <summary>The store that opens over any screen: five tabs, and two popups for a player who is short of coins or stars.</summary>
/// <remarks>This component isn't on the store's own panel, because other screens buy through it while the store is shut.</remarks>
public partial class StoreMenu : WalletWatcher
{
    /// <summary>The tabs from left to right, with their names in analytics events.</summary>
    static readonly (MenuTab Tab, string Event)[] tabs =
    [
        (MenuTab.COINS_MENU, "CoinsTab"),
        (MenuTab.STARS_MENU, "StarTab"),
        (MenuTab.ENERGY_MENU, "EnergyTab"),
        (MenuTab.OFFER_MENU, "OffersTab"),
        (MenuTab.TICKETS, "TicketsTab"),
    ];

    public static StoreMenu? Instance
    {
        get => field.IfExists();
        private set;
    }

    public static MenuTab storeOpenedTab;
    public MenuTab previousMenuTab;

    /// <summary>The whole store; it tells the back-key handler when it opens and closes.</summary>
    [Required]
    public SceneObject storeTabsMenu = null!;

    [Required]
    public SceneObject upperStripPanel = null!,
        tabsPanel = null!,
        notEnoughCoinsPanel = null!,
        notEnoughStarsPanel = null!;

    [Required]
    public SceneObject coinsMenu = null!,
        starsMenu = null!,
        energyMenu = null!,
        offerMenu = null!,
        ticketMenu = null!;

    /// <summary>The energy tab's button, and the tickets' tab and counter. They are hidden while the player has no use for them.</summary>
    [Required]
    public SceneObject energyClickBtn = null!,
        TicketBarButton = null!,
        TicketCount = null!;

    [Required]
    public Label coinsText = null!,
        starsText = null!,
        TicketText = null!;

    [Required]
    public VGPs vgp_Screen = null!;

    static bool IsTaught => TutorialsHandler.instance?.CurrentTutorialIs(TutorialType.STORE_TUTORIAL) == true;

    protected override void OnWake()
    {
        Instance = this;
        storeOpenedTab = MenuTab.NONE;
    }

    // -- opening and closing

    public void ShowStoreMenu(MenuTab tab)
    {
        previousMenuTab = storeOpenedTab == MenuTab.NONE ? tab : storeOpenedTab;
        storeOpenedTab = tab;
        Open();
        if (tab is MenuTab.NOT_ENOUGH_COINS_MENU or MenuTab.NOT_ENOUGH_STARS_MENU)
            ShowShortage(tab);
        else if (tab != MenuTab.NONE)
            TabBtnEvent(Array.FindIndex(tabs, t => t.Tab == tab));
    }

    public void SpawnCoinsMenu() => ShowStoreMenu(MenuTab.NOT_ENOUGH_COINS_MENU);

    public void TabBtnEvent(int index)
    {
        if (index >= 0 && index < tabs.Length)
        {
            storeOpenedTab = tabs[index].Tab;
            Constant.LogDesignEvent($"Store:{tabs[index].Event}:Show");
        }
        Economy.Click();
        ShowTab(index);
    }

    /// <summary>Closes the store, by its own button or the back key. A lesson about the store can't be left this way.</summary>
    public void BackPressed()
    {
        if (!IsTaught)
            HideStoreMenu();
    }

    public void HideStoreMenu()
    {
        Economy.Click();
        // A player who ran out of coins while buying energy probably wants to carry on with that.
        if (previousMenuTab == MenuTab.ENERGY_MENU && storeOpenedTab == MenuTab.NOT_ENOUGH_COINS_MENU)
        {
            storeOpenedTab = MenuTab.ENERGY_MENU;
            Open();
            ShowTab(Array.FindIndex(tabs, t => t.Tab == MenuTab.ENERGY_MENU));
            return;
        }
        if (storeTabsMenu.Active)
            Constant.LogDesignEvent("Store:Close");
        storeOpenedTab = MenuTab.NONE;
        vgp_Screen.DestroyOpenedVGP();
        storeTabsMenu.Active = false;
        // A message from the store would now cover the page behind it.
        Toast.current?.Withdraw();
        DummyBackEvent();
    }

    public void DummyBackEvent() => BackButtonHandler.Instance?.IAPStoreClose();

    void Open()
    {
        Constant.LogDesignEvent("Store:Show");
        energyClickBtn.Active = !PreferenceManager.IsUnlimitedEnergyFull;
        var hasTickets = !Constant.FootStepRad || storeOpenedTab == MenuTab.TICKETS;
        TicketBarButton.Active = hasTickets;
        TicketCount.Active = hasTickets;
        storeTabsMenu.Active = true;
        upperStripPanel.Active = true;
        notEnoughCoinsPanel.Active = false;
        notEnoughStarsPanel.Active = false;
    }

    void ShowTab(int index)
    {
        tabsPanel.Active = true;
        ReadOnlySpan<SceneObject> pages = [coinsMenu, starsMenu, energyMenu, offerMenu, ticketMenu];
        for (var i = 0; i < pages.Length; i++)
            pages[i].Active = i == index;
    }

    void ShowShortage(MenuTab popup)
    {
        var isCoins = popup == MenuTab.NOT_ENOUGH_COINS_MENU;
        var name = isCoins ? "NotEnoughCoinsPopup" : "NotEnoughStarsPopup";
        Constant.LogDesignEvent(name + ":Show");
        previousMenuTab = storeOpenedTab;
        storeOpenedTab = popup;
        tabsPanel.Active = false;
        upperStripPanel.Active = false;
        (isCoins ? notEnoughCoinsPanel : notEnoughStarsPanel).Active = true;
        if (Economy.IsAdReady)
            Economy.ReportAdOffered(name);
    }

    // -- balances

    protected override void ShowWallet(LocalInventory wallet)
    {
        coinsText.Text = wallet.currentCoins.ToString();
        starsText.Text = wallet.currentStars.ToString();
        TicketText.Text = wallet.currentTickets.ToString();
    }

    public void TextUpdate() => Refresh();

    /// <summary>Updates the balances, here and on the screens below that don't follow the wallet themselves.</summary>
    public void UpdateStats()
    {
        TextUpdate();
        GameManager.Instance?.hintManager.UpdateStarsCount();
        FootstepsGuideManager.instance?.Update_Tickets();
    }

    // -- lessons about the store

    [Required]
    public SceneObject tutorialInstructionBox = null!;

    [Required]
    public Label tutorialText = null!;

    /// <summary>Makes the energy pack pulse.</summary>
    [Required]
    public ScaleAnim storePackageScale = null!;

    /// <summary>These objects keep the player from pressing anything but what a lesson is about.</summary>
    public SceneObject?[] TutorialBlock = [];

    public void Toggle_TutorialBlock(bool on) => TutorialBlock.Switch(on);

    public void ShowStoreMessage(string text)
    {
        ShowStoreMessageInstant("");
        Run(UtilityMethods.TypeProceduralText(tutorialText, text, 2));
    }

    public void ShowStoreMessageInstant(string text)
    {
        tutorialInstructionBox.Active = true;
        tutorialText.Text = text;
    }
}
