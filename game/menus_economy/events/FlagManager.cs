/// <summary>Counts the flags of the flag-capture game.</summary>
public class FlagManager : Component
{
    public int capturedFlags;

    public void CountFlags() => capturedFlags++;

    // Kept for their callers.
    public void CheckProgress() { }

    public void HandleAnyFlagGrabbed() { }

    public void ConfirmPickedFlags() { }
}
