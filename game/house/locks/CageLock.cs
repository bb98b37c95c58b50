namespace Gloomhall_5;

/// <summary>The chain lock on a cage. Opening it only reveals the lock behind it.</summary>
public class CageLock : Padlock
{
    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
    {
        // This can use up the key, so it mustn't wait until the lock has fallen.
        ItemBasedObjectsEnabling(item);
        Spring(1);
        Fall();
    }
}
