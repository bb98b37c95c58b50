/// <summary>Power-ups of the flag-capture game. The members' names are saved keys.</summary>
public enum PowerUpType
{
    Stealth,
    Sprint,
    Magnet,
    CheckpointWarp,
    SeeThrough,
}
