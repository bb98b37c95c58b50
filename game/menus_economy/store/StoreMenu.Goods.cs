/*
 * Gives goods for watched ads, and takes coins or stars for packs and items. A request for a free
 * item is remembered in two fields until the ad's callback pays it out. Each purchase looks the
 * goods up, checks the balance, takes the price and then hands the goods over; too low a balance
 * opens the shortage popup instead. Since the ad events are named after storeOpenedTab, they must
 * be sent before the store closes or changes tab.
 */
using Gloomhall_5;
using static Economy;

/// What the store gives for ads, and sells for coins and stars.
public partial class StoreMenu
{
    /// <summary>
    /// The message in GiveFreeReward spells this number out, so change both together.
    /// </summary>
    public const int FreeCoins = 50;

    /// <param name="Item">The pack's name in the "resource" analytics event.</param>
    /// <param name="Spent">Its name in the analytics event that reports what coins and stars were spent on.</param>
    public sealed record Pack(int Drinks, int Price, string Item, string Spent, string Toast);

    // csharpier-ignore
    public static readonly Pack[]
        PacksForCoins =
        [
            new(1, 100, "Pack of 1 Energy", "Pack of 1 Energy", "1 energy drink has been added successfully."),
            new(10, 500, "Pack of 10 Energies", "Pack of 10 Energy", "10 energy drinks have been added successfully."),
        ],
        PacksForStars =
        [
            new(1, 75, "Pack of 1 Energy", "Pack of 1 Energy", "1 energy drink has been added successfully."),
            new(10, 500, "Pack of 10 Energies", "Pack of 10 Energy", "10 energy drinks have been added successfully."),
        ];

    /// <summary>
    /// The order matters: WatchVideoForFreeReward casts a button's index straight to these members.
    /// </summary>
    enum Free
    {
        Coins,
        Star,
        Drink,
        Ticket,
    }

    /// <summary>How the names of ad events begin, by the tab on which the player asked for the ad.</summary>
    static readonly Dictionary<MenuTab, string> adEvents = new()
    {
        [MenuTab.COINS_MENU] = "Store:CoinsTab:Free:",
        [MenuTab.STARS_MENU] = "Store:StarTab:Free:",
        [MenuTab.ENERGY_MENU] = "Store:EnergyTab:Free:",
        [MenuTab.NOT_ENOUGH_COINS_MENU] = "NotEnoughCoins:Free:",
        [MenuTab.NOT_ENOUGH_STARS_MENU] = "NotEnoughStars:Free:",
        [MenuTab.TICKETS] = "Store:TicketTab:Free:",
    };

    /// <summary>
    /// Set when an ad is requested, and read again when the coins it earned are reported.
    /// </summary>
    public string RadPlacement = "";

    /// <summary>
    /// The choice has to outlast the ad, because GiveFreeReward runs as a callback and gets no
    /// argument.
    /// </summary>
    Free freeItemOnRewardedVideo;

    // -- free goods for an ad

    /// <param name="index">0 is coins, 1 a star, 2 a drink, 3 a ticket.</param>
    public void WatchVideoForFreeReward(int index)
    {
        Click();
        if (Enum.IsDefined((Free)index))
        {
            freeItemOnRewardedVideo = (Free)index;
            // Coins and stars can be asked for from a tab or from a shortage popup, so the active
            // panel decides the name. A drink or a ticket has one name each.
            RadPlacement = freeItemOnRewardedVideo switch
            {
                Free.Coins => notEnoughCoinsPanel.Active ? "NotEnoughCoinsPopup" : "StoreMenu_Coins",
                Free.Star => notEnoughStarsPanel.Active ? "NotEnoughStarsPopup" : "StoreMenu_Stars",
                Free.Drink => "StoreMenu_Energy",
                _ => "StoreMenu_Ticket",
            };
        }
        if (IsAdReady)
            tabsPanel.InChildren<RadAvailableCheck>(activeOnly: true)?.CheckRadAvaile();
        else
            TellOfAd("rAdNotAvailable");
        ShowAd(RadPlacement, GiveFreeReward, OnAdShown);
    }

    public void OnAdShown()
    {
        // The tickets tab sends no event when an ad appears, although it does report a missing ad
        // and a finished reward.
        if (storeOpenedTab != MenuTab.TICKETS)
            TellOfAd("DisplayRad");
    }

    public void OnBackfillAdShown()
    {
        if (storeOpenedTab != MenuTab.TICKETS)
            TellOfAd("DisplayBackfillRad");
    }

