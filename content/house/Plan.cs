namespace Content.HouseParts;

/// <summary>Compass directions on the plan, as the yaw of somebody who faces that way.</summary>
static class Compass
{
    public const double North = 0,
        East = 90,
        South = 180,
        West = 270;
}

enum Storey
{
    Basement = -1,
    Ground,
    Upper,
}

/// <summary>A room, measured between the centre lines of its walls.</summary>
sealed record RoomPlan(string Name, Storey Storey, double West, double South, double East, double North, double Height = Plan.Ceiling)
{
    public double Floor => (int)Storey * Plan.StoreyHeight;

    /// <summary>The room's title, for the sign beside its door and for the HUD, which shows what room the teacher is in.</summary>
    public string Title { get; init; } = Name;

    /// <summary>The room's name within a sentence, such as "the study".</summary>
    public string Called
    {
        get => field ?? "the " + Title.ToLowerInvariant();
        init;
    }

    /// <summary>
    /// Directions for a child who has never been here:
    /// from the front door, or from the top of the stairs for rooms upstairs.
    /// </summary>
    public string Way { get; init; } = "";

    /// <summary>Directions for a child who comes from upstairs, if <see cref="Way"/> would mislead him:
    /// on the stairs he faces away from the front door.</summary>
    public string WayDown { get; init; } = "";

    /// <summary>Directions for a child who is on this floor, or outdoors if it is null.
    /// Each says where it begins, so that it is true wherever he reads it.</summary>
    public string WayFrom(Storey? floor) =>
        floor == Storey && Name is "Landing" or "Cellar" ? "Just outside this room"
        : floor != Storey.Upper ? Way
        : WayDown != "" ? WayDown
        : Way.Replace("Upstairs", "From the top of the stairs");

    /// <summary>The doors and windows of the building that the room is in, if that building isn't the house.</summary>
    public (DoorPlan[] Doors, WindowPlan[] Windows)? Elsewhere { get; init; }

    // The inner faces of the room's walls.
    public double InnerWest => West + (West == Plan.West ? Plan.OuterWall : Plan.InnerWall) / 2;
    public double InnerEast => East - (East == Plan.East ? Plan.OuterWall : Plan.InnerWall) / 2;
    public double InnerSouth => South + (South == Plan.South ? Plan.OuterWall : Plan.InnerWall) / 2;
    public double InnerNorth => North - (North == Plan.North ? Plan.OuterWall : Plan.InnerWall) / 2;

    public bool Contains(double x, double z) => x > West && x < East && z > South && z < North;
}

/// <summary>A rectangle on the plan.</summary>
readonly record struct Area(double West, double South, double East, double North);

/// <summary>A doorway. The front of its leaf faces <paramref name="Facing"/>: outdoors or into the hall.</summary>
/// <param name="Called">Its name in levels; null for the few doors that levels can't lock.</param>
sealed record DoorPlan(
    Door? Called,
    Storey Storey,
    double X,
    double Z,
    double Facing,
    DoorKind Kind = DoorKind.Panelled,
    double Width = 1,
    double Height = 2.35
)
{
    public string Name =>
        Called is { } door ? door.InHouse()
        : Kind == DoorKind.SecretChamber ? "SecretChamber"
        : $"{Kind}Door";
}

enum DoorKind
{
    Panelled,
    Front,
    Back,
    Terrace,
    Sliding,
    Swing,
    Planks,
    Basement,
    Kitchen,
    Lab,
    SecretChamber,
}

/// <summary>A window. <paramref name="Facing"/> is the direction in which you look out of it.</summary>
/// <param name="Called">Its name in levels; null for fixed panes.</param>
sealed record WindowPlan(
    Window? Called,
    Storey Storey,
    double X,
    double Z,
    double Facing,
    double Width = 1.5,
    double Sill = 0.9,
    double Head = 2.35,
    int Panes = 2
)
{
    public string Name => Called is { } window ? $"Window{(int)window}" : "Window";

    /// <summary>True if its casements open, so that a player can climb in.</summary>
    public bool Opens => Called is Window.Living or Window.Study or Window.Bedroom or Window.Bathroom or Window.Kitchen;
}

/// <summary>
/// The positions of all walls, doors and windows, from which the house is built. x runs east, z runs north to the street.
/// </summary>
static class Plan
{
    public const double StoreyHeight = 3.2,
        Ceiling = 3.0,
        OuterWall = 0.30,
        InnerWall = 0.16;

    /// <summary>The centre lines of the house's outer walls.</summary>
    public const double West = 0,
        East = 16,
        South = 9,
        North = 25.3;

