using Gloomhall_5;
using static InLevel;

/// <summary>Shows one object when the player carries an item, and another when he doesn't.</summary>
public class InventoryPickedItemCheck : Component
{
    /// <summary>The first is shown if he doesn't carry the item, the second if he does.</summary>
    public SceneObject? Objects_1,
        Objects_2;

    public ItemCollection? itemCollection;

    protected override void OnEnabled()
    {
        var isCarried = itemCollection != null && Hub.inventoryManager.IsItemInInventory(itemCollection.itemName);
        Objects_1.Switch(!isCarried);
        Objects_2.Switch(isCarried);
    }
}
