namespace Gloomhall_5;

/// <summary>The four pockets of the player.</summary>
public class InventoryManager : Component;
