using Gloomhall_5;

/// <summary>Turns one item into another when switched on: an empty bottle becomes a full one.</summary>
public class ChangeItemName : Component
{
    /// <summary>The nearest item on this object or a parent. It is found when this component is switched on.</summary>
    public Item? item;

    public ItemName itemNameToAssign;

    protected override void OnEnabled()
    {
        item = InParents<Item>();
        if (item != null)
            item.itemName = itemNameToAssign;
    }
}
