using static ItemName;

namespace Content.Items;

/// <summary>Everything that can be carried, with its picture for the pockets, and for how many coins the store sells it.</summary>
static class Catalog
{
    /// <summary>What is not listed here can't be bought.</summary>
    static readonly Dictionary<ItemName, int> prices = new()
    {
        [ENERGY_DRINK] = StoreMenu.PacksForCoins[0].Price,
        [LOCKPICK] = 40,
        [CROWBAR] = 60,
        [HAMMER] = 50,
        [SCREWDRIVER] = 30,
        [GLOVES] = 40,
        [SWEETBOX] = 50,
        [BURGLAR_ALARM] = 50,
        [BEAR_TRAP] = 80,
        [MOUSETRAP] = 30,
        [STINKBOMB] = 40,
        [TASER] = 60,
        [TOMATO] = 10,
        [EGG] = 10,
        [CAKE] = 40,
        [GLUE] = 30,
        [HAIR_COLOR] = 30,
        [VINEGAR] = 20,
        [SUGAR_CUBE] = 20,
        [SALT] = 20,
        [LIPSTICK] = 20,
        [MATCH_BOX] = 20,
        [SLEEPING_PILLS] = 40,
        [ITCHPOWDER] = 40,
        [COFFECUP] = 20,
    };

    [Resource("Catalog")]
    static Gloomhall_5.InventoryItem[] Make() =>
        Things
            .Names.Select(thing => new Gloomhall_5.InventoryItem
            {
                Name = thing.Says,
                itemName = thing.Name,
                price = prices.GetValueOrDefault(thing.Name),
                inventoryName = thing.Says,
                itemAddressPrefix = "ItemsToSpawn",
                itemNameInResources = thing.Name.ToString(),
                itemTrayImage = Resources.Get<Picture>($"ItemPictures/{thing.Name}"),
            })
            .ToArray();
}
