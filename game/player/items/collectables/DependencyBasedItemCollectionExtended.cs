namespace Gloomhall_5;

/// <summary>An item that is always safe to take. It shows and hides other objects if the player has the item that it depends on.</summary>
public class DependencyBasedItemCollectionExtended : DependancyBasedItemCollection
{
    public List<SceneObject?> objectsToEnableOnDependencyMet = [],
        objectsToDisableOnDependencyMet = [];

    /// <summary>The delay before each object is shown or hidden, in seconds.</summary>
    public List<float> timeForObjectsToEnableOnDependencyMet = [],
        timeForObjectsToDisableOnDependencyMet = [];

    protected override void OnStart() { }

    public override void OnInteraction()
    {
        if (IsProtected)
            UseProtection();
        Collect();
    }

    public override void OnDependencyMet()
    {
        Switch([.. objectsToEnableOnDependencyMet], [.. timeForObjectsToEnableOnDependencyMet], true);
        Switch([.. objectsToDisableOnDependencyMet], [.. timeForObjectsToDisableOnDependencyMet], false);
    }

    public override void TakeItemValuesFrom(ItemCollection? source)
    {
        base.TakeItemValuesFrom(source);
        if (source?.Get<DependencyBasedItemCollectionExtended>() is not { } copy)
            return;
        objectsToEnableOnDependencyMet = copy.objectsToEnableOnDependencyMet;
        objectsToDisableOnDependencyMet = copy.objectsToDisableOnDependencyMet;
        timeForObjectsToEnableOnDependencyMet = copy.timeForObjectsToEnableOnDependencyMet;
        timeForObjectsToDisableOnDependencyMet = copy.timeForObjectsToDisableOnDependencyMet;
    }
}
