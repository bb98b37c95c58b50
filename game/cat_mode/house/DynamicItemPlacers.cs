namespace Whiskrun;

/// <summary>Hides the teacher's secret books, which the cat has to find, in different places each time.</summary>
public class DynamicItemPlacers : Component
{
    public List<PickableItem> objectsToPlace = [];
    public List<DynamicItemHolder> itemHolders = [];

    protected override void OnStart() => PlaceObjects();

    /// <summary>Hides one book in each piece of furniture. The first book is never in the first piece.</summary>
    void PlaceObjects()
    {
        List<PickableItem> things = [.. objectsToPlace];
        var first = things[Chance.Between(1, things.Count)];
        things.Remove(first);
        itemHolders[0].PlaceItem(first);
        var holders = itemHolders[1..];
        Chance.Shuffle(holders);
        foreach (var (thing, holder) in things.Zip(holders))
            holder.PlaceItem(thing);
    }
}

/// <summary>Furniture with one or more places where a book can be hidden. If there are several, the last is only a decoy.</summary>
public class DynamicItemHolder
{
    public List<BaseDynamicPlacer> placers = [];

    public void PlaceItem(PickableItem item) => placers[Chance.Between(0, Math.Max(1, placers.Count - 1))].PlaceItem(item);
}
