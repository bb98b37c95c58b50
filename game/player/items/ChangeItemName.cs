using Gloomhall_5;

/// <summary>Turns one item into another each time it is switched on: an empty bottle becomes a full one.</summary>
public class ChangeItemName : Component
{
    /// <summary>Found when switched on: the nearest item on this object or a parent.</summary>
    public Item? item;

    public ItemName itemNameToAssign;

    protected override void OnEnabled()
    {
        item = InParents<Item>();
        if (item != null)
            item.itemName = itemNameToAssign;
    }
}
