namespace Content.Screens;

/// <summary>The pocket of the thing in the player's hands shines.</summary>
sealed class PocketInHand : Component
{
    public int Index;

    protected override void OnFrame()
    {
        var pockets = GameManager.Instance?.inventoryManager;
        Get<Hollow>()!.IsChosen = pockets?.currentItem is { IsDestroyed: false } item && pockets.inventoryItems[Index] == item;
    }
}
