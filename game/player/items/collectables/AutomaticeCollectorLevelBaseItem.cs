using Gloomhall_5;

/// <summary>A thing that jumps into the player's hands as soon as it appears.</summary>
public class AutomaticeCollectorLevelBaseItem : LevelBasedItemCollection
{
    /// <summary>If true, this happens every time, not just the first time.</summary>
    public bool isMjolnir = true;

    public bool isAlreadyCollected;

    protected override void OnEnabled()
    {
        if (!isMjolnir && isAlreadyCollected)
            return;
        isAlreadyCollected = true;
        OnInteraction();
    }
}
