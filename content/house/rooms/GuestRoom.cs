/*
 * Fits out the guest room: a value for its look, and a method that sets the furniture in groups
 * along the walls. Along the south and north walls the position is an x, along the west and east
 * walls a z. The pieces of a group share that number or lie symmetrically around it, so a group
 * has to be moved as a whole.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>A room for guests, who never came. The bed is high enough to lie under.</summary>
static class GuestRoom
{
    public static readonly Decor Decor = new(BlueFlowers, Parquet) { Sun = new(29, 214), Exposure = 1.8f };

    public static void Furnish(Site room)
    {
        room.Against(Compass.South, Beds.Guest, 13.4);
        // The two tables stand 1.25 to either side of the bed's middle at 13.4.
        room.Against(Compass.South, Tables.Bedside("SideTable1"), 12.15);
        room.Against(Compass.South, Tables.Bedside("SideTable2"), 14.65);
        room.Against(Compass.East, Tables.Bedside("SideTable3"), 23.7);
        // 0.62 is the height of the bedside tables, used again for the flowers and for the papers
        // on SideTable3.
        room.Against(Compass.South, Lamps.Table, 12.15, 0.62, away: 0.2);
        room.Against(Compass.South, Ornaments.Flowers("Flowers", Bottle, Ivory, Lilac), 14.65, 0.62, away: 0.2);
        room.Against(Compass.South, Hangings.Gilded("Aunt", Paintings.Aunt, 0.50, 0.62), 13.4, 1.90);
        room.Put(Rugs.Oval("Rug", 2.2, 1.4, Bottle, Ivory), 13.4, 22.6);

        room.Against(Compass.West, Shelves.Linen, 24.2, name: "LinenShelf");
        room.Against(Compass.West, Hangings.InOval("Uncle", Paintings.Uncle, 0.42, 0.52), 20.2, 1.70);
        room.Against(Compass.West, Tables.Console("Console", 0.90, 0.34), 20.2);
        // Stands on the console, 0.78 up, below the uncle's portrait, which shares the same 20.2.
        room.Against(Compass.West, Ornaments.MantelClock, 20.2, 0.78, away: 0.17);
        room.Against(Compass.South, Hangings.Framed("Sampler", Paintings.Sampler, 0.50, 0.42), 11.2, 1.62);
        room.Against(Compass.East, Ornaments.Papers, 23.68, 0.62, away: 0.2);
        Cupboards.Wardrobe(room, Compass.North, 14.2, "Wardrobe", Walnut, 1.15);
        room.Against(Compass.East, Hangings.Framed("Where to play", Paintings.WhereToPlay, 0.65, 0.50), 23.9, 1.66);
        room.Against(Compass.East, Hangings.Gilded("Ship", Paintings.Ship, 0.80, 0.60), 20.0, 1.85);
        room.Put(Seats.Armchair("Armchair", Bottle, Ivory), 15.45, 20.3, 270);
        // Covers the floor from x 14.95 to 15.9 and z 19.1 to 19.9, the space left between the
        // armchair and the south wall.
        room.FillGap(14.95, 19.1, 15.9, 19.9);
        room.Against(Compass.North, Hangings.Curtains("Curtains", 1.5, 2.52, 0.06, Bottle, Ivory), 11.8);
        room.Against(Compass.East, Hangings.Curtains("East curtains", 1.3, 2.52, 0.06, Bottle, Ivory), 22);
        room.Put(Lamps.Bowl, 13, 22, y: Plan.Ceiling);
    }
}
