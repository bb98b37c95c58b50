/*
 * Supplies Schoolhouse.Build with a decor and a furnishing method for the hallway, the classroom,
 * the library and the cafeteria. Enter, in Schoolhouse, reads light and echo from the decor,
 * raises the walls with it, and only then passes the room's Site to the furnishing method. That
 * method stands pieces at school coordinates with Put, sets them along a wall with Against, and
 * finishes by hanging the lamps through Light. Spots taken from Places move together with whatever
 * else uses them, while bare numbers here have to be moved by hand.
 */
using Content.Gags;
using Content.HouseParts;
using Content.Pictures;
using static Content.HouseParts.Compass;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>How the four rooms of the school are painted and furnished.</summary>
static class Rooms
{
    /// <summary>
    /// The second number of Sun is the yaw in which the light travels, and it suits the windows: 96
    /// runs east from the hallway's west window, 200 and 160 run south from the north windows of
    /// classroom and library, and 25 runs north into the cafeteria. If windows move to another
    /// wall, turn this too. What a decor leaves out, such as Echo in the classroom, keeps Decor's
    /// default.
    /// </summary>
    public static readonly Decor HallwayDecor =
            new(Plaster, Tiles("school tiles", "5FB8B0", "FBF1DA"))
            {
                Paint = "FFE9B0",
                Wood = "E8845A",
                Sun = new(24, 96),
                Exposure = 1.9f,
                Echo = 0.8f,
            },
        ClassroomDecor =
            new(Plaster, Parquet)
            {
                Paint = "CBB8F2",
                Wood = Honey,
                Sun = new(34, 200),
                Exposure = 1.7f,
            },
        LibraryDecor =
            new(OchreCrests, Planks)
            {
                Wood = Oak,
                Sun = new(34, 160),
                Exposure = 1.8f,
                Echo = 0.3f,
            },
        CafeteriaDecor =
            new(Plaster, Tiles("cafeteria tiles", "F2A65A", "FDF3DE"))
            {
                Paint = "74CDD6",
                Dado = Dado.Tiles,
                DadoHeight = 1.04,
                Sun = new(32, 25),
                Exposure = 1.7f,
                Echo = 0.75f,
            };

    /// <summary>
    /// The name goes to both the material and its picture, so each floor passes a name of its own.
    /// </summary>
    static Material Tiles(string name, Color dark, Color light) =>
        new(name)
        {
            Picture = Drawn.Pattern(name, 512, 512, Floors.Checker(dark, light)),
            Tile = 0.8f,
            Roughness = 0.14f,
            Shine = 0.26f,
        };

    public static void Hallway(Site room)
    {
        // Against takes a wall and a position along it: x on the north and south walls, z on the
        // east and west ones. The number after that is the height, as with CLASS 3B at 3.14, clear
        // above the 2.6 high doorway at x -4.
        room.Against(North, Furniture.Lockers(9, SkyBlue, Teal), -8.4);
        room.Against(North, Furniture.Lockers(7, Tomato, Sun), 6.9);
        room.Against(South, Furniture.Lockers(8, Sun, Lime), 0);
        room.Against(North, Furniture.Cupboard, Places.Cupboard.At.X);
        room.Against(North, Furniture.ClubDoor, Places.ClubDoor.At.X);
        room.Against(North, Boards.Sign("BONKFEST", Tomato, 1.5), Places.ClubDoor.At.X, 2.62);
        room.Against(North, Boards.Sign("CLASS 3B", Teal, 1.4), -4, 3.14);
        room.Against(North, Boards.Sign("LIBRARY", Plum, 1.4), 3.5, 3.14);
        // The cafeteria has two doorways, at x -3.8 and 3.8, so one sign hangs midway between
        // them.
        room.Against(South, Boards.Sign("CAFETERIA", Orange, 2.4), 0, 2.35);
        room.Against(East, Boards.Sign("PLAYGROUND", Lime, 1.8), 0, 3.14);
        room.Against(North, Hangings.Gilded("Headmistress", Paintings.Vorla, 0.8, 1.0), 1.4, 1.9);
        room.Against(North, Hangings.Framed("Rules", Paintings.Rules, 0.6, 0.8), -1.7, 1.6);
        foreach (var shelf in (Spot[])[Places.TrophyShelf, Places.NatureShelf])
        {
            room.Put(Furniture.Table("Show table", 1.6, 0.42, Places.CounterHeight, Plum), shelf);
            room.Against(South, Furniture.PinBoard, shelf.At.X, 1.2);
        }
        // Raised by the same CounterHeight that the show table was built with, so that the cup
        // stays on the table top if the height changes.
        room.Put(Furniture.Cup, Places.TrophyShelf.Shifted(0.55, Places.CounterHeight, 0));
        room.Put(Plants.Aspidistra, -11.4, -1.2);
        room.Put(Plants.Fern, 11.4, -1.25);
        room.Against(South, Furniture.Bench, 6.2, away: 0.22);
        room.Against(South, Furniture.Bench, -6.2, away: 0.22);
        room.Put(Clothes.Satchel("Satchel", Tomato), -6.5, -1.42, 10, 0.3);
        // A yaw of 90 makes the bunting run from south to north, where 3.3 nearly fills the 3.5
        // between the walls.
        foreach (var x in (double[])[-7.5, -1.5, 5.5])
            room.Put(Furniture.Bunting(3.3), x, 0, 90, 3.3);
        Light(room, 1.15, (-9.5, 0), (-5, 0), (0, 0), (4.5, 0), (9, 0));
    }

