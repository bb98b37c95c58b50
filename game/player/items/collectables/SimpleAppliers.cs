using static InLevel;

namespace Gloomhall_5;

/// <summary>Something to wear. The player puts it on when he picks it up.</summary>
public class SimpleAppliers : ItemCollection
{
    /// <summary>True if the player also holds the item in his hands while he wears it.</summary>
    public bool isHandHoldingItem;

    public override void OnInteraction()
    {
        base.OnInteraction();
        SetToPlayer();
    }

    public void SetToPlayer() => Player.itemsHolder.CheckForWearables(itemName);
}
