using static ItemName;

namespace Content.Menus;

/// <summary>A chapter's colour, and the item that represents the chapter.</summary>
sealed record ChapterLooks(Tone Tone, ItemName Thing)
{
    /// <summary>The chapters that are in the list.</summary>
    static readonly Dictionary<int, ChapterLooks> all = new()
    {
        [1] = new(Tone.Honey, MOUSETRAP),
        [2] = new(Tone.Tomato, GOLDENKEY),
        [3] = new(Tone.Sky, LIPSTICK),
        [4] = new(Tone.Mint, BURGLAR_ALARM),
        [5] = new(Tone.Plum, SWEETBOX),
        [7] = new(Tone.Tomato, GOLD_COIN),
        [9] = new(Tone.Sky, EGG),
        [10] = new(Tone.Honey, ITCHPOWDER),
        [11] = new(Tone.Mint, GIFTBOX),
        [12] = new(Tone.Plum, GLUE),
        [13] = new(Tone.Sky, SALT),
        [14] = new(Tone.Honey, COFFECUP),
        [18] = new(Tone.Plum, STINKBOMB),
    };

    public Picture Picture => MenuStickers.Item(Thing).Sticker();

    /// <summary>
    /// A chapter's number as players see it.
    /// It can be lower than the internal one, because some internal numbers aren't used.
    /// </summary>
    public static int Place(int chapter) => all.Keys.Count(other => other <= chapter);

    public static bool IsListed(int chapter) => all.ContainsKey(chapter);

    public static ChapterLooks Of(int chapter) => all[chapter];
}
