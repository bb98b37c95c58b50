using static InLevel;

namespace Gloomhall_5;

/// <summary>A thing that hurts whoever takes it unprotected.</summary>
public class DependancyBasedItemCollection : LevelBasedItemCollection
{
    public dependancyToCollectItem dependencyObject = new();

    protected bool IsProtected =>
        dependencyObject.dependancyToCollect != ItemName.NONE && Player.itemsHolder.HasItemInHand(dependencyObject.dependancyToCollect);

    public override void OnInteraction()
    {
        ReportUse(footStepTargetTransform);
        if (IsProtected)
            OnDependencyMet();
        else
            OnDependencyNotMet();
    }

    public virtual void OnDependencyNotMet() => Player.ChangePlayerState(dependencyObject.changePlayerState);

    public virtual void OnDependencyMet() => base.OnInteraction();

    /// <summary>For things that come from the player's stock.</summary>
    public void CheckStateForItem(out bool isEffected)
    {
        isEffected = !IsProtected;
        if (isEffected)
            OnDependencyNotMet();
    }

    protected void Collect() => base.OnInteraction();
}

/// <summary>What protects the player, and what becomes of him without it.</summary>
public class dependancyToCollectItem
{
    /// <summary>Must be in his hands; with <see cref="ItemName.NONE"/> nothing helps.</summary>
    public ItemName dependancyToCollect = ItemName.NONE;

    public PlayerState changePlayerState = PlayerState.NONE;
}
