namespace Whiskrun;

/// <summary>A spot in which a thing lies out of reach until it is freed.</summary>
public class SimpleDynamicPlacer : Component
{
    /// <summary>Nothing keeps the thing from the start.</summary>
    public bool isFree;

    PickableItem? kept;

    public void PlaceItem(PickableItem item)
    {
        kept = item;
        item.Object.MoveTo(Position, Rotation);
        item.Settle();
        item.Hold(!isFree);
    }

    public void Free()
    {
        if (!isFree)
            kept?.Hold(false);
        isFree = true;
    }
}
