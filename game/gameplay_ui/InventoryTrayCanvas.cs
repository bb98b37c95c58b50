/// <summary>The tray with the player's pockets.</summary>
public class InventoryTrayCanvas : Component
{
    /// <summary>Opens the player's bought stock.</summary>
    public Button? openStoreButton;
}
