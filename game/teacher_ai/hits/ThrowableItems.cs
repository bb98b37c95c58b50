public class ThrowableItem
{
    public ThrowableItemType itemType;
    public SceneObject? item;
}

/// <summary>Puts the thing that she is about to throw at the player into her hand.</summary>
public class ThrowableItems : Component
{
    public ThrowableItem[] items = [];
    public SceneObject? item;

    public SceneObject? GetThrowableItem(ThrowableItemType type)
    {
        if (Array.Find(items, i => i.itemType == type) is not { item: { } template })
            return null;
        item = template.Clone(Object);
        CancelAll();
        Later(nameof(DestroyThrowableItem), 6);
        return item;
    }

    /// <summary>Removes the thing if it never left her hand.</summary>
    public void DestroyThrowableItem()
    {
        if (item.Exists() && item.Parent != null)
            item.Destroy();
    }
}
