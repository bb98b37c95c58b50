namespace Gloomhall_5;

/// <summary>A window that a level boards up, or that the player came in by.
/// Saved as JSON, so the members keep their names and order.</summary>
public class WindowLockInfo
{
    /// <summary>The window's index in the house's list of windows.</summary>
    public int windowIndex;

    public bool isPlaceTrap;
}
