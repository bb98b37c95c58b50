using static InLevel;

namespace Gloomhall_5;

/// <summary>Something to wear: he puts it on when he picks it up.</summary>
public class SimpleAppliers : ItemCollection
{
    /// <summary>It is carried in the hands too.</summary>
    public bool isHandHoldingItem;

    public override void OnInteraction()
    {
        base.OnInteraction();
        SetToPlayer();
    }

    public void SetToPlayer() => Player.itemsHolder.CheckForWearables(itemName);
}
