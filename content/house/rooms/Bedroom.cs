using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Hers alone: three mirrors, one portrait of herself over the bed, no dust.</summary>
static class Bedroom
{
    public static readonly Decor Decor = new(LilacThistles, Parquet) { Sun = new(31, 146), Exposure = 1.85f };

    public static void Furnish(Site room)
    {
        room.Against(Compass.North, Beds.Vorlas, 2);
        room.Against(Compass.North, Hangings.Gilded("Portrait", Paintings.Vorla, 0.52, 0.65), 2, 2.08);
        room.Put(Tables.Side, 0.78, 24.72, name: "BedsideTable");
        room.Put(Lamps.Table, 0.78, 24.78, y: 0.577);
        room.Put(Ornaments.BedtimeReading, 0.70, 24.60, 150, 0.577);
        room.Put(Rugs.Oval("Rug", 1.9, 1.25, Plum, Gold), 3.4, 21.9);
        room.Put(Clothes.Slippers, 3.08, 23.5, 95);

        room.Against(Compass.West, Tables.Vanity, 22);
        room.Against(Compass.West, Ornaments.Toilette, 22.34, 0.74, away: 0.27);
        room.Put(Seats.Stool, 0.98, 21.55);

        Cupboards.Wardrobe(room, Compass.South, 2, "Closet0", Walnut, 1.25);
        room.Against(Compass.South, Hangings.Framed("Diploma", Paintings.Diploma, 0.56, 0.40), 3.45, 1.66);
        room.Put(Seats.Armchair("Armchair", Mustard, Plum), 4.5, 19, 325);
        room.Put(Tables.Side, 5.3, 19.1, name: "SideTable");
        room.Put(Lamps.Standing, 5.55, 18.45);

        room.Against(Compass.East, Cupboards.Drawers("Drawers", 0.98, 0.86, 0.44, 4, Walnut), 23.4);
        room.Against(Compass.East, Ornaments.MantelClock, 23.65, 0.86, away: 0.2);
        room.Against(Compass.East, Ornaments.Flowers("Flowers", Pink, Ivory, Pink), 23.1, 0.86, away: 0.2);
        room.Against(Compass.East, Hangings.Gilded("Cat", Paintings.Cat, 0.50, 0.50), 23.4, 1.72);

        room.Against(Compass.North, Hangings.Curtains("Curtains", 1.5, 2.52, 0.06, Mustard, Plum), 4.2);
        room.Against(Compass.West, Hangings.Curtains("West curtains", 1.1, 2.52, 0.06, Mustard, Plum), 20);
    }
}
