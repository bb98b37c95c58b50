namespace Gloomhall_5;

/// <summary>A thing that hurts nobody, but only a protected player sets something off with it.</summary>
public class DependencyBasedItemCollectionExtended : DependancyBasedItemCollection
{
    public List<SceneObject?> objectsToEnableOnDependencyMet = [],
        objectsToDisableOnDependencyMet = [];

    /// <summary>In seconds, one for each.</summary>
    public List<float> timeForObjectsToEnableOnDependencyMet = [],
        timeForObjectsToDisableOnDependencyMet = [];

    protected override void OnStart() { }

    public override void OnInteraction()
    {
        if (IsProtected)
            OnDependencyMet();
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
