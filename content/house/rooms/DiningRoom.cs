/*
 * Fits out the dining room: one value describes its look, and one method fills it through the Site
 * it is given. Free-standing things take x and z in house coordinates and a turn in degrees, where
 * 90 faces east and 270 west; things against a wall take their place along it instead. What stands
 * on a table or chest gets that top's height written out by hand, so the table's 0.76 and the 0.76
 * of the dishes must change together.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>The table is laid for six, but five of the places have never been used.</summary>
static class DiningRoom
{
    public static readonly Decor Decor = new(OchreCrests, Parquet) { Sun = new(26, 262), Exposure = 1.85f };

    public static void Furnish(Site room)
    {
        room.Put(Rugs.Oval("Rug", 2.5, 3.6, Plum, Gold), 13, 15);
        room.Put(Tables.Four("Table", 1.10, 2.20, 0.76, Walnut), 13, 15);
        // One step lays two facing places, 1 to 3 on the west side and 4 to 6 on the east. Step 2
        // gives HerChair and Chair5, so there is a Place2 but no Chair2.
        foreach (var (place, z, isHers) in (ReadOnlySpan<(int, double, bool)>)[(1, 14.4, false), (2, 15.0, true), (3, 15.7, false)])
        {
            room.Put(Seats.Chair("Chair", Plum), 12.22, z, 90, name: isHers ? "HerChair" : $"Chair{place}");
            // The extra 0.1 keeps the two sides from lining up exactly: the chair at 15.0 faces
            // one at 15.1.
            room.Put(Seats.Chair("Chair", Plum), 13.78, z + 0.1, 270, name: $"Chair{place + 3}");
            room.Put(China.Setting, 12.66, z, 90, 0.76, $"Place{place}");
            room.Put(China.Setting, 13.34, z + 0.1, 270, 0.76, $"Place{place + 3}");
        }
        room.Put(China.Glass, 12.86, 15.22, y: 0.76, name: "Glass").Tag = "GlassOnTable";
        room.Put(Ornaments.Candelabra, 13, 14.75, y: 0.76);
        room.Put(Ornaments.Flowers("Flowers", Mustard, Plum, Ivory, Lilac), 13, 15.55, y: 0.76);

        Cupboards.DrawerChest(room, Compass.West, 14.0, "Drawers", Walnut);
        room.Against(Compass.West, China.TeaSet, 13.8, 0.86, away: 0.22);
        room.Against(Compass.West, Hangings.Gilded("Cabbage", Paintings.Cabbage, 0.74, 0.60), 14.0, 1.78);
        KitchenUnits.Fridge(room, Compass.West, 16.7, "Closet3", size: 0.62);
        room.Against(Compass.West, Ornaments.Flowers("Dry flowers", Plum, Gold), 16.7, 1.10, away: 0.18);
        room.Against(Compass.South, Shelves.ChinaCabinet, 13);
        room.Against(Compass.South, Hangings.InOval("Aunt", Paintings.Aunt, 0.40, 0.50), 11.3, 1.70);
        room.Against(Compass.South, Plants.Fern, 15.3, away: 0.3);
        room.Against(Compass.South, Hangings.Gilded("Apple", Paintings.Apple, 0.45, 0.54), 14.75, 1.72);
        // The two sconces hang 0.65 to either side of the painting at 14.0, so they move with it.
        room.Against(Compass.West, Lamps.Sconce, 13.35, 1.85);
        room.Against(Compass.West, Lamps.Sconce, 14.65, 1.85, "Sconce2");
        room.Against(Compass.North, Hangings.Gilded("Vorla", Paintings.Vorla, 0.62, 0.78), 13.8, 1.72);
        room.Against(Compass.East, Hangings.Curtains("Curtains", 2.2, 2.56, 0.06, Plum, Gold), 15);
        room.Put(Lamps.Chandelier, 13, 15, y: Plan.Ceiling);
    }
}
