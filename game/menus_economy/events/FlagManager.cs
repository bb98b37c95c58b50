/// <summary>Counts the flags of the flag-capture game.</summary>
public class FlagManager : Component
{
    public int capturedFlags;

    public void CountFlags() => capturedFlags++;

    /// <summary>Kept for its callers.</summary>
    public void CheckProgress() { }
}
