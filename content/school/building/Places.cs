using Content.Gags;

namespace Content.School;

/// <summary>Where everything in the school stands; x runs east, z north. Furniture, classmates and levels use these positions.</summary>
static class Places
{
    public const float North = 0,
        East = 90,
        South = 180,
        West = 270;
    public const float DeskHeight = 0.52f,
        CounterHeight = 0.7f,
        SlideHeight = 1.5f;

    // -- the classroom; a desk faces the same way as its pupil

    public static readonly Spot Blackboard = On(-11.92, 0, 5.5, East),
        TeachersDesk = On(-10.5, 0, 7.7, East),
        ArtTable = On(-2.55, 0, 6.2, West);

    public static readonly Spot[] Desks =
    [
        .. from x in new[] { -8.6f, -6.8f, -5 } from z in new[] { 4.2f, 5.9f, 7.6f } select On(x, 0, z, West),
    ];

    public static Spot ChairOf(Spot desk) => desk.Ahead(-0.45);

    // -- the hallway

    public static readonly Spot Cupboard = On(0, 0, 1.67, South),
        ClubDoor = On(10, 0, 1.67, South),
        TrophyShelf = On(8.6, 0, -1.45),
        NatureShelf = On(-8.6, 0, -1.45),
        YardDoor = On(12, 0, 0, East),
        LibraryDoor = On(3.5, 0, 1.75, South);

    // -- the cafeteria

    public static readonly Spot Counter = On(-5.1, 0, -6, East),
        Microwave = On(5.55, 0, -7, West),
        Vending = On(0, 0, -2.25, South),
        Bully = On(-3.9, 0, -9.4, 40),
        Cutlery = On(5.6, 0, -3.9, West);

    public static readonly Spot[] Tables = [On(-0.9, 0, -8.6, 45), On(2.1, 0, -9.2, 20), On(2.5, 0, -5.1, 45)];

    /// <summary>The stools around a table, each facing it.</summary>
    public static IEnumerable<Spot> StoolsOf(Spot table) => new[] { 0, 90, 180, 270 }.Select(turn => table.Turned(turn).Ahead(-0.78));

    // -- the library

    public static readonly Spot Chest = On(7.4, 0, 8.4, West),
        Librarian = On(6.3, 0, 3.4, West);
    public static readonly Spot[] ReadingTables = [On(0.6, 0, 6.9, 45), On(4, 0, 7, 45)];

    // -- the playground

    public static readonly Spot Slide = On(23.6, 0, 4.5, West),
        Sandpit = On(17, 0, -4.2),
        Horse = On(21.6, 0, -4.6, West),
        Duck = On(14.3, 0, -5.9, 40),
        Launcher = On(25, 0, -0.4, West),
        Hopscotch = On(15, 0, 2.6, East),
        Bench = On(15.6, 0, 6.7, South),
        PicnicTable = On(14.2, 0, -1.9, North);

    // -- where films are played: each spot has free floor around it, and as much again in front for the camera

    public static readonly Spot[] Stages =
    [
        On(-10.8, 0, 5.05, East),
        On(-5, 0, 0, East),
        On(8, 0, 0, West),
        On(-2.6, 0, -6, East),
        On(3.2, 0, 4.2, West),
        On(20.5, 0, 1, West),
    ];
}
