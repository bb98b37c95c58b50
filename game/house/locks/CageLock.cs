namespace Gloomhall_5;

/// <summary>The chain lock on a cage. Opening it only reveals the lock behind it.</summary>
public class CageLock : Padlock
{
    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
    {
        // Done at once, not after the lock has fallen, because the key may be used up by this.
        ItemBasedObjectsEnabling(item);
        Spring(1);
        Fall();
    }
}
