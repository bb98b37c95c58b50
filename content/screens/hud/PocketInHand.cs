namespace Content.Screens;

/// <summary>The pocket of the thing in the player's hands shines, and one blinks whose thing fits what he looks at.</summary>
sealed class PocketInHand : Component
{
    const float BlinksASecond = 2.5f;

    public int Index;

    protected override void OnFrame() => Get<Hollow>()!.IsChosen = Shines();

    bool Shines()
    {
        if (
            GameManager.Instance is not { inventoryManager: { } pockets } hub
            || pockets.inventoryItems[Index] is not { IsDestroyed: false } item
        )
            return false;
        if (item == pockets.currentItem)
            return true;
        return hub.playerController?.interactionWithView is { IsPlacerMatched: false, itemPlacer: { } target }
            && target.dependencyItems.Contains(item.itemName)
            && Time.RealNow * BlinksASecond % 1 < 0.5;
    }
}
