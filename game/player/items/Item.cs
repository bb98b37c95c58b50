namespace Gloomhall_5;

/// <summary>Gives an object in the house its name. Items with the same name count as the same item.</summary>
public class Item : Component
{
    public ItemName itemName = ItemName.NONE;
    public ItemType itemType = ItemType.NONE;
    public int objID;
}
