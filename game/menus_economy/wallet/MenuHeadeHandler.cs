/// <summary>The strip with the player's coins and stars, whose plus signs open the store.</summary>
public class MenuHeadeHandler : WalletWatcher
{
    /// <summary>The first word of the analytics events that this strip sends.</summary>
    public string prefixString = "Menu";

    [Required]
    public Label coinsText = null!,
        starsText = null!;

    protected override void ShowWallet(LocalInventory wallet)
    {
        coinsText.Text = wallet.currentCoins.ToString();
        starsText.Text = wallet.currentStars.ToString();
    }

    public void UpdateHeaderStats() => Refresh();

    public void ShowCoinsMenu() => Open(MenuTab.COINS_MENU, "Coins");

    public void ShowStarsMenu() => Open(MenuTab.STARS_MENU, "Stars");

    public void ShowEnergyMenu() => Open(MenuTab.ENERGY_MENU, "Energy");

    public void BackButtonPressed() => Economy.Click();

    public void BtnTapSound() => Economy.Click();

    void Open(MenuTab tab, string goods)
    {
        Constant.LogDesignEvent($"{prefixString}:{goods}PurchaseTap");
        StoreMenu.Instance!.ShowStoreMenu(tab);
    }
}
