/// <summary>Two items that belong together on a prank target, and what happens when both are there.</summary>
public class ItemDependency
{
    public ItemName primaryDependencyItem;

    /// <summary>The second item that the prank needs; <see cref="ItemName.NONE"/> if the first is enough.</summary>
    public ItemName secondaryDependencyItems = ItemName.NONE;

    /// <summary>The item that keeps the player unharmed if he wears or holds it.</summary>
    public ItemName playerPropDependency = ItemName.NONE;

    public PlayerState changeInPlayerState = PlayerState.NONE;

    /// <summary>Seconds until the player is hurt.</summary>
    public float waitBeforeStateChange;

    /// <summary>Objects that are shown, and objects that are hidden, each after its delay.
    /// If there are no delays, all are switched at once.</summary>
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
