namespace Gloomhall_5;

/// <summary>What protects the player, and what becomes of him without it.</summary>
public class dependancyToCollectItem
{
    /// <summary>Must be in his hands; with <see cref="ItemName.NONE"/> nothing helps.</summary>
    public ItemName dependancyToCollect = ItemName.NONE;

    public PlayerState changePlayerState = PlayerState.NONE;
}

/// <summary>A thing that hurts whoever takes it unprotected.</summary>
public class DependancyBasedItemCollection : LevelBasedItemCollection
{
    public dependancyToCollectItem dependencyObject = new();

    static PlayerController? Player => GameManager.Instance?.playerController;

    protected bool IsProtected =>
        dependencyObject.dependancyToCollect != ItemName.NONE && Player?.itemsHolder?.HasItemInHand(dependencyObject.dependancyToCollect) == true;

    public override void OnInteraction()
    {
        ReportUse(footStepTargetTransform);
        if (IsProtected) OnDependencyMet();
        else OnDependencyNotMet();
    }

    public virtual void OnDependencyNotMet() => Player?.ChangePlayerState(dependencyObject.changePlayerState);
    public virtual void OnDependencyMet() => base.OnInteraction();

    /// <summary>For things that come from the player's stock.</summary>
    public void CheckStateForItem(out bool isEffected)
    {
        isEffected = !IsProtected;
        if (isEffected) OnDependencyNotMet();
    }

    protected void Collect() => base.OnInteraction();
}

/// <summary>A thing that hurts nobody, but only a protected player sets something off with it.</summary>
public class DependencyBasedItemCollectionExtended : DependancyBasedItemCollection
{
    public List<SceneObject?> objectsToEnableOnDependencyMet = [], objectsToDisableOnDependencyMet = [];

    /// <summary>In seconds, one for each.</summary>
    public List<float> timeForObjectsToEnableOnDependencyMet = [], timeForObjectsToDisableOnDependencyMet = [];

    protected override void OnStart() { }

    public override void OnInteraction()
    {
        if (IsProtected) OnDependencyMet();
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
        if (source?.Get<DependencyBasedItemCollectionExtended>() is not { } copy) return;
        (objectsToEnableOnDependencyMet, objectsToDisableOnDependencyMet) = (copy.objectsToEnableOnDependencyMet, copy.objectsToDisableOnDependencyMet);
        (timeForObjectsToEnableOnDependencyMet, timeForObjectsToDisableOnDependencyMet) = (copy.timeForObjectsToEnableOnDependencyMet, copy.timeForObjectsToDisableOnDependencyMet);
    }
}
