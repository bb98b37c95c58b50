namespace Gloomhall_5;

/// <summary>Fills the school bag with the energy drink, what this level needs, the things that the player owns and whatever helps
/// in any level, then with items from `itemCellsToProduce`, up to the length of that list.</summary>
public class GameplayStockInventoryCellsGenerator : InventoryCellsGenerator
{
    [Fresh]
    public bool itemsGenerated;

    /// <summary>Does nothing, because <see cref="GenerateInventoryItems"/> makes the cells, before the screen is first shown.</summary>
    protected override void OnStart() { }

    public void GenerateInventoryItems()
    {
        if (itemsGenerated || InventoryList.instance is not { } catalog)
            return;
        itemsGenerated = true;
        var level = catalog.levelRecommendations.OfCurrentLevel;
        List<ItemName> impItems = level?.importantLevelItems ?? [],
            recItems = level?.levelRecommendedItems ?? [];
        var items = impItems
            .Concat(recItems)
            .Where(item => catalog.GetItem(item) is { price: > 0 })
            .Prepend(ItemName.ENERGY_DRINK)
            .Distinct()
            .ToList();

        // The mouse trap is the surprise of the second level, so it isn't offered in the first.
        var isFirstLevel = Constant.currentEpisode == 1 && Constant.CurrLevel == 1;
        var others = itemCellsToProduce.Except(items).Where(item => !isFirstLevel || item != ItemName.MOUSETRAP);
        items.AddRange(others.Take(itemCellsToProduce.Count - items.Count).ToList());
        // A lock pick comes last if it would open nothing, because the first things look recommended.
        if (!LevelSpawner.HasPadlocks() && items.Remove(ItemName.LOCKPICK))
            items.Add(ItemName.LOCKPICK);

        // What the level needs comes first; otherwise a player who owns a lot wouldn't see that he can buy it.
        // Everything he has paid for must be within reach, too, wherever he bought it. So his own things come next,
        // those that help in this level before the others.
        var owned = catalog.inventoryItems.Select(i => i.itemName).Where(item => catalog.localInventory.GetItemCount(item) > 0).ToList();
        var first = items.Take(1).Union(items.Intersect(impItems));
        foreach (var item in first.Union(items.Intersect(owned)).Union(owned).Union(items))
            CreateCellItem(item);
    }
}
