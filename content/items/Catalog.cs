using static ItemName;

namespace Content.Items;

/// <summary>Everything that can be carried, as listed in the pockets and sold in the pantry.</summary>
static class Catalog
{
    /// <summary>What the pantry sells, in the order of its shelves, with prices and descriptions.</summary>
    public static readonly (ItemName Item, int Price, string Says)[] Goods =
    [
        (ENERGY_DRINK, StoreMenu.PacksForCoins[0].Price, "For when a third of your energy is gone. Burp quietly."),
        (BURGLAR_ALARM, 50, "Rings. She comes to look, unless she is after you."),
        (BEAR_TRAP, 80, "Holds her by the foot while you get away."),
        (SWEETBOX, 50, "She can't walk past one. When she runs, she can."),
        (LOCKPICK, 40, "For doors whose key you can't find."),
        (CROWBAR, 60, "For boards, and for doors that argue."),
        (STINKBOMB, 40, "Small, green and unforgettable."),
        (TASER, 60, "Throw it: her hair stands up, and she stands still."),
        (TOMATO, 10, "Ripe. Flies well."),
        (EGG, 10, "Not boiled. Not at all."),
        (CAKE, 40, "Too good to throw. Nearly."),
        (MOUSETRAP, 30, "No mouse will be harmed."),
        (HAMMER, 50, "Mends nothing."),
        (SCREWDRIVER, 30, "Whatever is screwed on can be screwed off."),
        (GLOVES, 40, "For things you would rather not touch."),
        (GLUE, 30, "Keeps her in her seat for the whole lesson."),
        (HAIR_COLOR, 30, "Looks just like her shampoo."),
        (LIPSTICK, 20, "Also draws moustaches."),
        (VINEGAR, 20, "Gives every soup a certain something."),
        (SALT, 20, "Melts ice, and spoils tea."),
        (SUGAR_CUBE, 20, "One lump or two?"),
        (MATCH_BOX, 20, "Homework burns rather well."),
        (SLEEPING_PILLS, 40, "For a very, very good night."),
        (ITCHPOWDER, 40, "A pinch in her towel, and she dances."),
        (COFFECUP, 20, "The guard dog can't say no to it."),
    ];

    [Resource("Catalog")]
    static Gloomhall_5.InventoryItem[] Make() =>
        Things
            .Names.Select(thing => new Gloomhall_5.InventoryItem
            {
                Name = thing.Says,
                itemName = thing.Name,
                price = Array.Find(Goods, good => good.Item == thing.Name).Price,
                inventoryName = thing.Says,
                use = Array.Find(Goods, good => good.Item == thing.Name).Says ?? "",
                itemAddressPrefix = "ItemsToSpawn",
                itemNameInResources = thing.Name.ToString(),
                itemTrayImage = Resources.Get<Picture>($"ItemPictures/{thing.Name}"),
            })
            .ToArray();
}
