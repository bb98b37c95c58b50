/// <summary>How many of one item the player has. Saved as JSON, so the members keep their names and order.</summary>
public class ItemsTuple
{
    public ItemName itemName;
    public int itemsCount;
}

/// <summary>What the player owns, in every mode: coins, stars, tickets and items.</summary>
/// <remarks>The screens change it directly.
/// Each change is saved at once, so a price and what was bought for it reach the disk together.</remarks>
public class LocalInventory : Component
{
    /// <summary>Twice this number still fits into an int, so no sum or doubling overflows.</summary>
    public const int LargestBalance = 999_999_999;

    const int MostStored = 10_000_000,
        MostShown = 1_000_000;

    /// <summary>Raised when a balance or a count has changed.</summary>
    public static event Action? Changed;

    [Fresh]
    public List<ItemsTuple> itemsTupleList = [];

    /// <summary>Items whose counts earlier versions kept under keys of their own.</summary>
    public List<ItemName> itemsToCheckForInitialPurchase = [];

    public int currentEventsTickets;

    /// <summary>For testing: if not 0, the game starts with two tickets.</summary>
    public int testTickets;

    bool isLoaded;

    public int currentStars
    {
        get => Read(Saved.Stars);
        set => Write(Saved.Stars, value);
    }

    public int currentCoins
    {
        get => Read(Saved.Coins);
        set => Write(Saved.Coins, value);
    }

    public int currentTickets
    {
        get => Read(Saved.Tickets);
        set => Write(Saved.Tickets, value);
    }

    protected override void OnWake()
    {
        currentEventsTickets = PreferenceManager.GetTicketCount();
        if (testTickets != 0)
            currentTickets = 2;
        ReadFromPrefsAndDeserialize();
        isLoaded = true;
    }

    protected override void OnStart()
    {
        if (!PreferenceManager.OlderPrefsChecked)
            Later(nameof(CheckForOlderPrefs), 0.5f);
    }

    protected override void OnPaused(bool paused)
    {
        if (paused)
            SerializeAndSaveItems();
    }

    /// <summary>Sets the count of an item.</summary>
    public void SaveItem(ItemName item, int count)
    {
        var entry = itemsTupleList.Find(i => i.itemName == item);
        if (entry == null)
            itemsTupleList.Add(entry = new() { itemName = item });
        entry.itemsCount = Math.Clamp(count, 0, MostStored);
        SaveStock();
        Changed.Raise();
    }

    public void AddItem(ItemName item, int more = 1) => SaveItem(item, GetItemCount(item) + more);

    public int GetItemCount(ItemName item)
    {
        foreach (var entry in itemsTupleList)
            if (entry.itemName == item)
                return Math.Clamp(entry.itemsCount, 0, MostShown);
        return 0;
    }

    public void SerializeAndSaveItems()
    {
        PreferenceManager.StarsInPrefs = currentStars;
        PreferenceManager.CoinsBalance = currentCoins;
        PreferenceManager.Tickets = currentTickets;
        SaveStock();
    }

    public void SaveAllToPrefs() => SerializeAndSaveItems();

    public void ReadFromPrefsAndDeserialize()
    {
        if (PreferenceManager.PrefsItems.Length > 0)
            itemsTupleList = Saved.Stock.ReadList<ItemsTuple>();
    }

    /// <summary>Carries over the item counts that earlier versions saved. This is done only once.</summary>
    public void CheckForOlderPrefs()
    {
        foreach (var item in itemsToCheckForInitialPurchase)
            if (PreferenceManager.GetOlderItemsCount(item) is > 0 and var count)
                SaveItem(item, count);
        PreferenceManager.OlderPrefsChecked = true;
    }

    /// <summary>Saves the stock. An item that the player has taken from it into a level still counts as in stock until he uses it;
    /// otherwise he would lose it if the game were killed.</summary>
    public void SaveStock()
    {
        // Until the stock has been read, it is empty and would overwrite the saved one.
        if (!isLoaded)
            return;
        var carried = GameManager.Instance?.inventoryManager.Borrowed.ToList() ?? [];
        Saved.Stock.WriteList(
            itemsTupleList.ConvertAll(entry => new ItemsTuple
            {
                itemName = entry.itemName,
                itemsCount = entry.itemsCount + carried.Count(item => item == entry.itemName),
            })
        );
    }

    static int Read(SavedNumber balance) => Math.Clamp(balance.Value, 0, LargestBalance);

    static void Write(SavedNumber balance, int value)
    {
        balance.Value = Math.Clamp(value, 0, LargestBalance);
        Changed.Raise();
    }
}
