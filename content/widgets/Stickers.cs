/*
 * Builds the shared icons once, in static fields, as named pictures. Each is made from an edge
 * value and a list of puffs, where a puff pairs a colour with an outline in SVG path notation,
 * laid out around the origin with y growing downwards. Widgets can take a field directly, while
 * All gathers the icons for the gallery and for Table, which offers each one under a resource key.
 */
namespace Content.Widgets;

/// <summary>Icons that the whole interface uses, such as the star and the coin. They look as if made of clay.</summary>
static class Stickers
{
    const float Edge = 4.5f;
    /// <summary>
    /// Each disc starts at its leftmost point and returns there by two half circles, since a single
    /// SVG arc can't end where it begins. For Circle44 that is from -44 to 44 and back, so the
    /// centre stays at 0, 0.
    /// </summary>
    const string Circle44 = "M-44 0a44 44 0 1 0 88 0a44 44 0 1 0-88 0",
        Circle34 = "M-34 0a34 34 0 1 0 68 0a34 34 0 1 0-68 0";
    /// <summary>
    /// Ten corners, outer and inner by turns, clockwise from the top point at 0, -42.
    /// </summary>
    const string FivePoints = "M0-42 12-15 41-12 19 8 26 37 0 22-26 37-19 8-41-12-12-15z";

    /// <summary>
    /// These must stay above the pictures: static fields are filled in the order of the text, so a
    /// picture built earlier would read an unset colour.
    /// </summary>
    static readonly Color gold = Tone.Gold,
        darkGold = "F2A01E";

    /// <summary>
    /// Star and NoStar share one outline, so either can take the other's place without a shift;
    /// only colour and thickness differ.
    /// </summary>
    public static readonly Picture Star = Puffed.Picture("star", Edge, new Puff("FFC022", FivePoints, Soft: 10)),
        NoStar = Puffed.Picture("no star", Edge, new Puff("E3CDBB", FivePoints, Soft: 10, Thick: 5)),
        Coin = Puffed.Picture(
            "coin",
            Edge,
            new Puff(darkGold, Circle44, Thick: 9),
            new Puff(gold, Circle34, Thick: 4),
            new Puff("FFDF75", "M-15-17 0 17 15-17", Line: 10)
        ),
        Bulb = Puffed.Picture(
            "bulb",
            Edge,
            new Puff("B9A9C9", "M-13 20H13V34Q0 46-13 34z", Soft: 4),
            new Puff("FFD23E", "M-29-14A29 29 0 1 1 29-14Q29 4 14 18H-14Q-29 4-29-14z", Soft: 3),
            new Puff("FFF3B8", "M-8 14-11-6-3-12 3-6 11-12 9 14", Line: 3.5f)
        ),
        Can = Puffed.Picture(
            "can",
            Edge,
            new Puff("E4503F", "M-23-26H23V36Q0 46-23 36z", Soft: 6),
            new Puff("D9DDE6", "M-20-31Q0-38 20-31V-26Q0-20-20-26z", Soft: 4, Thick: 6),
            new Puff("FFD23E", "M6-18-13 10H0L-6 32 14 1H1z", Soft: 3, Thick: 6),
            new Puff(Tone.Sky.Face, "M6-30 12-46H24", Line: 6)
        ),
        Pencil = Puffed.Picture(
            "pencil",
            Edge,
            new Puff("FFE0B8", "M-38 38-31 14-14 31z", Soft: 3),
            new Puff(gold, "M-32 13 14-33 33-14-13 32z", Soft: 4),
            new Puff(Tone.Tomato.Face, "M17-36Q26-45 36-36T36-17L33-14 14-33z", Soft: 4),
            new Puff(Tone.Ink, "M-39 39-36 28-28 36z", Soft: 1)
        ),
        Lock = Puffed.Picture(
            "lock",
            Edge,
            new Puff("D7C9DC", "M-16 0V-17Q-16-34 0-34T16-17V0", Line: 11),
            new Puff(gold, "M-25-4H25V33H-25z", Soft: 12),
            new Puff("7A4A1B", "M-5 10a5 5 0 1 0 10 0a5 5 0 1 0-10 0M-2 12H2V24H-2z", Soft: 2, Thick: 3)
        ),
        Ticket = Puffed.Picture(
            "ticket",
            Edge,
            new Puff(Tone.Tomato.Face, "M-42-14 34-30 42 10-34 28z", Soft: 6, Thick: 7),
            new Puff("FFF3DC", "M-25-13 26-24 32 7-20 18z", Soft: 3, Thick: 3),
            new Puff(gold, "M3-17 7-8 17-8 10-1 14 9 4 4-5 11-3 0-11-6-1-8z", Soft: 3)
        ),
        Gift = Puffed.Picture(
            "gift",
            Edge,
            new Puff(Tone.Tomato.Face, "M-32-8H32V38H-32z", Soft: 8),
            new Puff("F47A6C", "M-37-18H37V-4H-37z", Soft: 8, Thick: 9),
            new Puff(gold, "M-6-18H6V38H-6z", Soft: 3, Thick: 7),
            new Puff(gold, "M0-20Q-30-48-26-26Q-18-18 0-20zM0-20Q30-48 26-26Q18-18 0-20z", Line: 7)
        ),
        Ad = Puffed.Picture(
            "ad",
            Edge,
            new Puff("D7C9DC", "M-16-42 0-24 16-42", Line: 5),
            new Puff(Tone.Plum.Face, "M-36-20H36V32H-36z", Soft: 14, Thick: 12),
            new Puff("FFF3DC", "M-28-12H28V24H-28z", Soft: 8, Thick: 3),
            new Puff(Tone.Tomato.Face, "M-7-5 12 6-7 17z", Soft: 6)
        ),
        Bolt = Puffed.Picture(
            "bolt",
            0,
            new Puff(gold, Circle44, Thick: 10),
            new Puff("FFF8E4", "M7-29-18 5H-3L-7 29 19-7H4z", Soft: 5, Thick: 6)
        );

    /// <summary>
    /// Keys come from the picture's own name, not the field's: NoStar is found as "Stickers/no
    /// star". Renaming a picture therefore changes its key. The function returns the picture that
    /// already exists and draws nothing anew.
    /// </summary>
    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Table() =>
        All.Select(picture => ($"Stickers/{picture.Name}", (Func<object?>)(() => picture)));

    /// <summary>
    /// A new sticker must be added here too, or it gets no resource key and is missing from the
    /// gallery. The order is that of the gallery's row.
    /// </summary>
    public static IReadOnlyList<Picture> All => [Star, NoStar, Coin, Bulb, Can, Pencil, Lock, Ticket, Gift, Ad, Bolt];
}
