namespace Gloomhall_5;

/// <summary>The padlock on a door or a cage.</summary>
public class DoorLocked : Padlock
{
    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
    {
        // Switches on the objects that a level has tied to this key.
        ItemBasedObjectsEnabling(item);
        Spring(2);
        if (InParents<DoorManual>() is { } door)
            door.isLocked = false;
        else if (InParents<CageDoorInteraction>() is { } cage)
            cage.isLocked = false;
        Fall();
    }
}
