/// <summary>Sells packs of stun guns, and of lock picks for getting in unseen. No menu shows it, because the store sells both.</summary>
[Spare("The store and the school bag sell the same")]
public class StoreScript : Component
{
    public StorePack[] VGPPacks = [];

    [Required]
    public SceneObject BuyCoinsPanel = null!;

    public Action? onStorePurchase;

    /// <summary>
    /// pType indexes VGPPacks directly, so a button must pass 0 up to the number of packs less one;
    /// anything else throws before coins or items change.
    /// </summary>
    public void OnStoreButtonPressed(int pType)
    {
        var pack = VGPPacks[pType];
        var wallet = Economy.Wallet;
        // A balance equal to the price is enough: 50 coins buy a pack for 50 and leave 0.
        if (wallet.currentCoins < pack.Price)
        {
            Logger.Log("LESSER");
            Object.Active = false;
            BuyCoinsPanel.Active = true;
            return;
        }
        Logger.Log("DONE");
        wallet.currentCoins -= pack.Price;
        wallet.AddItem(ItemName.TASER, pack.Stungun);
        wallet.AddItem(ItemName.LOCKPICK, pack.Stealth);
        Constant.LogResourceEvent(ResourceFlow.Sink, "Coins", pack.Price, Constant.Store, pType.ToString());
        Economy.ReportSpent("Coins", pack.Price, Constant.Store, "MultiPlayer");
        onStorePurchase?.Invoke();
    }

    /// <summary>
    /// Passes RewardUser as the callback, so nothing is given here if the ad never calls it.
    /// </summary>
    public void watchRewardedVideo() => Economy.ShowAd("TeaserMode_GetItem", RewardUser);

    public void RewardUser()
    {
        EntryFee.GiveForAd("Multiplayercoins_by_Rad");
        onStorePurchase?.Invoke();
    }

    public void CloseStorePanel() => World.WithTag("Store")?.Destroy();
}

/// <summary>
/// Stungun and Stealth are amounts: a purchase adds that many tasers and lock picks to the wallet.
/// </summary>
public class StorePack
{
    public int Price,
        Stungun,
        Stealth;
}