    public static void Classroom(Site room)
    {
        room.Put(Boards.Blackboard, Places.Blackboard);
        room.Against(West, Boards.Sign("A B C D E F G H I J K", Sun, 4.2, ink: Plum), 5.5, 2.6);
        room.Against(West, Hangings.InOval("Clock", Paintings.Clock, 0.5, 0.5), 2.7, 2.5);
        room.Put(Tables.Four("Teacher's desk", 1.5, 0.7, 0.75, Walnut), Places.TeachersDesk);
        // The 0.75 repeats the height of the desk above; change both together, or the papers float
        // or sink.
        room.Put(Ornaments.Papers, Places.TeachersDesk.Shifted(0.45, 0.75, 0));
        room.Put(Ornaments.PaperPile, -11.5, 8.7);
        // Places lists the desks three to each x, and the colours start again after four: desk 5
        // takes colour 1, as desk 1 did, and its chair matches it.
        foreach (var (number, desk) in Places.Desks.Index())
        {
            room.Put(Furniture.Desk(Palette.Toys[number % 4]), desk);
            room.Put(Furniture.Chair(Palette.Toys[number % 4]), Places.ChairOf(desk));
        }
        room.Put(Furniture.Table("Art table", 2.4, 0.7, Places.DeskHeight, Teal), Places.ArtTable);
        room.Against(East, Furniture.PinBoard, 5.2, 1.15);
        room.Against(East, Furniture.PinBoard, 7.2, 1.15);
        room.Against(South, Shelves.Bookcase("Class books", 1.5, 1.5), -10.4);
        room.Against(South, Hangings.Framed("School picture", Paintings.School, 1.3, 0.95, Oak), -7.8, 1.9);
        room.Against(South, Hangings.Framed("Eye chart", Paintings.EyeChart, 0.5, 0.75, Oak), -6.2, 1.8);
        room.Put(Rugs.Oval("Story rug", 2.2, 1.3, SkyBlue, Sun), -7.6, 2.7);
        // Toys is both a colour list in Palette and a class in HouseParts, so each use here names
        // its owner.
        room.Put(HouseParts.Toys.Bear, -8.9, 2.15, 20);
        room.Put(Plants.Aspidistra, -2.5, 8.7);
        room.Put(Furniture.Bunting(7.3), -7.7, 5.5, 90, 3.35);
        Light(room, 0.9, (-9.5, 5), (-4.8, 5));
    }

    public static void Library(Site room)
    {
        // Cases 1.5 wide stand 1.6 apart, which leaves a gap of 0.1 and fills the wall from z 2.45
        // to 8.75.
        foreach (var z in (double[])[3.2, 4.8, 6.4, 8])
            room.Against(West, Shelves.Bookcase("Library case", 1.5, 2.3), z);
        // Two cases cover only z 4.7 to 7.8 here, leaving the ends of the wall to the chest at z
        // 8.4 and the lending desk at z 3.4.
        foreach (var z in (double[])[5.45, 7.05])
            room.Against(East, Shelves.Bookcase("Library case", 1.5, 2.3), z);
        room.Against(South, Shelves.Bookcase("Library case", 1.5, 2.3), 0.6);
        room.Against(South, Boards.Sign("SSSH!", Wine, 1.1), 6.3, 2.2);
        room.Against(East, Hangings.Gilded("Founder", Paintings.General, 0.7, 0.9), 3.1, 1.9);
        room.Put(Tables.Four("Lending desk", 1.6, 0.7, 0.75, Walnut), Places.Librarian);
        room.Put(Ornaments.BedtimeReading, Places.Librarian.Shifted(0.55, 0.75, 0));
        room.Put(Rugs.Oval("Reading rug", 6.2, 3.2, Bottle, Gold), 2.3, 6.9);
        foreach (var table in Places.ReadingTables)
        {
            room.Put(Furniture.RoundTable(Honey), table);
            foreach (var stool in Places.StoolsOf(table))
                room.Put(Furniture.Stool(Wine), stool);
        }
        room.Put(Furniture.Chest, Places.Chest);
        room.Put(Ornaments.Globe, -0.9, 2.7);
        room.Put(Plants.Fern, 1.7, 8.85);
        Light(room, 0.95, (0.6, 5.2), (5, 5.2));
    }

