/*
 * Furnishes the bedroom wall by wall and then fills the corners, with its wallpaper, floor and
 * light in Decor. Pieces that belong together are tied by equal numbers and not by code: the
 * portrait shares the bed's position, and small things repeat the height of the table or chest
 * beneath them. Whoever moves a piece of furniture must therefore move its companions too.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Dame Vorla's bedroom: three mirrors, one portrait of herself over the bed, no dust.</summary>
static class Bedroom
{
    public static readonly Decor Decor = new(LilacThistles, Parquet) { Sun = new(31, 146), Exposure = 1.85f };

    public static void Furnish(Site room)
    {
        room.Against(Compass.North, Beds.Vorlas, 2);
        room.Against(Compass.North, Hangings.Gilded("Portrait", Paintings.Vorla, 0.52, 0.65), 2, 2.08);
        room.Put(Tables.Side, 0.78, 24.72, name: "BedsideTable");
        // The lamp and the book both stand at 0.577 on the bedside table, a little apart so that
        // they don't overlap.
        room.Put(Lamps.Table, 0.78, 24.78, y: 0.577);
        room.Put(Ornaments.BedtimeReading, 0.70, 24.60, 150, 0.577);
        room.Put(Rugs.Large, 3.2, 21.2, name: "Rug");
        room.Put(Clothes.Slippers, 3.08, 23.5, 95);

        room.Against(Compass.West, Tables.Vanity, 22);
        room.Against(Compass.West, Ornaments.Toilette, 22.34, 0.74, away: 0.27);
        room.Put(Seats.Stool, 0.98, 21.55);

        Cupboards.Wardrobe(room, Compass.South, 2, "Closet0", Walnut, 1.25);
        room.Against(Compass.South, Hangings.Framed("Diploma", Paintings.Diploma, 0.56, 0.40), 3.45, 1.66);
        room.Put(Seats.Armchair("Armchair", Mustard, Plum), 4.5, 19, 325);
        room.Put(Tables.Side, 4.9, 19.72, name: "SideTable");
        room.Put(Lamps.Standing, 5.55, 18.45);
        // The strip lies between the armchair and the standing lamp; its corners are given as x, z
        // and x, z.
        room.FillGap(4.7, 18.2, 5.3, 18.7);

        room.Against(Compass.East, Cupboards.Drawers("Drawers", 0.98, 0.86, 0.44, 4, Walnut), 23.4);
        // The chest is 0.86 high and reaches from z 22.91 to 23.89, so the clock and the flowers
        // both find room on it.
        room.Against(Compass.East, Ornaments.MantelClock, 23.65, 0.86, away: 0.2);
        room.Against(Compass.East, Ornaments.Flowers("Flowers", Pink, Ivory, Pink), 23.1, 0.86, away: 0.2);
        room.Against(Compass.East, Hangings.Gilded("Cat", Paintings.Cat, 0.50, 0.50), 23.4, 1.72);

        room.Put(Finery.Screen(GoldSprigs), 0.68, 18.72, 45);
        room.Put(Finery.Cheval, 5.42, 24.55, 230);
        room.Put(Finery.HatBoxes, 5.6, 22.45);
        room.Put(Finery.HatBoxes, 5.45, 19.1, name: "MoreHatBoxes");
        room.Put(Beds.CatBasket, 3.3, 18.5);
        room.Put(Clothes.Dummy("Nightgown", Lilac, Ivory), 0.48, 23.4, 110);
        // This covers the space between the nightgown's dummy and the bedside table, and has to
        // follow them.
        room.FillGap(0.2, 23.6, 1, 24.4);
        room.Put(Lamps.Lantern, 3.2, 21.2, y: Plan.Ceiling);
        room.Against(Compass.East, Hangings.Gilded("General", Paintings.General, 0.48, 0.60), 19.4, 1.85);
        room.Against(Compass.East, Hangings.InOval("LittleVorla", Paintings.LittleVorla, 0.36, 0.45), 22.35, 1.7);
        room.Against(Compass.West, Hangings.Gilded("Cabbage", Paintings.Cabbage, 0.62, 0.50), 24.1, 1.8);
        // The sconces hang 0.85 to either side of the bed's middle at 2, and the next pair does
        // the same for the vanity at 22.
        foreach (var x in (ReadOnlySpan<double>)[1.15, 2.85])
            room.Against(Compass.North, Lamps.Sconce, x, 1.95);
        foreach (var z in (ReadOnlySpan<double>)[21.15, 22.85])
            room.Against(Compass.West, Lamps.Sconce, z, 1.8);

        room.Against(Compass.North, Hangings.Curtains("Curtains", 1.5, 2.52, 0.06, Mustard, Plum), 4.2);
        room.Against(Compass.West, Hangings.Curtains("West curtains", 1.1, 2.52, 0.06, Mustard, Plum), 20);
    }
}
