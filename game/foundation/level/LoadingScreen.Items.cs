namespace Gloomhall_5;

/// The four items that the objective screen sells, and what he takes into the level in his pockets.
public partial class LoadingScreen
{
    static (int Episode, int Level) readFor;

    /// The last item that the player has bought on this screen. He begins the level with it in his hand.
    ItemName bought = ItemName.NONE;

    /// True if the player is starting the same level again and has therefore already read the objective.
    bool hasReadIt;

    void ChooseItems()
    {
        var level = (Constant.currentEpisode, Constant.CurrLevel);
        hasReadIt = readFor == level;
        readFor = level;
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
        ShowPockets();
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
        // Energy drinks stay in the bag, because he drinks them straight from there.
        if (itemsToBuy[slot] != ItemName.ENERGY_DRINK)
            InventoryManager.Packed.Insert(0, bought = itemsToBuy[slot]);
        ShowPockets();
        buyButtons[slot]?.Object.Switch(false);
        headerStrip.UpdateHeaderStats();
        ShowWallet();
        recommendedItemsPanel.Active = buyButtons.Any(b => b is { Object.Active: true });
    }

    /// <summary>Leaves a packed item in the school bag.</summary>
    public void Unpack(int pocket)
    {
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.BUTTONCLICKSOUND);
        InventoryManager.Packed.RemoveAt(pocket);
        ShowPockets();
    }

    void ShowPockets()
    {
        var packed = InventoryManager.Packed;
        // He may have used some of the packed items by now, or sold them.
        for (var i = packed.Count - 1; i >= 0; i--)
            if (packed.Take(i + 1).Count(item => item == packed[i]) > (Wallet?.GetItemCount(packed[i]) ?? 0))
                packed.RemoveAt(i);
        for (var pocket = 0; pocket < pocketButtons.Length; pocket++)
        {
            pocketButtons[pocket]?.Object.Switch(pocket < packed.Count);
            if (pocket < packed.Count)
                pocketImages[pocket]?.Picture = InventoryList.instance?.GetItemImage(packed[pocket]);
        }
        var drinks = Wallet?.GetItemCount(ItemName.ENERGY_DRINK) ?? 0;
        drinkCount?.Text = drinks.ToString();
        drinkCount?.Object.Parent.Switch(drinks > 0);
        var inBag = (Wallet?.itemsTupleList.Sum(entry => entry.itemsCount) ?? 0) - drinks - packed.Count;
        bagCount?.Text = inBag.ToString();
        bagCount?.Object.Parent.Switch(inBag > 0);
        pocketsPanel.Switch(packed.Count > 0 || drinks > 0 || inBag > 0);
    }

    void ShowWallet()
    {
        if (CoinsCount.Exists())
            CoinsCount.Text = (Wallet?.currentCoins ?? 0).ToString();
        if (StarsCount.Exists())
            StarsCount.Text = (Wallet?.currentStars ?? 0).ToString();
    }
}
