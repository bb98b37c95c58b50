/// <summary>A pair of things that belong together on a prank target, and what happens when both are there.</summary>
public class ItemDependency
{
    public ItemName primaryDependencyItem;

    /// <summary><see cref="ItemName.NONE"/> when the first is enough.</summary>
    public ItemName secondaryDependencyItems = ItemName.NONE;

    /// <summary>Held by the player, this keeps him unharmed.</summary>
    public ItemName playerPropDependency = ItemName.NONE;

    public PlayerState changeInPlayerState = PlayerState.NONE;

    /// <summary>In seconds.</summary>
    public float waitBeforeStateChange;

    /// <summary>Shown, and hidden, each after its delay; all at once when there are no delays.</summary>
    public SceneObject?[] changedStateObjects = [],
        R_changeStateObjects_Hide = [];

    public float[] timeForChangeStateObjects = [],
        timeForRchangedStateObjects_Hide = [];

    public bool IsItemLinked(ItemName item) => item == primaryDependencyItem || item == secondaryDependencyItems;

    public bool IsItemLinked(ItemName item, out bool isPrimaryItem, ref ItemName primaryItem)
    {
        isPrimaryItem = item == primaryDependencyItem;
        if (isPrimaryItem)
            return true;
        if (item != secondaryDependencyItems)
            return false;
        primaryItem = primaryDependencyItem;
        return true;
    }

    public ItemName GetSecondaryItem() => secondaryDependencyItems;
}
