namespace Content.School;

/// <summary>Where things stand in the school; x runs east, z north. Furniture, classmates and levels all go by these.</summary>
static class Places
{
    public const float North = 0,
        East = 90,
        South = 180,
        West = 270;
    public const float DeskHeight = 0.52f,
        CounterHeight = 0.7f,
        SlideHeight = 1.5f;

    // -- the classroom; a desk looks the way its pupil does

    public static readonly Spot Blackboard = new(-11.92f, 5.5f, East),
        TeachersDesk = new(-10.5f, 7.7f, East),
        ArtTable = new(-2.55f, 6.2f, West);

    public static readonly Spot[] Desks =
    [
        .. from x in new[] { -8.6f, -6.8f, -5 } from z in new[] { 4.2f, 5.9f, 7.6f } select new Spot(x, z, West),
    ];

    public static Spot ChairOf(Spot desk) => desk.Beside(0, -0.45f);

    // -- the hallway

    public static readonly Spot Cupboard = new(0, 1.67f, South),
        ClubDoor = new(10, 1.67f, South),
        TrophyShelf = new(8.6f, -1.45f),
        NatureShelf = new(-8.6f, -1.45f),
        YardDoor = new(12, 0, East),
        LibraryDoor = new(3.5f, 1.75f, South);

    // -- the cafeteria

    public static readonly Spot Counter = new(-5.1f, -6, East),
        Microwave = new(5.55f, -7, West),
        Vending = new(0, -2.25f, South),
        Bully = new(-3.9f, -9.4f, 40),
        Cutlery = new(5.6f, -3.9f, West);

    public static readonly Spot[] Tables = [new(-0.9f, -8.6f, 45), new(2.1f, -9.2f, 20), new(2.5f, -5.1f, 45)];

    /// <summary>Each looks at its table.</summary>
    public static IEnumerable<Spot> StoolsOf(Spot table) =>
        new[] { 0, 90, 180, 270 }.Select(turn => table.Beside(0, 0, turn).Beside(0, -0.78f));

    // -- the library

    public static readonly Spot Chest = new(7.4f, 8.4f, West),
        Librarian = new(6.3f, 3.4f, West);
    public static readonly Spot[] ReadingTables = [new(0.6f, 6.9f, 45), new(4, 7, 45)];

    // -- the playground

    public static readonly Spot Slide = new(23.6f, 4.5f, West),
        Sandpit = new(17, -4.2f),
        Horse = new(21.6f, -4.6f, West),
        Duck = new(14.3f, -5.9f, 40),
        Launcher = new(25, -0.4f, West),
        Hopscotch = new(15, 2.6f, East),
        Bench = new(15.6f, 6.7f, South),
        PicnicTable = new(14.2f, -1.9f, North);

    // -- where films are played: open floor, with as much of it before the camera

    public static readonly Spot[] Stages =
    [
        new(-10.8f, 5.05f, East),
        new(-5, 0, East),
        new(8, 0, West),
        new(-2.6f, -6, East),
        new(3.2f, 4.2f, West),
        new(20.5f, 1, West),
    ];
}
