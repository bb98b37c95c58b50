using static InLevel;

namespace Gloomhall_5;

/// <summary>An item that hurts the player if he takes it without protection.</summary>
public class DependancyBasedItemCollection : LevelBasedItemCollection
{
    public dependancyToCollectItem dependencyObject = new();

    protected bool IsProtected =>
        dependencyObject.dependancyToCollect != ItemName.NONE && Player.itemsHolder.HasItemInHand(dependencyObject.dependancyToCollect);

    public override void OnInteraction()
    {
        ReportUse(footStepTargetTransform);
        if (IsProtected)
            UseProtection();
        else
            OnDependencyNotMet();
    }

    protected void UseProtection()
    {
        Hub.inventoryManager.HasProtected(dependencyObject.dependancyToCollect);
        OnDependencyMet();
    }

    public virtual void OnDependencyNotMet() => Player.ChangePlayerState(dependencyObject.changePlayerState);

    public virtual void OnDependencyMet() => base.OnInteraction();

    /// <summary>Hurts the player if he takes this item out of his stock without protection.</summary>
    public void CheckStateForItem(out bool isEffected)
    {
        isEffected = !IsProtected;
        if (isEffected)
            OnDependencyNotMet();
    }

    protected void Collect() => base.OnInteraction();
}

/// <summary>The item that protects the player, and what happens to him without it.</summary>
public class dependancyToCollectItem
{
    /// <summary>The item that he must wear or hold. With <see cref="ItemName.NONE"/> nothing can protect him.</summary>
    public ItemName dependancyToCollect = ItemName.NONE;

    public PlayerState changePlayerState = PlayerState.NONE;
}
