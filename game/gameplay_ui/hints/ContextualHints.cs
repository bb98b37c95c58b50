/// <summary>One hint, and the item it talks about.</summary>
public class Hint
{
    public string hint = "";

    /// <summary>True if the hint says where to find the item.
    /// If the player has left the item elsewhere, the hint names that place instead.</summary>
    public bool namesPlace;

    /// <summary>True if the hint names a single place; directions to the place are added when the hint is shown.</summary>
    public bool tellsWay;

    /// <summary>A second sentence, which says where to find what the player needs first; empty for most hints.
    /// Once he has it, <see cref="hasIt"/> is on. Then the sentence is left out,
    /// and the hint is free, because it tells him nothing new.</summary>
    public string needsFirst = "";

    public SceneObject? hasIt;

    /// <summary>A thing from the shop that the player needs here. The hint adds whether it is in his pocket or in his school bag.</summary>
    public ItemName tool = ItemName.NONE;

    /// <summary>The price of the hint, in stars.</summary>
    public int costToReveal;

    public bool hasBuyOption;
    public ItemName itemToPurchase = ItemName.CROWBAR;

    /// <summary>The number of the instruction that comes next if the player buys the item from the hint; 0 or less for none.</summary>
    public int contextIndex = -100;
}

/// <summary>The hints of one instruction.</summary>
public class ContextualHints(string contextInstruction)
{
    public string contextInfo = contextInstruction;
    public List<Hint> hints = [];

    /// <summary>The place to watch, if the player has nothing else to do. Such an instruction has no hints.</summary>
    public string happensIn = "";
}
