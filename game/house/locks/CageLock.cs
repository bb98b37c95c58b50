namespace Gloomhall_5;

/// <summary>The chain lock on a cage. It only hides the lock behind it.</summary>
public class CageLock : Padlock
{
    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
    {
        // At once, not when it has fallen: the key may be used up with this.
        ItemBasedObjectsEnabling(item);
        Spring(1);
        Fall();
    }
}