    void GiveFreeReward()
    {
        switch (freeItemOnRewardedVideo)
        {
            case Free.Coins:
                Wallet.currentCoins += FreeCoins;
                ReportFree(Constant.Currency, FreeCoins);
                ReportEarned(Constant.Currency, FreeCoins, RadPlacement, "Ad");
                Say("50 coins have been added successfully.");
                break;
            case Free.Star:
                Wallet.currentStars++;
                ReportFree(Constant.Currency_Star, 1);
                Say("1 star has been added successfully.");
                break;
            case Free.Drink:
                Wallet.AddItem(ItemName.ENERGY_DRINK);
                Say("1 energy drink has been added successfully.");
                break;
            case Free.Ticket:
                Wallet.currentTickets++;
                ReportFree(Constant.Currency_Tickets, 1);
                FootstepsGuideManager.instance?.SwitchFootStepGetType(false);
                Say("1 ticket has been added successfully.");
                break;
        }
        // Must come before HideStoreMenu, which changes storeOpenedTab. After a plain close that
        // is NONE, which has no entry in adEvents, and the event would be lost.
        TellOfAd("rAdDisplayed");
        UpdateStats();
        // The player now has what he was short of, so the page closes.
        if (notEnoughCoinsPanel.Active || notEnoughStarsPanel.Active)
            HideStoreMenu();

        static void ReportFree(string currency, int amount) =>
            Constant.LogResourceEvent(ResourceFlow.Source, currency, amount, Constant.RewardedVid, Constant.RewardedVid);
    }

    static void TellOfAd(string moment)
    {
        // NONE and OFFER_MENU have no entry, so nothing is logged for them.
        if (adEvents.TryGetValue(storeOpenedTab, out var where))
            Constant.LogDesignEvent(where + moment);
    }

    // -- energy

    public void BuyEnergyWithCoins(int pack)
    {
        Click();
        // An index outside the list, negative ones included, gives null and ends the purchase.
        // Pack 1 costs 500: with 499 coins the popup opens, with 500 the balance drops to 0 and
        // ten drinks are added.
        if (PacksForCoins.ElementAtOrDefault(pack) is not { } bought)
            return;
        if (Wallet.currentCoins < bought.Price)
        {
            // ShowShortage remembers the current tab, so a player who came from the energy tab
            // returns there when he closes this popup.
            ShowShortage(MenuTab.NOT_ENOUGH_COINS_MENU);
            return;
        }
        Wallet.currentCoins -= bought.Price;
        Report(bought, Constant.Currency, Constant.Currency);
        // During the store lesson the first pack is paid for and reported as usual, but the
        // tutorial handler takes over in place of HandOver. IsTaught is true only if that handler
        // exists, hence the "!".
        if (pack == 0 && IsTaught)
            TutorialsHandler.instance!.EnergyStoreTutorialHandling();
        else
            HandOver(bought);
    }

    public void BuyEnergyWithStars(int pack)
    {
        Click();
        if (PacksForStars.ElementAtOrDefault(pack) is not { } bought)
            return;
        if (Wallet.currentStars < bought.Price)
        {
            // Unlike the coins popup, closing this one shuts the whole store, even if the player
            // came from the energy tab.
            ShowShortage(MenuTab.NOT_ENOUGH_STARS_MENU);
            return;
        }
        Wallet.currentStars -= bought.Price;
        Report(bought, Constant.Currency_Star, "star");
        HandOver(bought);
    }

    /// <summary>
    /// Sends two events for one sale. They name the pack differently, and for stars the currency is
    /// passed separately for each.
    /// </summary>
    static void Report(Pack pack, string currency, string spentCurrency)
    {
        Constant.LogResourceEvent(ResourceFlow.Sink, currency, pack.Price, Constant.Store, pack.Item);
        ReportSpent(spentCurrency, pack.Price, pack.Spent, "StoreMenuByEnergy");
    }

    void HandOver(Pack pack)
    {
        Wallet.AddItem(ItemName.ENERGY_DRINK, pack.Drinks);
        UpdateStats();
        Say(pack.Toast);
    }

    // -- buying items from other screens

    /// <summary>Buys an item for coins and puts it into the player's stock. If he doesn't have enough coins, the store says so.</summary>
    public virtual void PurchaseItemForStock(ItemName item, out bool success)
    {
        // Stays false for an item missing from the list and for a player short of coins, so a
        // caller can tell that nothing was taken or added.
        success = false;
        if (InventoryList.instance?.GetItem(item) is not { } bought)
            return;
        if (Wallet.currentCoins < bought.price)
        {
            // Opens the store itself if it is shut, since this purchase can start on another
            // screen.
            SpawnCoinsMenu();
            return;
        }
        Wallet.currentCoins -= bought.price;
        Constant.LogResourceEvent(ResourceFlow.Sink, Constant.Currency, bought.price, Constant.InventoryItem, item.ToString());
        Wallet.AddItem(item);
        success = true;
        ReportSpent(Constant.Currency, bought.price, Constant.InventoryItem, "TeaserModePurchaseItem");
    }

    /// <summary>Buys an item, and puts it straight into the player's pocket.</summary>
    public virtual void PurchaseItemForUsage(ItemName item)
    {
        // The item passes through the stock first and is then taken out of it. If no GameManager
        // exists, it stays in the stock, already paid for.
        PurchaseItemForStock(item, out var success);
        if (success)
            GameManager.Instance?.inventoryManager.GetItemFromStock(item);
    }
}
