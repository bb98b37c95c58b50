/// <summary>One hint, and the item it talks about.</summary>
public class Hint
{
    public string hint = "";

    /// <summary>What it says where to find. Once he has had that and lost it, the hint names the place where it lies now.</summary>
    public Gloomhall_5.ItemCollection? thing;

    /// <summary>In stars.</summary>
    public int costToReveal;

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
