using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Here she marks essays, red on white, and locks away what she has confiscated from the class.</summary>
static class GradingRoom
{
    public static readonly Decor Decor = new(LilacSprigs, Planks)
    {
        Sun = new(30, 20),
        Exposure = 1.8f,
        Wood = Oak,
    };

    public static void Furnish(Site room)
    {
        room.Put(Tables.Four("Desk", 1.6, 0.75, 0.76, Walnut), 13.2, 10.6);
        room.Put(Seats.Chair("DeskChair", Plum), 13.2, 11.25, 180);
        room.Put(Ornaments.RedInk, 13.25, 10.62, 170, 0.76);
        room.Put(Lamps.Table, 13.86, 10.44, y: 0.76);
        room.Put(Ornaments.PaperPile, 12.6, 10.6, 12, 0.76, "PaperPile1");
        room.Put(Ornaments.PaperPile, 11.0, 9.62, 40, 0, "PaperPile2");
        room.Put(Ornaments.PaperPile, 14.9, 11.9, 75, 0, "PaperPile3");

        room.Against(Compass.North, Hangings.Framed("Blackboard", Paintings.Blackboard, 2.0, 1.0, Oak), 13.0, 1.62);
        Cupboards.Locker(room, Compass.East, 10.0);
        room.Against(Compass.East, Shelves.Confiscated, 11.35);
        // Nobody may stand in this corner. Otherwise a player could climb the shelf from here and fall in behind the bookcase.
        room.Block(15.1, 0, 11.9, 15.85, Plan.Ceiling, 12.3);
        room.Against(Compass.South, Shelves.Bookcase("Bookcase", 0.95), 14.65);
        room.Against(Compass.South, Hangings.Framed("Rules", Paintings.Rules, 0.38, 0.54), 11.4, 1.62);
        room.Against(Compass.South, Hangings.Curtains("Curtains", 1.5, 2.52, 0.06, Moss, Gold), 13);
        room.Put(Lamps.Bowl, 13, 10.7, y: Plan.Ceiling);
    }
}
