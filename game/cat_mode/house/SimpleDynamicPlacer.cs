namespace Whiskrun;

/// <summary>A spot in which a thing lies out of reach until it is freed.</summary>
public class SimpleDynamicPlacer : BaseDynamicPlacer
{
    /// <summary>Nothing keeps the thing from the start.</summary>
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
