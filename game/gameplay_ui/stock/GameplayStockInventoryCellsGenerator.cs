namespace Gloomhall_5;

/// <summary>Fills the school bag with the energy drink, the things that the player owns and whatever helps in this level,
/// then with items from `itemCellsToProduce`, up to the length of that list.</summary>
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

        // Everything the player has paid for must be within reach, wherever he bought it. So his own things come first, after the drink.
        // Somebody who owns many sees those that help in this level before the others.
        var owned = catalog.inventoryItems.Select(i => i.itemName).Where(item => catalog.localInventory.GetItemCount(item) > 0).ToList();
        foreach (var item in items.Take(1).Union(items.Intersect(owned)).Union(owned).Union(items))
            CreateCellItem(item);
    }
}
