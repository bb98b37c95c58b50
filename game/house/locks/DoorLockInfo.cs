public enum doorKeyColor
{
    RED,
    GREEN,
    BLUE,
}

/// <summary>A door that a level locks, or that the player came in by. Saved as JSON, so the members keep their names and order.</summary>
public class DoorLockInfo
{
    /// <summary>The door's index in the house's list of doors.</summary>
    public int doorIndex;

    public doorKeyColor doorkeyColor;
    public bool isPlaceTrap;
}
