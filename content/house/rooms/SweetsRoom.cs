/*
 * Sets the striped look of the sweets room and fills it with shelves, a sweets machine and a laid
 * table. Furnish gives each piece its own position, so nothing on the table follows when the table
 * moves.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Every sweet that was ever taken from a child, sorted by colour.</summary>
static class SweetsRoom
{
    public static readonly Decor Decor = new(SweetStripes, Planks)
    {
        Dado = Dado.Skirting,
        Wood = Ivory,
        Sun = new(32, 18),
        Exposure = 1.75f,
    };

    public static void Furnish(Site room)
    {
        room.Against(Compass.East, Sweets.Shelf("SweetsShelf", 1.7), 11.44);
        room.Against(Compass.North, Sweets.Shelf("LongShelf", 2.2), 12.2);
        room.Against(Compass.South, Sweets.Shelf("LowShelf", 1.0), 14.9);
        // The table top covers x 12.35 to 13.45 and z 10.05 to 10.75; the chocolates and the jar
        // stand within it, at its height of 0.74.
        room.Put(Tables.Four("Table", 1.10, 0.70, 0.74, Ivory), 12.9, 10.4);
        room.Put(Sweets.ChocolateBox, 12.9, 10.4, 15, 0.74, "Chocolates");
        room.Put(Sweets.Jar("Lollies"), 13.28, 10.25, y: 0.74);
        room.Put(Sweets.Machine, 10.55, 9.55, 45);
        room.Put(Seats.Stool, 13.0, 11.15);
        room.Against(Compass.South, Hangings.Curtains("Curtains", 1.2, 2.45, 0.70, Pink, Ivory), 13);
        room.Put(Lamps.Bowl, 13, 10.7, y: Plan.Ceiling);
    }
}
