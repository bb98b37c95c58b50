namespace Gloomhall_5;

/// <summary>A carried thing that takes others only while it lies where it belongs: cheese on a trap that is set.</summary>
public class NotificationBasedItemPlacer : LevelBasedItemPlacer
{
    public bool canPlaceObjects;

    /// <summary>Where it belongs.</summary>
    public List<ItemName> desiredPlacersForNotification = [];

    /// <summary>The thing it sits on was laid on something, or taken off it.</summary>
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
        // Marked as a copy too, it would hand its settings to whatever it is laid on, and go.
        if (source is NotificationBasedItemPlacer copy)
            desiredPlacersForNotification = copy.desiredPlacersForNotification;
    }
}
