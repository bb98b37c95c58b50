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

/// <summary>The store, which also buys items for other screens.</summary>
public class StoreMenu : Component
{
    public static StoreMenu? Instance
    {
        get => field.IfExists();
        private set;
    }

    public static MenuTab storeOpenedTab;

    public SceneObject? notEnoughCoinsPanel,
        notEnoughStarsPanel,
        storeTabsMenu,
        tutorialInstructionBox;
    public Label? tutorialInstructionText;

    /// <summary>Makes the energy pack pulse.</summary>
    public ScaleAnim? storePackageScale;

    protected override void OnWake() => Instance = this;

    public void ShowStoreMenu(MenuTab tab)
    {
        storeOpenedTab = tab;
        notEnoughCoinsPanel.Switch(tab == MenuTab.NOT_ENOUGH_COINS_MENU);
        notEnoughStarsPanel.Switch(tab == MenuTab.NOT_ENOUGH_STARS_MENU);
    }

    public void HideStoreMenu() => ShowStoreMenu(MenuTab.NONE);

    // -- lessons about the store

    /// <summary>Keep the player's taps from all but what a lesson is about.</summary>
    public SceneObject?[] TutorialBlock = [];

    public void Toggle_TutorialBlock(bool on) => DelayedSwitch.Now(TutorialBlock, on);

    public void ShowStoreMessage(string text)
    {
        ShowStoreMessageInstant("");
        Run(UtilityMethods.TypeProceduralText(tutorialInstructionText, text, 2));
    }

    public void ShowStoreMessageInstant(string text)
    {
        tutorialInstructionBox.Switch(true);
        if (tutorialInstructionText.Exists())
            tutorialInstructionText.Text = text;
    }

    /// <summary>Pays an item with coins and puts it into the player's stock; without the coins it says so.</summary>
    public virtual void PurchaseItemForStock(ItemName item, out bool success)
    {
        success = false;
        if (InventoryList.instance is not { localInventory: { } wallet } catalog || catalog.GetItem(item) is not { } bought)
            return;
        if (wallet.currentCoins < bought.price)
        {
            ShowStoreMenu(MenuTab.NOT_ENOUGH_COINS_MENU);
            return;
        }
        wallet.currentCoins -= bought.price;
        Constant.LogResourceEvent(ResourceFlow.Sink, Constant.Currency, bought.price, Constant.InventoryItem, item.ToString());
        wallet.SaveItem(item, wallet.GetItemCount(item) + 1);
        success = true;
        var level = EpisodeMetaManager.instance?.GetSpecificLevelMeta(Constant.currentEpisode, PreferenceManager.getCurrentLevel());
        Constant.FirebaseSpendCurrencyEvent(
            Constant.Currency,
            bought.price,
            Constant.InventoryItem,
            "TeaserModePurchaseItem",
            Constant.currentEpisode,
            level?.name ?? ""
        );
    }
}
