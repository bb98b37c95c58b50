namespace Gloomhall_5;

/// <summary>Gives an object of the house its name. Two items are the same when their names are.</summary>
public class Item : Component
{
    public ItemName itemName = ItemName.NONE;
    public ItemType itemType = ItemType.NONE;
    public int objID;
}
