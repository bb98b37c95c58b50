namespace Content.Levels;

/// <summary>Where the player begins. All gardens are connected, so every key that lies outdoors can be reached from each.</summary>
enum Start
{
    Street,
    Path,
    Drive,
    WestGarden,
    BackGarden,
}

/// <summary>The doors by their numbers in the locks' list.</summary>
// csharpier-ignore
enum Door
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
enum Window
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
enum Closet
{
    Bedroom,
    Landing,
    DressingRoom,
    DrinksFridge,
}
