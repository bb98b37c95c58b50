/// <summary>The strip with the player's coins and stars.</summary>
public class MenuHeadeHandler : Component
{
    public Label? coinsText,
        starsText;

    /// <summary>
    /// Copies the balances just once, so it must be called again after they change. Without a
    /// wallet, the labels keep their last text.
    /// </summary>
    public void UpdateHeaderStats()
    {
        if (Gloomhall_5.InventoryList.instance?.localInventory is not { } wallet)
            return;
        if (coinsText.Exists())
            coinsText.Text = wallet.currentCoins.ToString();
        if (starsText.Exists())
            starsText.Text = wallet.currentStars.ToString();
    }
}
