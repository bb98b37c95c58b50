namespace Whiskrun;

/// <summary>A spot where the hidden thing can't be taken until something frees it.</summary>
public class SimpleDynamicPlacer : BaseDynamicPlacer
{
    /// <summary>Whether the hidden thing can be taken from the start.</summary>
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
