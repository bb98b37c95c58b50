/// <summary>One hint, and the item it talks about.</summary>
public class Hint
{
    public string hint = "";

    /// <summary>It says where to find what the instruction asks for. A thing that he has left elsewhere has a new place.</summary>
    public bool namesPlace;

    /// <summary>It names one place, and the way there is added when it is read.</summary>
    public bool tellsWay;

    /// <summary>In stars.</summary>
    public int costToReveal;

    /// <summary>Footprints follow it, as they follow every hint that he pays for.</summary>
    public bool leads;

    public bool hasBuyOption;
    public ItemName itemToPurchase = ItemName.CROWBAR;

    /// <summary>The instruction shown when the item is bought; 0 and below none.</summary>
    public int contextIndex = -100;
}

/// <summary>The hints of one instruction.</summary>
public class ContextualHints
{
    public string contextInfo = "";
    public List<Hint> hints = [];

    public ContextualHints() { }

    public ContextualHints(string contextInstruction) => contextInfo = contextInstruction;
}
