/*
 * Fits out the dressing room, with its look in one value and its contents placed by a single
 * method. Nothing is measured from the furniture at run time: a thing that belongs on or beside
 * another simply repeats its position, as the stool does with the x of the make-up table. Moving
 * one piece therefore means finding the numbers that go with it.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Where she chooses between two plum dresses, and runs on a treadmill without getting anywhere.</summary>
static class DressingRoom
{
    public static readonly Decor Decor = new(RoseThistles, Parquet) { Sun = new(29, 255), Exposure = 1.8f };

    public static void Furnish(Site room)
    {
        room.Put(Machines.Treadmill, 14, 14, 90, name: "Treadmill");
        room.Against(Compass.East, Hangings.Curtains("Curtains", 1.5, 2.52, 0.06, Wine, Gold), 15.7);
        Cupboards.Wardrobe(room, Compass.West, 14.4, "Closet2", Walnut, 1.35);
        Cupboards.Wardrobe(room, Compass.West, 16.2, "HidingWardrobe", DarkWalnut, 1.35);

        room.Against(Compass.North, Tables.Vanity, 15, name: "MakeUpTable");
        // Stands on the vanity, 0.74 up and 0.27 out from the wall, a little to one side of its
        // middle at 15.
        room.Against(Compass.North, Ornaments.Toilette, 14.7, 0.74, away: 0.27);
        room.Put(Seats.Stool, 15, 17.85);
        room.Against(Compass.North, Hangings.Mirror("TallMirror", 0.70, 1.95), 12.6, 0.10, away: 0.02);
        room.Put(Clothes.Dummy("Dummy1", Plum, Gold), 11.6, 18.35, 150);
        room.Put(Clothes.Dummy("Dummy2", Bottle, Ivory), 13.5, 18.4, 190);
        room.Put(Rugs.Oval("Rug", 2.2, 1.6, Wine, Gold), 13.2, 16.3);

        room.Put(Machines.Dumbbells, 11.1, 12.95, 20);
        room.Put(Rugs.Mat, 12.0, 14.0, name: "ExerciseMat");
        room.Against(Compass.South, Hangings.Gilded("Vorla", Paintings.Vorla, 0.70, 0.88), 12.2, 1.74);
        room.Against(Compass.South, Hangings.Framed("Diploma", Paintings.Diploma, 0.50, 0.36), 14.5, 1.66);
        room.Against(Compass.East, Shelves.Board("Hat shelf", 1.5, 0.34, Walnut), 13.6, 1.55);
        // Index pairs each hat with its number, counting from 0, which spaces them 0.48 apart:
        // 13.12, 13.60, 14.08. The shelf is 1.5 long around 13.6 and so ends at 14.35; a fourth
        // hat would land at 14.56, past its end.
        foreach (var (i, hat) in Finery.Hats.Index())
            room.Against(Compass.East, hat, 13.12 + i * 0.48, 1.55, away: 0.2);
        room.Put(Lamps.Bowl, 13, 15.6, y: Plan.Ceiling);
    }
}
