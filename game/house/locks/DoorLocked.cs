namespace Gloomhall_5;

/// <summary>The padlock on a door or a cage.</summary>
public class DoorLocked : Padlock
{
    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
    {
        // This can use up the key, so it mustn't wait until the lock has fallen.
        ItemBasedObjectsEnabling(item);
        Spring(2);
        if (InParents<DoorManual>() is { } door)
            door.isLocked = false;
        else if (InParents<CageDoorInteraction>() is { } cage)
            cage.isLocked = false;
        Fall();
    }
}
