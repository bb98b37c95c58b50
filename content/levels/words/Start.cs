namespace Content.Levels;

/// <summary>Where the player begins. All gardens are connected, so he can get to every outdoor key from any of these places.</summary>
enum Start
{
    Street,
    Path,
    Drive,
    WestGarden,
    BackGarden,
}
