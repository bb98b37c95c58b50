namespace Gloomhall_5;

/// The four items that the objective screen sells.
public partial class LoadingScreen
{
    /// The items that the player has bought on this screen for this level. The list is kept if he plays the level again.
    static readonly List<ItemName> packed = [];
    static (int Episode, int Level) packedFor;

    /// True if the player is starting the same level again and has therefore already read the objective.
    bool hasReadIt;

    void ChooseItems()
    {
        var level = (Constant.currentEpisode, Constant.CurrLevel);
        hasReadIt = packedFor == level;
        if (!hasReadIt)
            packed.Clear();
        packedFor = level;
        ItemName[][] candidates = [itemsforSlot1, itemsforSlot2, itemsforSlot3, itemsforSlot4];
        itemsToBuy = [ItemName.NONE, ItemName.NONE, ItemName.NONE, ItemName.NONE];
        // Reads the saved value, because `EnergyManager` exists only in the house and the menu.
        var needsNoEnergy = PreferenceManager.IsUnlimitedEnergyFull;
        for (var slot = 0; slot < candidates.Length; slot++)
        {
            if (slot > 0 || !needsNoEnergy)
                itemsToBuy[slot] = Recommended(candidates[slot]);
            ShowItem(slot);
        }
    }

    /// <summary>Returns the first of a slot's items that the player doesn't have and no other slot offers.
    /// A slot without its own list uses the items recommended for the level.</summary>
    ItemName Recommended(ItemName[] candidates)
    {
        if (candidates is [ItemName.ENERGY_DRINK, ..])
            return ItemName.ENERGY_DRINK;
        IEnumerable<ItemName> items = candidates.Length > 0 ? candidates : LevelItems();
        return items.Where(i => !PreferenceManager.HasItemInStock(i) && !itemsToBuy.Contains(i)).FirstOrDefault(ItemName.NONE);
    }

    static List<ItemName> LevelItems() => InventoryList.instance?.levelRecommendations.OfCurrentLevel?.levelRecommendedItems ?? [];

    void ShowItem(int slot)
    {
        var button = buyButtons.ElementAtOrDefault(slot);
        if (itemsToBuy[slot] == ItemName.NONE)
            button?.Object.Switch(false);
        else if (InventoryList.instance?.GetItem(itemsToBuy[slot]) is { } item)
        {
            if (slotImages.ElementAtOrDefault(slot) is { } image)
            {
                image.Picture = item.itemTrayImage;
                image.Enabled = item.itemTrayImage != null;
            }
            nameTexts.ElementAtOrDefault(slot)?.Text = item.inventoryName;
            useTexts.ElementAtOrDefault(slot)?.Text = item.UseInLevel;
            if (priceTexts.ElementAtOrDefault(slot) is { } price)
                price.Text = item.price.ToString();
        }
    }

    public void BuyBtnEvent(int slot)
    {
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.BUTTONCLICKSOUND);
        var success = false;
        StoreMenu.Instance?.PurchaseItemForStock(itemsToBuy[slot], out success);
        Constant.LogDesignEvent($"ObjectiveScreen:{(success ? "ItemPurchase" : "NotEnoughCoins")}:{itemsToBuy[slot]}");
        if (!success)
            return;
        packed.Add(itemsToBuy[slot]);
        buyButtons[slot]?.Object.Switch(false);
        headerStrip.UpdateHeaderStats();
        ShowWallet();
        recommendedItemsPanel.Active = buyButtons.Any(b => b is { Object.Active: true });
    }

    void ShowWallet()
    {
        if (CoinsCount.Exists())
            CoinsCount.Text = (Wallet?.currentCoins ?? 0).ToString();
        if (StarsCount.Exists())
            StarsCount.Text = (Wallet?.currentStars ?? 0).ToString();
    }
}
