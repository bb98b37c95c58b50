namespace Gloomhall_5;

/// <summary>A window that a level boards up, or by which the player came in. Saved as JSON, so the members keep their names and order.</summary>
public class WindowLockInfo
{
    /// <summary>The window's place in the house's list.</summary>
    public int windowIndex;

    public bool isPlaceTrap;
}
