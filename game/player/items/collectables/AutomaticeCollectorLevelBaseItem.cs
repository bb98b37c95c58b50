using Gloomhall_5;

/// <summary>An item that jumps into the player's hands as soon as it appears.</summary>
public class AutomaticeCollectorLevelBaseItem : LevelBasedItemCollection
{
    /// <summary>If true, the item does so every time it appears, not just the first time.</summary>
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
