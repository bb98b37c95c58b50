namespace Gloomhall_5;

/// <summary>Gives an object of the house its name.</summary>
public class Item : Component
{
    public ItemName itemName = ItemName.NONE;
    public int objID;
}
