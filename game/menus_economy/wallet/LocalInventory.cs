/// <summary>So many of one item. Saved as JSON, so the members keep their names and order.</summary>
public class ItemsTuple
{
    public ItemName itemName;
    public int itemsCount;
}

/// <summary>What the player owns, in every mode: coins, stars, tickets and items.</summary>
/// <remarks>The screens change it directly; it is written when the scene changes, and when the game is paused or ends.</remarks>
public class LocalInventory : Component
{
    const int MostStored = 10_000_000,
        MostShown = 1_000_000;

    [Fresh]
    public List<ItemsTuple> itemsTupleList = [];

    /// <summary>Items whose counts earlier versions kept under keys of their own.</summary>
    public List<ItemName> itemsToCheckForInitialPurchase = [];

    public int currentStars,
        currentCoins,
        currentTickets,
        currentEventsTickets;

    /// <summary>Not 0: the game starts with two tickets, for trying things out.</summary>
    public int testTickets;

    bool isLoaded;

    protected override void OnStart()
    {
        Scenes.Unloaded += SerializeAndSaveItems;
        Run(Load());
    }

    IEnumerator<Wait> Load()
    {
        currentStars = PreferenceManager.StarsInPrefs;
        currentCoins = PreferenceManager.CoinsBalance;
        currentEventsTickets = PreferenceManager.GetTicketCount();
        currentTickets = testTickets != 0 ? 2 : PreferenceManager.Tickets;
        yield return Wait.Seconds(0);
        ReadFromPrefsAndDeserialize();
        isLoaded = true;
        yield return Wait.Seconds(0.5f);
        if (!PreferenceManager.OlderPrefsChecked)
            CheckForOlderPrefs();
    }

    protected override void OnPaused(bool paused)
    {
        if (paused)
            SerializeAndSaveItems();
    }

    protected override void OnQuit() => SerializeAndSaveItems();

    protected override void OnDestroyed() => Scenes.Unloaded -= SerializeAndSaveItems;

    /// <summary>Sets the count of an item.</summary>
    public void SaveItem(ItemName item, int count)
    {
        var entry = itemsTupleList.Find(i => i.itemName == item);
        if (entry == null)
            itemsTupleList.Add(entry = new() { itemName = item });
        entry.itemsCount = Math.Clamp(count, 0, MostStored);
    }

    public int GetItemCount(ItemName item) => Math.Clamp(itemsTupleList.Find(i => i.itemName == item)?.itemsCount ?? 0, 0, MostShown);

    public void SerializeAndSaveItems()
    {
        // Before it is read, an empty wallet would take the place of the saved one.
        if (!isLoaded)
            return;
        PreferenceManager.StarsInPrefs = currentStars;
        PreferenceManager.CoinsBalance = currentCoins;
        PreferenceManager.Tickets = currentTickets;
        Saved.Stock.WriteList(itemsTupleList);
    }

    public void SaveAllToPrefs() => SerializeAndSaveItems();

    public void ReadFromPrefsAndDeserialize()
    {
        if (PreferenceManager.PrefsItems.Length > 0)
            itemsTupleList = Saved.Stock.ReadList<ItemsTuple>();
    }

    /// <summary>Takes the counts of earlier versions over, once.</summary>
    public void CheckForOlderPrefs()
    {
        foreach (var item in itemsToCheckForInitialPurchase)
            if (PreferenceManager.GetOlderItemsCount(item) is > 0 and var count)
                SaveItem(item, count);
        PreferenceManager.OlderPrefsChecked = true;
    }
}
