namespace Whiskrun;

/// <summary>A hiding place for one of the teacher's secret books, such as the strongbox.
/// The cat can't take the book until something frees it.</summary>
public class SimpleDynamicPlacer : BaseDynamicPlacer
{
    /// <summary>If true, the cat can take the hidden book at once. Otherwise <see cref="Free"/> has to be called first.</summary>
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
