/*
 * Joins the list of things that can be carried with the pantry's prices and descriptions, and
 * offers the result as the resource "Catalog". Make goes through Things.Names, not Goods, so a row
 * in Goods for a thing that isn't named there never reaches the catalog. Whether one is enough
 * comes from moreHelp, which takes in the tables of ForHer, so a new throwable or lure there
 * counts as worth buying again without a change here.
 */
using static ItemName;

namespace Content.Items;

/// <summary>Everything that can be carried, as listed in the pockets and sold in the pantry.</summary>
static class Catalog
{
    /// <summary>What the pantry sells, in the order of its shelves, with prices and descriptions.</summary>
    public static readonly (ItemName Item, int Price, string Says)[] Goods =
    [
        (ENERGY_DRINK, StoreMenu.PacksForCoins[0].Price, "For when a third of your energy is gone. Burp quietly."),
        (BURGLAR_ALARM, 50, "Rings. She comes if she is near and not after you."),
        (BEAR_TRAP, 80, "Holds her by the foot while you get away."),
        (SWEETBOX, 50, "Lay it in her way. It tempts her, but not in a hurry."),
        (LOCKPICK, 40, "Opens padlocks, but no other locks."),
        (CROWBAR, 60, "Pulls boards off windows. Hurts when thrown."),
        (STINKBOMB, 40, "Throw it: small, green and unforgettable."),
        (TASER, 60, "Throw it: she gets a shock, and stands still."),
        (TOMATO, 10, "Ripe. Flies well."),
        (EGG, 10, "Throw it. It isn't boiled."),
        (CAKE, 40, "Too good to throw. Nearly."),
        (MOUSETRAP, 30, "For \"Mouse trap\". No mouse will be harmed."),
        (HAMMER, 50, "Mends nothing. Hurts when thrown."),
        (SCREWDRIVER, 30, "For \"Her safe\". Unscrews whatever is in the way."),
        (GLOVES, 40, "For things you would rather not touch."),
        (GLUE, 30, "For \"Rocket night\". Keeps her in her seat."),
        (HAIR_COLOR, 30, "For \"Pink hair\". Looks just like her shampoo."),
        (LIPSTICK, 20, "For \"Moustache\". Her portrait needs one."),
        (VINEGAR, 20, "For \"Sour soup\". Gives it a certain something."),
        (SALT, 20, "For \"Thin ice\". Melts it, and spoils tea."),
        (SUGAR_CUBE, 20, "In a soup, it only pleases her. One lump or two?"),
        (MATCH_BOX, 20, "For \"Fire hazard\". Homework burns rather well."),
        (SLEEPING_PILLS, 40, "For \"Necklace key\", and a very good night."),
        (ITCHPOWDER, 40, "For \"Itching powder\". A pinch, and she dances."),
        (COFFECUP, 20, "For \"Guard dog\". The dog can't say no to it."),
    ];

    /// <summary>Of these, he may want several: he drinks them, opens one padlock after the other, or uses them on her.</summary>
    static readonly HashSet<ItemName> moreHelp = [ENERGY_DRINK, LOCKPICK, .. ForHer.Thrown, .. ForHer.Noticed];

    /// <summary>
    /// Looks up each thing in Goods by its item name, and the first matching row wins. For a thing
    /// without a row, Array.Find gives an empty tuple, so its price is 0 and its missing
    /// description becomes an empty text. TOMATO, for example, costs 10 and has isOneEnough false
    /// because it can be thrown, while SALT costs 20 and has it true. The picture is looked up by
    /// item name too, so a renamed item needs its picture renamed.
    /// </summary>
    [Resource("Catalog")]
    static Gloomhall_5.InventoryItem[] Make() =>
        Things
            .Names.Select(thing => new Gloomhall_5.InventoryItem
            {
                Name = thing.Says,
                itemName = thing.Name,
                price = Array.Find(Goods, good => good.Item == thing.Name).Price,
                isOneEnough = !moreHelp.Contains(thing.Name),
                inventoryName = thing.Says,
                use = Array.Find(Goods, good => good.Item == thing.Name).Says ?? "",
                itemAddressPrefix = "ItemsToSpawn",
                itemNameInResources = thing.Name.ToString(),
                itemTrayImage = Resources.Get<Picture>($"ItemPictures/{thing.Name}"),
            })
            .ToArray();
}
