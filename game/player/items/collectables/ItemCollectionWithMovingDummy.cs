namespace Gloomhall_5;

/// <summary>An item that moves by itself while the player is holding it.
/// Other components set it up, so it does nothing at the start.</summary>
public class ItemCollectionWithMovingDummy : LevelBasedItemCollection
{
    protected override void OnStart() { }
}
