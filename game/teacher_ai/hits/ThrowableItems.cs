public class ThrowableItem
{
    public ThrowableItemType itemType;
    public SceneObject? item;
}

/// <summary>What she can throw back, kept in her hand.</summary>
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

    /// <summary>It never left her hand.</summary>
    public void DestroyThrowableItem()
    {
        if (item.Exists() && item.Parent != null)
            item.Destroy();
    }
}
