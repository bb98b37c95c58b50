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
