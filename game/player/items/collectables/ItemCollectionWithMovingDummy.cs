namespace Gloomhall_5;

/// <summary>A thing that moves by itself in the hands; its start is made by others.</summary>
public class ItemCollectionWithMovingDummy : LevelBasedItemCollection
{
    protected override void OnStart() { }
}
