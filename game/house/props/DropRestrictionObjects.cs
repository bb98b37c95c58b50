/*
 * Switches one list of objects on and another off when the item is dropped. DropItem lets the base
 * class do the drop first, and then runs both lists unless the call is only an excluding one. Each
 * list goes to the inherited Switch together with its own list of times.
 */
using Gloomhall_5;

/// <summary>An item that switches other objects on and off when it is dropped.</summary>
public class DropRestrictionObjects : LevelBasedItemCollectionUnParent
{
    public List<SceneObject?> objectsToEnableOnDrop = [],
        objectsToDisableOnDrop = [];

    [Beside(nameof(objectsToEnableOnDrop))]
    public List<float> timeforOjectsToEnableOnDrop = [];

    [Beside(nameof(objectsToDisableOnDrop))]
    public List<float> timeforObjectsToDisableOnDrop = [];

    public override void DropItem(bool isOnlyExcluding)
    {
        base.DropItem(isOnlyExcluding);
        if (isOnlyExcluding)
            return;
        ObjectsActivationOnDrop();
        ObjectsDeactivationOnDrop();
    }

    /// <summary>
    /// The spreads pass copies, so a later change to either list doesn't affect a switch already
    /// under way.
    /// </summary>
    public void ObjectsActivationOnDrop() => Switch([.. objectsToEnableOnDrop], [.. timeforOjectsToEnableOnDrop], true);

    public void ObjectsDeactivationOnDrop() => Switch([.. objectsToDisableOnDrop], [.. timeforObjectsToDisableOnDrop], false);
}
