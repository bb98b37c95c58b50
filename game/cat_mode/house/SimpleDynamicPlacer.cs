namespace Whiskrun;

/// <summary>A spot such as the strongbox, where the hidden book can't be taken until something frees it.</summary>
public class SimpleDynamicPlacer : BaseDynamicPlacer
{
    /// <summary>Whether the book hidden here can be taken from the start.</summary>
    public bool isFree;

    PickableItem? kept;

    public override void PlaceItem(PickableItem item)
    {
        base.PlaceItem(item);
        kept = item;
        item.Hold(!isFree);
    }

    public void Free()
    {
        if (!isFree)
            kept?.Hold(false);
        isFree = true;
    }
}
