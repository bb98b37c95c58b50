public enum doorKeyColor
{
    RED,
    GREEN,
    BLUE,
}

/// <summary>A door that a level locks, or by which the player came in. Saved as JSON, so the members keep their names and order.</summary>
public class DoorLockInfo
{
    /// <summary>The door's place in the house's list.</summary>
    public int doorIndex;

    public doorKeyColor doorkeyColor;
    public bool isPlaceTrap;
}
