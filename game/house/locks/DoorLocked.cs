namespace Gloomhall_5;

/// <summary>The padlock on a door or a cage.</summary>
public class DoorLocked : Padlock
{
    /// <summary>Keeps the player from using up a key on a door that opens without one, as all do from the inside.</summary>
    public override void CheckDependency(ItemCollection? item, out bool flag)
    {
        base.CheckDependency(item, out flag);
        flag &= InParents<DoorManual>() is not { HoldsHim: false };
    }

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
