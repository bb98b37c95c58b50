namespace Gloomhall_5;

/// <summary>The chain lock on a cage. Opening it only reveals the lock behind it, which the same key or lock pick opens.</summary>
public class CageLock : Padlock
{
    public override bool SparesItem => true;

    public override string Verb => "Unlock the chain";

    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
    {
        // Switches on the objects that a level has tied to this key.
        ItemBasedObjectsEnabling(item);
        Spring(1);
        Fall();
    }
}
