namespace Whiskrun;

/// <summary>Puts the things that the player has to find into their holders, each time in a different way.</summary>
public class DynamicItemPlacers : Component
{
    public List<PickableItem> objectsToPlace = [];
    public List<DynamicItemHolder> itemHolders = [];

    protected override void OnStart() => PlaceObjects();

    /// <summary>The first holder always gets something, but never the first thing.</summary>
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

/// <summary>Furniture in which a thing can be hidden. One of its places is used; if there are several, the last is only a decoy.</summary>
public class DynamicItemHolder
{
    public List<BaseDynamicPlacer> placers = [];

    public void PlaceItem(PickableItem item) => placers[Chance.Between(0, Math.Max(1, placers.Count - 1))].PlaceItem(item);
}
