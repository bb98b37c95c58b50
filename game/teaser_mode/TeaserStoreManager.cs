/*
 * Shows the count and price of each prop and turns a press into a purchase. Opening the page fills
 * the labels from the static lists of TeaserInventoryManager, which the bar reads too.
 * PurchaseItem checks the price, then the coins, and either leads to the coin store or takes the
 * payment, has the new count saved and refills the labels. GoBack closes whichever store is on
 * top.
 */
using static Constant;
using static TeaserInventoryManager;

/// <summary>The prop shop: each press buys one piece, paid for from the wallet.</summary>
public class TeaserStoreManager : WalletWatcher
{
    /// <summary>The labels for how many he has of each prop, in the order of the saved props.</summary>
    public Label[] quantities = [];

    [Beside(nameof(quantities))]
    public Label[] prices = [];

    /// <summary>The player's coins.</summary>
    [Required]
    public Label totalQuantity = null!;

    [Required]
    public TeaserModeUIController teaserModeUIController = null!;

    [Required]
    public TeaserInventoryManager teaserInventoryManager = null!;

    [Required]
    public AudioSource btnClickedSound = null!;

    /// <summary>The menus' store, which sells the coins.</summary>
    static SceneObject? purchaseCoinsPanel => StoreMenu.Instance?.storeTabsMenu;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        BackButtonHandler.Instance?.ChangeState(MenuStates.TEASER_INVENTORY_STORE);
        LogDesignEvent("TeaserMode:Store:Show");
        FetchPropsQuantities();
    }

    protected override void ShowWallet(LocalInventory wallet) => UpdateCoinsValue();

    public void UpdateCoinsValue() => totalQuantity.Text = Economy.Wallet.currentCoins.ToString();

    public void FetchPropsQuantities()
    {
        for (var i = 0; i < quantities.Length; i++)
        {
            quantities[i].Text = Owned(i).ToString();
            // With saved prices of 50 and -1, the first prop shows "50" and the second "-" with
            // its button disabled. A price of 0 still counts as for sale.
            prices[i].Text = PriceOf(i)?.ToString() ?? "-";
            prices[i].InParents<Button>()!.IsUsable = PriceOf(i) != null;
        }
    }

    public void PurchaseItem(int index)
    {
        if (PriceOf(index) is not { } price)
            return;
        // Names are indexed by place on the bar, after chalk and paper, so saved prop 0 has its
        // name at 2.
        var name = teaserInventoryManager.GetItemName(index + FreeProps);
        if (Economy.Wallet.currentCoins < price)
        {
            LogDesignEvent($"TeaserMode:Store:{name}_Tap:NotEnoughCoins:ShowInApp");
            StoreMenu.Instance?.ShowStoreMenu(MenuTab.NOT_ENOUGH_COINS_MENU);
            BackButtonHandler.Instance?.ChangeState(MenuStates.NOT_ENOUGH_COINS_STARS);
            return;
        }

        btnClickedSound.Play();
        LogResourceEvent(ResourceFlow.Sink, Currency, price, TeaserItem, name);
        Economy.ReportSpent(Currency, price, TeaserItem, "TeaserModePurchaseItem");
        LogDesignEvent($"TeaserMode:Store:{name}_Tap:Purchased");
        Economy.Wallet.currentCoins -= price;
        // The index exists in the counts because it has a price, and both lists are built from the
        // same props.
        teaserInventoryManager.Add(index, 1);
        FetchPropsQuantities();
    }

    public void ShowPurchaseCoinsPanel() => StoreMenu.Instance?.ShowStoreMenu(MenuTab.COINS_MENU);

    public void HidePurchaseCoinsPanel() => StoreMenu.Instance?.HideStoreMenu();

    public void GoBack()
    {
        // While the coin store is open, going back closes only that, and the prop shop stays.
        if (purchaseCoinsPanel is { Active: true })
        {
            HidePurchaseCoinsPanel();
            return;
        }
        // The popup about too few coins doesn't tell the back key that it has closed, so this does.
        BackButtonHandler.Instance?.BackButtonTabbed(MenuStates.NOT_ENOUGH_COINS_STARS);
        BackButtonHandler.Instance?.BackButtonTabbed(MenuStates.TEASER_INVENTORY_STORE);
        // A purchase refills only this page's labels, so the bar's are brought up to date on
        // leaving.
        teaserModeUIController.FillQuantities();
        Object.Active = false;
    }
}