    /// The hall has no <c>Way</c>, because the directions to the rooms downstairs begin there.
    public static readonly RoomPlan Hall = new("Hall", Storey.Ground, 6, 9, 10, 25.3),
        Living =
            new("Living", Storey.Ground, 0, 15, 6, 25.3)
            {
                Title = "Living room",
                Way = "From the front door: first door on the right",
                WayDown = "Downstairs, turn round: first door on the left",
            },
        Study =
            new("Study", Storey.Ground, 0, 9, 6, 15)
            {
                Way = "From the front door: last door on the right",
                WayDown = "Downstairs: first door on the right",
            },
        Kitchen =
            new("Kitchen", Storey.Ground, 10, 17.8, 16, 25.3)
            {
                Way = "From the front door: first door on the left",
                WayDown = "Downstairs, turn round: first door on the right",
            },
        Dining =
            new("Dining", Storey.Ground, 10, 12.4, 16, 17.8)
            {
                Title = "Dining room",
                Way = "Go through the kitchen",
                WayDown = "Go downstairs, then through the kitchen",
            },
        Grading =
            new("Grading", Storey.Ground, 10, 9, 16, 12.4)
            {
                Title = "Grading room",
                Way = "From the front door: last door on the left",
                WayDown = "Downstairs: first door on the left",
            },
        Landing = new("Landing", Storey.Upper, 6, 9, 10, 25.3) { Way = "Go up the stairs" },
        Bedroom = new("Bedroom", Storey.Upper, 0, 18, 6, 25.3) { Called = "her bedroom", Way = "Upstairs: first door on the left" },
        Bathroom = new("Bathroom", Storey.Upper, 0, 13, 6, 18) { Way = "Upstairs, turn round: first door on the right" },
        FosterRoom =
            new("FosterRoom", Storey.Upper, 0, 9, 6, 13) { Title = "Foster room", Way = "Upstairs, turn round: last door on the right" },
        GuestRoom = new("GuestRoom", Storey.Upper, 10, 19, 16, 25.3) { Title = "Guest room", Way = "Upstairs: second door on the right" },
        DressingRoom =
            new("DressingRoom", Storey.Upper, 10, 12.4, 16, 19) { Title = "Dressing room", Way = "Upstairs: first door on the right" },
        SweetsRoom =
            new("SweetsRoom", Storey.Upper, 10, 9, 16, 12.4) { Title = "Sweets room", Way = "Upstairs, turn round: last door on the left" },
        // The cellar stairs are inside the hall, behind the door under the main stairs.
        CellarStairs =
            new("CellarStairs", Storey.Ground, 8.66, 14.5, 9.92, 17.62)
            {
                Title = "Cellar stairs",
                Way = "Behind the door under the stairs",
            },
        Cellar = new("Cellar", Storey.Basement, 0, 9, 10, 19) { Way = "Go through the door under the stairs" },
        Lab = new("Lab", Storey.Basement, 10, 13.5, 16, 19) { Way = "Behind the cellar stairs" },
        SecretChamber =
            new("SecretChamber", Storey.Basement, 10, 9, 16, 13.5)
            {
                // Nobody must know about this room.
                Title = "???",
                Called = "the room behind the cellar wall",
                Way = "On the left as you come down the cellar stairs",
            },
        Shed = new("Shed", Storey.Ground, -9, 2, -5, 6, Height: 2.45) { Way = "From the hall's back door: on the right" },
        Sauna = new("Sauna", Storey.Ground, 16, -8, 20, -4, Height: 2.45) { Way = "From the hall's back door: far ahead, on the left" };

    public static readonly RoomPlan[] Rooms =
    [
        Hall,
        Living,
        Study,
        Kitchen,
        Dining,
        Grading,
        Landing,
        Bedroom,
        Bathroom,
        FosterRoom,
        GuestRoom,
        DressingRoom,
        SweetsRoom,
        CellarStairs,
        Cellar,
        Lab,
        SecretChamber,
        Shed,
        Sauna,
    ];

    /// <summary>The plan that a room of the house was built from.</summary>
    public static RoomPlan Of(Room room) => Array.Find(Rooms, plan => plan.Name == room.Name)!;

    /// <summary>The main stairs climb north. The cellar stairs are right below them and climb north, too.</summary>
    public static class Stairs
    {
        public const double West = 8.6,
            East = 10,
            South = 12.5,
            North = 17.5;
        public const int Risers = 16;
        public const double Rise = StoreyHeight / Risers,
            Tread = (North - South) / (Risers - 1);

        /// <summary>The hole in the floors that the stairs come through.</summary>
        public static readonly Area Well = new(West + 0.08, South, East - InnerWall / 2, North);
    }

