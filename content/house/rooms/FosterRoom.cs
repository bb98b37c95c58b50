/*
 * Fits out the children's room, giving its look as one value and placing its contents in one
 * method. Put and Against return the object they placed, and a few of these go straight on to
 * Site.Loose, so the placing has to come first. Things on tables and on the toy chest repeat the
 * height of the top they stand on.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>The children's room: two small beds, and sums for wallpaper. Everything colourful in here was smuggled in.</summary>
static class FosterRoom
{
    public static readonly Decor Decor = new(Sums, Planks)
    {
        Dado = Dado.Skirting,
        Wood = Oak,
        Sun = new(30, 95),
        Exposure = 1.8f,
    };

    public static void Furnish(Site room)
    {
        room.Against(Compass.North, Beds.Childs("JorysBed", SkyBlue), 0.95);
        room.Against(Compass.North, Beds.Childs("WelnasBed", Tomato), 2.75);
        // Halfway between the two beds, at 0.95 and 2.75.
        room.Put(Tables.Side, 1.85, 12.45, name: "BedsideTable");
        // 0.577 is the height of the top of Tables.Side; the crystal ball uses it too, on the
        // other table of this kind.
        room.Put(Lamps.Table, 1.85, 12.50, y: 0.577);
        room.Put(Toys.Bear, 2.75, 12.2, 190, 0.50);
        // Sun here is a colour from the static usings, not the Sun that is set in Decor above.
        room.Put(Rugs.Oval("Rug", 1.7, 1.3, Teal, Sun), 2.3, 10.4);

        room.Put(Toys.Horse, 0.85, 10.0, 40, name: "ToyHorse");
        // The numbers are two opposite corners, x and z of each: a patch 0.4 square in the
        // south-west corner, behind the horse.
        room.FillGap(0.2, 9.2, 0.6, 9.6);
        room.Put(Toys.Car, 3.1, 10.0, 250, name: "ToyCar");
        room.Put(Toys.Blocks, 2.2, 10.5, 20);
        room.Put(Tables.Side, 4.55, 9.55, name: "CrystalTable");
        Site.Loose(room.Put(Toys.CrystalBall, 4.55, 9.55, y: 0.577, name: "CrystalBall"));
        room.Against(Compass.North, Cupboards.Drawers("ToyChest", 1.0, 0.62, 0.42, 2, Pine), 4.55);
        // Both satchels lie on the toy chest, whose height is 0.62. It is 1.0 wide around 4.55, so
        // they must stay between 4.05 and 5.05.
        Site.Loose(room.Put(Clothes.Satchel("JorysBag", SkyBlue), 4.35, 12.62, 170, 0.62));
        Site.Loose(room.Put(Clothes.Satchel("WelnasBag", Tomato), 4.80, 12.62, 200, 0.62));

        room.Against(Compass.South, Hangings.Pinned("House drawing", Paintings.ChildsHouse, 0.34, 0.34), 1.6, 1.42, tilt: 4);
        room.Against(Compass.South, Hangings.Pinned("Vorla drawing", Paintings.ChildsVorla, 0.34, 0.34), 2.1, 1.30, tilt: -5);
        room.Against(Compass.South, Hangings.Pinned("Rainbow drawing", Paintings.ChildsRainbow, 0.34, 0.34), 2.6, 1.45, tilt: 3);
        room.Against(Compass.South, Hangings.Framed("Rules", Paintings.Rules, 0.40, 0.57), 3.5, 1.62);
        room.Against(Compass.North, Hangings.Framed("Where to play", Paintings.WhereToPlay, 0.78, 0.60, Pine), 4.5, 1.6);
        room.Against(Compass.East, Hangings.Pinned("Growth chart", Paintings.Growth, 0.36, 1.08), 12.2, 1.25);
        room.Against(Compass.West, Hangings.Curtains("Curtains", 1.2, 2.45, 0.70, SkyBlue, Ivory), 10.6);
        room.Put(Lamps.Bowl, 3, 11, y: Plan.Ceiling);
    }
}
