using Gloomhall_5;

/// <summary>When switched on, turns one item into another, such as an empty bottle into a full one.</summary>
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
