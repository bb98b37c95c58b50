namespace Gloomhall_5;

/// <summary>An item that can be carried, and that accepts other items only while it lies in its place,
/// such as a trap that takes cheese once it is set.</summary>
public class NotificationBasedItemPlacer : LevelBasedItemPlacer
{
    public bool canPlaceObjects;

    /// <summary>The targets that this item belongs on.</summary>
    public List<ItemName> desiredPlacersForNotification = [];

    /// <summary>Called when this item has been put on a target, or taken off it.</summary>
    public virtual void CheckForPlacer(ItemPlacer placer, bool isPlacing) =>
        Toggle_CanPlace(desiredPlacersForNotification.Contains(placer.itemName), isPlacing);

    public void Toggle_CanPlace(bool b, bool isPlacing) => canPlaceObjects = b && isPlacing;

    public override void CheckDependency(ItemCollection? item, out bool flag)
    {
        base.CheckDependency(item, out flag);
        flag &= canPlaceObjects;
    }

    public override void TakePlacerValuesFrom(ItemPlacer? source)
    {
        base.TakePlacerValuesFrom(source);
        // Doesn't copy `isLevelObject`, which marks a copy that a level puts over a thing in the house. Such a copy gives its settings
        // to what it touches, and disappears. This item would do the same to the target that it is put on.
        if (source is NotificationBasedItemPlacer copy)
            desiredPlacersForNotification = copy.desiredPlacersForNotification;
    }
}
