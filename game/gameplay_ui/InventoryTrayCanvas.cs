/// <summary>The tray with the player's pockets.</summary>
public class InventoryTrayCanvas : Component;