    public static void Cafeteria(Site room)
    {
        room.Put(Furniture.Counter, Places.Counter);
        // The menu hangs beside the counter, so that people filmed at the counter have a plain wall behind their heads.
        room.Against(West, Boards.Menu, -9.2, 2.2);
        room.Against(East, Boards.Sign("NO RUNNING", Tomato, 1.6), -4.2, 2.3);
        room.Against(East, Hangings.Framed("Cabbage", Paintings.Cabbage, 1.1, 0.85, Oak), -9.2, 2);
        room.Against(North, Hangings.InOval("Clock", Paintings.Clock, 0.5, 0.5), 1.6, 2.6);
        room.Against(North, Furniture.PinBoard, -1.9, 1.3);
        room.Against(North, Hangings.Framed("Apple", Paintings.Apple, 0.8, 0.96, Oak), 5.2, 2);
        room.Against(West, Hangings.Framed("Rules", Paintings.Rules, 0.7, 1.0, Oak), -2.7, 2);
        room.Against(East, Hangings.Framed("Where to play", Paintings.WhereToPlay, 1.2, 0.92, Oak), -6.7, 2);
        room.Put(Furniture.Table("Trolley", 1.1, 0.7, Places.CounterHeight, Steel), Places.Microwave);
        room.Put(Furniture.Table("Cutlery table", 1.5, 0.6, Places.DeskHeight, Tomato), Places.Cutlery);
        // A solid box around Places.Vending, 1.1 wide, 1.9 high and 0.82 deep. Its corners are
        // written out, so they do not follow when that spot moves.
        room.Block(-0.55, 0, -2.65, 0.55, 1.9, -1.83);
        // Tables 0, 1 and 2 take colours 1, 2 and 3. Nothing wraps the index, so another table
        // needs another entry in Toys.
        foreach (var (number, table) in Places.Tables.Index())
        {
            room.Put(Furniture.RoundTable(Palette.Toys[number + 1]), table);
            // Only an invisible box in each stool's place. SchoolScene adds the stools themselves, because a food fight knocks them over.
            foreach (var stool in Places.StoolsOf(table))
                room.Block(stool.At.X - 0.1, 0, stool.At.Z - 0.1, stool.At.X + 0.1, 0.3, stool.At.Z + 0.1);
        }
        room.Put(Kitchenware.Bin, 1.3, -2.1, 180);
        room.Put(Plants.Aspidistra, 5.45, -10.2);
        room.Put(Plants.Aspidistra, -5.45, -2.3);
        // These are the x positions and the 1.9 width of the south windows in Schoolhouse, and
        // 3.06 is just above their heads at 3. Move both lists together.
        foreach (var x in (double[])[-4.2, -1.4, 1.4, 4.2])
            room.Against(South, Hangings.Valance("Valance", 1.9, 3.06), x);
        foreach (var z in (double[])[-4.2, -8])
            room.Put(Furniture.Bunting(11.8), 0, z, 0, 3.45);
        Light(room, 0.95, (-3, -5.5), (3, -5.5), (0, -3.2));
    }

    /// <summary>All lamps in a room share one layer of light, because nobody switches them on or off.</summary>
    static void Light(Site room, double strength, params (double X, double Z)[] lamps)
    {
        foreach (var (x, z) in lamps)
        {
            // The lamp hangs from the ceiling and its light sits 0.75 lower, at 2.85. The model
            // casts no shadow, so it cannot darken the room around its own light. Any piece used
            // as the lamp must carry a Model, or this line throws.
            room.Put(Furniture.Lamp, x, z, y: Schoolhouse.Height).Get<Model>()!.CastsShadow = false;
            room.Light("Lamps", x, Schoolhouse.Height - 0.75, z, "FFEBC8", strength * 2);
        }
    }
}