    public static readonly DoorPlan[] Doors =
    [
        new(Door.Back, Storey.Ground, 8, 9, Compass.South, DoorKind.Back),
        new(Door.Kitchen, Storey.Ground, 10, 21, Compass.West),
        new(Door.Front, Storey.Ground, 8, 25.3, Compass.North, DoorKind.Front, Width: 1.6),
        new(Door.Living, Storey.Ground, 6, 20, Compass.East),
        new(Door.Study, Storey.Ground, 6, 11, Compass.East),
        new(Door.Grading, Storey.Ground, 10, 10.8, Compass.West),
        new(Door.Basement, Storey.Ground, 9.3, 17.6, Compass.North, DoorKind.Basement),
        new(Door.Side, Storey.Ground, 16, 21, Compass.East, DoorKind.Kitchen),
        new(Door.Bedroom, Storey.Upper, 6, 21, Compass.East),
        new(Door.Bathroom, Storey.Upper, 6, 15.5, Compass.East),
        new(Door.FosterRoom, Storey.Upper, 6, 11, Compass.East),
        new(Door.GuestRoom, Storey.Upper, 10, 22, Compass.West),
        new(Door.SweetsRoom, Storey.Upper, 10, 10.8, Compass.West),
        new(Door.DressingRoom, Storey.Upper, 10, 18.3, Compass.West),
        new(Door.Shed, Storey.Ground, -5, 4, Compass.East, DoorKind.Planks, Height: 2.05),
        new(Door.Sauna, Storey.Ground, 16, -6, Compass.West, DoorKind.Planks, Height: 2.05),
        new(Door.Terrace, Storey.Ground, 0, 17, Compass.West, DoorKind.Terrace, Width: 1.6),
        new(Door.Lab, Storey.Basement, 10, 18.2, Compass.West, DoorKind.Lab),
        new(Door.Sliding, Storey.Ground, 16, 15, Compass.East, DoorKind.Sliding, Width: 2.2),
        new(null, Storey.Ground, 11.6, 17.8, Compass.South, DoorKind.Swing),
        new(null, Storey.Basement, 10, 11, Compass.West, DoorKind.SecretChamber, Width: 1.6),
    ];

    public static readonly WindowPlan[] Windows =
    [
        new(Window.LivingFront, Storey.Ground, 3, 25.3, Compass.North, Width: 2.2, Panes: 3),
        new(Window.Living, Storey.Ground, 0, 22, Compass.West, Width: 1.2, Sill: 0.5),
        new(Window.Study, Storey.Ground, 0, 13.9, Compass.West, Width: 1.2, Sill: 0.5),
        new(Window.KitchenFront, Storey.Ground, 13, 25.3, Compass.North, Width: 2.2, Sill: 1.05, Panes: 3),
        new(Window.Bedroom, Storey.Upper, 4.2, 25.3, Compass.North, Width: 1.5),
        new(Window.Bathroom, Storey.Upper, 0, 15.5, Compass.West, Width: 1.1, Sill: 1.05),
        new(Window.GuestRoom, Storey.Upper, 11.8, 25.3, Compass.North, Width: 1.5),
        new(Window.Kitchen, Storey.Ground, 16, 23.5, Compass.East, Width: 1.1, Sill: 0.5),
        // The panes beside the front door. Their frames touch the door's frame, because a gap between them would stay dark.
        new(null, Storey.Ground, 6.79, 25.3, Compass.North, Width: 0.42, Sill: 0.95, Head: 2.2, Panes: 1),
        new(null, Storey.Ground, 9.21, 25.3, Compass.North, Width: 0.42, Sill: 0.95, Head: 2.2, Panes: 1),
        new(null, Storey.Ground, 13, 9, Compass.South, Width: 1.5),
        new(null, Storey.Ground, -7, 6, Compass.North, Width: 0.9, Sill: 1.0, Head: 1.9, Panes: 1),
        new(null, Storey.Ground, 18, -4, Compass.North, Width: 0.9, Sill: 1.0, Head: 1.9, Panes: 1),
        new(null, Storey.Upper, 8, 25.3, Compass.North, Width: 1.3),
        new(null, Storey.Upper, 8, 9, Compass.South, Width: 1.1),
        new(null, Storey.Upper, 0, 20, Compass.West, Width: 1.1),
        new(null, Storey.Upper, 0, 10.6, Compass.West, Width: 1.2),
        new(null, Storey.Upper, 16, 22, Compass.East, Width: 1.3),
        new(null, Storey.Upper, 16, 15.7, Compass.East, Width: 1.5),
        new(null, Storey.Upper, 13, 9, Compass.South, Width: 1.2),
    ];
}
