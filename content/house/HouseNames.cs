namespace Content;

/// <summary>The doors. Their values are their indices in the list of locks (<see cref="DoorLockManager.allDoors"/>).</summary>
// csharpier-ignore
public enum Door
{
    Back,
    Kitchen,
    Front,
    Living,
    Study,
    Grading,
    Basement,
    Side,
    Bedroom,
    Bathroom,
    FosterRoom,
    GuestRoom,
    SweetsRoom,
    DressingRoom,
    Shed,
    Sauna,
    Terrace,
    Lab,
    Sliding,
    Gate = 45,
}

// csharpier-ignore
public enum Window
{
    LivingFront,
    Living,
    Study,
    KitchenFront,
    Bedroom = 5,
    Bathroom,
    GuestRoom,
    Kitchen = 12,
}

// csharpier-ignore
public enum Closet
{
    Bedroom,
    Landing,
    DressingRoom,
    DrinksFridge,
}

static class HouseNames
{
    /// <summary>Name of the door's object, by which films and scripts find it.</summary>
    public static string InHouse(this Door door) => $"Door{(int)door}";

    public static DoorManual At(this DoorLockManager doors, Door door) => doors.allDoors[(int)door]!;
}
