/*
 * Defines what the gift calendar and the wheel can give, and the props a new player starts with.
 * Week and Wheel put their lists together from small helpers such as Coins and Perk, which end in
 * Of, where the RewardItem is made. GiftCalendar and WheelScreen read these lists when they build
 * their pages, and both call AddInventory to put an inventory on their own sheet. The position of
 * an entry matters: it is the day in the week, the slot on the wheel and the index of a prop.
 */
using static RewardItemNames;

namespace Content.Menus;

/// <summary>The gifts of the calendar and the prizes of the wheel.</summary>
static class Rewards
{
    /// <summary>
    /// Timed perks are given in seconds: Hour is 3600 for the endless energy, and Hour / 2 is 1800
    /// for half an hour with the chair.
    /// </summary>
    const int Hour = 3600;

    /// <summary>One day of the calendar: the picture and words on its cell, and groups of gifts, a different one for each week.</summary>
    public sealed record Day(Picture Picture, string Says, params RewardItem[][] Groups);

    // csharpier-ignore
    public static Day[] Week() =>
    [
        new(Stickers.Coin, "100 coins", [Coins(100)]),
        new(Stickers.Star, "3 stars", [Stars(3)]),
        new(MenuStickers.Bag, "Tools",
            [Item(SCREWDRIVER, 1, "Screwdriver"), Item(GLUE, 1, "Glue"), Item(ENERGY_DRINK, 2, "Fizzy pop")],
            [Item(HAMMER, 1, "Hammer"), Item(BEAR_TRAP, 1, "Bear trap"), Item(ENERGY_DRINK, 2, "Fizzy pop")]),
        new(Stickers.Bolt, "Energy",
            [Perk(UnlimitedEnergyForSpecificTime, Hour, Stickers.Bolt, "An hour of endless energy"), Of(FreeHints, 3, Stickers.Bulb, "Hints")]),
        new(MenuStickers.Wheel, "2 spins",
            [Of(FreeSpin, 2, MenuStickers.Wheel, "Free spins"), Perk(FreeTeaserModeEntryForSpecificTime, Hour / 2, MenuStickers.Chair, "Her chair for half an hour")]),
        new(Stickers.Coin, "250 coins", [Coins(250)]),
        new(MenuStickers.Chest, "Mystery box",
            [Perk(FreeChapter, 1, Stickers.Lock, "A whole chapter"), Perk(DoubleStar, 1, Stickers.Star, "Twice your stars"), Cakes(3)]),
    ];

    /// <summary>
    /// Handed to DailyGifts as inPlaceOfChapter. Each read makes a new item, so a change to one
    /// doesn't reach the next.
    /// </summary>
    public static RewardItem InPlaceOfChapter => Coins(500);

    /// <summary>
    /// The order is the order of the slots on the disc, which is drawn with eight slices. Luck
    /// names the slots by numbers from 1 to 8, so moving a prize here also changes how often it can
    /// be won.
    /// </summary>
    public static RewardItem[] Wheel() => [Coins(50), Stars(2), Eggs(3), Coins(100), Cakes(2), Stars(5), Coins(250), Coins(500)];

    /// <summary>For each spin, the slots that can win. A new player's first spin uses the second entry.</summary>
    // csharpier-ignore
    public static readonly int[][] Luck =
    [
        [7, 7, 8], [4, 4, 7], [1, 2, 3], [1, 1, 5], [2, 4, 6],
        [1, 3, 5], [1, 4, 4], [2, 2, 6], [1, 3, 7], [1, 4, 5],
    ];

    /// <summary>The props that a new player has in the teaser mode, in the order in which the bar shows them.</summary>
    // csharpier-ignore
    static readonly (RewardItemNames Name, int Owned, int Price)[] props =
    [
        (Egg, 5, 10), (Cake, 3, 20), (BurgerBomb, 1, 40), (ElectricShock, 1, 50), (Cockroaches, 1, 40), (IceBucket, 1, 40), (Dance, 1, 60),
        (Rat, 1, 50), (FacePaint, 1, 30), (GiftBoxWithPunch, 1, 60), (HoneyBeeHive, 1, 70), (SlingShot, 2, 30), (RevolvingChair, 1, 80),
    ];

    /// <summary>
    /// Every call makes its own component with new ObjectInfo entries. A prop's place in the list
    /// becomes its index_: Cake, the second entry, gets index 1, quantity 3 and price 20. The name
    /// is the enum member's own text, so renaming a member changes it too.
    /// </summary>
    public static GlobalInventory AddInventory(SceneObject on) =>
        on.Add(
            new GlobalInventory
            {
                Objects =
                [
                    .. props.Select(
                        (prop, index) =>
                            new ObjectInfo
                            {
                                Name = prop.Name.ToString(),
                                index_ = index,
                                quantity = prop.Owned,
                                price = prop.Price,
                            }
                    ),
                ],
            }
        );

    static RewardItem Coins(int count) => Of(Coin, count, Stickers.Coin, "Coins");

    static RewardItem Stars(int count) => Of(Star, count, Stickers.Star, "Stars");

    static RewardItem Eggs(int count) => Of(Egg, count, MenuStickers.HensEggs, "Eggs to throw");

    /// <summary>
    /// The picture is named directly, since the item is spelled CAKE and the reward Cake, and the
    /// lookup in Item minds upper and lower case.
    /// </summary>
    static RewardItem Cakes(int count) => Of(Cake, count, MenuStickers.Item(ItemName.CAKE).Sticker(), "Cakes to throw");

    /// <summary>
    /// Finds the picture by looking up the reward's name in ItemName. Both enums must spell it
    /// exactly alike, as with GLUE; otherwise Enum.Parse throws while the week is being built.
    /// </summary>
    static RewardItem Item(RewardItemNames name, int count, string says) =>
        Of(name, count, MenuStickers.Item(Enum.Parse<ItemName>(name.ToString())).Sticker(), says);

    /// <summary>
    /// For gifts whose amount isn't a count worth showing: an hour's energy carries 3600, and that
    /// number must not appear beside the picture.
    /// </summary>
    static RewardItem Perk(RewardItemNames name, int amount, Picture picture, string says) =>
        Of(name, amount, picture, says, isCounted: false);

    /// <summary>
    /// The count is stored whether it is displayed or not; isCounted affects only
    /// shouldDisplayQuantity.
    /// </summary>
    static RewardItem Of(RewardItemNames name, int count, Picture picture, string says, bool isCounted = true) =>
        new()
        {
            name = name,
            rewardQuantity = count,
            rewardThumbnail = picture,
            RewardName = says,
            shouldDisplayQuantity = isCounted,
        };
}
