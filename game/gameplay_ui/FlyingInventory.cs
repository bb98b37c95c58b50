/// <summary>One thing that may be offered during a level.</summary>
public class inventoryItems
{
    public ItemName name;
    public float time;

    /// <summary>The player has it.</summary>
    public bool inInventory;
}

/// <summary>All that may be offered during a level, in order.</summary>
public class Level
{
    public List<inventoryItems> InventoryItems = [];
}

/// <summary>Offers the player a useful thing now and then.</summary>
public class FlyingInventory : Component
{
    /// <summary>What is offered now.</summary>
    public static ItemName flyingName = ItemName.NONE;

    public Level? Levels;

    /// <summary>Offers given or passed over so far.</summary>
    public int init;

    /// <summary>Begins to wait for the next offer.</summary>
    public void checkInventory() { }
}
