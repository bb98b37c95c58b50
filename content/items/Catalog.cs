using static ItemName;

namespace Content.Items;

/// <summary>What the store sells, and for how many coins.</summary>
static class Catalog
{
    static readonly (ItemName Item, int Price, string Name)[] wares =
    [
        (ENERGY_DRINK, 30, "Fizzy pop"),
        (LOCKPICK, 40, "Lock pick"),
        (CROWBAR, 60, "Crowbar"),
        (HAMMER, 50, "Hammer"),
        (SCREWDRIVER, 30, "Screwdriver"),
        (GLOVES, 40, "Rubber gloves"),
        (SWEETBOX, 50, "Box of sweets"),
        (BURGLAR_ALARM, 50, "Alarm clock"),
        (BEAR_TRAP, 80, "Bear trap"),
        (MOUSETRAP, 30, "Mouse trap"),
        (STINKBOMB, 40, "Stink bomb"),
        (TASER, 60, "Zapper"),
        (TOMATO, 10, "Tomato"),
        (EGG, 10, "Egg"),
        (CAKE, 40, "Cake"),
        (GLUE, 30, "Glue"),
        (HAIR_COLOR, 30, "Pink hair dye"),
        (VINEGAR, 20, "Vinegar"),
        (SUGAR_CUBE, 20, "Sugar cube"),
        (SALT, 20, "Salt"),
        (LIPSTICK, 20, "Lipstick"),
        (MATCH_BOX, 20, "Matches"),
        (SLEEPING_PILLS, 40, "Sleeping pills"),
        (ITCHPOWDER, 40, "Itching powder"),
        (COFFECUP, 20, "Cup of coffee"),
    ];

    [Resource("Catalog")]
    static Gloomhall_5.InventoryItem[] Make() => wares.Select(w => new Gloomhall_5.InventoryItem
    {
        Name = w.Name,
        itemName = w.Item,
        price = w.Price,
        inventoryName = w.Name,
        itemAddressPrefix = "ItemsToSpawn",
        itemNameInResources = w.Item.ToString(),
        itemTrayImage = Resources.Get<Picture>($"ItemPictures/{w.Item}"),
    }).ToArray();
}
