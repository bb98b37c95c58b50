/// <summary>Power-ups of the capture-the-flag game. The members' names are saved keys.</summary>
public enum PowerUpType
{
    Stealth,
    Sprint,
    Magnet,
    CheckpointWarp,
    SeeThrough,
}
