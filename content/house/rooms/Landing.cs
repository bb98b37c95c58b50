/*
 * Fits out the upstairs landing, a long passage whose doors open to the west and east. The gallery
 * is built first and the furnishings are then set along the walls, mostly by their z. Furniture
 * and pictures have to fit between the doors, whose positions are repeated in the calls that hang
 * the signs. A few objects are passed on to Site.Loose as soon as they are placed.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>The gallery over the stairs. Her largest portrait hangs where nobody can pass it unseen.</summary>
static class Landing
{
    public static readonly Decor Decor = new(GoldSprigs, Parquet)
    {
        Sun = new(27, 168),
        SunStrength = 0.9f,
        Exposure = 1.8f,
    };

    public static void Furnish(Site landing)
    {
        Staircase.Gallery(landing);
        // Reaches from z 10.0 to 24.2; the lanterns hang over its middle line at x 7.36.
        landing.Put(Rugs.Long("Runner", 0.98, 14.2), 7.36, 17.1);

        landing.Against(Compass.West, Plants.Aspidistra, 9.45, away: 0.24);
        // Stands between the doors at 11 and 15.5. Wardrobe returns the object it has built, which
        // is what Loose needs.
        Site.Loose(Cupboards.Wardrobe(landing, Compass.West, 13.2, "Closet1", Walnut, 1.05));
        landing.Against(Compass.West, Hangings.Gilded("Portrait", Paintings.Vorla, 0.94, 1.18), 18.45, 1.74);
        landing.Against(Compass.West, Tables.Console("Console", 0.90, 0.32), 23.2);
        // Flowers and clock stand 0.25 to either side of the console's middle at 23.2, on its top
        // at 0.78.
        landing.Against(Compass.West, Ornaments.Flowers("Flowers", Bottle, Lilac, Gold), 23.45, 0.78, away: 0.16);
        landing.Against(Compass.West, Ornaments.MantelClock, 22.95, 0.78, away: 0.16);
        landing.Against(Compass.West, Hangings.InOval("Cat", Paintings.Cat, 0.44, 0.44), 23.2, 1.70);

        landing.Against(Compass.East, Hangings.Gilded("Aunt", Paintings.Aunt, 0.46, 0.57), 12.0, 1.66);
        landing.Against(Compass.East, Hangings.Gilded("School at dusk", Paintings.SchoolAtDusk, 0.90, 0.65), 15.0, 1.72);
        Site.Loose(landing.Against(Compass.East, Hangings.Gilded("TiltingPicture", Paintings.Cabbage, 0.66, 0.54), 20.15, 1.66));
        landing.Against(Compass.East, Plants.Fern, 24.4, away: 0.26);

        // The door argument repeats the door's place along the wall, so a door that moves needs a
        // new number here. Where north is left out, Hang's default decides.
        DoorSigns.Hang(landing, Compass.West, Plan.FosterRoom, door: 11);
        DoorSigns.Hang(landing, Compass.West, Plan.Bathroom, door: 15.5);
        DoorSigns.Hang(landing, Compass.West, Plan.Bedroom, door: 21);
        DoorSigns.Hang(landing, Compass.East, Plan.SweetsRoom, door: 10.8, north: false);
        DoorSigns.Hang(landing, Compass.East, Plan.DressingRoom, door: 18.3);
        DoorSigns.Hang(landing, Compass.East, Plan.GuestRoom, door: 22, north: false);

        landing.Against(Compass.North, Hangings.Curtains("Curtains", 1.3, 2.52, 0.06, Mustard, Plum), 8);
        landing.Against(Compass.South, Hangings.Curtains("Back curtains", 1.1, 2.52, 0.06, Mustard, Plum), 8);
        foreach (var z in (ReadOnlySpan<double>)[20.8, 12.8])
            landing.Put(Lamps.Lantern, 7.36, z, y: Plan.Ceiling);
    }
}
