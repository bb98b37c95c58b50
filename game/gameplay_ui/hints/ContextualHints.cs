/// <summary>One hint, and the item it talks about.</summary>
public class Hint
{
    public string hint = "";

    /// <summary>The hint says where to find the thing. If he has left the thing elsewhere, it names that place instead.</summary>
    public bool namesPlace;

    /// <summary>The hint names a single place, so the way there is added when it is shown.</summary>
    public bool tellsWay;

    /// <summary>The hint names a hiding place that he can reach before her.</summary>
    public bool namesHidingPlace;

    /// <summary>In stars.</summary>
    public int costToReveal;

    /// <summary>Footprints follow this hint even if it is free. They always follow a hint that he pays for.</summary>
    public bool leads;

    public bool hasBuyOption;
    public ItemName itemToPurchase = ItemName.CROWBAR;

    /// <summary>The instruction shown when the item is bought; none if 0 or less.</summary>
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
