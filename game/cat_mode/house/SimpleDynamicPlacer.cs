namespace Whiskrun;

/// <summary>A spot where a thing is out of reach until it is freed.</summary>
public class SimpleDynamicPlacer : BaseDynamicPlacer
{
    /// <summary>Whether the thing can be taken from the start.</summary>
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
